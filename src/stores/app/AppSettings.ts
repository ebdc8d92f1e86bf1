import { requests } from '@/api/requests';
import { type Persistence, persist } from '@/storage/persist';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { mergeSettings } from './mergeSettings';

/** All that the remote file may set: it must not reach the store's own flags and operations. */
const SETTINGS = ['barCodeScanner', 'requestsListAvailable', 'requestsListOpenTries', 'queueRequestService'] as const;
type SettingsFile = Partial<Record<(typeof SETTINGS)[number], unknown>>;

/** The settings that the operator publishes in a file, and the lock on the developers' list of requests. */
export class AppSettings {
  barCodeScanner = { changeBarCodeDelay: 1000, checkFocusTime: 2000 };
  requestsListAvailable = false;
  requestsListOpenTries = 0;
  queueRequestService: { requestIdToSkip?: string | number } = {};
  loading = false;
  loaded = false;
  readonly #binding: Persistence;

  constructor(readonly rootStore: RootStore) {
    track(this, AppSettings, { queueRequestService: false, loading: false, loaded: false });
    this.#binding = persist<SettingsFile>({
      name: 'AppSettings',
      snapshot: () => ({ requestsListOpenTries: this.requestsListOpenTries }),
      restore: ({ requestsListOpenTries }) => this.merge({ requestsListOpenTries }),
    });
  }

  async load() {
    if (this.loading || this.loaded) return;
    this.loading = true;
    this.loaded = await this.fetchFile();
    this.loading = false;
  }

  async pollAppSettings() {
    await this.fetchFile();
  }

  setRequestsListAvailable(available = true) {
    this.requestsListAvailable = available;
  }

  increaseRequestsListOpenTries() {
    this.requestsListOpenTries += 1;
  }

  clearRequestsListOpenTries() {
    this.requestsListOpenTries = 0;
  }

  dispose() {
    this.#binding.stop();
  }

  private async fetchFile() {
    try {
      this.merge((await requests.getAppSettings()) as SettingsFile);
      return true;
    } catch {
      return false;
    }
  }

  private merge(file: SettingsFile) {
    for (const name of SETTINGS) mergeSettings(this, { [name]: file[name] });
  }
}
