import type { RootStore } from '@/stores/RootStore';

export class FaqStore {
  constructor(readonly rootStore: RootStore) {}
}
