import type { RootStore } from '@/stores/RootStore';

export class ViewOrderUiStore {
  constructor(readonly rootStore: RootStore) {}
}
