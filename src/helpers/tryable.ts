import { reportFailure } from './reportFailure';

/** Only `false` and a rejection count as failure: an action that fails with null or with no result passes for done. */
export async function tryable(pending: unknown): Promise<boolean> {
  try {
    return (await pending) !== false;
  } catch (error) {
    reportFailure(error);
    return false;
  }
}
