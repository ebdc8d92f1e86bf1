import { navigationRef } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { pressAlertButton } from '@/platform/alert.node';
import { PASSPORT_STATUSES } from '@/stores/enums';
import { phones, shownAlerts, signedInApp, withOperator } from '@/testing/app';
import { checkAccount } from './accountChecks';

const operator = withOperator();
const remark = { passport_approve_status: PASSPORT_STATUSES.remark };

test.each([
  [
    { additional_phone: 0, telegram_login: '', ...remark },
    /Профиль:\n\n\* дополнительный номер телефона для связи\n\n\* публичное имя в Telegram\.$/,
    Screens.editProfileScreen,
  ],
  [{ telegram_login: '' }, /Профиль:\n\n\* публичное имя в Telegram\.$/, Screens.editProfileScreen],
  [remark, /^Требуется корректировка паспортных данных/, Screens.companiesList],
])('an owner with %j gets one prompt, and then the offer is checked', async (fields, message, name) => {
  const dispatch = jest.fn();
  navigationRef.current = { dispatch } as never;
  const root = await signedInApp(operator, phones.owner);
  root.appStore.setOwnerData(fields);
  jest.spyOn(root.companiesUiStore, 'loadCompanies').mockResolvedValue();
  const checkOffer = jest.spyOn(root.offerStore, 'checkOfferVersion').mockResolvedValue();
  await checkAccount(root);
  expect(shownAlerts).toMatchObject([{ title: 'Здравствуйте!', message: expect.stringMatching(message) }]);
  expect(checkOffer).toHaveBeenCalled();
  pressAlertButton('Перейти');
  expect(dispatch.mock.calls).toMatchObject([[{ payload: { name } }]]);
});

test.each([phones.manager, phones.owner])('%d has nothing to fill in', async (phone) => {
  await checkAccount(await signedInApp(operator, phone));
  expect(shownAlerts).toEqual([]);
});
