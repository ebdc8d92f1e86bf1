import type { RootStore } from '@/stores/RootStore';

export class TimeForAcceptanceOfDeliveryUiStore {
  constructor(readonly rootStore: RootStore) {}
}
