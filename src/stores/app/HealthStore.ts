import type { RootStore } from '@/stores/RootStore';

export class HealthStore {
  constructor(readonly rootStore: RootStore) {}
}
