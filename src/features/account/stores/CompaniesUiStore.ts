import type { CompanyRecord } from '@/api/requests/account.types';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';

export class CompaniesUiStore {
  companies: CompanyRecord[] = [];

  constructor(readonly rootStore: RootStore) {
    track(this, CompaniesUiStore);
  }
}
