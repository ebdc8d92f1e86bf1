import { shownAlerts } from '@/platform/alert.node';
import { getTelegramLoginError } from '../telegramLogin';
import { getRussianInnError, normalizePayAccount, validateAnBik } from './companyRules';
import { checkDateValid, toIsoDay } from './documentDates';

test.each([
  ['770123456703', undefined],
  ['7701234560', undefined],
  ['770123456704', 'Неверное'],
  ['770123456713', 'Неверное'],
  ['7701234561', 'Неверное'],
  ['77012', '10 или 12'],
  ['77o1', 'только из цифр'],
  ['', 'обязателен'],
])('the tax number %j: %s', (inn, fault) => expect(getRussianInnError(inn)).toEqual(fault && expect.stringContaining(fault)));

test('the control key covers every digit of the account and the end of the bank code', () => {
  const account = '40802810500000000001';
  const altered = [...account].map((digit, place) => account.slice(0, place) + ((Number(digit) + 1) % 10) + account.slice(place + 1));
  expect(
    [account, ...altered, account.slice(0, 19), account.replace('0', ' '), ''].filter((one) => validateAnBik(one, '049999999')),
  ).toEqual([account]);
  expect(['000000999', '049999998', '99', ''].filter((bik) => validateAnBik(account, bik))).toEqual(['000000999']);
});

test.each([
  ['KZ', '', 'KZ'],
  ['KZ', 'K', 'K'],
  ['KZ', '12 ж-a', 'KZ12a'],
  ['BY', 'BY12', 'BY12'],
  ['BY', 'BY by12 BY', 'BY12BY'],
  ['AM', 'AM 1-2', '12'],
] as const)('in %s the account %j becomes %j', (country, typed, kept) => expect(normalizePayAccount(typed, country)).toBe(kept));

test.each([
  ['05.03.1990', '1990-03-05T00:00:00.000Z'],
  ['31.02.2020', undefined],
  ['05.03.19', undefined],
  ['', undefined],
])('the date %j is sent as %s', (text, sent) => expect(toIsoDay(text)).toBe(sent));

const WRONG = 'Неверное значение даты';
test.each([
  ['31.12.1999', '31.12.199', []],
  ['4', '', [WRONG]],
  ['4', '41', []],
  ['32', '3', [WRONG]],
  ['01.13', '01.1', [WRONG]],
  ['01.01.2099', '', ['future']],
  ['01.01.2100', '', ['future', WRONG]],
])('typing %j over %j warns %j', (text, previous, warnings) => {
  shownAlerts.length = 0;
  checkDateValid(text, previous, 'future');
  expect(shownAlerts.map(({ message }) => message)).toEqual(warnings);
});

test.each([
  ['@a_1', undefined],
  ['', 'обязательно'],
  ['ab', 'начинаться'],
  ['@', 'больше 2х'],
  ['@abж-', 'символ: ж.'],
])('the Telegram name %j: %s', (name, fault) => expect(getTelegramLoginError(name)).toEqual(fault && expect.stringContaining(fault)));
