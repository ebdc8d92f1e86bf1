import type { State } from '../state';
import { userByPhone } from './build';
import { livelyDay, phones } from './livelyDay';

/** The lively day, but the owner's company runs only the first point: at the second he is a hired manager. */
export function ownerOfTwoPoints(state: State) {
  livelyDay(state);
  const owner = userByPhone(state, phones.owner);
  if (!owner) return;
  owner.record.roles = [
    { pickpoint_id: 1, permission: 'PERM_OWNER', is_owner: true },
    { pickpoint_id: 2, permission: 'PERM_OWNER', is_owner: false },
  ];
}
