import { Country } from '@/helpers/countries';
import type { AppStore } from '@/stores/app/AppStore';
import { USER_PERMISSION } from '@/stores/enums';
import { EMPLOYEE_ROLES } from '@/stores/pickPoints/roles';
import type { RootStore } from '@/stores/RootStore';

/** The tests by which the menu hides its rows. */
export function menuAccess({ appStore, goodsStore, acceptanceStatisticsV2UiStore }: RootStore) {
  const entity = appStore.hasEntity;
  const managerHere = appStore.isSelectedPickPointOwner;
  const plainOwner =
    appStore.hasRolesAtLeastOnePickpoint([USER_PERMISSION.PERM_OWNER]) &&
    !appStore.hasRolesAtLeastOnePickpoint([USER_PERMISSION.PERM_FIRM_OWNER, ...EMPLOYEE_ROLES]);

  return {
    noPoint: !appStore.currentPickPoint.address,
    /** The point is about to be blocked. */
    grace: appStore.isCurrentPickPointWillBeBlocked,
    managerHere,
    // An accepted legal entity counts in each of these three.
    leadsHere: managerHere || entity,
    leadsAnywhere: appStore.isManagerAtLeastOnePickpointOrHasEntity(),
    ownsOnly: plainOwner || entity,
    /** The point's money is the user's own. */
    paidHere: entity && appStore.isEntityOwnerOnCurrentPickpoint(),
    inRussia: appStore.user.info.country === Country.ru,
    anyRole: appStore.hasRoleOnAtLeastOneActivePickpoint,
    helpAccess: appStore.hasPickPoint || appStore.hasAcceptedOrder || appStore.hasCISCompany,
    upcoming: acceptanceStatisticsV2UiStore.acceptanceFlags.upcomingDelivery,
    oldInventoryOff: goodsStore.disableOldInventarization,
  };
}

export type MenuAccess = ReturnType<typeof menuAccess>;

export function roleLabel(appStore: AppStore): string | undefined {
  if (appStore.isEntityOwnerOnCurrentPickpoint()) return 'Собственник юр. лица';
  if (appStore.isManagerOnCurrentPickpoint()) return 'Управляющий';
  if (appStore.isEmployeeOnCurrentPickpoint()) return 'Сотрудник';
  return appStore.isAuditorOnCurrentPickpoint() ? 'Аудитор' : undefined;
}
