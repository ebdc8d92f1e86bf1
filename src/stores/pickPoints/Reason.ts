import { track } from '@/stores/track';

export type ReasonRecord = { reasonType: string; isAdmin: boolean; reason: string };

/** One entry of the directory of reasons for which a point is closed or blocked. */
export class Reason {
  private constructor(
    public reasonType: string,
    /** Only the operator's administrators give it; users are not offered it. */
    public isAdmin: boolean,
    public reason: string,
  ) {
    track(this, Reason);
  }

  static create(record: ReasonRecord) {
    return new Reason(record.reasonType, record.isAdmin, record.reason);
  }
}
