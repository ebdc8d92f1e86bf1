import dayjs from 'dayjs';
import { parseDate } from '@/helpers/dates';
import 'dayjs/locale/ru';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

export const DISPUTE_DAYS = 7;

/** Nothing unless the text is a real date of exactly this pattern. */
export function readDate(text: string | undefined, pattern: string) {
  const date = parseDate(text ?? '', pattern);
  return date.isValid() ? date.locale('ru') : undefined;
}

export const inUtc = (time: string) => dayjs.utc(time);
