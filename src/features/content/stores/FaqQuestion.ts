import { runInAction } from 'mobx';
import type { FaqRecord } from '@/api/requests/support.types';
import { Entity } from '@/stores/Entity';
import { track } from '@/stores/track';

export class FaqQuestion extends Entity {
  question = '';
  /** HTML. */
  answer = '';
  created?: string;
  updated?: string;
  deleted?: string | null;
  ordering = 0;
  groupId = 0;
  groupName = '';
  groupOrdering = 0;

  constructor() {
    super();
    track(this, FaqQuestion);
  }

  static create({ id, question, answer, created, updated, deleted, ordering, groupId, groupName, groupOrdering }: FaqRecord): FaqQuestion {
    const fields = { id, question, answer, created, updated, deleted, ordering, groupId, groupName, groupOrdering };
    return runInAction(() => Object.assign(new FaqQuestion(), fields));
  }
}
