import type { State } from '../state';
import { addPoint, giveRole, userByPhone } from './build';
import { livelyDay, phones } from './livelyDay';

/** The lively day, and two more points of the owner: the fourth in Kazakhstan, the fifth in Georgia. */
export function ownerOfFivePoints(state: State) {
  livelyDay(state);
  const owner = userByPhone(state, phones.owner);
  if (!owner) return;
  giveRole(owner, addPoint(state, 'Алматы, пр-т Абая, 52', { country: 'KZ' }), 'PERM_OWNER', true);
  giveRole(owner, addPoint(state, 'Тбилиси, пр-т Руставели, 7', { country: 'GE' }), 'PERM_OWNER', true);
}
