import dayjs from 'dayjs';
import type { ReplaceGoodsRecord } from '@/api/requests/finance.types';
import { CellBoxType } from '@/stores/enums';
import { DISPUTE_DAYS } from './dates';

/** Later holds cannot be disputed from the application. Local time. */
const LAST_DISPUTABLE_HOLD = '2023-11-23T00:00:00';

const WEIGHTS: Partial<Record<CellBoxType, number>> = { [CellBoxType.expired]: 3, [CellBoxType.hold]: 2, [CellBoxType.add]: 1 };

export const replacementKey = ({ scannedCode, type, shk }: ReplaceGoodsRecord) => `${scannedCode} ${type} ${shk}`;

export const sortReplacedGoods = (goods: readonly ReplaceGoodsRecord[]) =>
  [...goods].sort((a, b) => (WEIGHTS[b.type] ?? 0) - (WEIGHTS[a.type] ?? 0));

export const isHoldAndCanDispute = ({ type, scannedCode, holdDate }: ReplaceGoodsRecord, now = dayjs()) =>
  type === CellBoxType.hold && Boolean(scannedCode && holdDate) && now.isBefore(dayjs(holdDate).add(DISPUTE_DAYS, 'day'));

/** Which of the two buttons an item offers, if any. */
export function replacementAction(goods: ReplaceGoodsRecord, now = dayjs()): 'dispute' | 'openTicket' | undefined {
  const isExpired = goods.type === CellBoxType.expired;
  if (!isExpired && goods.type !== CellBoxType.hold) return undefined;
  if (goods.ticketId !== 0) return goods.ticketId ? 'openTicket' : undefined;
  return isExpired || (isHoldAndCanDispute(goods, now) && !dayjs(goods.holdDate).isAfter(LAST_DISPUTABLE_HOLD)) ? 'dispute' : undefined;
}
