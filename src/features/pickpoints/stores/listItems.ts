import { PPBlockedStatus, type REQUEST_STATUS } from '@/stores/enums';
import type { PickPoint } from '@/stores/pickPoints/PickPoint';

/** The values are the keys of the tab bar. */
export enum PickPointTab {
  pickPoint = 'pickPoint',
  activePickPoint = 'isActivePickPoint',
  order = 'order',
}

export type PickPointListItem = ReturnType<typeof mapPickPointToListItem>;

/** An order to open a point. */
export type OrderListItem = { id: number; key: string; type: REQUEST_STATUS; name: string };

export type ListItem = PickPointListItem | OrderListItem;

/** Holds no workload: that changes every few seconds, and must not rebuild every item. */
export function mapPickPointToListItem(point: PickPoint, currentPickPointId: number) {
  return {
    id: point.id,
    externalId: point.externalId,
    key: String(point.id),
    type: 'pickPoint' as const,
    name: point.address,
    isSelectedPickPoint: point.id === currentPickPointId,
    singBoardStatus: point.singBoard.status,
    orderCreated: point.pickpointOrder?.created,
    blockTime: point.blockTime,
    blockReason: point.blockReason,
    branded: point.branded,
    isActive: point.isActive,
    shkLimit: point.shkLimit,
    limitCoef: point.limitCoef,
    subsidyActual: point.subsidyActual,
    haveSubsidy: point.haveSubsidy,
    brandedDate: point.brandedDate,
    rate: point.rate,
    inactiveReason: point.inactiveReason,
    tariffDescription: point.tariffDescription,
    closePickpointStatus: point.closePickpointStatus,
    closePickpointDate: point.closePickpointDate,
    restrictionReason: point.restrictionReason,
    blockedStatus: point.blockedStatus,
    paymentInfo: point.paymentInfo,
  };
}

const BLOCKED_LAST = [PPBlockedStatus.notBlocked, PPBlockedStatus.willBeBlocked, PPBlockedStatus.blocked];

/** Points in the same state keep their order. */
export const sortByBlockedStatus = (points: readonly PickPoint[]) =>
  BLOCKED_LAST.flatMap((status) => points.filter((point) => point.blockedStatus === status));

/** Blanks count as typed, unless there is nothing else. */
export function searchByName<Item extends { name: string }>(items: Item[], query: string): Item[] {
  if (!query.trim()) return items;
  const wanted = query.toLowerCase();
  return items.filter((item) => item.name.toLowerCase().includes(wanted));
}
