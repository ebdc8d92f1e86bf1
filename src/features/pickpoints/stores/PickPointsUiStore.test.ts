import { appAtPoint, phones, signedInApp, withOperator } from '@/testing/app';
import { daysAgo } from '../../../../operator/data/build';

const operator = withOperator();

const ids = (items: { id: number }[]) => items.map(({ id }) => id);
const changeRecord = (id: number, fields: object) => Object.assign(operator.state.points.get(id)?.record ?? {}, fields);

test('blocked points go last, behind those about to be blocked, and the current one is marked', async () => {
  changeRecord(1, { block_time: daysAgo(100) });
  changeRecord(2, { block_time: daysAgo(10) });
  const { pickPointsUiStore: store, pickPointStore } = await appAtPoint(operator, 2);
  expect(store.pickPoints.map((item) => [item.id, item.blockedStatus, item.isSelectedPickPoint])).toEqual([
    [3, 'notBlocked', false],
    [2, 'willBeBlocked', true],
    [1, 'blocked', false],
  ]);
  expect(ids(pickPointStore.list)).toEqual([1, 2, 3]);
});

test.each([
  ['  ', [1, 2, 3], [1, 3]],
  ['УЛ.', [1, 2], [1]],
  ['тула', [3], [3]],
  ['тула ', [], []],
])('the search "%s" narrows both tabs', async (query, all, active) => {
  changeRecord(2, { is_active: false });
  const { pickPointsUiStore: store } = await signedInApp(operator);
  await store.load();
  store.setSearchQuery(query);
  expect([ids(store.pickPoints), ids(store.activePickPoints)]).toEqual([all, active]);
});

test.each([
  [phones.manager, 0],
  [phones.owner, 1],
])('one load at a time, with orders for an accepted owner only', async (phone, orderLoads) => {
  const { pickPointsUiStore: store, orderStore } = await signedInApp(operator, phone);
  const loadOrders = jest.spyOn(orderStore, 'loadList').mockRejectedValue(new Error());
  const running = store.load();
  await store.load();
  expect(store.loading).toBe(true);
  await running;
  expect(store.loading).toBe(false);
  expect(store.pickPoints).toHaveLength(3);
  expect(operator.requests('/pickpoint/list')).toHaveLength(1);
  expect(loadOrders).toHaveBeenCalledTimes(orderLoads);
});
