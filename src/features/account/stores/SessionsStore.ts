import type { RootStore } from '@/stores/RootStore';

export class SessionsStore {
  constructor(readonly rootStore: RootStore) {}
}
