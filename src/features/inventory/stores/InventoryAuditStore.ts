import type { RootStore } from '@/stores/RootStore';

export class InventoryAuditStore {
  constructor(readonly rootStore: RootStore) {}
}
