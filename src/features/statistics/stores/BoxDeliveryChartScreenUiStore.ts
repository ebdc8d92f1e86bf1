import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import type { DeliveredRow } from '@/api/requests/finance.types';
import { reportFailure } from '@/helpers/reportFailure';
import { EGroupBy } from '@/stores/enums';
import { Latest } from '@/stores/Latest';
import { busyFlag } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { ETabs, newestFirst, prepareItems, shownValue } from '../rules/deliveredRows';
import { toDashedDay } from '../rules/times';

/** A day row: its position and its display text. */
export type DayPlace = { index: number; date: string };

export class BoxDeliveryChartScreenUiStore {
  activeTab = ETabs.boxes;
  isLoadingStatistics = false;
  isLoadingSubRowStatistics = false;
  isLoadingShkBoxCount = false;
  boxDeliveryStatistics: DeliveredRow[] = [];
  /** The hours that were loaded last, under the position of their day. */
  subRows = new Map<number, DeliveredRow[]>();
  /** The day of these hours: another range puts another day at the same position. */
  subRowsDate?: string;
  shkBoxCount = { box_count_on_way: 0, shk_count_at_pickpoint: 0, shk_count_on_way: 0 };

  onChangeTab = setter(this, 'activeTab');
  setBoxDeliveryStatistics = setter(this, 'boxDeliveryStatistics');
  setLoadingShkBoxCount = setter(this, 'isLoadingShkBoxCount');

  readonly #point = () => this.rootStore.appStore.currentPickPointId;
  readonly #days = new Latest({
    busy: busyFlag(this, 'isLoadingStatistics'),
    subject: this.#point,
    forget: () => this.setBoxDeliveryStatistics([]),
  });
  readonly #hours = new Latest({
    busy: busyFlag(this, 'isLoadingSubRowStatistics'),
    subject: this.#point,
    forget: () => this.setSubRows(0, []),
  });

  constructor(readonly rootStore: RootStore) {
    track(this, BoxDeliveryChartScreenUiStore, { boxDeliveryStatistics: observableRef, subRows: observableRef });
  }

  get daysFailed() {
    return this.#days.hasFailed;
  }

  /** All bars, also those of the hours, are measured against the busiest day. */
  get largestValue() {
    return this.boxDeliveryStatistics.reduce((largest, row) => Math.max(largest, shownValue(row, this.activeTab)), 0);
  }

  hoursOf({ index, date }: DayPlace): DeliveredRow[] {
    return (this.subRowsDate === date && this.subRows.get(index)) || [];
  }

  setSubRows(index: number, rows: DeliveredRow[], date?: string) {
    this.subRows = new Map([[index, rows]]);
    this.subRowsDate = date;
  }

  async fetchBoxDeliveryStatistics({ date_from, date_to }: { date_from: string; date_to: string }) {
    this.boxDeliveryStatistics = [];
    await this.#days.load(
      () => requests.getDeliveredList({ date_from, date_to, group: EGroupBy.BY_DAY }),
      ({ data }) => this.setBoxDeliveryStatistics(newestFirst(prepareItems(data ?? []))),
    );
  }

  async fetchBoxDeliveryStatisticsByDay({ index, date }: DayPlace) {
    const day = toDashedDay(date);
    await this.#hours
      .load(
        () => requests.getDeliveredList({ date_from: day, date_to: day, group: EGroupBy.BY_HOUR }),
        ({ data }) => this.setSubRows(index, prepareItems(data ?? [], true), date),
      )
      .catch(reportFailure);
  }
}
