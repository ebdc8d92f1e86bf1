import { requests } from '@/api/requests';
import type { CompanyRecord } from '@/api/requests/account.types';
import { later } from '@/helpers/later';
import { Loadable, loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';

/** The owner's legal entities, at most one per country. */
export class CompaniesUiStore extends Loadable {
  companies: CompanyRecord[] = [];

  setCompanies = setter(this, 'companies');

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, CompaniesUiStore);
  }

  get user() {
    return this.rootStore.appStore.user.info;
  }

  async loadCompanies(): Promise<void> {
    await loadable(this, async () => this.setCompanies((await requests.getCompanies()).data ?? []));
  }

  createEditCompany(_company: CompanyRecord): void {
    return later('companiesUiStore.createEditCompany');
  }
}
