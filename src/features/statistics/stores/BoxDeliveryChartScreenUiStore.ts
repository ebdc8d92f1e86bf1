import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import type { DeliveredRow } from '@/api/requests/finance.types';
import { reportFailure } from '@/helpers/reportFailure';
import { EGroupBy } from '@/stores/enums';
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
  /** Whose hours these are: another range or point puts another day at the same position. */
  subRowsOwner?: { date: string; pointId: number | null };
  shkBoxCount = { box_count_on_way: 0, shk_count_at_pickpoint: 0, shk_count_on_way: 0 };

  onChangeTab = setter(this, 'activeTab');
  setBoxDeliveryStatistics = setter(this, 'boxDeliveryStatistics');
  setLoadingStatistics = setter(this, 'isLoadingStatistics');
  setLoadingSubRowStatistics = setter(this, 'isLoadingSubRowStatistics');
  setLoadingShkBoxCount = setter(this, 'isLoadingShkBoxCount');

  constructor(readonly rootStore: RootStore) {
    track(this, BoxDeliveryChartScreenUiStore, { boxDeliveryStatistics: observableRef, subRows: observableRef });
  }

  /** All bars, also those of the hours, are measured against the busiest day. */
  get largestValue() {
    return this.boxDeliveryStatistics.reduce((largest, row) => Math.max(largest, shownValue(row, this.activeTab)), 0);
  }

  hoursOf({ index, date }: DayPlace): DeliveredRow[] {
    const owner = this.subRowsOwner;
    const areItsOwn = owner?.date === date && owner.pointId === this.rootStore.appStore.currentPickPointId;
    return (areItsOwn && this.subRows.get(index)) || [];
  }

  setSubRows(index: number, rows: DeliveredRow[], owner?: typeof this.subRowsOwner) {
    this.subRows = new Map([[index, rows]]);
    this.subRowsOwner = owner;
  }

  async fetchBoxDeliveryStatistics({ date_from, date_to }: { date_from: string; date_to: string }) {
    const pointId = this.rootStore.appStore.currentPickPointId;
    this.setLoadingStatistics(true);
    try {
      const { data } = await requests.getDeliveredList({ date_from, date_to, group: EGroupBy.BY_DAY });
      if (pointId === this.rootStore.appStore.currentPickPointId) this.setBoxDeliveryStatistics(newestFirst(prepareItems(data ?? [])));
    } finally {
      this.setLoadingStatistics(false);
    }
  }

  async fetchBoxDeliveryStatisticsByDay({ index, date }: DayPlace) {
    const pointId = this.rootStore.appStore.currentPickPointId;
    const day = toDashedDay(date);
    this.setLoadingSubRowStatistics(true);
    try {
      const { data } = await requests.getDeliveredList({ date_from: day, date_to: day, group: EGroupBy.BY_HOUR });
      this.setSubRows(index, prepareItems(data ?? [], true), { date, pointId });
    } catch (error) {
      reportFailure(error);
    } finally {
      this.setLoadingSubRowStatistics(false);
    }
  }
}
