import type { BuyerGoodsRecord } from '@/api/requests/boxes.types';

export const codeOf = ({ shk, sticker }: BuyerGoodsRecord) => String(shk || sticker || '');

/** An item whose product card is missing or unreadable counts as returnable. */
export function isNoReturn({ info }: BuyerGoodsRecord): boolean {
  try {
    return JSON.parse(info ?? '').noReturn === true;
  } catch {
    return false;
  }
}
