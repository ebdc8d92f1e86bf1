import type { RootStore } from '@/stores/RootStore';

export class HintStore {
  constructor(readonly rootStore: RootStore) {}
}
