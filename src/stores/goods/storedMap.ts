import { getData, type StorageKey, storeData } from '@/storage/keyValue';

/** The entry is a JSON text inside the store's own JSON: that is how devices in use hold it. */
export async function saveToLS<T>(key: StorageKey, map: ReadonlyMap<number, T>) {
  const record = Object.fromEntries(map);
  await storeData(key, JSON.stringify(record));
  return record;
}

/** An unreadable entry counts as none. */
export async function restoreMap<T>(key: StorageKey, map: Map<number, T>) {
  try {
    const record: unknown = JSON.parse((await getData<string>(key)) ?? 'null');
    if (record && typeof record === 'object') for (const [name, value] of Object.entries(record)) map.set(Number(name), value);
  } catch {}
}
