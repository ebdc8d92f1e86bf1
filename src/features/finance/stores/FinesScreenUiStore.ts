import { observableRef } from 'mobx';
import { requests } from '@/api/requests';
import { reportFailure } from '@/helpers/reportFailure';
import { Latest } from '@/stores/Latest';
import { Loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import type { Fine } from './Fine';

/** The fines of the current point, newest first. */
export class FinesScreenUiStore extends Loadable {
  fines: readonly Fine[] = [];
  selectedFine?: Fine;
  ticketAlreadyExists = false;

  setSelectedFine = setter(this, 'selectedFine');

  readonly #list = new Latest({ busy: this, subject: () => this.externalId, forget: () => this.setFinesList([]) });
  readonly #check = new Latest({ subject: () => this.externalId });

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, FinesScreenUiStore, { fines: observableRef });
  }

  get listFailed() {
    return this.#list.hasFailed;
  }

  get externalId() {
    return this.rootStore.appStore.currentPickPoint.externalId;
  }

  setFinesList(fines: readonly Fine[]) {
    this.fines = [...fines].sort((a, b) => Date.parse(b.created) - Date.parse(a.created));
  }

  async loadFineItems() {
    this.ticketAlreadyExists = false;
    if (!this.externalId) return;
    this.fines = [];
    const { finesStore, appStore } = this.rootStore;
    await this.#list
      .load(
        () => finesStore.loadList({ pickPointId: this.externalId, userId: appStore.user.info.user_id }),
        (fines) => this.setFinesList(fines),
      )
      .catch(reportFailure);
  }

  /** False when another fine or point was chosen meanwhile. A check that fails counts as "no ticket". */
  async checkFineExistingTickets() {
    this.ticketAlreadyExists = false;
    const fine = this.selectedFine;
    if (!fine) return false;
    return this.#check.load(
      () => requests.checkFineExistingTickets(fine.id).catch(() => undefined),
      (answer) => (this.ticketAlreadyExists = Boolean(answer?.data?.length)),
    );
  }
}
