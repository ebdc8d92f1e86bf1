import dayjs from 'dayjs';
import { DISPLAY_DASH_DATE_FORMAT, DISPLAY_DOT_DATE_FORMAT_SHORT_YEAR, parseDate } from '@/helpers/dates';

export type FilterEntry = { label: string; value: number };

export const DEFAULT_FILTER_ID = -1;
export const DEFAULT_USER_FILTER: FilterEntry = { label: 'Все', value: DEFAULT_FILTER_ID };

/** What happened to a code that counts against an employee. Not the shared enum of this name. */
export enum GoodsStatus {
  writenOff = 1,
  found = 2,
  defected = 3,
  overdue = 4,
  replace = 5,
  notWrittenOffNotReturned = 6,
  writtenOffNotReturned = 7,
}

export const ANY_STATUS: FilterEntry = { label: 'Все', value: DEFAULT_FILTER_ID };
export const sortStatusFilter: FilterEntry[] = [
  ANY_STATUS,
  { label: 'Удержание за товар', value: GoodsStatus.writenOff },
  { label: 'Найден', value: GoodsStatus.found },
  { label: 'Удержание за брак', value: GoodsStatus.defected },
  { label: 'Зависшие ШК', value: GoodsStatus.overdue },
  { label: 'Удержание за подмену', value: GoodsStatus.replace },
  { label: 'Вернуть на склад', value: GoodsStatus.notWrittenOffNotReturned },
  { label: 'Удержание за товар невозвращенный на склад', value: GoodsStatus.writtenOffNotReturned },
];

export const NEWEST_FIRST: FilterEntry = { label: 'Сначала новые ↓', value: -1 };
export const sortListFilter: FilterEntry[] = [NEWEST_FIRST, { label: 'Сначала старые ↑', value: 0 }];

/** As the period's fields show it. */
export const typedDay = (daysAgo = 0) => dayjs().subtract(daysAgo, 'day').format(DISPLAY_DOT_DATE_FORMAT_SHORT_YEAR);

/** Nothing for a date that is incomplete or impossible. */
export function wireDay(typed: string) {
  const day = parseDate(typed, DISPLAY_DOT_DATE_FORMAT_SHORT_YEAR);
  return day.isValid() ? day.format(DISPLAY_DASH_DATE_FORMAT) : undefined;
}
