import type { UserToGradeRecord } from '@/api/requests/goods.types';
import { Entity } from '@/stores/Entity';
import { track } from '@/stores/track';

/** One issue whose buyer waits for a rating. */
export class Grade extends Entity {
  name = '';
  phone = '';
  created = '';

  constructor() {
    super();
    track(this, Grade);
  }

  static create(record: UserToGradeRecord): Grade {
    return Object.assign(new Grade(), record, { phone: Grade.formatePhone(record.phone) });
  }

  static formatePhone(phone: number | string | null | undefined) {
    return `(***)-***-${String(phone ?? '').slice(-4)}`;
  }
}
