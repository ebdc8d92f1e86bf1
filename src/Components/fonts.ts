import { loadAsync } from 'expo-font';
import { errorReporter } from '@/platform/errorReporter';
import { fontFiles } from './fontFiles';

let started = false;
let loaded = false;

/** Starts loading once and tells whether it has ended. Until then texts use the system's font. */
export function loadFonts(): boolean {
  if (!started) {
    started = true;
    loadAsync(fontFiles).then(
      () => {
        loaded = true;
      },
      (error) => errorReporter.captureException(error),
    );
  }
  return loaded;
}
