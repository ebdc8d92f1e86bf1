import { runInAction } from 'mobx';
import { requests } from '@/api/requests';
import { getToken } from '@/api/tokens';
import { db } from '@/storage/database';
import type { QueryRequestItem } from '@/storage/records';
import type { RootStore } from '@/stores/RootStore';
import { appAtPoint, flashes, startApp, until, withOperator } from '@/testing/app';
import { validToken } from '../../../operator/route';
import { compareVersions, createQueryRequestItem, QueryRequestItemType } from './item';

const operator = withOperator();

const REPLAY = '/accept-offline';
const accepted = { body: { data: {} }, times: 99 };
const action = (boxId: number) => ({
  type: QueryRequestItemType.acceptTransportbox,
  pickPointId: 1,
  baseUrl: '',
  args: { boxId, itemUid: 'uid', cell: 3, unixTimestamp: 1000 },
});
const store = (boxId: number, fields: Partial<QueryRequestItem> = {}) =>
  db.queries.put({ ...createQueryRequestItem(action(boxId)), id: `item${boxId}`, created: boxId, ...fields });
const counterOf = async (id: string) => (await db.queries.get(id))?.failedAttemptsCounter;
const sentBoxes = () => operator.requests(REPLAY).map(({ body }) => (body as { box_id: number }).box_id);
const sentHeaders = (name: string) => operator.requests(REPLAY).map(({ headers }) => headers[name]);

let root: RootStore;
async function passes(count: number) {
  for (let pass = 0; pass < count; pass++) await root.queryRequestService.doProcessing();
}

beforeEach(async () => {
  root = await appAtPoint(operator);
});

test('a pushed action waits through a sign-out and a restart without being touched', async () => {
  await root.queryRequestService.push(action(1));
  const stored = await db.queries.toArray();
  await root.appStore.logout();
  root = await startApp();
  await passes(1);
  expect(stored).toMatchObject([{ ...action(1), skip: false, version: 'new', failedAttemptsCounter: { amount: 0 } }]);
  expect(await db.queries.toArray()).toEqual(stored);
});

test('an item goes out with a token of its own and leaves the queue', async () => {
  const sessionToken = await getToken();
  operator.next(REPLAY, accepted);
  await Promise.all([store(1, { pickPointId: 2 }), store(2, { pickPointId: 2 })]);
  await passes(2);

  const headers = operator.requests(REPLAY)[0]?.headers;
  expect(headers).toMatchObject({ 'x-app-type': 'prod', 'x-app-version': '3.49.0' });
  expect(headers?.['x-action-hash']).toMatch(/^2_item1_1_ACCEPT_TRANSPORTBOX_[0-9a-f]{32}$/);
  expect(validToken(operator.state, 'access', headers?.['x-token'])?.pointId).toBe(2);
  expect(operator.requests('/2/switch')).toHaveLength(1);
  expect(await getToken()).toBe(sessionToken);
  expect(await db.queries.toArray()).toEqual([]);
});

test('new items go first; a lost connection is a failure; a new round opens when all have failed', async () => {
  operator.next(REPLAY, { drop: true, times: 99 });
  await Promise.all([store(1, { version: 'old' }), store(2), store(3)]);
  await passes(4);
  expect(sentBoxes()).toEqual([2, 3, 1]);
  await passes(1);
  expect(sentBoxes()).toEqual([2, 3, 1, 1]);
  expect(await counterOf('item1')).toMatchObject({ amount: 2, errorMessage: 'Нет ответа от сервера' });
});

test('a refused cached token is replaced once, and every sending has its own hash', async () => {
  operator.next(REPLAY, { ...accepted, times: 1 });
  operator.next(REPLAY, { status: 401, times: 99 });
  await Promise.all([store(1), store(2)]);
  await passes(2);

  expect(new Set(sentHeaders('x-token')).size).toBe(2);
  expect(new Set(sentHeaders('x-action-hash')).size).toBe(sentBoxes().length);
  expect(await counterOf('item2')).toMatchObject({ amount: 1 });
  expect(flashes).toEqual([]);
});

test('a user who does not switch tokens replays with the token of the session', async () => {
  runInAction(() => Object.assign(root.appStore.userFlags, { userIsEnabledFlagNoSwitchMobile: true }));
  operator.next(REPLAY, accepted);
  await store(1, { pickPointId: 2 });
  await passes(1);
  expect(sentHeaders('x-token')).toEqual([await getToken()]);
  expect(operator.requests('/2/switch')).toEqual([]);
});

