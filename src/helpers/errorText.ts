import { isAxiosError } from 'axios';
import { errorReporter } from '@/platform/errorReporter';

/** What the script engine throws, with a text in English, when an answer does not have the shape that the code expects. */
const ENGINE_ERRORS = [TypeError, RangeError, SyntaxError];

/** The text of whatever was thrown, for the user. The HTTP client's own texts are English, so they are replaced. */
export function errorText(error: unknown): string {
  if (isAxiosError(error)) return error.response ? `Сервер ответил ошибкой ${error.response.status}` : 'Нет ответа от сервера';
  if (ENGINE_ERRORS.some((Kind) => error instanceof Kind)) {
    // The user's text does not tell a developer what was wrong with the answer.
    errorReporter.captureException(error);
    return 'Сервер прислал непонятный ответ';
  }
  return error instanceof Error ? error.message : String(error);
}
