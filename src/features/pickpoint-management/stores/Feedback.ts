import type { FeedbackRecord } from '@/api/requests/pickPoints.types';
import { getDate } from '@/helpers/dates';
import { Entity } from '@/stores/Entity';

/** One buyer's rating of a visit. It never changes, so its fields are not observed. */
export class Feedback extends Entity {
  stars?: number;
  weight?: number;
  /** The local day, "DD.MM.YYYY". */
  rateDt?: string;
  comment?: string;
  reasons?: number[];
  photos?: string[];
  employeeId?: number | null;
  userId?: number;
  goods?: FeedbackRecord['goods'];
  canBeChallenged?: boolean;
  canBeAutoClosed?: boolean;
  isUserEmployee?: boolean;

  static create({ rateDt, ...record }: Partial<FeedbackRecord> & { id: number }): Feedback {
    return Object.assign(new Feedback(), record, { rateDt: rateDt && getDate(rateDt, false) });
  }
}
