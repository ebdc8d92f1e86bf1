/** Fills its parent. What the user does with the player's own controls comes back through the two handlers. */
export type VideoPlayerProps = {
  source: string;
  poster: string;
  playing: boolean;
  muted: boolean;
  onPlayingChange: (playing: boolean) => void;
  onMutedChange: (muted: boolean) => void;
};
