import type { RootStore } from '@/stores/RootStore';

export class PaymentsUiStore {
  constructor(readonly rootStore: RootStore) {}
}
