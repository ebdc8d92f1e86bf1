import type { RootStore } from '@/stores/RootStore';

export class ColleagueRoleStore {
  constructor(readonly rootStore: RootStore) {}
}
