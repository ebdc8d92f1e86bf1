import type { SendByType } from '@/stores/enums';
import { track } from '@/stores/track';

export type OrderCommentRecord = { comment: string; dt: string; sendBy: SendByType };

/** What the owner or the reviewer wrote about an order. */
export class OrderComment {
  comment: string;
  dt: Date;
  sendBy: SendByType;

  constructor({ comment, dt, sendBy }: OrderComment) {
    this.comment = comment;
    this.dt = dt;
    this.sendBy = sendBy;
    track(this, OrderComment);
  }

  static create(record: OrderCommentRecord) {
    return new OrderComment({ ...record, dt: new Date(record.dt) });
  }
}
