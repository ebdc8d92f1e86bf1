import { requests } from '@/api/requests';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { GoodsInventory } from './GoodsInventory';
import { Inventory } from './Inventory';
import { StocktakingStore } from './StocktakingStore';

export class InventoryStore extends StocktakingStore {
  constructor(rootStore: RootStore) {
    super(rootStore, {
      list: requests.getInventoryList,
      view: requests.getInventoryGoods,
      open: requests.openInventory,
      scan: requests.acceptInventoryGoods,
    });
    track(this, InventoryStore);
  }

  /** The inventory as the finish has left it, with its goods. It is not put into the list. */
  async closeInventory(): Promise<Inventory | null> {
    const { inventory, goodsInventories } = await requests.closeInventory();
    if (!inventory) return null;
    const closed = Inventory.create(inventory);
    closed.setGoods((goodsInventories ?? []).map(GoodsInventory.create));
    return closed;
  }
}
