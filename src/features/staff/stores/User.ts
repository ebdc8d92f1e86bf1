import type { ColleagueRecord } from '@/api/requests/staff.types';
import { Country } from '@/helpers/countries';
import { Entity } from '@/stores/Entity';
import { USER_PERMISSION } from '@/stores/enums';
import { track } from '@/stores/track';

/** A colleague as the list of one point shows them. */
export class User extends Entity {
  firstName = '';
  lastName = '';
  middleName = '';
  name = '';
  permission: USER_PERMISSION = USER_PERMISSION.PERM_NONE;
  phone = 0;
  country: Country = Country.ru;
  /** The point whose list brought this person last. */
  pickPointId = 0;
  rating?: number;
  isDeleted?: boolean;

  constructor() {
    super();
    track(this, User);
  }

  static create(record: ColleagueRecord, pickPointId: number): User {
    const { userId: id, firstName, lastName, middleName, name, permission, phone, rating, isDeleted } = record;
    const country = record.country || Country.ru;
    return Object.assign(new User(), {
      id,
      firstName,
      lastName,
      middleName,
      name,
      permission,
      phone,
      country,
      pickPointId,
      rating,
      isDeleted,
    });
  }
}
