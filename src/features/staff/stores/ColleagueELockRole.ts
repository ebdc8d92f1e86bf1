import type { ELockRoleRecord } from '@/api/requests/lock';
import { ELockUserPermissions } from '@/stores/enums';
import { track } from '@/stores/track';

export type ELockRights = { canOpen: boolean; canActivate: boolean };

const { none, open, activate, openAndActivate } = ELockUserPermissions;

export const rightsOf = (role: ELockUserPermissions | undefined): ELockRights => ({
  canOpen: role === open || role === openAndActivate,
  canActivate: role === activate || role === openAndActivate,
});

/** A colleague's right on the lock of one point: `cachedRole` as saved, `role` as being edited. */
export class ColleagueELockRole {
  pickPointId = 0;
  userId = 0;
  role: ELockUserPermissions = none;
  cachedRole: ELockUserPermissions = none;

  constructor() {
    track(this, ColleagueELockRole);
  }

  /** What is chosen in the `last` row of this point stays. */
  static create({ user_id, pickpoint_id, elock_permission: cachedRole }: ELockRoleRecord, last?: ColleagueELockRole): ColleagueELockRole {
    const role = last?.hasRoleChanges ? last.role : cachedRole;
    return Object.assign(new ColleagueELockRole(), { pickPointId: pickpoint_id, userId: user_id, role, cachedRole });
  }

  get hasRoleChanges() {
    return this.role !== this.cachedRole;
  }

  setRoleUsingCheckbox(canOpen: boolean, canActivate: boolean) {
    if (canOpen) this.role = canActivate ? openAndActivate : open;
    else this.role = canActivate ? activate : none;
  }

  resetRole() {
    this.role = this.cachedRole;
  }
}
