import type { RootStore } from '@/stores/RootStore';

export class FinesScreenUiStore {
  constructor(readonly rootStore: RootStore) {}
}
