import dayjs from 'dayjs';
import { twoDigits } from '@/helpers/format';

/** The server's statuses of an inventory's goods, by the section that shows them. */
export const InventoryGoodStatus = { checked: [1, 2, 3], lost: [27, 28, 29, 708, 0] };

export const NOT_SCANNED = 0;

const TIME_WITHOUT_ZONE = /[T ]\d\d:[\d:.]+$/;

/** In local time. Empty for a date that is missing or unreadable. */
export function dateText(date: string | null | undefined, pattern: string) {
  return date && dayjs(date).isValid() ? dayjs(date).format(pattern) : '';
}

/** What is left until unscanned goods are written off. A deadline that names no zone is in UTC. */
export function countdownText(deadline: string | null | undefined, now = Date.now()) {
  if (!deadline) return undefined;
  const left = Date.parse(TIME_WITHOUT_ZONE.test(deadline) ? `${deadline.replace(' ', 'T')}Z` : deadline) - now;
  if (Number.isNaN(left)) return undefined;
  if (left < 0) return 'Удержано';
  const minutes = Math.floor(left / 60_000);
  return `осталось: ${twoDigits(Math.floor(minutes / 60))}ч. ${twoDigits(minutes % 60)}м.`;
}
