import type { BoxRecord } from '@/api/requests/goods.types';

/** An accepted transfer box. It never changes. */
export class Box {
  constructor(
    readonly boxID: number,
    readonly goodsCount = 0,
    readonly activated = '',
  ) {}

  static create({ boxID, goodsCount, activated }: BoxRecord) {
    return new Box(boxID, goodsCount ?? 0, activated ?? '');
  }
}
