import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import type { UpcomingDeliveryRecord } from '@/api/requests/finance.types';
import { listOf } from '@/helpers/answers';
import { Latest } from '@/stores/Latest';
import { busyFlag } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { buildDayCards, type DayCard, type Delivery } from '../rules/dayCards';

export class UpcomingDeliveriesUiStore {
  isLoading = false;
  list: DayCard[] = [];
  selectedDeliver: Delivery | null = null;

  onSelectDeliver = setter(this, 'selectedDeliver');

  readonly #loads = new Latest({
    busy: busyFlag(this, 'isLoading'),
    subject: () => this.selectedPickPointExtId,
    forget: () => {
      this.list = [];
      this.selectedDeliver = null;
    },
  });

  constructor(readonly rootStore: RootStore) {
    track(this, UpcomingDeliveriesUiStore, { list: observableRef, selectedDeliver: observableRef });
  }

  get listFailed() {
    return this.#loads.hasFailed;
  }

  get selectedPickPointExtId() {
    return this.rootStore.appStore.user.currentOffice.externalId;
  }

  setDeliveries({ pickpoint_deliveries: records }: { pickpoint_deliveries?: UpcomingDeliveryRecord[] | null }) {
    this.list = buildDayCards(listOf(records));
  }

  async fetchTodayUpcomingDeliveries() {
    await this.#loads.load(
      () => requests.fetchTodayUpcomingDeliveries(this.selectedPickPointExtId),
      (answer) => this.setDeliveries(answer),
    );
  }
}
