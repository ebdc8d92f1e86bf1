import { observable, runInAction } from 'mobx';
import { deviceEntries, deviceStore } from '@/platform/deviceStore.node';
import { checkDataVersion } from './keyValue';
import { persist } from './persist';
import { storageSettled } from './turns';

function bind() {
  const state = observable({ cells: [] as number[] });
  const snapshot = jest.fn(() => state);
  const binding = persist({ name: 'Cells', snapshot, restore: (saved: typeof state) => Object.assign(state, saved) });
  return { state, snapshot, ...binding, add: (cell: number) => runInAction(() => state.cells.push(cell)) };
}

async function entry() {
  await jest.runAllTimersAsync();
  await storageSettled();
  return deviceEntries.get('Cells');
}

beforeEach(async () => {
  jest.useFakeTimers();
  await checkDataVersion();
  deviceEntries.set('Cells', '{"cells":[1]}');
});
afterEach(() => jest.restoreAllMocks());

test('restores without writing back, then takes one snapshot and makes one write for a batch', async () => {
  const write = jest.spyOn(deviceStore, 'set');
  const store = bind();
  await store.restored;
  await entry();
  store.snapshot.mockClear();
  for (const cell of [2, 3, 4]) store.add(cell);
  expect(await entry()).toBe('{"cells":[1,2,3,4]}');
  expect(write).toHaveBeenCalledTimes(1);
  expect(store.snapshot).toHaveBeenCalledTimes(1);
});

test('a change made before the entry is read wins over it', async () => {
  const store = bind();
  store.add(9);
  await store.restored;
  expect(store.state.cells).toEqual([9]);
  expect(await entry()).toBe('{"cells":[9]}');
});

test('the next binding takes over the last change, and the old one writes no more', async () => {
  const old = bind();
  await old.restored;
  old.add(2);
  const next = bind();
  await next.restored;
  old.add(3);
  expect(next.state.cells).toEqual([1, 2]);
  expect(await entry()).toBe('{"cells":[1,2]}');
});

test('nothing writes a cleared entry back', async () => {
  const store = bind();
  await store.restored;
  store.add(2);
  await store.clear();
  store.add(3);
  store.stop();
  expect(await entry()).toBeUndefined();
});

test('an entry of an outdated device is not restored', async () => {
  deviceEntries.delete('@pnt-ap.dataVersion');
  void checkDataVersion();
  const store = bind();
  await store.restored;
  expect(store.state.cells).toEqual([]);
});

test('a broken entry and a refused write harm nothing', async () => {
  deviceEntries.set('Cells', '{broken');
  jest.spyOn(deviceStore, 'set').mockRejectedValueOnce(new Error('full'));
  const store = bind();
  await store.restored;
  store.add(1);
  expect(await entry()).toBe('{broken');
  store.add(2);
  expect(await entry()).toBe('{"cells":[1,2]}');
});
