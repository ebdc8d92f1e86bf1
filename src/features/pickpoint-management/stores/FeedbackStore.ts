import type { RootStore } from '@/stores/RootStore';

export class FeedbackStore {
  constructor(readonly rootStore: RootStore) {}
}
