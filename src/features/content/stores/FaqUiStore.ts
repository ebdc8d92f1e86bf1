import { Latest } from '@/stores/Latest';
import { Loadable, loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import type { FaqQuestion } from './FaqQuestion';

export type FaqGroup = Pick<FaqQuestion, 'groupId' | 'groupName' | 'groupOrdering'> & { data: FaqQuestion[] };

export class FaqUiStore extends Loadable {
  readonly #loads = new Latest();

  constructor(readonly rootStore: RootStore) {
    super();
    track(this, FaqUiStore);
  }

  get listFailed() {
    return this.#loads.hasFailed;
  }

  get faqItems(): FaqGroup[] {
    const groups = new Map<number, FaqGroup>();
    for (const entry of this.rootStore.faqStore.list) {
      const { groupId, groupName, groupOrdering } = entry;
      if (!groups.has(groupId)) groups.set(groupId, { groupId, groupName, groupOrdering, data: [] });
      groups.get(groupId)?.data.push(entry);
    }
    for (const { data } of groups.values()) data.sort((a, b) => a.ordering - b.ordering);
    return [...groups.values()].sort((a, b) => a.groupOrdering - b.groupOrdering);
  }

  /** Never fails: the response policy has told the user. */
  async loadFaqItems(): Promise<void> {
    await loadable(this, () => this.#loads.load(() => this.rootStore.faqStore.loadList())).catch(() => {});
  }
}
