import type { RootStore } from '@/stores/RootStore';

export class UpcomingDeliveriesUiStore {
  constructor(readonly rootStore: RootStore) {}
}
