import type { RootStore } from '@/stores/RootStore';

export class VacancyStore {
  constructor(readonly rootStore: RootStore) {}
}
