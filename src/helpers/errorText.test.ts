import { AxiosError, type AxiosResponse } from 'axios';
import { reported } from '@/platform/errorReporter.node';
import { errorText } from './errorText';

const refusal = new AxiosError('Request failed with status code 500', undefined, undefined, {}, { status: 500 } as AxiosResponse);

test.each([
  [refusal, 'Сервер ответил ошибкой 500'],
  [new AxiosError('Network Error'), 'Нет ответа от сервера'],
  [new Error('ПВЗ больше нет в списке'), 'ПВЗ больше нет в списке'],
  ['Отказано', 'Отказано'],
])('the user reads a failure in Russian (%#)', (error, text) => expect(errorText(error)).toBe(text));

test('what the script engine says of an answer is for the developers', () => {
  const errors = [new TypeError("Cannot read properties of null (reading 'map')"), new RangeError('Invalid time value'), new SyntaxError()];
  expect([errors.map(errorText), reported.errors]).toEqual([errors.map(() => 'Сервер прислал непонятный ответ'), errors]);
});
