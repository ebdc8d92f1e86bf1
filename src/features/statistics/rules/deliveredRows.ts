import dayjs from 'dayjs';
import type { DeliveredRow } from '@/api/requests/finance.types';
import { DISPLAY_DOT_DATE_FORMAT, TIME_FORMAT } from '@/helpers/dates';
import { roundPlus } from '@/helpers/format';
import { toDashedDay } from './times';

export enum ETabs {
  boxes = 'boxes',
  shk = 'shk',
}

/** Turns each date into its display text. The server writes the point's own clock time, so its zone mark is dropped. */
export const prepareItems = (rows: readonly DeliveredRow[], areHours = false): DeliveredRow[] =>
  rows.map((row) => {
    const start = dayjs(row.date.split('Z')[0]);
    const date = areHours
      ? `${start.format(TIME_FORMAT)} - ${start.add(1, 'hour').format(TIME_FORMAT)}`
      : start.format(DISPLAY_DOT_DATE_FORMAT);
    return { ...row, date };
  });

export const newestFirst = (days: readonly DeliveredRow[]) =>
  [...days].sort((a, b) => toDashedDay(b.date).localeCompare(toDashedDay(a.date)));

export const shownValue = (row: DeliveredRow, tab: ETabs) => (tab === ETabs.boxes ? row.count : row.shk_sum) ?? 0;

export const barPercent = (value: number, largest: number) => (largest > 0 ? Math.min(roundPlus((value * 100) / largest, 2), 100) : 0);
