import dayjs from 'dayjs';
import { twoDigits } from '@/helpers/format';
import { localText } from './dates';

/** `dateString` is "YYYY-MM-DD", so days compare as texts. */
export type CalendarDay = { dateString: string };

export type DayRange = { dateFrom: CalendarDay | null; dateTo: CalendarDay | null };

const MONTH_NAMES = 'Январь Февраль Март Апрель Май Июнь Июль Август Сентябрь Октябрь Ноябрь Декабрь'.split(' ');
export const WEEKDAY_NAMES = ['Пн.', 'Вт.', 'Ср.', 'Чт.', 'Пт.', 'Сб.', 'Вс.'];

/** The twelve months before the current one, and the current one. `blanks` is the number of weekdays before the 1st. */
export const calendarMonths = (today = dayjs()) =>
  Array.from({ length: 13 }, (_, place) => {
    const first = today.startOf('month').add(place - 12, 'month');
    const month = first.format('YYYY-MM');
    return {
      title: `${MONTH_NAMES[first.month()]} ${first.year()}`,
      blanks: (first.day() + 6) % 7,
      days: Array.from({ length: first.daysInMonth() }, (_, day) => `${month}-${twoDigits(day + 1)}`),
    };
  });

export function rangeAfterTap({ dateFrom, dateTo }: DayRange, day: CalendarDay): DayRange {
  if (!dateFrom || dateTo) return { dateFrom: day, dateTo: null };
  return dateFrom.dateString > day.dateString ? { dateFrom: day, dateTo: dateFrom } : { dateFrom, dateTo: day };
}

export const rangeText = ({ dateFrom, dateTo }: DayRange) =>
  `${localText(dateFrom?.dateString, 'DD MMM') || 'От'} - ${localText(dateTo?.dateString, 'DD MMM') || 'До'}`;
