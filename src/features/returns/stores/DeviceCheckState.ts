import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import { type Persistence, persist } from '@/storage/persist';
import { GoodsStatus } from '@/stores/enums';
import type { Goods } from '@/stores/goods/Goods';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { cellOf } from './cellChoice';

export type GoodForValidate = Goods;

/** By the id of the point. */
type PerPoint<T> = Readonly<Record<number, T | undefined>>;

type Saved = Partial<Pick<DeviceCheckState, 'goodsValidateTries' | 'usedCellsForVerify'>>;

/** The part of the return store that remembers how far the check of this device has come. Its steps are in `deviceCheck.ts`. */
export class DeviceCheckState {
  /** The goods of the chosen cell. */
  goodsForValidateReturns: PerPoint<readonly GoodForValidate[]> = {};
  /** Wrong scans on the chosen cell. */
  goodsValidateTries: PerPoint<number> = {};
  usedCellsForVerify: PerPoint<readonly number[]> = {};
  /** Cells whose buyer has goods in another cell too. */
  defectiveCellsForVerify: PerPoint<readonly number[]> = {};

  readonly #persistence: Persistence;

  constructor(readonly rootStore: RootStore) {
    track(this, DeviceCheckState, {
      goodsForValidateReturns: observableRef,
      goodsValidateTries: observableRef,
      usedCellsForVerify: observableRef,
      defectiveCellsForVerify: observableRef,
    });
    this.#persistence = persist<Saved>({
      name: 'TransferScreenUiStore',
      delayMs: 0,
      snapshot: () => ({ goodsValidateTries: this.goodsValidateTries, usedCellsForVerify: this.usedCellsForVerify }),
      restore: (saved) => {
        this.goodsValidateTries = saved.goodsValidateTries ?? {};
        this.usedCellsForVerify = saved.usedCellsForVerify ?? {};
      },
    });
  }

  /** The misses outlive a restart, but do not pass to whoever signs in next. */
  dispose() {
    if (this.rootStore.appStore.runningSignOut) void this.#persistence.clear();
    else this.#persistence.stop();
  }

  get currentPickPointId() {
    return this.rootStore.appStore.currentPickPointId;
  }

  get currentGoods() {
    const pointId = this.currentPickPointId;
    return this.rootStore.goodsStore.list.filter((item) => item.status === GoodsStatus.ready && item.pickPointId === pointId);
  }

  get groupedCurrentGoods() {
    return this.rootStore.goodsStore.getGroupGoodsByUser(this.currentGoods).sort((a, b) => cellOf(a.goods) - cellOf(b.goods));
  }

  get getGoodsForValidate() {
    return this.#here(this.goodsForValidateReturns) ?? [];
  }

  get getUsedCellsForVerify() {
    return this.#here(this.usedCellsForVerify) ?? [];
  }

  get getDefectiveCellsForVerify() {
    return this.#here(this.defectiveCellsForVerify) ?? [];
  }

  get getGoodsValidateTries() {
    return this.#here(this.goodsValidateTries) ?? 0;
  }

  get chosenCell() {
    return cellOf(this.getGoodsForValidate);
  }

  get everyGoodValidated() {
    return this.getGoodsForValidate.every((item) => item.isValidated);
  }

  /** True when the server knows this device at the current point. Fails without an answer. */
  async verifyReturns(): Promise<boolean> {
    const [{ verified }] = await Promise.all([requests.returnsVerification(), this.#persistence.restored]);
    if (verified !== true && !this.#here(this.goodsForValidateReturns)) this.setInitialValidationState();
    return verified === true;
  }

  async isNeedVerifyReturns(): Promise<boolean> {
    return !(await this.verifyReturns()) && this.rootStore.goodsStore.isReturnsVerificationEnabled;
  }

  /** Leaves the misses: a restart would otherwise give new tries. */
  setInitialValidationState() {
    this.defectiveCellsForVerify = this.#withHere(this.defectiveCellsForVerify, []);
    this.usedCellsForVerify = this.#withHere(this.usedCellsForVerify, []);
    this.setGoodsForValidateReturns([]);
  }

  setGoodsForValidateReturns(goods: readonly GoodForValidate[]) {
    this.goodsForValidateReturns = this.#withHere(this.goodsForValidateReturns, goods);
  }

  /** For goods that have changed: this cell may be chosen again, and so may those that were passed over. The misses stay. */
  forgetChosenCell() {
    const { chosenCell } = this;
    this.usedCellsForVerify = this.#withHere(
      this.usedCellsForVerify,
      this.getUsedCellsForVerify.filter((cell) => cell !== chosenCell),
    );
    this.defectiveCellsForVerify = this.#withHere(this.defectiveCellsForVerify, []);
    this.setGoodsForValidateReturns([]);
  }

  addUsedCellsForVerify(cell: number) {
    this.usedCellsForVerify = this.#withHere(this.usedCellsForVerify, [...this.getUsedCellsForVerify, cell]);
  }

  addDefectiveCellsForVerify(cells: number | readonly number[]) {
    this.defectiveCellsForVerify = this.#withHere(this.defectiveCellsForVerify, this.getDefectiveCellsForVerify.concat(cells));
  }

  addGoodValidateTry() {
    this.goodsValidateTries = this.#withHere(this.goodsValidateTries, this.getGoodsValidateTries + 1);
  }

  dropGoodsValidateTries() {
    this.goodsValidateTries = this.#withHere(this.goodsValidateTries, 0);
  }

  /** Of all points. */
  cleanUsedCellsForVerify() {
    this.usedCellsForVerify = {};
    this.goodsValidateTries = {};
    this.defectiveCellsForVerify = {};
  }

  #here<T>(map: PerPoint<T>) {
    return this.currentPickPointId ? map[this.currentPickPointId] : undefined;
  }

  #withHere<T>(map: PerPoint<T>, value: T): PerPoint<T> {
    return this.currentPickPointId ? { ...map, [this.currentPickPointId]: value } : map;
  }
}
