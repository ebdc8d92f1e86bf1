import { useEffect, useEffectEvent, useRef } from 'react';
import type { VideoPlayerProps } from './videoPlayer.types';

export function VideoPlayer({ source, poster, playing, muted, onPlayingChange, onMutedChange }: VideoPlayerProps) {
  const video = useRef<HTMLVideoElement>(null);

  const reportFailedStart = useEffectEvent(() => onPlayingChange(false));
  useEffect(() => {
    if (playing) video.current?.play().catch(reportFailedStart);
    else video.current?.pause();
  }, [playing]);

  return (
    <video
      ref={video}
      src={source}
      poster={poster}
      muted={muted}
      controls
      playsInline
      onPlay={() => onPlayingChange(true)}
      onPause={() => onPlayingChange(false)}
      onVolumeChange={({ currentTarget }) => onMutedChange(currentTarget.muted)}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' }}
    />
  );
}
