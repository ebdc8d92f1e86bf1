import dayjs from 'dayjs';
import { DISPLAY_DASH_DATE_FORMAT } from '@/helpers/dates';
import { twoDigits } from '@/helpers/format';
import { readDate } from './dates';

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

const dayText = (day: CalendarDay | null) => readDate(day?.dateString, DISPLAY_DASH_DATE_FORMAT)?.format('DD MMM');

export const rangeText = ({ dateFrom, dateTo }: DayRange) => `${dayText(dateFrom) ?? 'От'} - ${dayText(dateTo) ?? 'До'}`;
