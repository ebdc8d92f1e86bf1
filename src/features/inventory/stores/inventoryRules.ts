import { DISPLAY_DOT_DATE_FORMAT, dateText } from '@/helpers/dates';
import { twoDigits } from '@/helpers/format';

/** The server's statuses of an inventory's goods, by the section that shows them. */
export const InventoryGoodStatus = { checked: [1, 2, 3], lost: [27, 28, 29, 708, 0] };

export const NOT_SCANNED = 0;

const TIME_WITHOUT_ZONE = /[T ]\d\d:[\d:.]+$/;

/** The server's times of an inventory are in UTC where they name no zone. */
const withZone = (time: string) => (TIME_WITHOUT_ZONE.test(time) ? `${time.replace(' ', 'T')}Z` : time);

/** The local day on which an inventory was started or finished. */
export const dayText = (time?: string | null) => dateText(time && withZone(time), DISPLAY_DOT_DATE_FORMAT);

/** What is left until unscanned goods are written off. */
export function countdownText(deadline: string | null | undefined, now = Date.now()) {
  if (!deadline) return undefined;
  const left = Date.parse(withZone(deadline)) - now;
  if (Number.isNaN(left)) return undefined;
  if (left < 0) return 'Удержано';
  const minutes = Math.floor(left / 60_000);
  return `осталось: ${twoDigits(Math.floor(minutes / 60))}ч. ${twoDigits(minutes % 60)}м.`;
}
