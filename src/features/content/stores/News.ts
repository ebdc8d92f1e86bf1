import { runInAction } from 'mobx';
import type { NewsRecord } from '@/api/requests/support.types';
import { jsonList } from '@/helpers/answers';
import { Entity } from '@/stores/Entity';
import { track } from '@/stores/track';

export class News extends Entity {
  title = '';
  content = '';
  date = '';
  media: { url: string }[] = [];
  documents: { url: string; type: string; name: string }[] = [];
  readByUser = false;

  constructor() {
    super();
    track(this, News);
  }

  static create(record: NewsRecord): News {
    return runInAction(() => Object.assign(new News(), record, { media: jsonList(record.media), documents: jsonList(record.documents) }));
  }

  /** The server sends the date ready for showing. */
  get dateFormatted() {
    return this.date;
  }
}
