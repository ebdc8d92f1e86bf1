import type { RootStore } from '@/stores/RootStore';

export class InventoryStore {
  constructor(readonly rootStore: RootStore) {}
}
