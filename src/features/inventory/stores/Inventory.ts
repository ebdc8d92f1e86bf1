import type { InventoryRecord } from '@/api/requests/boxes.types';
import { Entity } from '@/stores/Entity';
import { EntityMap } from '@/stores/EntityMap';
import { track } from '@/stores/track';
import type { GoodsInventory } from './GoodsInventory';
import { countdownText, dayText } from './inventoryRules';

/** One inventory or audit of a point. */
export class Inventory extends Entity {
  /** The point's inner id. */
  pickpointId = 0;
  employeeId?: number;
  created?: string;
  finished?: string | null;
  /** The deadline for the goods that a finish has left unscanned. */
  lastCheckDate?: string | null;
  totalGoods?: number;
  foundGoods?: number;
  foundOtherGoods?: number;
  notFoundGoods?: number;
  readonly goodsInventories = new EntityMap<number, GoodsInventory>();

  constructor() {
    super();
    // The time left changes by itself, so it must not be remembered.
    track(this, Inventory, { goodsInventories: false, formattedLastCheckDate: false });
  }

  static create(record: InventoryRecord): Inventory {
    return Object.assign(new Inventory(), record);
  }

  get formattedCreated() {
    return dayText(this.created);
  }

  get formattedFinished() {
    return dayText(this.finished);
  }

  get formattedLastCheckDate() {
    return countdownText(this.lastCheckDate);
  }

  get goods() {
    return [...this.goodsInventories.values()];
  }

  getGoods(id: number) {
    return this.goodsInventories.get(id);
  }

  /** A known record is replaced in its place; those that the list lacks stay. */
  setGoods(list: readonly GoodsInventory[]) {
    this.goodsInventories.setAll(list, (goods) => goods.id);
  }

  putGoods(goods: GoodsInventory) {
    this.setGoods([goods]);
  }

  setFinish() {
    this.finished = new Date().toISOString();
  }
}

export { Inventory as InventoryAudit };
