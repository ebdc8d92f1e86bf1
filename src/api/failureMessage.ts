import { AxiosError, type AxiosResponse, isAxiosError, isCancel } from 'axios';

/** What the operator's services send with a failed status. */
interface ErrorBody {
  error?: string | { message?: string; data?: { key?: unknown; value?: unknown }[] } | null;
  answer?: string;
}

export interface FailureFlash {
  message: string;
  description: string;
  type?: 'warning';
  duration?: number;
}

function fieldLine(key: unknown, value: unknown) {
  if (value === 'REQUIRED') return `Не указано поле ${key}`;
  return String(value).toUpperCase() === String(key).toUpperCase() ? `Не верно задано поле ${key}` : `Код: ${value}`;
}

function serverText(body: ErrorBody | null | undefined) {
  const error = body?.error;
  if (typeof error === 'string') return error;
  const fields = Array.isArray(error?.data) ? error.data : [];
  return (error?.message || body?.answer || '') + fields.map((field) => `\n${fieldLine(field?.key, field?.value)}\n`).join('');
}

export const describeStatus = ({ status, statusText }: AxiosResponse): FailureFlash => ({
  message: 'Ошибка запроса',
  description: `Статус: ${status}; Описание: ${statusText ?? ''}`,
  duration: 4000,
});

/** The server's own words, meant for an alert, or a flash message where it gave none. */
export function describeRefusal(response: AxiosResponse): string | FailureFlash {
  const { status, data } = response;
  if (status === 404) return { message: 'Ошибка', description: 'Данные не получены', type: 'warning' };
  const text = serverText(data);
  if (text.trim()) return text;
  if (status >= 500) return { message: 'Внутренняя ошибка сервера', description: String(status) };
  return describeStatus(response);
}

function silenceTitle(error: unknown, isConnected: boolean | undefined) {
  if (isConnected === false) return 'Отсутствует интернет соединение';
  if (isConnected && isAxiosError(error) && !isCancel(error)) {
    const { code, request }: AxiosError = error;
    if (code === AxiosError.ETIMEDOUT) return 'Превышено время ожидания сервера';
    // Each transport has its own codes for a lost connection; common to all is a request that was made and not aborted.
    if (request && code !== AxiosError.ECONNABORTED) return 'Сервер недоступен';
  }
  return 'Неизвестная ошибка';
}

/** For a failure without an answer. `isConnected` is absent when the device could not tell. */
export const describeSilence = (error: unknown, isConnected: boolean | undefined): FailureFlash => ({
  message: silenceTitle(error, isConnected),
  description: 'Пожалуйста попробуйте позже',
});
