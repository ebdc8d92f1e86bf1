import { autorun, isComputedProp, isObservableProp, spy } from 'mobx';
import { deviceStore } from '@/platform/deviceStore';
import { signedInApp, startApp, storeSession, until, withOperator } from '@/testing/app';
import { instance } from './holder';
import { Loadable } from './Loadable';
import { builtMembers } from './withLazyMembers';

jest.mock('./track', () => {
  const exceptions = new WeakMap<object, string[]>();
  function track(self: object, cls: object, except = {}) {
    exceptions.set(self, [...(exceptions.get(self) ?? []), ...Object.keys(except)]);
    jest.requireActual('./track').track(self, cls, except);
  }
  return { track, exceptions };
});
/** What each object was told to leave unobserved. */
const { exceptions } = jest.requireMock<{ exceptions: WeakMap<object, string[]> }>('./track');

const operator = withOperator();

function unobserved(store: object) {
  const names = Object.keys(store).filter((key) => key !== 'rootStore' && !isObservableProp(store, key as never));
  for (let cls = Object.getPrototypeOf(store); cls !== Object.prototype; cls = Object.getPrototypeOf(cls))
    for (const [key, { get }] of Object.entries(Object.getOwnPropertyDescriptors(cls)))
      if (get && !isComputedProp(store, key as never)) names.push(key);
  return names.filter((name) => !exceptions.get(store)?.includes(name));
}

test('no member has a field or a getter that it forgot to track', async () => {
  class Forgetful extends Loadable {
    count = 0;
    get double() {
      return this.count * 2;
    }
  }
  expect(unobserved(new Forgetful())).toEqual(['count', 'double']);

  const members = Object.entries(await startApp());
  expect(members.flatMap(([member, store]) => unobserved(store).map((name) => `${member}.${name}`))).toEqual([]);
});

test('a store is built once, at its first use, and neither starts anything nor changes another store', async () => {
  const root = await startApp();
  const built = () => builtMembers(root).map(([name]) => name);
  expect(built()).not.toContain('faqUiStore');

  const starts = [jest.spyOn(globalThis, 'setInterval'), jest.spyOn(deviceStore, 'get'), jest.spyOn(root.messageBroker, 'subscribe')];
  const early = new Set<unknown>(builtMembers(root).map(([, member]) => member));
  const actions: string[] = [];
  const stopSpying = spy((event) => event.type === 'action' && early.has(event.object) && actions.push(event.name));
  const members = { ...root };
  stopSpying();
  expect(actions).toEqual([]);
  // The device is asked in a later turn.
  await new Promise(setImmediate);
  for (const start of starts) expect(start).not.toHaveBeenCalled();
  expect(built()).toEqual(Object.keys(members));
  expect(root.faqUiStore).toBe(members.faqUiStore);
  expect(root.faqUiStore.rootStore).toBe(root);
});

test('observers see one finished replacement, with fresh stores that take over the persisted fields', async () => {
  const old = await signedInApp(operator);
  old.appStore.setSoftUpdateVersion('3.50.0');
  old.appSettings.increaseRequestsListOpenTries();
  const seen: number[] = [];
  const stop = autorun(() => seen.push(instance().appStore.user.info.user_id));

  await old.appStore.logout();
  stop();

  expect(seen).toEqual([old.appStore.user.info.user_id, 0]);
  await until(() => instance().appStore.softUpdateVersion === '3.50.0' && instance().appSettings.requestsListOpenTries === 1);
  instance().appStore.setSoftUpdateVersion('3.51.0');
  old.appStore.setSoftUpdateVersion('written too late');
  old.dispose();
  const { appStore } = await startApp();
  await until(() => appStore.softUpdateVersion);
  expect(appStore.softUpdateVersion).toBe('3.51.0');
});

test('three sign-outs leave as many repeating timers as one start', async () => {
  const started = jest.spyOn(globalThis, 'setInterval');
  const stopped = jest.spyOn(globalThis, 'clearInterval');
  const running = () => started.mock.results.filter(({ value }) => !stopped.mock.calls.some(([timer]) => timer === value)).length;
  await startApp();
  const atStart = running();

  for (let round = 0; round < 3; round++) {
    const { appStore, loginUiStore } = instance();
    await storeSession(operator);
    await appStore.newBootStrap();
    loginUiStore.timeWaiter.startTimer();
    await appStore.logout();
    await until(() => instance().appStore.appLoaded);
  }

  expect(running()).toBe(atStart);
});