test.each([false, true])('every kind of item names its own point and shard (no switching: %s)', async (userIsEnabledFlagNoSwitchMobile) => {
  runInAction(() => Object.assign(root.appStore.userFlags, { userIsEnabledFlagNoSwitchMobile }));
  const point = root.pickPointStore.getEntity(2);
  expect(point?.shard).not.toBe(root.appStore.currentPickPoint.shard);
  const addresses = [REPLAY, '/goods/accept/new', '/try-on'];
  for (const address of addresses) operator.next(address, { drop: true });
  await store(1, { pickPointId: 2, baseUrl: point?.url });
  await store(2, { pickPointId: 2, type: QueryRequestItemType.acceptGoods, args: { pickPointId: 2, goodsSearchCode: '1' } });
  await store(3, { pickPointId: 2, type: QueryRequestItemType.tryOn, method: 'tryOn', args: { itemUids: ['uid'] } });
  await passes(3);

  const own = { url: expect.stringContaining(`/s${point?.shard}/`), headers: { 'x-pickpoint-external-id': `${point?.externalId}` } };
  expect(addresses.flatMap((address) => operator.requests(address))).toMatchObject([own, own, own]);
  expect(await db.queries.toArray()).toHaveLength(3);
});

test('an item of a point that the user lacks is kept, and not sent in the name of the current one', async () => {
  runInAction(() => Object.assign(root.appStore.userFlags, { userIsEnabledFlagNoSwitchMobile: true }));
  await store(1, { pickPointId: 999 });
  await passes(1);
  expect([sentBoxes(), await counterOf('item1')]).toMatchObject([[], { amount: 1 }]);
});

test('a sign-out during a replay leaves the item as it was', async () => {
  operator.next(REPLAY, { ...accepted, delayMs: 1000 });
  await store(1);
  const pass = passes(1);
  await until(() => sentBoxes().length);
  await Promise.all([root.appStore.logout(), pass]);
  expect(await db.queries.toArray()).toMatchObject([{ skip: false, failedAttemptsCounter: { amount: 0 } }]);
});

test('items named by the settings, without an operation or with a foreign one are deleted unsent', async () => {
  const tryOn = jest.spyOn(requests, 'tryOn').mockResolvedValue(undefined as never);
  const foreign = jest.spyOn(root.goodsStore, 'checkDEBTstatus');
  const type = QueryRequestItemType.tryOn;
  root.appSettings.queueRequestService.requestIdToSkip = 'item1';
  await store(1);
  await store(2, { type });
  await store(3, { type, method: 'checkDEBTstatus' });
  await store(4, { type, method: 'tryOn', args: [{ itemUids: ['with code'], buyerCode: 1 }] });
  await store(5, { type, method: 'tryOn', args: [{ itemUids: ['sent'] }] });
  await passes(5);

  expect([await db.queries.toArray(), sentBoxes(), foreign.mock.calls]).toEqual([[], [], []]);
  expect(tryOn.mock.calls.map(([{ itemUids }]) => itemUids)).toEqual([['sent']]);
});

test.each([
  ['the 200th failure', { amount: 199, isPushed: false, frontendVersion: '3.49.0' }, ' ДВЕСТИ_ЗАПРОСОВ '],
  ['a failure after an update', { amount: 300, isPushed: true, frontendVersion: '3.9.0' }, ' ЗАВИС_ДО_ОБНОВЛЕНИЯ_НА: 3.49.0'],
])('%s alerts until the alert has arrived, then no more', async (_, before, alertReason) => {
  operator.next(REPLAY, { status: 500, times: 99 });
  operator.next('/send-alert', { drop: true });
  await store(1, { failedAttemptsCounter: { ...before, firstFallVersion: '3.1.0' } });
  await expect(passes(1)).rejects.toThrow();
  await passes(3);

  const counter = { amount: before.amount + 1, isPushed: before.isPushed, frontendVersion: '3.49.0', firstFallVersion: '3.1.0' };
  expect(operator.state.queueReports.alerts.map((text) => JSON.parse(text))).toMatchObject([
    { alertReason, item: { id: 'item1', failedAttemptsCounter: counter } },
  ]);
  expect(await counterOf('item1')).toMatchObject({ amount: before.amount + 2, isPushed: true });
});

test('a snapshot is sent only of a queue that holds something', async () => {
  await root.queryRequestService.postQueueSnapshot();
  await Promise.all([store(1, { pickPointId: 2 }), store(2)]);
  await root.queryRequestService.postQueueSnapshot();
  expect(operator.state.queueReports.snapshots).toEqual([{ pickpoint_id: 2, items: await db.queries.toArray() }]);
});

test.each([
  ['3.49.0', 'v0.0.1', 1],
  ['v3.49.0', '3.49.0', 0],
  ['3.9.0', '3.10.0', -1],
  ['3.x.1', '3.5.0', 1],
])('version %s against %s is %d', (first, second, result) => expect(compareVersions(first, second)).toBe(result));
