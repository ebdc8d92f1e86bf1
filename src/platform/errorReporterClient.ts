import type { CrashClient } from './errorReporter.types';

/** On a phone the client starts before everything else, so that a crash during start-up is reported too. */
export function loadCrashClient(onLoaded: (client: CrashClient) => void, _firstScreen: Promise<void>) {
  onLoaded(require('@sentry/react-native'));
}
