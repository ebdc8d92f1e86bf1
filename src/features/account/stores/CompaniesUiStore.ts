import { requests } from '@/api/requests';
import type { CompanyRecord } from '@/api/requests/account.types';
import { countriesOld, defaultCountry } from '@/helpers/countries';
import { getDate } from '@/helpers/dates';
import { showError, showMsg } from '@/helpers/messages';
import { tryable } from '@/helpers/tryable';
import { PASSPORT_STATUSES } from '@/stores/enums';
import { Latest } from '@/stores/Latest';
import { Loadable, loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { CompanyDetailsViewModel } from './company/CompanyDetailsViewModel';
import type { CitizenshipOption } from './company/citizenship';
import { detailsOf, filledIdentityOf, registrationOf } from './company/companyBodies';
import { validateCompanyForm } from './company/validateCompanyForm';

/** The owner's legal entities, at most one per country, and the one that is being added or edited. */
export class CompaniesUiStore extends Loadable {
  readonly companyDetails = new CompanyDetailsViewModel();
  companies: CompanyRecord[] = [];
  /** The list has been loaded once. Before that, an empty one does not mean that the owner has no company. */
  isListKnown = false;
  companyId?: number;
  dateOffer?: string;
  acceptOffer = false;

  setCompanies = setter(this, 'companies');
  setAcceptOffer = setter(this, 'acceptOffer');

  readonly #listLoads = new Latest({ busy: this });
  readonly #formVisits = new Latest();

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, CompaniesUiStore, { companyDetails: false });
  }

  get user() {
    return this.rootStore.appStore.user.info;
  }

  get isBusy() {
    return this.loading || this.companyDetails.isBusy;
  }

  /** Only before the list is known: after a later failure the last one is still shown. */
  get listFailed() {
    return !this.isListKnown && this.#listLoads.hasFailed;
  }

  get freeCountries() {
    return countriesOld.filter((entry) => !this.companies.some(({ country }) => country === entry.country));
  }

  get offerDateText() {
    return getDate(this.dateOffer, false);
  }

  async loadCompanies(): Promise<void> {
    await this.#listLoads.load(requests.getCompanies, ({ data }) => {
      this.setCompanies(data ?? []);
      this.isListKnown = true;
    });
  }

  /** Starts from an empty form, so that nothing typed for another company goes out with this one. */
  createEditCompany(company: CompanyRecord) {
    this.clearForm();
    this.companyDetails.fillFrom(company);
    this.companyId = company.id;
    this.dateOffer = company.offerCreated;
  }

  /** Returns the function that the closing screen calls. */
  startAdding(): () => void {
    this.clearForm();
    this.companyDetails.setDocumentType(null);
    return this.#formVisits.claim(() => this.clearForm());
  }

  clearForm() {
    this.#formVisits.drop();
    this.companyDetails.setSelectedCountry(defaultCountry);
    this.companyDetails.clearCompanyInfo();
    this.acceptOffer = false;
  }

  chooseCitizenship(option: CitizenshipOption) {
    const model = this.companyDetails;
    if (option.value !== model.selectedCitizenship.value) model.setDocumentType(null);
    model.setSelectedCitizenship(option);
  }

  /** True when the company was saved. Fails with the request. */
  async registerCompany(): Promise<boolean> {
    const model = this.companyDetails;
    if (!validateCompanyForm.validate(model, this.acceptOffer ? [] : ['Необходимо принять оферту'])) return false;
    const { first_name, last_name, middle_name } = this.user;
    const company = registrationOf(model, { firstName: first_name ?? '', lastName: last_name ?? '', middleName: middle_name ?? '' });
    const isListed = () => this.companies.some(({ country, inn }) => country === company.country && inn === company.inn);
    const register = async () => {
      await requests.registerOwner(company);
      return true;
    };
    return this.#save(register, isListed);
  }

  /** True when the changes were saved. Fails with the request. */
  async updateCompany(): Promise<boolean> {
    const model = this.companyDetails;
    if (!validateCompanyForm.validate(model, [], true)) return false;
    return this.#save(async () => {
      const id = this.companyId;
      const details = detailsOf(model);
      const identity = filledIdentityOf(model);
      const answer = await requests.updateCompany({ id, ...details, ...identity });
      // An answer may come without `data` although the changes were taken.
      if (answer?.data === false) {
        showError('Не удалось сохранить данные');
        return false;
      }
      if (answer?.data && identity.passport_urls)
        this.rootStore.appStore.setOwnerData({ passport_approve_status: PASSPORT_STATUSES.hasPassport });
      // Should the reload fail, the next edit must still not start from the old details.
      this.setCompanies(this.companies.map((company) => (company.id === id ? { ...company, ...details } : company)));
      return true;
    });
  }

  dispose() {
    this.companyDetails.dropPending();
  }

  /** The server may have taken what got no answer, so the list is loaded after a failure too. */
  async #save(send: () => Promise<boolean>, isListed = () => false) {
    const isSaved = await loadable(this, async () => {
      const sending = send();
      await tryable(sending);
      await tryable(this.loadCompanies());
      return isListed() || sending;
    });
    if (isSaved) showMsg({ message: 'Данные сохранены', type: 'success' });
    return isSaved ?? false;
  }
}
