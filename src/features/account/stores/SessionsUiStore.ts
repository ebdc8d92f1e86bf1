import type { RootStore } from '@/stores/RootStore';

export class SessionsUiStore {
  constructor(readonly rootStore: RootStore) {}
}
