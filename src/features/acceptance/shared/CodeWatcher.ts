import { reportFailure } from '@/helpers/reportFailure';
import type { Timer } from '@/helpers/timers';

const KEEP_MS = 1000;
const LOCK_MS = 3000;

export interface CodeListener {
  /** Without it every code is valid. */
  isValid?: (code: string) => boolean;
  /** The last code seen, valid or not; nothing once it has left the view. */
  onHeld?: (code?: string) => void;
  /** A valid code has come into view. */
  onSeen?: (code: string) => void;
  /** One valid code at a time, and none until 3 s after it has ended. A true result clears the held code. */
  onSeenLocked?: (code: string) => unknown;
}

/** Turns a camera's many reports a second into one event for each time that a code is shown to it. */
export class CodeWatcher {
  // Each code has its own timer: with two stickers in view the camera reports them by turns.
  private readonly inView = new Map<string, { keep: Timer; handedOver: boolean }>();
  private held?: string;
  private locked = false;

  constructor(private readonly listener: () => CodeListener) {}

  readonly report = (code: string) => {
    const known = this.inView.get(code);
    clearTimeout(known?.keep);
    const sighting = { keep: setTimeout(() => this.forget(code), KEEP_MS), handedOver: known?.handedOver ?? false };
    this.inView.set(code, sighting);
    this.hold(code);

    const { isValid, onSeen, onSeenLocked } = this.listener();
    // Asked at every report, so that a code which came during the lock goes as soon as it opens.
    const isDue = onSeenLocked && !this.locked && !sighting.handedOver;
    if ((known && !isDue) || (isValid && !isValid(code))) return;
    if (!known) onSeen?.(code);
    if (!isDue) return;
    sighting.handedOver = true;
    void this.underLock(() => onSeenLocked(code));
  };

  private hold(code?: string) {
    if (code === this.held) return;
    this.held = code;
    this.listener().onHeld?.(code);
  }

  private forget(code: string) {
    this.inView.delete(code);
    if (code === this.held) this.hold(undefined);
  }

  private async underLock(handler: () => unknown) {
    this.locked = true;
    try {
      if (await handler()) this.hold(undefined);
    } catch (error) {
      // Telling of a failure is the screen's business.
      reportFailure(error);
    }
    setTimeout(() => (this.locked = false), LOCK_MS);
  }
}
