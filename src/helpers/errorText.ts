import { isAxiosError } from 'axios';

/** The text of whatever was thrown, for the user. The HTTP client's own texts are English, so they are replaced. */
export function errorText(error: unknown): string {
  if (isAxiosError(error)) return error.response ? `Сервер ответил ошибкой ${error.response.status}` : 'Нет ответа от сервера';
  return error instanceof Error ? error.message : String(error);
}
