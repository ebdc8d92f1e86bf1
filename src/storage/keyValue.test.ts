import { deviceEntries, deviceStore } from '@/platform/deviceStore.node';
import { secretEntries, secretStore } from '@/platform/secretStore.node';
import { checkDataVersion, clearData, getData, storeData } from './keyValue';

const restart = checkDataVersion;

beforeEach(() => {
  deviceEntries.clear();
  return restart();
});
afterEach(() => jest.restoreAllMocks());

test('values come back after a restart, tokens from the protected storage only', async () => {
  await storeData('isPhysicalScanner', true);
  await storeData('token', { token: 'a' });
  deviceEntries.set('@pnt-ap.newsData', '{broken');
  await restart();
  expect(await getData('isPhysicalScanner')).toBe(true);
  expect(await getData('token')).toEqual({ token: 'a' });
  expect(await getData('newsData')).toBeNull();
  expect(await getData('shardUrl')).toBeUndefined();
  expect(deviceEntries.has('@pnt-ap.token')).toBe(false);
});

test.each([undefined, '0', 'null', '{broken'])('data version %s wipes both stores and loses no later write', async (version) => {
  deviceEntries.clear();
  if (version) deviceEntries.set('@pnt-ap.dataVersion', version);
  deviceEntries.set('AppStore', '{}');
  secretEntries.set('@pnt-ap.token', '"old"');
  void restart();
  const [token] = await Promise.all([getData('token'), storeData('appVersion', 'new'), storeData('wsToken', 'new')]);
  expect(token).toBeUndefined();
  expect(Object.fromEntries(deviceEntries)).toEqual({ '@pnt-ap.dataVersion': '1', '@pnt-ap.appVersion': '"new"' });
  expect(Object.fromEntries(secretEntries)).toEqual({ '@pnt-ap.wsToken': '"new"' });
});

test.each([
  ['reading', () => getData('token'), 'old'],
  ['storing', () => storeData('token', 'new'), 'new'],
  ['clearing', () => clearData('token'), undefined],
])('%s a token takes its copy out of the ordinary store', async (_, act, afterRestart) => {
  deviceEntries.set('@pnt-ap.token', '"old"');
  await act();
  expect(deviceEntries.has('@pnt-ap.token')).toBe(false);
  await restart();
  expect(await getData('token')).toBe(afterRestart);
});

test('a removal holds against a slow read and a slow write before it', async () => {
  secretEntries.set('@pnt-ap.token', '"old"');
  jest.spyOn(secretStore, 'set').mockImplementation(async (key, text) => {
    await new Promise((done) => setTimeout(done, 20));
    secretEntries.set(key, text);
  });
  await Promise.all([getData('token'), storeData('token', 'new'), clearData('token')]);
  expect(await getData('token')).toBeUndefined();
  expect(secretEntries.size).toBe(0);
});

test('a token is read from the device once, and a refused write is still read back', async () => {
  secretEntries.set('@pnt-ap.token', '"a"');
  const read = jest.spyOn(secretStore, 'get');
  expect([await getData('token'), await getData('token')]).toEqual(['a', 'a']);
  expect(read).toHaveBeenCalledTimes(1);

  jest.spyOn(deviceStore, 'set').mockRejectedValue(new Error('full'));
  await storeData('shardUrl', 'kept');
  expect(await getData('shardUrl')).toBe('kept');
});
