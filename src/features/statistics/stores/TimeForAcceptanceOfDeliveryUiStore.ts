import { isAxiosError } from 'axios';
import { requests } from '@/api/requests';
import { showError } from '@/helpers/messages';
import { Latest } from '@/stores/Latest';
import { busyFlag } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';

export class TimeForAcceptanceOfDeliveryUiStore {
  isLoading = false;
  acceptDurationSeconds = 0;

  setAcceptDurationSeconds = setter(this, 'acceptDurationSeconds');

  readonly #loads = new Latest({
    busy: busyFlag(this, 'isLoading'),
    subject: () => this.selectedPickPointExtId,
    forget: () => this.setAcceptDurationSeconds(0),
  });

  constructor(readonly rootStore: RootStore) {
    track(this, TimeForAcceptanceOfDeliveryUiStore);
  }

  get selectedPickPointExtId() {
    return this.rootStore.appStore.user.currentOffice.externalId;
  }

  get acceptDurationMinutes() {
    return this.acceptDurationSeconds / 60;
  }

  async fetchTimeForAcceptanceOfDelivery() {
    try {
      await this.#loads.load(
        () => requests.getTimeForAcceptanceOfDelivery(this.selectedPickPointExtId),
        ({ acceptDuration }) => this.setAcceptDurationSeconds(acceptDuration ?? 0),
      );
    } catch (error) {
      showError('Ошибка получения времени на приемку.', isAxiosError(error) ? error.response?.data?.error?.message : undefined);
    }
  }
}
