export const PROGRESS_STEP_MS = 250;

/** Fills its parent. What the user does with the player's own controls comes back through the handlers. */
export type VideoPlayerProps = {
  source: string;
  /** Shown until the first start. */
  poster?: string;
  /** Without controls, and cut to fill the whole parent. */
  bare?: boolean;
  playing: boolean;
  muted: boolean;
  onPlayingChange?: (playing: boolean) => void;
  onMutedChange?: (muted: boolean) => void;
  /** The share that has been played, from 0 to 1, about every `PROGRESS_STEP_MS`. */
  onProgress?: (share: number) => void;
  onEnd?: () => void;
  onFailure?: () => void;
};
