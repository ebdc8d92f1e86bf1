import { requests } from '@/api/requests';
import { BaseStore } from '@/stores/BaseStore';
import { LoadBehavior } from '@/stores/LoadBehavior';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { FaqQuestion } from './FaqQuestion';

export class FaqStore extends BaseStore<FaqQuestion> {
  readonly #loader: LoadBehavior<FaqQuestion>;

  constructor(readonly rootStore: RootStore) {
    super();
    this.#loader = new LoadBehavior(this, rootStore);
    track(this, FaqStore);
  }

  loadList() {
    return this.#loader.loadList(requests.getFaqList(), (records) => records.map(FaqQuestion.create));
  }
}
