import dayjs from 'dayjs';
import { DISPLAY_DASH_DATE_FORMAT, DISPLAY_DOT_DATE_FORMAT, parseDate } from '@/helpers/dates';
import { showAlert } from '@/platform/alert';

const readDay = (text: string) => parseDate(text, DISPLAY_DOT_DATE_FORMAT);

/** Midnight UTC of a "DD.MM.YYYY". Nothing for a text that is incomplete or names no day. */
export function toIsoDay(text: string): string | undefined {
  const day = readDay(text);
  return day.isValid() ? `${day.format(DISPLAY_DASH_DATE_FORMAT)}T00:00:00.000Z` : undefined;
}

const WRONG_DAY = /^([4-9]|3[2-9])/;
const WRONG_MONTH = /^.{3}([2-9]|1[3-9])/;
const WRONG_YEAR = /^.{6}([03-9]|.[1-8])/;

const warn = (text: string) => showAlert('Внимание!', text, [{ text: 'Понятно' }], { cancelable: true });

/** Warns about a date while it is typed; deleting never warns about its digits. True when they are plausible so far. */
export function checkDateValid(text: string, previous: string, futureMessage?: string): boolean {
  const isWrong = [WRONG_DAY, WRONG_MONTH, WRONG_YEAR].some((pattern) => pattern.test(text));
  if (futureMessage && readDay(text).isAfter(dayjs())) warn(futureMessage);
  if (isWrong && text.length > previous.length) warn('Неверное значение даты');
  return !isWrong;
}
