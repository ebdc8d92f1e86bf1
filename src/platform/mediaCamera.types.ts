import type { Ref } from 'react';

/** Nothing when nothing was captured. */
type Capture = Promise<{ uri: string } | undefined>;

export type MediaCameraHandle = {
  takePicture(): Capture;
  /** Ends after `stopRecording`. */
  record(): Capture;
  stopRecording(): void;
};

export type MediaCameraProps = {
  ref?: Ref<MediaCameraHandle>;
  /** Spares Android the restart of its camera before the recording. */
  onlyVideo?: boolean;
  ratio?: '16:9' | '4:3';
  onReady?: () => void;
  /** The camera is refused, missing or broken. */
  onUnavailable?: (reason: string) => void;
};

export const NO_CAMERA = 'Нет доступа к камере';
export const NO_MICROPHONE = 'Нет доступа к микрофону';
