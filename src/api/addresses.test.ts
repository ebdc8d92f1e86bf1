import { hostUrl } from '@/platform/settings';
import { clearData, getData, storeData } from '@/storage/keyValue';
import { storageSettled } from '@/storage/turns';
import { type ApiNode, getBaseUrl, nodeUrl, restoreBaseUrl, setBalanceShard, setBaseUrl } from './nodes';
import { getQueryUrl, path } from './url';

const root = hostUrl('main').replace(/main$/, '');

test.each(
  Object.entries({
    base: 'shard/s7',
    pickPointLimits: 'shard/s7',
    pickpoint: 'pickpoint',
    auth: 'auth',
    chat: 'tickets/api',
    tickets: 'tickets/api',
    tools: 'main/tools',
    upload: 'upload/api',
    bot: 'bot/api',
    api: 'main',
    lock: 'lock',
    balance: 'balance/s1',
    offer: 'quality/offer',
    logistics: 'logistics',
    rating: 'rating/external',
    core: 'core',
    disputeGoods: 'writeoff/mobile',
    push: 'push/push-api',
    quality: 'quality',
  }),
)('node %s lives at %s', (node, base) => {
  setBaseUrl(`${root}shard/s7/`);
  for (const given of ['x', '/x', `${root}${base}/x`]) expect(nodeUrl(given, { node: node as ApiNode })).toBe(`${root}${base}/x`);
});

test('a device draws its shard once and ignores a blank address', async () => {
  await clearData('shardUrl');
  await restoreBaseUrl();
  const drawn = getBaseUrl();
  expect(drawn).toMatch(/\/shard\/s([1-9]|1\d|2[0-3])\/$/);
  for (const blank of ['', '  ', null]) setBaseUrl(blank);
  await restoreBaseUrl();
  expect([getBaseUrl(), await getData('shardUrl')]).toEqual([drawn, drawn]);
});

test('the balance node follows the stored shard unless told not to', async () => {
  await storeData('balanceShardUrl', 2);
  await restoreBaseUrl();
  expect(nodeUrl('/x', { node: 'balance' })).toBe(`${root}balance/s2/x`);
  expect(nodeUrl('/x', { node: 'balance', notBalanceShard: true })).toBe(`${root}balance/x`);
  setBalanceShard(5);
  await storageSettled();
  expect(nodeUrl('/x', { node: 'balance' })).toBe(`${root}balance/s5/x`);
});

test('query text', () => {
  expect(getQueryUrl({ a: 1, b: undefined, c: [2, 3], d: 'x y', 'filter.e': null })).toBe('a=1&c=2&c=3&d=x%20y&filter.e=null');
  expect(getQueryUrl({ none: [], a: 1, empty: [], b: 2 })).toBe('a=1&&b=2');
});

test('a typed value cannot change where a request goes', () => {
  expect(path`/box/${'../a?b#c'}/${12}?q=${'x&y'}&up=${'..'}`).toBe('/box/..%2Fa%3Fb%23c/12?q=x%26y&up=..');
  for (const dots of ['.', '..']) {
    expect(() => path`/box/${dots}/close`).toThrow();
    expect(() => path`/box/${dots}`).toThrow();
    expect(() => path`${dots}?all=1`).toThrow();
  }
});
