import type { RootStore } from '@/stores/RootStore';

export class TariffHistoryUiStore {
  constructor(readonly rootStore: RootStore) {}
}
