import type { RootStore } from '@/stores/RootStore';
import { appAtPoint, phones, withOperator } from '@/testing/app';

const operator = withOperator();

test.each<[string, (root: RootStore) => Promise<unknown>, object]>([
  ['/user/7/delete', (root) => root.userStore.deleteColleague(7), { user_id: 7 }],
  ['/user/recover', (root) => root.userStore.restoreColleague(7), { user_id: 7 }],
  ['/tg-login/get', (root) => root.userStore.getColleagueTgNickname(7), { user_id: 7 }],
  ['/tg-login/update', (root) => root.userStore.addColleagueTgNickname(7, '@vera'), { user_id: 7, telegram_login: '@vera' }],
  ['/pickpoint-and-user/list', (root) => root.colleagueRoleStore.loadList({ employee_id: 7 }), { employee_id: 7 }],
  ['/elock-permission/update', (root) => root.colleagueELockUiStore.trySaveChanges(7), { roles: [] }],
  ['/hiring-application/extend', (root) => root.searchColleaguesScreenUiStore.extendVacancy(), { external_id: 100001 }],
])('what is sent to %s', async (address, send, body) => {
  const root = await appAtPoint(operator, 1, phones.owner);
  operator.next(address, { body: { data: [] } });
  await send(root);
  expect(operator.requests(address).map((request) => request.body)).toEqual([body]);
});
