import type { GoodsDTO, GoodsRecord } from '@/api/requests/goods.types';

export type InfoRecord = NonNullable<GoodsRecord['info']>;

/** The product card. It never changes, so the signal of the item that holds it is enough. */
export class InfoGood {
  constructor(
    readonly name?: string,
    readonly brand?: string,
    readonly color?: string,
    readonly goodsSize?: string,
    readonly noReturn?: boolean,
    readonly picsCnt?: number,
    readonly adult?: boolean,
    readonly parentId?: number,
  ) {}

  static create({ name, brand, color, goodsSize, noReturn, picsCnt, adult, parentId }: InfoRecord) {
    return new InfoGood(name, brand, color, goodsSize, noReturn, picsCnt, adult, parentId);
  }

  static fromDTO(dto: GoodsDTO['info']) {
    if (!dto) return new InfoGood();
    return new InfoGood(dto.name, dto.brand, dto.color, dto.goods_size, dto.no_return, dto.pics_cnt, dto.adult, dto.parent_id);
  }

  get displayGoodsSize() {
    return !this.goodsSize || this.goodsSize === '0' ? 'не указан' : this.goodsSize;
  }
}
