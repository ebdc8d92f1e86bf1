import { autorun, reaction } from 'mobx';
import { appAtPoint, flashes, phones, signedInApp, withOperator } from '@/testing/app';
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

test('orders stand group by group, the deleted ones last, and one that became a point is not listed', async () => {
  Object.assign(operator.state.orders.get(506)?.record ?? {}, { deleted: daysAgo(1) });
  const { pickPointsUiStore: store } = await signedInApp(operator, phones.owner);
  await store.load();
  expect(ids(store.orders)).toEqual([502, 508, 509, 503, 504, 505, 507, 501, 510, 511, 506, 512]);
});

test('a workload answer reaches only the rows whose value changed, and a failed or empty one changes nothing', async () => {
  const { pickPointsUiStore: store } = await signedInApp(operator);
  await store.load();
  await store.loadWorkload();
  const drawn: unknown[] = [];
  const stops = [
    reaction(
      () => store.pickPoints,
      () => drawn.push('list'),
    ),
    ...[1, 2].map((id) => autorun(() => drawn.push([id, store.getWorkload(id)]))),
  ];
  Object.assign(operator.state.points.get(2) ?? {}, { workload: 13 });
  await store.loadWorkload();
  for (const fault of [{ status: 500 }, { drop: true }, { body: { data: [] } }, { body: {} }]) {
    operator.next('/workload', fault);
    await store.loadWorkload();
  }
  for (const stop of stops) stop();
  expect(drawn).toEqual([
    [1, 37],
    [2, 12],
    [2, 13],
  ]);
  expect(flashes).toEqual([]);
});

test('the time to pay is asked for once, and again after a failure or a change of the order', async () => {
  const { paymentDeadlines } = (await signedInApp(operator, phones.owner)).pickPointsUiStore;
  operator.next('/removal_time', { status: 500 });
  await paymentDeadlines.load(502, 'monday');
  expect([paymentDeadlines.secondsLeft(502), flashes]).toEqual([0, []]);
  await Promise.all([paymentDeadlines.load(502, 'monday'), paymentDeadlines.load(502, 'monday')]);
  expect(operator.requests('/removal_time')).toHaveLength(2);

  operator.next('/removal_time', { body: { other: 1 } });
  await paymentDeadlines.load(502, 'tuesday');
  expect(operator.requests('/removal_time')).toHaveLength(3);
  expect(paymentDeadlines.secondsLeft(502)).toBeGreaterThan(1700);
});
