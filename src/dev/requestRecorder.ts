export function startRequestRecording() {
  // The variable itself, not the manifest's flag: this way the bundler leaves the recorder's start out of a release.
  if (process.env.EXPO_PUBLIC_IS_RELEASE === 'false') require('./requests/recorder').recorder.start();
}
