import { getData, storeData } from '@/storage/keyValue';
import { reported, signedInApp, until, withOperator } from '@/testing/app';
import { get2 } from './http';
import { requests } from './requests';
import {
  endTokenSession,
  exchangeTokens,
  getRefreshToken,
  getToken,
  getWsToken,
  refreshTokenUpdating,
  setAccessToken,
  type TokenSet,
  updateTokens,
} from './tokens';

const operator = withOperator();
beforeEach(() => signedInApp(operator));

const tokenSet = (name: string): TokenSet => ({
  access: { token: name },
  refresh: { token: `${name}-r` },
  ws_access: { token: `${name}-w` },
});
const switchTo = (id: number) => get2<TokenSet>(`/api/v2/pickpoint/${id}/switch`);
const refreshes = () => operator.requests('/v1/refresh').length;

async function ageTokens(minutes: number) {
  await storeData('refreshToken', { ...(await getRefreshToken()), lastRefresh: new Date(Date.now() - minutes * 60_000).toISOString() });
}

test.each([
  [{}, 'stored', '55'],
  [{ 'X-Token': 'own', 'X-PickPoint-External-Id': '7' }, 'own', '7'],
  [{ 'X-ELOCK-Token': 'lock' }, 'lock', '55'],
])('a request with the headers %j carries the token "%s" for point %s', async (headers, token, point) => {
  await setAccessToken('stored;rest');
  await storeData('pickPointExternalId', 55);
  operator.next('/probe', { body: {} });
  await get2('/probe', undefined, '', { headers });
  expect(operator.requests('/probe')[0]?.headers).toMatchObject({
    'x-token': token,
    'x-pickpoint-external-id': point,
    'x-device-type': 'web',
    'x-app-type': 'mobile',
  });
});

test('after two hours one request refreshes and waits, the other goes with the old token', async () => {
  await ageTokens(119);
  await requests.getUser();
  expect(refreshes()).toBe(0);

  await ageTokens(120);
  const old = await getToken();
  await Promise.all([requests.getUser(), requests.getUserFlags()]);
  expect(refreshes()).toBe(1);
  expect(await getToken()).not.toBe(old);
  expect(operator.requests('/api/v2/user').at(-1)?.headers['x-token']).toBe(await getToken());
  expect(operator.requests('/flags/user').at(-1)?.headers['x-token']).toBe(old);
});

test('a refresh without a socket token keeps the other two and is reported', async () => {
  const socketToken = await getWsToken();
  operator.next('/v1/refresh', { body: { ...tokenSet('new'), ws_access: undefined } });
  expect(await updateTokens()).toBeUndefined();
  expect([await getToken(), await getWsToken()]).toEqual(['new', socketToken]);
  expect(String(reported.errors)).toContain('UPDATE TOKEN FAIL ');
});

test('exchanges wait for a running refresh and for each other, also past a failed one', async () => {
  operator.next('/v1/refresh', { body: tokenSet('refreshed'), delayMs: 40 });
  const seen: unknown[] = [];
  const exchange = (name: string) =>
    exchangeTokens(async (store) => {
      seen.push(await getToken());
      await new Promise((done) => setTimeout(done, 10));
      await store(tokenSet(name), 9);
    });
  await Promise.allSettled([updateTokens(), exchange('first'), exchangeTokens((store) => store(undefined)), exchange('second')]);
  expect(seen).toEqual(['refreshed', 'first']);
  expect([await getToken(), await getData('pickPointExternalId')]).toEqual(['second', 9]);
});

test('a refresh begun during an exchange does not overwrite its tokens', async () => {
  operator.next('/v1/refresh', { body: tokenSet('old point'), delayMs: 40 });
  await exchangeTokens(async (store) => {
    void updateTokens();
    await store(tokenSet('new point'));
  });
  await until(() => !refreshTokenUpdating());
  expect(await getToken()).toBe('new point');
});

test.each([
  ['a due refresh', () => ageTokens(180)],
  ['a 401', async () => operator.expireTokens('access')],
])('a switch that meets %s gets through', async (_, prepare) => {
  await prepare();
  expect(await exchangeTokens(async (store) => store(await switchTo(1), 9))).toBe(true);
  expect(refreshes()).toBe(1);
});

test('nothing asked for before a sign-out is stored after it', async () => {
  const before = await getToken();
  const pending = Promise.all([updateTokens(), exchangeTokens((store) => store(tokenSet('late')))]);
  endTokenSession();
  expect(await pending).toEqual([false, false]);
  expect(await getToken()).toBe(before);
});
