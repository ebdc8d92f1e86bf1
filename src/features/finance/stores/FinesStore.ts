import { requests } from '@/api/requests';
import { BaseStore } from '@/stores/BaseStore';
import { LoadBehavior } from '@/stores/LoadBehavior';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { Fine } from './Fine';

export class FinesStore extends BaseStore<Fine> {
  readonly #loadBehavior: LoadBehavior<Fine>;

  constructor(readonly rootStore: RootStore) {
    super();
    this.#loadBehavior = new LoadBehavior(this, rootStore);
    track(this, FinesStore);
  }

  /** Takes the point's external id. */
  loadList(params: { pickPointId: number; userId?: number }) {
    return this.#loadBehavior.loadList(requests.getFinesList(params), (rows) => rows.map(Fine.create));
  }
}
