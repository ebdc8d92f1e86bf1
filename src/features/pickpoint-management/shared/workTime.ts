import { twoDigits } from '@/helpers/format';
import type { ErrorDescriptor } from '@/helpers/validation';
import type { TimeTable, WeekDay } from '@/stores/pickPoints/timeTable';

export type WeekDays = NonNullable<TimeTable['days']>;
export type DayHours = WeekDays[WeekDay];

export const DAILY_MIN_WORK_HOURS = 12;
export const DAILY_MIN_WORK_HOURS_FOR_EDIT = 11;
export const MIN_WORK_HOURS_FOR_EXTENDED = 6;
export const MIN_WORK_DAY_FOR_EXTENDED = 5;
export const WEEKEND_MIN_WORK_HOURS = 10;
export const MIN_OPEN_HOURS = 6;
export const MAX_OPEN_HOURS = 23;

const hoursBetween = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, step) => twoDigits(first + step));

export const workTimeOpenValues = hoursBetween(MIN_OPEN_HOURS, 10).map((hour) => ({ label: `с ${hour}:00`, value: `${hour}:00` }));
export const workTimeCloseValues = hoursBetween(18, MAX_OPEN_HOURS).map((hour) => ({ label: `до ${hour}:00`, value: `${hour}:00` }));
export const workTimeValuesNew = [
  { open: '09:00', close: '21:00' },
  { open: '10:00', close: '22:00' },
];
export const hourOptions = hoursBetween(0, 23).map((value) => ({ label: value, value }));
export const minuteOptions = ['00', '30'].map((value) => ({ label: value, value }));

export const weekdaysList: readonly { value: WeekDay; label: string }[] = [
  { value: 'monday', label: 'Понедельник' },
  { value: 'tuesday', label: 'Вторник' },
  { value: 'wednesday', label: 'Среда' },
  { value: 'thursday', label: 'Четверг' },
  { value: 'friday', label: 'Пятница' },
  { value: 'saturday', label: 'Суббота' },
  { value: 'sunday', label: 'Воскресенье' },
];

export function createDefaultTimeTable(open?: string, close?: string, withoutDays = false): TimeTable {
  const hours = () => ({ open: open || '10:00', close: close || '22:00' });
  const day = () => ({ ...hours(), isDayOff: false });
  const table = { daily: hours(), sat: hours(), sun: hours() };
  if (withoutDays) return table;
  // Thursday stands before Wednesday in the texts that the server keeps, and timetables are compared as texts.
  return {
    ...table,
    days: { monday: day(), tuesday: day(), thursday: day(), wednesday: day(), friday: day(), saturday: day(), sunday: day() },
  };
}

function toMinutes(time: string) {
  const [hours, minutes] = time.split(':');
  return Number(hours) * 60 + Number(minutes);
}

const DAY_MINUTES = 24 * 60;

/** A closing time that is not after the opening time means the next day. */
function checkHours(days: readonly { open: string; close: string }[], minHours: number): ErrorDescriptor[] {
  const lengths = days.map(({ open, close }) => (toMinutes(close) - toMinutes(open) + DAY_MINUTES) % DAY_MINUTES);
  const areOpen = lengths.every((minutes) => minutes > 0);
  return [
    { invalid: !areOpen, error: 'Время открытия и время закрытия не должны совпадать' },
    {
      invalid: areOpen && lengths.some((minutes) => minutes < minHours * 60),
      error: `ПВЗ должен работать не менее ${minHours} часов в день`,
    },
  ];
}

export const getErrorsMeta = (open: string, close: string, minHours: number) => checkHours([{ open, close }], minHours);

export function getErrorsMetaForExtended(days: WeekDays, minHours: number): ErrorDescriptor[] {
  const working = Object.values(days).filter(({ isDayOff }) => !isDayOff);
  return [
    ...checkHours(working, minHours),
    { invalid: working.length < MIN_WORK_DAY_FOR_EXTENDED, error: `Рабочих дней должно быть не менее ${MIN_WORK_DAY_FOR_EXTENDED}` },
  ];
}
