import { requests } from '@/api/requests';
import { Country } from '@/helpers/countries';
import { tryable } from '@/helpers/tryable';
import { navigateOnceKnown } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert';
import { OWNER_STATUS, USER_PERMISSION } from '@/stores/enums';
import { Loadable, loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { CompanyDetailsViewModel } from './company/CompanyDetailsViewModel';
import { type CitizenshipOption, DocumentType } from './company/citizenship';
import { registrationOf } from './company/companyBodies';
import { ProfileViewModel } from './ProfileViewModel';
import { validateRegistration } from './validateRegistration';

/** The choice of a role, and all that an owner enters on the four steps. Only a sign-out forgets it. */
export class RegistrationUiStore extends Loadable {
  readonly profile = new ProfileViewModel();
  readonly companyDetails = new CompanyDetailsViewModel();
  userRole = USER_PERMISSION.PERM_NONE;
  acceptPersonalInfo = true;

  setUserRole = setter(this, 'userRole');
  setAcceptPersonalInfo = setter(this, 'acceptPersonalInfo');

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, RegistrationUiStore, { profile: false, companyDetails: false });
  }

  get asksSnils() {
    return this.rootStore.appStore.user.info.country === Country.ru;
  }

  get canNotOpenOffer() {
    const model = this.companyDetails;
    return model.isIP ? model.isInvalidIpDetails : model.isInvalidOOODetails;
  }

  /** One action, so that the navigator sees a single change and builds the signed-in screens once. */
  continueAsEmployee() {
    this.rootStore.appStore.setSkipRegistration(true);
    this.rootStore.appStore.setChangeRole(false);
  }

  chooseCitizenship(option: CitizenshipOption) {
    const model = this.companyDetails;
    model.setSelectedCitizenship(option);
    model.setDocumentType(model.hasDocumentChoice ? (model.documentType ?? DocumentType.passport) : null);
  }

  validateStep1(): boolean {
    return validateRegistration.validate(this, this.asksSnils && this.profile.snils !== '');
  }

  validateStep3(): boolean {
    return validateRegistration.validateStep3(this);
  }

  validateStep4(): boolean {
    return validateRegistration.validateStep4(this);
  }

  /** Never fails: the response policy tells the user, who can press again. */
  async registerOwner(): Promise<void> {
    const register = () => requests.registerOwner(registrationOf(this.companyDetails, this.#person()));
    const isRegistered = await loadable(this, async () => (await tryable(register())) || this.#isAcceptedByNow());
    if (!isRegistered) return;
    const signInAgain = async () => {
      await this.rootStore.appStore.logout();
      navigateOnceKnown(Screens.login);
    };
    showAlert('Регистрация завершена', 'Необходимо выполнить повторный вход в приложение', [{ text: 'Вход', onPress: signInAgain }], {
      cancelable: false,
    });
  }

  dispose() {
    this.companyDetails.dropPending();
  }

  /** The registration may have arrived and only its answer been lost. The server would then refuse every further try. */
  async #isAcceptedByNow() {
    const user = await requests.getUser().catch(() => undefined);
    return user?.data?.owner === OWNER_STATUS.ROLE_ACCEPTED;
  }

  /** An entrepreneur is registered under the name in the company's details, as far as it goes. */
  #person() {
    const typed = this.profile.details;
    const [lastName, firstName, middleName] = this.companyDetails.isIP ? this.companyDetails.fio.trim().split(/\s+/) : [];
    return {
      ...typed,
      lastName: lastName || typed.lastName,
      firstName: firstName || typed.firstName,
      middleName: middleName || typed.middleName,
    };
  }
}
