import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { NO_VALUE, twoDigits } from './format';

dayjs.extend(customParseFormat);

export const DISPLAY_DASH_DATE_FORMAT = 'YYYY-MM-DD';
export const DISPLAY_DOT_DATE_FORMAT = 'DD.MM.YYYY';
export const DISPLAY_DOT_DATE_FORMAT_SHORT_YEAR = 'DD.MM.YY';
export const TIME_FORMAT = 'HH:mm';
export const DISPLAY_DATE_WITH_TIME_FORMAT = 'DD.MM.YYYY HH:mm';
export const DISPLAY_DOT_DATE_WITH_SHORT_YEAR_AND_TIME_FORMAT = 'DD.MM.YY HH:mm';
export const DATE_FORMAT = 'DD.MM.YYYY [в] HH:mm';

/** Valid only for a real date of exactly this pattern. */
export const parseDate = (text: string, pattern: string) => dayjs(text, pattern, true);

/** In local time. A dash for what is no date. */
export function getDate(value: string | number | Date | null | undefined, withTime = true): string {
  const date = new Date(value ?? Number.NaN);
  if (Number.isNaN(date.getTime())) return NO_VALUE;
  const day = `${twoDigits(date.getDate())}.${twoDigits(date.getMonth() + 1)}.${date.getFullYear()}`;
  return withTime ? `${day} ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}` : day;
}

/** In local time. Empty for a date that is missing or unreadable. */
export function dateText(date: string | null | undefined, pattern: string) {
  return date && dayjs(date).isValid() ? dayjs(date).format(pattern) : '';
}
