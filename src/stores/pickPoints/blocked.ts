import dayjs from 'dayjs';
import { PPBlockedStatus, type USER_PERMISSION } from '@/stores/enums';
import { isManagerRole } from './roles';

const OWNER_GRACE_DAYS = 90;

/** An owner keeps a blocked point, to settle things with support, up to and including the 90th day after the block. */
export function isInOwnerGrace(blockTime: string, permissions: readonly USER_PERMISSION[] | null | undefined): boolean {
  if (!blockTime || !permissions?.some(isManagerRole)) return false;
  const lastDay = dayjs(blockTime).add(OWNER_GRACE_DAYS, 'day');
  return lastDay.isValid() && !dayjs().isAfter(lastDay, 'day');
}

/** A row of the list: a point or an order to open one. */
type ListItem = { type: string; blockedStatus?: PPBlockedStatus };
type MaybeItem = ListItem | null | undefined;

export const isBlocked = (status: PPBlockedStatus | undefined) => status === PPBlockedStatus.blocked;
export const isWillBeBlocked = (status: PPBlockedStatus | undefined) => status === PPBlockedStatus.willBeBlocked;

export const isListItemPickpoint = <Item extends ListItem>(item: Item | null | undefined): item is Item & { type: 'pickPoint' } =>
  item?.type === 'pickPoint';
export const isPickPointBlocked = (item: MaybeItem) => isListItemPickpoint(item) && isBlocked(item.blockedStatus);
export const isPickpointWillBeBlocked = (item: MaybeItem) => isListItemPickpoint(item) && isWillBeBlocked(item.blockedStatus);
