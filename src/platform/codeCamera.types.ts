export type CodeCameraProps = {
  torch?: boolean;
  /** Called several times a second for every code in view. */
  onCode: (text: string) => void;
  /** The camera or its decoder did not start, or has stopped: no code will come. */
  onError: () => void;
};
