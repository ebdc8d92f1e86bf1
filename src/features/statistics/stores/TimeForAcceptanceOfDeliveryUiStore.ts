import { isAxiosError } from 'axios';
import { requests } from '@/api/requests';
import { showError } from '@/helpers/messages';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';

export class TimeForAcceptanceOfDeliveryUiStore {
  isLoading = false;
  acceptDurationSeconds = 0;

  setIsLoading = setter(this, 'isLoading');
  setAcceptDurationSeconds = setter(this, 'acceptDurationSeconds');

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
    this.setIsLoading(true);
    try {
      const { acceptDuration } = await requests.getTimeForAcceptanceOfDelivery(this.selectedPickPointExtId);
      this.setAcceptDurationSeconds(acceptDuration ?? 0);
    } catch (error) {
      showError('Ошибка получения времени на приемку.', isAxiosError(error) ? error.response?.data?.error?.message : undefined);
    } finally {
      this.setIsLoading(false);
    }
  }
}
