import { USER_PERMISSION } from '@/stores/enums';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';

export class RegistrationUiStore {
  userRole = USER_PERMISSION.PERM_NONE;

  constructor(readonly rootStore: RootStore) {
    track(this, RegistrationUiStore);
  }

  setUserRole(role: USER_PERMISSION) {
    this.userRole = role;
  }

  /** One action, so that the navigator sees a single change and builds the signed-in screens once. */
  continueAsEmployee() {
    this.rootStore.appStore.setSkipRegistration(true);
    this.rootStore.appStore.setChangeRole(false);
  }
}
