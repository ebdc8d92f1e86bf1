export type Timer = ReturnType<typeof setTimeout>;

/** Only Node's timers have `unref`; elsewhere a timer is a number. */
function unrefTimer(timer: Timer) {
  (timer as { unref?: () => void }).unref?.();
  return timer;
}

/** `setTimeout` and `setInterval` for housekeeping, which is no reason for a process to stay alive. */
export const backgroundTimeout = (work: () => void, ms: number) => unrefTimer(setTimeout(work, ms));
export const backgroundInterval = (work: () => void, ms: number) => unrefTimer(setInterval(work, ms));
