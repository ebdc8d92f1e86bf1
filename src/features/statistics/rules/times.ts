import dayjs from 'dayjs';

/** A missing or unreadable time gives an empty text. */
export function formatTime(time: string | null | undefined, format: string): string {
  const date = dayjs(time || null);
  return date.isValid() ? date.format(format) : '';
}

/** "04.05.2026" becomes "2026-05-04". */
export const toDashedDay = (dottedDay: string) => dottedDay.split('.').reverse().join('-');
