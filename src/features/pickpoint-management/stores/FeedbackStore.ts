import { requests } from '@/api/requests';
import { BaseStore } from '@/stores/BaseStore';
import { LoadBehavior } from '@/stores/LoadBehavior';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { Feedback } from './Feedback';

/** The buyers' ratings of the current point. */
export class FeedbackStore extends BaseStore<Feedback> {
  readonly loadBehavior: LoadBehavior<Feedback>;

  constructor(readonly rootStore: RootStore) {
    super();
    this.loadBehavior = new LoadBehavior(this, rootStore);
    track(this, FeedbackStore, { loadBehavior: false });
  }

  loadList(filter: { stars: readonly number[]; withCommentOnly?: true }, isWanted?: () => boolean): Promise<Feedback[]> {
    return this.loadBehavior.loadList(requests.getFeedbackList(filter), (records) => records.map(Feedback.create), false, isWanted);
  }
}
