import type { RootStore } from '@/stores/RootStore';

export class StoriesStore {
  constructor(readonly rootStore: RootStore) {}
}
