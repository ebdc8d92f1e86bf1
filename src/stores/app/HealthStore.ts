import { runInAction } from 'mobx';
import { getData, STORAGE_KEY, storeData } from '@/storage/keyValue';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';

const FLAGS = [
  ['isServerHealthy', STORAGE_KEY.SERVER_HEALTHY],
  ['isServerDown', STORAGE_KEY.SERVER_DOWN],
] as const;

/** What is known of the operator's server, kept across restarts as the texts "true" and "false". */
export class HealthStore {
  isServerHealthy = true;
  isServerDown = false;

  constructor(readonly rootStore: RootStore) {
    track(this, HealthStore);
    void this.init();
  }

  async init() {
    for (const [flag, key] of FLAGS) {
      const text = String(await getData(key));
      if (text !== 'true' && text !== 'false') continue;
      runInAction(() => {
        this[flag] = text === 'true';
      });
    }
  }

  setServerHealthy(value: boolean) {
    void storeData(STORAGE_KEY.SERVER_HEALTHY, String(value));
    this.isServerHealthy = value;
  }

  setServerDown(value: boolean) {
    void storeData(STORAGE_KEY.SERVER_DOWN, String(value));
    this.isServerDown = value;
  }
}
