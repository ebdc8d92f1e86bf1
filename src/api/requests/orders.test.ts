import { Country } from '@/helpers/countries';
import { USER_PERMISSION } from '@/stores/enums';
import { signedInApp, withOperator } from '@/testing/app';
import { NoAnswerError } from '../http';
import { requests } from '.';

const operator = withOperator();
beforeEach(() => signedInApp(operator));

test.each<[string, () => Promise<unknown>]>([
  ['/order/7/update', () => requests.updatePickPointOrder({ id: 7 })],
  ['/order/7/delete', () => requests.deletePickPointOrder(7)],
  ['/order/7/ready-activate', () => requests.makeReadyActivatePickPoint(7)],
  ['/order/open/confirm/7?will_open=false', () => requests.setOrderOpenConfirm(7, false)],
  ['/referral/7/assign', () => requests.assignOrderReferralCode(7, 'CODE')],
  ['/user/7/delete', () => requests.deleteColleague(7)],
  ['/user/recover', () => requests.restoreColleague(7)],
])('%s is not done when no answer came, and done with an empty one', async (address, call) => {
  operator.next(address, { drop: true });
  await expect(call()).rejects.toThrow(NoAnswerError);
  operator.next(address, { status: 204 });
  await call();
});

const colleague = { snils: 0, country: Country.ru, pickPointId: 3, phone: 7, permission: USER_PERMISSION.PERM_EMPLOYEE };

test.each<[string, () => Promise<unknown>, string]>([
  [
    '/order/add',
    () => requests.addPickPointOrder({ exPickPointId: 17, warehouseArea: 20, cellingHeight: 3, cityId: 1, photos: [] }),
    '{"stock_area":20,"celling_height":3,"city_id":1,"has_dress_room":true,"actual_urls":"[]","ex_pickpoint_id":17,"client_type":"CLIENT_TYPE_MOBILE"}',
  ],
  [
    '/order/7/update',
    () => requests.updatePickPointOrder({ id: 7, alarmSystem: null, area: 40, documents: [{ url: 'a' }] }),
    '{"area":40,"has_dress_room":true,"alarm_system":null,"update_fields":["area","has_dress_room","alarm_system","metadata"]}',
  ],
  [
    '/user/add',
    () => requests.addColleague({ ...colleague, code: '1234', token: 't', firstName: 'A', lastName: 'B' }),
    '{"first_name":"A","last_name":"B","permission":"PERM_EMPLOYEE","phone":7,"pickpoint_id":3,"country":"RU","snils":0,"token":"t","code":"1234"}',
  ],
  ['/hiring-application/create', () => requests.addVacancy({ salary: '2500', externalId: 5 }), '{"external_id":5,"salary":2500}'],
])('%s goes out in the order and under the names of the server', async (address, call, body) => {
  operator.next(address, { body: {} });
  await call();
  expect(JSON.stringify(operator.requests(address)[0]?.body)).toBe(body);
});
