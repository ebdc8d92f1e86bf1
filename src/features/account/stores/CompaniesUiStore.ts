import type { CompanyRecord } from '@/api/requests/account.types';
import { later } from '@/helpers/later';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';

export class CompaniesUiStore {
  companies: CompanyRecord[] = [];

  constructor(readonly rootStore: RootStore) {
    track(this, CompaniesUiStore);
  }

  async loadCompanies(): Promise<void> {
    return later('companiesUiStore.loadCompanies');
  }

  createEditCompany(_company: CompanyRecord): void {
    return later('companiesUiStore.createEditCompany');
  }
}
