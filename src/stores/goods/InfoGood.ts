import type { GoodsRecord } from '@/api/requests/goods.types';

export type InfoRecord = NonNullable<GoodsRecord['info']>;

/** The product card. It never changes, so the signal of the item that holds it is enough. */
export class InfoGood {
  readonly brand?: string;
  readonly color?: string;
  readonly goodsSize?: string;
  readonly name?: string;
  readonly noReturn?: boolean;
  readonly picsCnt?: number;
  readonly adult?: boolean;
  readonly parentId?: number;

  constructor(record?: InfoRecord | null) {
    this.brand = record?.brand;
    this.color = record?.color;
    this.goodsSize = record?.goodsSize;
    this.name = record?.name;
    this.noReturn = record?.noReturn;
    this.picsCnt = record?.picsCnt;
    this.adult = record?.adult;
    this.parentId = record?.parentId;
  }

  get displayGoodsSize() {
    return !this.goodsSize || this.goodsSize === '0' ? 'не указан' : this.goodsSize;
  }
}
