import type { CrashClient } from './errorReporter.types';

/** A start that never reaches a screen is the one most worth hearing about. */
const LONGEST_WAIT_MS = 10_000;

/** The client is a large download: the browser fetches it once the first screen stands. */
export function loadCrashClient(onLoaded: (client: CrashClient) => void, firstScreen: Promise<void>) {
  Promise.race([firstScreen, new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))])
    .then(() => import('@sentry/react-native'))
    .then(onLoaded)
    .catch((error) => console.warn('Crash reporting did not start', error));
}
