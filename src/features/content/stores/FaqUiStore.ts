import type { RootStore } from '@/stores/RootStore';

export class FaqUiStore {
  constructor(readonly rootStore: RootStore) {}
}
