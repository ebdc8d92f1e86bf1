import { deviceStore } from '@/platform/deviceStore';
import { secretStore } from '@/platform/secretStore';
import { alone, inTurn } from './turns';

export const STORAGE_PREFIX = '@pnt-ap.';

export const STORAGE_KEY = {
  PICK_POINT_EXTERNAL_ID: 'pickPointExternalId',
  AUTHENTICATED: 'authenticated',
  ACCESS_TOKEN: 'token',
  REFRESH_TOKEN: 'refreshToken',
  WS_TOKEN: 'wsToken',
  DEMO: 'isDemo',
  USER_INFO: 'user.info',
  OFFICES_INFO: 'office.info',
  CURRENT_OFFICE: 'user.office',
  SUSPEND_GOODS: 'suspendGoods',
  SUSPEND_COURIER_GOODS: 'suspendCourierGoods',
  APP_VERSION: 'appVersion',
  NEWS_DATA: 'newsData',
  SHARD_URL: 'shardUrl',
  DATA_VERSION: 'dataVersion',
  APP_RATED_VERSION: 'lastRatedAppVersion',
  SERVER_HEALTHY: 'serverHealthy',
  SERVER_DOWN: 'serverDown',
  DEVICE_UUID: 'deviceUuid',
  BALANCE_SHARD_URL: 'balanceShardUrl',
  SELECTED_HISTORY_OFFER_DATE: 'selectedOfferHistoryDate',
  PACKAGES_INFO: 'packagesInfo',
  SUSPEND_GOODS_STORE_CLEARED: 'suspendGoodsStoreCleared',
  IS_PHYSICAL_SCANNER: 'isPhysicalScanner',
} as const;

export const PP_ID_TO_LAST_DATE = 'PP_ID_TO_LAST_DATE';

export type StorageKey = (typeof STORAGE_KEY)[keyof typeof STORAGE_KEY] | typeof PP_ID_TO_LAST_DATE;

const CURRENT_DATA_VERSION = 1;

export const getFullKey = (key: StorageKey) => STORAGE_PREFIX + key;

/** Every request needs these, so they stay in memory once read. */
const keptOnceRead: StorageKey[] = [
  STORAGE_KEY.ACCESS_TOKEN,
  STORAGE_KEY.REFRESH_TOKEN,
  STORAGE_KEY.WS_TOKEN,
  STORAGE_KEY.PICK_POINT_EXTERNAL_ID,
];
/** The tokens are good for one point and shard, so those live beside them: in a browser, each tab has its own. */
const secrets: StorageKey[] = [...keptOnceRead, STORAGE_KEY.SHARD_URL];

/** JSON texts by key. An empty text stands for "no entry", which hides one that the device has not removed yet. */
const cache = new Map<StorageKey, string>();

/** Earlier versions kept the tokens in the ordinary store, in the clear. Whatever touches a token takes that copy away. */
const protectedStore = {
  async get(deviceKey: string) {
    const text = await secretStore.get(deviceKey);
    if (text) return text;
    const leftover = await deviceStore.get(deviceKey);
    if (leftover) await Promise.allSettled([secretStore.set(deviceKey, leftover).then(() => deviceStore.remove(deviceKey))]);
    return leftover;
  },
  set: (deviceKey: string, text: string) => Promise.allSettled([secretStore.set(deviceKey, text), deviceStore.remove(deviceKey)]),
  remove: (deviceKey: string) => Promise.allSettled([secretStore.remove(deviceKey), deviceStore.remove(deviceKey)]),
};

const homeOf = (key: StorageKey) => (secrets.includes(key) ? protectedStore : deviceStore);

async function readText(key: StorageKey) {
  const deviceKey = getFullKey(key);
  const read = await inTurn(deviceKey, () => homeOf(key).get(deviceKey));
  const text = cache.get(key) ?? read ?? '';
  if (keptOnceRead.includes(key)) cache.set(key, text);
  return text;
}

/** Nothing without an entry, null for an unreadable one. */
export async function getData<T = unknown>(key: StorageKey): Promise<T | null | undefined> {
  try {
    const text = cache.get(key) ?? (await readText(key));
    return text ? JSON.parse(text) : undefined;
  } catch {
    return null;
  }
}

/** Reads see the value at once, and for the rest of the process even when the device refuses it. */
export async function storeData(key: StorageKey, value: unknown): Promise<void> {
  try {
    const text: string | undefined = JSON.stringify(value);
    if (text === undefined) return;
    cache.set(key, text);
    const deviceKey = getFullKey(key);
    await inTurn<unknown>(deviceKey, () => homeOf(key).set(deviceKey, text));
  } catch {}
}

export async function clearData(key: StorageKey): Promise<void> {
  cache.set(key, '');
  const deviceKey = getFullKey(key);
  await inTurn<unknown>(deviceKey, () => homeOf(key).remove(deviceKey)).catch(() => {});
}

/** The first step of a start. Nobody needs to wait for it: later reads and writes reach the device after its wipe. */
export function checkDataVersion(): Promise<void> {
  cache.clear();
  const versionKey = getFullKey(STORAGE_KEY.DATA_VERSION);
  return alone(async () => {
    const version = await deviceStore
      .get(versionKey)
      .then((text) => Number(JSON.parse(text ?? '0')))
      .catch(() => 0);
    if (version >= CURRENT_DATA_VERSION) return;
    await Promise.allSettled([deviceStore.clear(), ...secrets.map((key) => secretStore.remove(getFullKey(key)))]);
    await deviceStore.set(versionKey, JSON.stringify(CURRENT_DATA_VERSION));
  });
}
