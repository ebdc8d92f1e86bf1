import { observableRef, when } from 'mobx';
import { TicketTypeId } from '@/stores/enums';
import { Latest } from '@/stores/Latest';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { AcceptanceReturnGoodsTicketFormStore } from './forms/AcceptanceReturnGoodsTicketFormStore';
import { BalanceTicketFormStore } from './forms/BalanceTicketFormStore';
import { BlackListTicketFormStore } from './forms/BlackListTicketFormStore';
import { ChangingOwnerTicketFormStore } from './forms/ChangingOwnerTicketFormStore';
import { DefectGoodsTicketFormStore } from './forms/DefectGoodsTicketFormStore';
import { DeliveryTicketFormStore } from './forms/DeliveryTicketFormStore';
import { ELockTicketFormStore } from './forms/ELockTicketFormStore';
import { FinesTicketFormStore } from './forms/FinesTicketFormStore';
import { FirstDeliveryTicketFormStore } from './forms/FirstDeliveryTicketFormStore';
import { type Option, optionOf } from './forms/fields';
import { HangingGoodsTicketFormStore } from './forms/HangingGoodsTicketFormStore';
import { OpeningOrderTicketFormStore } from './forms/OpeningOrderTicketFormStore';
import { OpeningPickpointTicketFormStore } from './forms/OpeningPickpointTicketFormStore';
import { RepkgFormStore } from './forms/RepkgFormStore';
import { ReplaceGoodsTicketFormStore } from './forms/ReplaceGoodsTicketFormStore';
import { RoomLayoutTicketFormStore } from './forms/RoomLayoutTicketFormStore';
import { type FormArgs, TicketPluggableFormStore } from './forms/TicketPluggableFormStore';
import { WorkInRaRoverTicketFormStore } from './forms/WorkInRaRoverTicketFormStore';
import { WorkWithClient } from './forms/WorkWithClient';
import type { InitialFormValues } from './presets';
import { isOnlyInWeb, TICKET_TYPES } from './ticketTypes';

const SUB_FORMS: Record<number, new (...args: FormArgs) => TicketPluggableFormStore> = {
  [TicketTypeId.acceptance]: AcceptanceReturnGoodsTicketFormStore,
  [TicketTypeId.opening]: OpeningPickpointTicketFormStore,
  [TicketTypeId.balance]: BalanceTicketFormStore,
  [TicketTypeId.hangingGoods]: HangingGoodsTicketFormStore,
  [TicketTypeId.ownerChange]: ChangingOwnerTicketFormStore,
  [TicketTypeId.workWithClient]: WorkWithClient,
  [TicketTypeId.firstDelivery]: FirstDeliveryTicketFormStore,
  [TicketTypeId.pickPointDelivery]: DeliveryTicketFormStore,
  [TicketTypeId.workInRARover]: WorkInRaRoverTicketFormStore,
  [TicketTypeId.blackList]: BlackListTicketFormStore,
  [TicketTypeId.electronicLocks]: ELockTicketFormStore,
  [TicketTypeId.replace]: ReplaceGoodsTicketFormStore,
  [TicketTypeId.fines]: FinesTicketFormStore,
  [TicketTypeId.openingOrder]: OpeningOrderTicketFormStore,
  [TicketTypeId.repkg]: RepkgFormStore,
  [TicketTypeId.defectGood]: DefectGoodsTicketFormStore,
  [TicketTypeId.roomLayout]: RoomLayoutTicketFormStore,
};

/** The choice of a topic. Everything below that field belongs to the topic's own form. */
export class TicketFormStore {
  initialValues?: InitialFormValues;
  isFormWasInitialized = false;
  ticketTypeOption?: Option;
  pluggedForm?: TicketPluggableFormStore;
  readonly #openings = new Latest();

  constructor(readonly rootStore: RootStore) {
    track(this, TicketFormStore, { initialValues: observableRef });
  }

  get ticketTypeOptions(): Option[] {
    return (this.rootStore.ticketStore.ticketTypes ?? []).map(({ id, description = '' }) => ({ value: id, label: description }));
  }

  get selectedTicketType() {
    return this.rootStore.ticketStore.ticketTypes?.find(({ id }) => id === this.ticketTypeOption?.value);
  }

  get isTicketTypeAvailableOnlyInWeb() {
    return isOnlyInWeb(this.selectedTicketType);
  }

  get isBusy() {
    return (
      !this.isFormWasInitialized ||
      Boolean(this.pluggedForm?.submitting || this.pluggedForm?.loading || this.rootStore.ticketStore.ticketReasonsLoading)
    );
  }

  async open(presets?: InitialFormValues) {
    const { ticketStore, pickPointsUiStore, pickPointStore } = this.rootStore;
    // A load of the points that is already running refuses ours.
    const loadPoints = () => pickPointsUiStore.load().then(() => when(() => !pickPointsUiStore.loading));
    await this.#openings.load(
      () => Promise.allSettled([ticketStore.tryLoadTicketTypes(), ticketStore.tryLoadTicketReasons(), loadPoints()]),
      () => {
        if (!ticketStore.ticketTypes && pickPointStore.list.some(({ zlCompany }) => zlCompany)) ticketStore.setTicketTypes(TICKET_TYPES);
        this.init(presets);
      },
    );
  }

  init(presets = this.initialValues) {
    this.initialValues = presets;
    if (presets?.ticketTypeId) this.selectTicketTypeOption(optionOf(this.ticketTypeOptions, presets.ticketTypeId));
    this.isFormWasInitialized = true;
  }

  reset() {
    this.#openings.drop();
    this.isFormWasInitialized = false;
    this.initialValues = undefined;
    this.selectTicketTypeOption(undefined);
  }

  selectTicketTypeOption(option?: Option) {
    if (option?.value !== this.ticketTypeOption?.value) this.plugForm(option);
  }

  /** The form is built anew, since its presets may name a reason. */
  async reloadReasons() {
    const isWanted = this.#openings.watch();
    await this.rootStore.ticketStore.tryLoadTicketReasons();
    if (isWanted()) this.plugForm(this.ticketTypeOption);
  }

  private plugForm(option?: Option) {
    this.ticketTypeOption = option;
    this.pluggedForm?.unmount();
    this.pluggedForm =
      option && new (SUB_FORMS[option.value] ?? TicketPluggableFormStore)(this.rootStore, this, this.initialValues?.pluggableFormValues);
    this.pluggedForm?.applyPresets();
  }
}
