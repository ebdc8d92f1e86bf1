import { requests } from '@/api/requests';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { StocktakingStore } from './StocktakingStore';

export const GoodType = { defect: 2, replacement: 3 } as const;
export type GoodType = (typeof GoodType)[keyof typeof GoodType];

export class InventoryAuditStore extends StocktakingStore {
  constructor(rootStore: RootStore) {
    super(rootStore, {
      list: requests.getAuditInventoryList,
      view: requests.getAuditInventoryGoods,
      open: requests.openAuditInventory,
      scan: requests.acceptAuditInventoryGoods,
    });
    track(this, InventoryAuditStore);
  }

  /** Gives the report, a workbook in base64. Without one the audit stays open. */
  async closeInventory() {
    return (await requests.closeAuditInventory()).file;
  }

  /** The server knows the item by `goodId`, the audit by the `id` of its record. */
  async markAsDefectOrReplace({ id, ...mark }: { id: number; inventoryId: number; goodId: number; goodType: GoodType }) {
    await requests.markAsDefectOrReplace(mark);
    this.write(() => this.getEntity(mark.inventoryId)?.getGoods(id)?.setMark());
  }
}
