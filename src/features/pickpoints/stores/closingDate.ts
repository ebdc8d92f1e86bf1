import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { DISPLAY_DOT_DATE_FORMAT_SHORT_YEAR } from '@/helpers/dates';

dayjs.extend(customParseFormat);

const NOTICE_DAYS = 14;

/** Local midnight of a "DD.MM.YY". */
export const parseClosingDate = (text: string) => dayjs(text, DISPLAY_DOT_DATE_FORMAT_SHORT_YEAR, true);

/** An empty text is not too early; a text that names no day is refused as well. */
export function isTooEarlyToClose(text: string): boolean {
  if (!text) return false;
  const day = parseClosingDate(text);
  return !day.isValid() || day.isBefore(dayjs().add(NOTICE_DAYS, 'day'), 'day');
}
