import { dropAllRequests } from '@/api/http';
import { endTokenSession } from '@/api/tokens';
import { customModalStore } from '@/helpers/modalQueue';
import { errorReporter } from '@/platform/errorReporter';
import { clearData, PP_ID_TO_LAST_DATE, STORAGE_KEY } from '@/storage/keyValue';
import type { RootStore } from '@/stores/RootStore';

const SESSION_KEYS = [
  STORAGE_KEY.ACCESS_TOKEN,
  STORAGE_KEY.REFRESH_TOKEN,
  STORAGE_KEY.DEMO,
  STORAGE_KEY.USER_INFO,
  STORAGE_KEY.CURRENT_OFFICE,
  STORAGE_KEY.AUTHENTICATED,
  STORAGE_KEY.SHARD_URL,
  STORAGE_KEY.PICK_POINT_EXTERNAL_ID,
  PP_ID_TO_LAST_DATE,
] as const;

/** Tells the server, forgets the session and replaces the store graph. */
export async function signOut(rootStore: RootStore) {
  endTokenSession();
  try {
    await rootStore.appStore.checkAlienDevices();
  } catch {
    // A user without a network must be able to sign out too.
  }
  dropAllRequests();
  // Once more, for the exchanges that were asked for while the server was being told.
  endTokenSession();
  await Promise.allSettled([...SESSION_KEYS.map((key) => clearData(key)), rootStore.pickPointStore.clearPersistedStore()]);
  errorReporter.clearUser();
  rootStore.loginUiStore.setDefaultState();
  customModalStore.clearQueue();
  rootStore.reinit();
}
