import { APIKit } from '@/api/http';
import { requests } from '@/api/requests';
import { setAccessToken, setRefreshToken } from '@/api/tokens';
import { hostUrl } from '@/platform/settings';
import { startApp, until, withOperator } from '@/testing/app';
import { mockLogin, mockValidate } from './mock/data/account';
import { startMockServer } from './mockServer';
import { Recorder } from './requests/recorder';

const operator = withOperator();
const plain = { adapter: APIKit.defaults.adapter, fetch: globalThis.fetch };
let recorder: Recorder;

beforeEach(() => {
  Object.assign(process.env, { EXPO_PUBLIC_MOCK_SERVER: 'true', EXPO_PUBLIC_IS_RELEASE: 'false' });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(console, 'log').mockImplementation(() => {});
  recorder = new Recorder();
});

afterEach(() => {
  APIKit.defaults.adapter = plain.adapter;
  globalThis.fetch = plain.fetch;
  delete process.env.EXPO_PUBLIC_MOCK_SERVER;
  delete process.env.EXPO_PUBLIC_IS_RELEASE;
});

const recorded = (text: string) => recorder.requests.find(({ url }) => url.includes(text));
const allEnded = () => until(() => recorder.requests.every(({ durationMs }) => durationMs !== undefined));

test('the application works on canned answers, leaves the rest to the stand-in, and all of it is recorded', async () => {
  operator.reset('mockSession');
  await Promise.all([setAccessToken(mockValidate.access.token), setRefreshToken(mockValidate.refresh.token)]);
  void startMockServer();
  recorder.start();
  const root = await startApp();
  await root.pickPointStore.loadList();
  expect(await root.pickPointsUiStore.trySelectPickPoint(410)).toBe(true);
  expect(root.appSettings.barCodeScanner.changeBarCodeDelay).toBe(3000);

  expect(console.log).not.toHaveBeenCalledWith('GET REQUEST');
  expect((await requests.getFeedbackList().request).data).toHaveLength(5);
  expect(console.log).not.toHaveBeenCalledWith('GET REQUEST');
  expect((await requests.getFinesList({}).request).data).toHaveLength(83);
  expect(console.log).toHaveBeenCalledWith('GET REQUEST');

  const uncanned = `${hostUrl('shard')}/s2/api/v2/transferbox/295005/goods/list`;
  expect((await APIKit.get(uncanned)).status).toBe(200);
  expect(console.warn).toHaveBeenCalledWith(expect.stringContaining(uncanned));
  expect([...operator.requests('/switch'), ...operator.requests('app-settings')]).toEqual([]);

  await allEnded();
  expect(recorded('app-settings')?.answer?.body).toContain('reloadBrowser');
  expect(recorded('/410/switch')?.sent.headers).toContain('X-Token: ***');
  expect(JSON.stringify(recorder.requests)).not.toContain('eyJ');
});

test('a missing query key is a failure for the client and a 404 for a fetch', async () => {
  await startMockServer();
  recorder.start();
  const url = `${hostUrl('pickpoint')}/api/v2/pickpoint/list`;
  await expect(APIKit.get(url)).rejects.toMatchObject({ response: { status: 404, data: '' } });
  expect((await fetch(url)).status).toBe(404);
  await allEnded();
  expect(recorder.requests.map(({ answer }) => answer?.status)).toEqual([404, 404]);
});

test('the body of a refusal is kept, which is what the list is opened for', async () => {
  recorder.start();
  operator.next('/v2/user', { status: 400, body: { error: { message: 'Нет доступа' } } });
  await expect(APIKit.get(`${hostUrl('main')}/api/v2/user`)).rejects.toMatchObject({ response: { status: 400 } });
  await allEnded();
  expect(recorder.requests[0]?.answer).toMatchObject({ status: 400, body: '{"error":{"message":"Нет доступа"}}' });
});

test("a login's one-time token reaches the caller and not the list", async () => {
  await startMockServer();
  recorder.start();
  await startApp();
  expect(await requests.loginByPhone({ phone: 79995550410, resend: false, deviceUuid: 'one' })).toEqual(mockLogin);
  await allEnded();
  expect(recorded('/login')?.answer?.body).toBe('{"data":"***"}');
});

test('a release has no mock, whatever its flag says', async () => {
  process.env.EXPO_PUBLIC_IS_RELEASE = 'true';
  await startMockServer();
  expect([APIKit.defaults.adapter, globalThis.fetch]).toEqual([plain.adapter, plain.fetch]);
});

test('the recorder keeps the latest 500, hides the key of an address and passes picked files by', async () => {
  globalThis.fetch = (url) => Promise.reject(new Error(`No way to ${url}`));
  recorder.start();
  recorder.start();
  for (let number = 1; number <= 501; number++) await expect(fetch(`http://geo/?apikey=SECRET&n=${number}`)).rejects.toThrow('SECRET');
  await expect(fetch('blob:photo')).rejects.toThrow();
  await allEnded();
  const { requests: kept } = recorder;
  expect([kept.length, kept[0]?.url, kept.at(-1)?.url]).toEqual([500, 'http://geo/?apikey=***&n=501', 'http://geo/?apikey=***&n=2']);
  expect(kept[0]?.failure).toBe('Error: No way to http://geo/?apikey=***&n=501');
});
