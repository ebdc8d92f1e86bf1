import type { RootStore } from '@/stores/RootStore';

export class QueryRequestService {
  constructor(readonly rootStore: RootStore) {}
}
