import { runInAction } from 'mobx';
import type { HintRecord } from '@/api/requests/support.types';
import { jsonList } from '@/helpers/answers';
import { Entity } from '@/stores/Entity';
import { HINT_TYPE } from '@/stores/enums';
import { track } from '@/stores/track';

export class Hint extends Entity {
  ordering = 0;
  type = HINT_TYPE.HINT_NONE;
  theme = '';
  /** HTML. */
  message = '';
  isRead = false;
  actualUrls: string[] = [];

  constructor() {
    super();
    track(this, Hint);
  }

  static create({ hint_type_id, is_read, actual_urls, ...rest }: HintRecord): Hint {
    const fields = { type: hint_type_id, isRead: Boolean(is_read), actualUrls: jsonList(actual_urls) };
    return runInAction(() => Object.assign(new Hint(), rest, fields));
  }

  setRead() {
    this.isRead = true;
  }
}
