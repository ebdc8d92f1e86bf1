import type { BuyerId, GoodsDTO, GoodsRecord } from '@/api/requests/goods.types';
import { Country } from '@/helpers/countries';
import { phonePipe } from '@/helpers/phones';

export type BuyerRecord = NonNullable<GoodsRecord['buyer']>;

export const isEmptyId = (id: BuyerId | null | undefined) => !id;

/** Never changes, so it is not observed. */
export class Buyer {
  constructor(
    readonly mobile = 0,
    readonly name = '',
    readonly userId?: number,
    readonly userSid?: string,
  ) {}

  static create({ mobile, name, userId, userSid }: BuyerRecord) {
    return new Buyer(mobile ?? 0, name ?? '', userId ?? undefined, userSid ?? undefined);
  }

  static fromDTO(dto: GoodsDTO['buyer']) {
    return new Buyer(dto?.mobile ?? 0, dto?.name ?? '', dto?.user_id ?? undefined, dto?.user_sid ?? undefined);
  }

  get id(): BuyerId | undefined {
    return this.userSid || this.userId;
  }

  get isEmpty() {
    return isEmptyId(this.id);
  }

  get formattedPhone() {
    return phonePipe(this.mobile, Country.ru, true);
  }

  isEqual(id: BuyerId | null | undefined) {
    return !this.isEmpty && !isEmptyId(id) && String(this.id) === String(id);
  }
}
