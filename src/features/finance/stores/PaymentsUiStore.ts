import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import type { PayoutGoodsRecord, PointPayoutRecord } from '@/api/requests/finance.types';
import { Latest } from '@/stores/Latest';
import { Loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { DETALIZATION_TYPE, holdsOf, surchargesOf, totalOf } from '../rules/payouts';
import { Payments } from './Payments';

/** The payouts as the server reports them for the current point, and the goods behind one of them. */
export class PaymentsUiStore extends Loadable {
  payments: readonly Payments[] = [];
  currency = '';
  selectedPayments?: Payments;
  selectedPickPointPayments?: PointPayoutRecord;
  /** Of the selected period and point only. */
  goodsHoldings: readonly PayoutGoodsRecord[] = [];
  goodsSurcharge: readonly PayoutGoodsRecord[] = [];

  readonly #payouts = new Latest({
    busy: this,
    subject: () => this.rootStore.appStore.currentPickPointId,
    forget: () => {
      this.payments = [];
      this.select(undefined, undefined);
    },
  });
  readonly #goods = new Latest({
    busy: this,
    subject: () => [this.selectedPayments, this.selectedPickPointPayments],
    forget: () => this.clearGoods(),
  });

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, PaymentsUiStore, {
      payments: observableRef,
      selectedPickPointPayments: observableRef,
      goodsHoldings: observableRef,
      goodsSurcharge: observableRef,
    });
  }

  get listFailed() {
    return this.#payouts.hasFailed;
  }

  get goodsFailed() {
    return this.#goods.hasFailed;
  }

  get totalPay() {
    return totalOf(this.payments);
  }

  get calcSurcharges() {
    return surchargesOf(this.payments);
  }

  get calcHolds() {
    return holdsOf(this.payments);
  }

  getAddress(id: number) {
    return this.rootStore.pickPointStore.getEntity(id)?.address;
  }

  findGoods(shk: number) {
    return [...this.goodsHoldings, ...this.goodsSurcharge].find((entry) => entry.shk === shk);
  }

  select(period?: Payments, point?: PointPayoutRecord) {
    this.selectedPayments = period;
    this.selectedPickPointPayments = point;
  }

  async loadPayments() {
    await this.#payouts.load(
      () => requests.getPayments(),
      ({ data, currency }) => {
        this.payments = (data ?? []).map(Payments.create);
        this.currency = currency ?? '';
      },
    );
  }

  async getPaymentsGoods(period: string) {
    this.clearGoods();
    await this.#goods.load(
      () => requests.getPaymentsGoods(period),
      ({ data }) => {
        const entries = (data ?? [])
          .flatMap(({ detalization }) => detalization ?? [])
          .filter(({ pickpointId }) => pickpointId === this.selectedPickPointPayments?.pickpointId);
        this.goodsHoldings = entries.filter(({ type }) => type === DETALIZATION_TYPE.hold);
        this.goodsSurcharge = entries.filter(({ type }) => type === DETALIZATION_TYPE.pay);
      },
    );
  }

  clearGoods() {
    this.goodsHoldings = [];
    this.goodsSurcharge = [];
  }
}
