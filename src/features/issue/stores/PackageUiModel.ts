import type { PackageRecord } from '@/api/requests/goods.types';
import { track } from '@/stores/track';
import { countKeyOf, type PackageCountKey, type PackagesState } from './packageCounts';

/** One page of the package picker. */
export class PackageUiModel {
  /** Absent for a size that an order has no count for. */
  readonly type: PackageCountKey | undefined;
  readonly name: string;
  readonly nm: number;
  readonly alreadyAddedCount: number;
  count: number;

  constructor({ size, goodsName, nmId }: PackageRecord, added: PackagesState) {
    this.type = countKeyOf(size);
    this.name = goodsName;
    this.nm = nmId;
    this.alreadyAddedCount = this.type ? added[this.type] : 0;
    this.count = this.alreadyAddedCount;
    track(this, PackageUiModel);
  }

  setValue(count: number) {
    this.count = count;
  }
}
