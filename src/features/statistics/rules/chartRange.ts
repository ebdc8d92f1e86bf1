import { getDate } from '@/helpers/dates';
import { STATISTICS_PERIOD } from '@/stores/enums';

/** Ends yesterday. A day that the earlier month lacks runs on into the next month, as the native date does and dayjs does not. */
export function getRequestDate(period: STATISTICS_PERIOD, now = new Date()) {
  const last = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1);
  const first = new Date(last);
  if (period === STATISTICS_PERIOD.DIAGRAM_DAY) first.setDate(first.getDate() - 7);
  else if (period === STATISTICS_PERIOD.DIAGRAM_WEEK) first.setMonth(first.getMonth() - 1);
  else first.setFullYear(first.getFullYear() - 1);
  return { dateFrom: getDate(first, false), dateTo: getDate(last, false) };
}

export function getLabelDateFormat(period: STATISTICS_PERIOD): string {
  if (period === STATISTICS_PERIOD.DIAGRAM_MONTH) return 'MM';
  return period === STATISTICS_PERIOD.DIAGRAM_YEAR ? 'YY' : 'DD.MM';
}
