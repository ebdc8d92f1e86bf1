import type { RootStore } from '@/stores/RootStore';

export class UserStore {
  constructor(readonly rootStore: RootStore) {}
}
