import type { RootStore } from '@/stores/RootStore';

export class FinesStore {
  constructor(readonly rootStore: RootStore) {}
}
