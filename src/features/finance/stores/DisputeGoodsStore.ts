import dayjs from 'dayjs';
import { compareShallow, observableRef, reaction } from 'mobx';
import { createContext, useContext } from 'react';
import { requests } from '@/api/requests';
import type { DefectPanel, DefectRecord } from '@/api/requests/finance.types';
import { reportFailure } from '@/helpers/reportFailure';
import { instance } from '@/stores/holder';
import { Loadable } from '@/stores/Loadable';
import { Paging, withPage } from '@/stores/Paging';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import type { CalendarDay, DayRange } from '../rules/calendar';
import { rangeAfterTap } from '../rules/calendar';
import { ASC_DESC_FILTER_ENUM, getContenstateStatus, TRANSACTIONS_TYPE_ENUM } from '../rules/defects';
import { PAGE_SIZE } from './pageSize';

const NO_DAYS: DayRange = { dateFrom: null, dateTo: null };

const dayOf = (day?: CalendarDay | null) => (day ? dayjs(day.dateString) : undefined);

/** An item can be charged more than once. */
const keyOf = ({ shk, pickpointId, lastOperationDate }: DefectRecord) => `${shk} ${pickpointId} ${lastOperationDate}`;

/** The deductions for defective goods at the current point. It is no member of the root store, and so outlives sign-out. */
export class DisputeGoodsStore extends Loadable {
  defectGoods: readonly DefectRecord[] = [];
  /** The external ids of the points that have deductions. */
  availablePickpoints: readonly number[] = [];
  /** 0 for all points. Never sent: the list is always that of the current point. */
  activePickpointFilter = 0;
  filterPickpointsSearchString = '';
  /** The days marked in the calendar. */
  filterDate = NO_DAYS;
  /** The days that the list and its chip keep to. A new record at each applying. */
  appliedDate?: DayRange;
  filterTransactions = TRANSACTIONS_TYPE_ENUM.NONE;
  filterAscDesc = ASC_DESC_FILTER_ENUM.DATE_DESC;
  endOfListReached = false;
  refreshing = false;

  setTransactionsFilter = setter(this, 'filterTransactions');
  setAscDescFilter = setter(this, 'filterAscDesc');
  setActivePickpointFilter = setter(this, 'activePickpointFilter');
  setFilterPickpointsSearchString = setter(this, 'filterPickpointsSearchString');

  readonly #pages = new Paging({
    pageSize: PAGE_SIZE,
    busy: this,
    subject: () => [instance(), instance().appStore.currentPickPoint.externalId],
    forget: () => {
      this.whenFilterApplyed();
      this.availablePickpoints = [];
      this.activePickpointFilter = 0;
      this.filterPickpointsSearchString = '';
    },
    ask: async (offset, pageSize): Promise<DefectPanel> =>
      (await requests.getDisputeGoodsList({
        page: offset / pageSize,
        pageSize,
        pickPointId: instance().appStore.currentPickPoint.externalId,
        dateFrom: dayOf(this.appliedDate?.dateFrom)?.format(),
        dateTo: dayOf(this.appliedDate?.dateTo)?.endOf('day').format(),
        transactionType: this.filterTransactions,
        sortBy: this.filterAscDesc,
      })) || {},
    take: ({ defectProducts, availableFilters }) => {
      const rows = defectProducts ?? [];
      this.defectGoods = withPage(this.defectGoods, rows, keyOf);
      this.availablePickpoints = availableFilters?.pickpoints ?? this.availablePickpoints;
      this.endOfListReached = rows.length < PAGE_SIZE;
      this.refreshing = false;
      return !this.endOfListReached;
    },
  });

  constructor() {
    super();
    track(this, DisputeGoodsStore, { defectGoods: observableRef, availablePickpoints: observableRef, appliedDate: observableRef });
  }

  get listFailed() {
    return this.#pages.hasFailed;
  }

  get filterPickpoints() {
    const available = new Set(this.availablePickpoints);
    return instance().pickPointStore.list.filter(({ isActive, externalId }) => isActive && available.has(externalId));
  }

  /** False once the list, where an item can stand more than once, has nothing of it to dispute any more. */
  canDispute({ shk }: DefectRecord) {
    const rows = this.defectGoods.filter((row) => row.shk === shk);
    return rows.length === 0 || rows.some((row) => getContenstateStatus(row).status === 'canDispute');
  }

  /** Reloads at each change of a filter and at each new ticket, which may dispute a row, until the result is called. */
  followFilters() {
    return reaction(
      () => [
        this.activePickpointFilter,
        this.appliedDate,
        this.filterTransactions,
        this.filterAscDesc,
        instance().ticketStore.lastCreatedTicketId,
      ],
      () => this.loadDisputeGoodsList(),
      { equals: compareShallow },
    );
  }

  loadDisputeGoodsList() {
    this.whenFilterApplyed();
    return this.#pages.reload().catch((error) => this.endAfterFailure(error));
  }

  async loadNextPage() {
    if (!this.endOfListReached) await this.#pages.loadMore().catch((error) => this.endAfterFailure(error));
  }

  private endAfterFailure(error: unknown) {
    this.endOfListReached = true;
    this.refreshing = false;
    reportFailure(error);
  }

  refresh() {
    const load = this.loadDisputeGoodsList();
    this.refreshing = true;
    return load;
  }

  whenFilterApplyed() {
    this.defectGoods = [];
    this.endOfListReached = false;
    this.refreshing = false;
  }

  setDateFilter(day: CalendarDay) {
    this.filterDate = rangeAfterTap(this.filterDate, day);
  }

  setDateFilterActive() {
    this.appliedDate = { ...this.filterDate };
  }

  clearDateFilter() {
    this.filterDate = NO_DAYS;
    this.appliedDate = undefined;
  }

  /** The choice of a point and its search text stay. */
  clearAllFilters() {
    this.clearDateFilter();
    this.filterTransactions = TRANSACTIONS_TYPE_ENUM.NONE;
    this.filterAscDesc = ASC_DESC_FILTER_ENUM.DATE_DESC;
  }
}

export const disputeGoodsStore = new DisputeGoodsStore();
export const DisputeGoodsStoreContext = createContext(disputeGoodsStore);
export const useDisputeGoodsStore = () => useContext(DisputeGoodsStoreContext);
