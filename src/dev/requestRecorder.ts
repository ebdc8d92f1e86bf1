import { reaction } from 'mobx';
import { instance } from '@/stores/holder';

export function startRequestRecording() {
  // The variable itself, not the manifest's flag: this way the bundler leaves the recorder's start out of a release.
  if (process.env.EXPO_PUBLIC_IS_RELEASE === 'false') {
    const { recorder } = require('./requests/recorder');
    recorder.start();
    // A sign-out replaces the root store. The recorded bodies are not for the next user.
    reaction(instance, () => recorder.clear());
  }
}
