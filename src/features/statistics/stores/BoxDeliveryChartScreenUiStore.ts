import type { RootStore } from '@/stores/RootStore';

export class BoxDeliveryChartScreenUiStore {
  constructor(readonly rootStore: RootStore) {}
}
