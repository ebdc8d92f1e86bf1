import { Country } from '@/helpers/countries';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert';
import { requestLocationAccess } from '@/platform/location';
import type { RootStore } from '@/stores/RootStore';

const prompt = (text: string, onPress: () => void) =>
  showAlert('Здравствуйте!', text, [{ text: 'Перейти', onPress }], { cancelable: false });

/** True when something is missing. */
function promptForProfile({ appStore, profileUiStore }: RootStore): boolean {
  const { additional_phone, telegram_login } = appStore.user.info;
  const missing = [
    ...(additional_phone ? [] : ['* дополнительный номер телефона для связи']),
    ...(telegram_login ? [] : ['* публичное имя в Telegram.']),
  ];
  if (missing.length === 0) return false;
  prompt(['Вам необходимо заполнить дополнительные информационные поля в разделе Профиль:', ...missing].join('\n\n'), () => {
    profileUiStore.createEditData();
    navigate(Screens.editProfileScreen);
  });
  return true;
}

async function promptForPassport({ appStore, companiesUiStore }: RootStore) {
  await companiesUiStore.loadCompanies();
  if (appStore.isEnded) return;
  const company = companiesUiStore.companies.find(({ country }) => country === Country.ru);
  if (company) companiesUiStore.createEditCompany(company);
  prompt(
    'Требуется корректировка паспортных данных к юридическому лицу РФ. Проверьте правильность загружаемой фотографии и введённые данные',
    () => navigate(company ? Screens.editCompany : Screens.companiesList),
  );
}

/** What the user is asked on reaching the list, one thing after the other. A failure ends the round. */
export async function checkAccount(root: RootStore): Promise<void> {
  const { appStore, offerStore } = root;
  await requestLocationAccess();
  if (appStore.isEnded) return;
  if (appStore.hasEntity && !promptForProfile(root) && appStore.isPassportRemarkStatus) await promptForPassport(root);
  await offerStore.checkOfferVersion();
}
