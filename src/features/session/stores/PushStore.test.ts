import { requests } from '@/api/requests';
import { flashes, phones, signedInApp, until, withOperator } from '@/testing/app';
import { userByPhone } from '../../../../operator/data/build';
import { addNotices } from '../../../../operator/data/notices';

const operator = withOperator();

async function storeWith(main: number, push: number) {
  const user = userByPhone(operator.state, phones.employee);
  if (!user) throw new Error('The lively day has no employee');
  addNotices(operator.state, user, 'main', main, 2);
  addNotices(operator.state, user, 'push', push);
  return (await signedInApp(operator, phones.employee)).pushStore;
}

test.each([
  // main, push: notices after each of three pages; calls of each history; both ended
  [0, 5, [5, 5, 5], [2, 1], true],
  [25, 5, [25, 30, 30], [3, 1], true],
  [5, 25, [25, 30, 30], [2, 3], false],
])('%i notices of the main API and %i of the push node', async (main, push, sizes, calls, isEnd) => {
  const store = await storeWith(main, push);
  const seen = [];
  for (const offset of [0, 20, 40]) {
    await store.loadList(offset, 20);
    seen.push(store.pushes.length);
  }
  expect(seen).toEqual(sizes);
  expect(['/push/list', '/history/list'].map((path) => operator.requests(path).length)).toEqual(calls);
  expect(store.isListEnd).toBe(isEnd);

  const firstPage = store.pushes.slice(0, sizes[0]).map(({ unformatedDate }) => unformatedDate);
  expect(firstPage).toEqual([...firstPage].sort().reverse());
});

test('a history that fails is told of, does not end and does not hide the other; an empty page changes nothing', async () => {
  const store = await storeWith(3, 25);
  operator.next('/history/list', { status: 500 });
  await store.loadList(0, 20);
  expect([store.pushes.length, store.isNewListEnd, flashes.length]).toEqual([3, false, 1]);
  const shown = store.pushes;
  await store.loadList(40, 20);
  expect(store.pushes).toBe(shown);
});

test('a load after a tap takes away nothing that a failed history has given before', async () => {
  const store = await storeWith(3, 5);
  await store.loadList(0, 20);
  const shown = store.pushes;
  store.noteTap();
  operator.next('/history/list', { drop: true });
  await store.loadList(0, 20);
  expect(store.pushes).toEqual(shown);
});

test('a notice that a newer one has moved on to the next page stands there once', async () => {
  const store = await storeWith(25, 0);
  await store.loadList(0, 20);
  const [newest] = operator.state.notices.slice(-1);
  if (newest) operator.state.notices.push({ ...newest, id: newest.id + 1, title: 'Новее', time: new Date().toISOString() });
  await store.loadList(20, 20);
  expect([store.pushes.length, new Set(store.pushes.map(({ date }) => date)).size]).toEqual([25, 25]);
});

test('a page asked for before a refresh is dropped', async () => {
  const store = await storeWith(25, 0);
  operator.next('/push/list', { delayMs: 200 });
  const late = store.loadList(20, 20);
  await until(() => operator.requests('/push/list').length);
  store.resetState();
  await store.loadList(0, 20);
  await late;
  expect(store.pushes).toHaveLength(20);
});

test('the count survives a failure in silence, and ends with reading', async () => {
  const store = await storeWith(4, 0);
  await store.loadNewCount();
  operator.next('/count-new', { status: 500 });
  await store.loadNewCount();
  expect([store.newCount, flashes]).toEqual([2, []]);
  await store.readPush(9_000_000);
  expect([store.newCount, store.rootStore.appStore.user.info.last_push_id]).toEqual([0, 9_000_000]);
});

test('one counter runs every five seconds, until a refresh ends it', async () => {
  const store = await storeWith(0, 0);
  const count = jest.spyOn(requests, 'getNewCountPush').mockResolvedValue({ total: 4 });
  jest.useFakeTimers();
  store.startCheckingNewCount();
  store.startCheckingNewCount();
  await jest.advanceTimersByTimeAsync(14_999);
  expect([count.mock.calls.length, store.newCount]).toEqual([2, 4]);
  store.resetState();
  await jest.advanceTimersByTimeAsync(20_000);
  expect([count.mock.calls.length, store.newCount]).toEqual([2, 0]);
});
