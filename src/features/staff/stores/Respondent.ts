import type { RespondentRecord } from '@/api/requests/staff.types';
import { Entity } from '@/stores/Entity';
import { track } from '@/stores/track';

/** A job seeker who answered the point's vacancy. */
export class Respondent extends Entity<string> {
  fullName = '';
  phone = '';
  created = '';

  constructor() {
    super();
    track(this, Respondent);
  }

  static create({ fullName, phone, created }: RespondentRecord): Respondent {
    return Object.assign(new Respondent(), { id: phone, fullName, phone, created });
  }
}
