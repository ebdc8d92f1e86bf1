import { isAxiosError } from 'axios';
import { errorReporter } from '@/platform/errorReporter';
import { appManifest } from '@/platform/manifest';

/** The last stop of a failure that nobody awaits, such as that of a button's action. */
export function reportFailure(error: unknown): void {
  // The response policy has dealt with it, and the client's own error holds the request's token.
  if (isAxiosError(error) || (error instanceof Error && 'isDealtWith' in error)) return;
  errorReporter.captureException(error);
  if (!appManifest.isRelease && process.env.NODE_ENV !== 'test') console.error('An action failed:', error);
}
