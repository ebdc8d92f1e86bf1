import { colors } from '@/helpers/colors';
import { ELockUserPermissions, USER_PERMISSION } from '@/stores/enums';

const { PERM_NONE, PERM_EMPLOYEE, PERM_OWNER, PERM_FIRM_EMPLOYEE, PERM_FIRM_OWNER, PERM_AUDITOR } = USER_PERMISSION;

/** An auditor has no label. */
export const ROLE_LABELS: Partial<Record<USER_PERMISSION, string>> = {
  [PERM_NONE]: 'Нет роли',
  [PERM_EMPLOYEE]: 'Сотрудник',
  [PERM_OWNER]: 'Управляющий',
  [PERM_FIRM_EMPLOYEE]: 'Сотрудник',
  [PERM_FIRM_OWNER]: 'Управляющий',
};

export const ROLE_COLORS: Record<USER_PERMISSION, string> = {
  [PERM_NONE]: colors.gray,
  [PERM_AUDITOR]: colors.gray,
  [PERM_EMPLOYEE]: colors.black,
  [PERM_FIRM_EMPLOYEE]: colors.black,
  [PERM_OWNER]: colors.primary,
  [PERM_FIRM_OWNER]: colors.primary,
};

export const ELOCK_ROLE_LABELS: Record<ELockUserPermissions, string> = {
  [ELockUserPermissions.none]: '',
  [ELockUserPermissions.open]: ' / открытие замка',
  [ELockUserPermissions.activate]: ' / активация замка',
  [ELockUserPermissions.openAndActivate]: ' / открытие и активация замка',
};

/** "Сотрудник / открытие замка". */
export const describeRole = (role: USER_PERMISSION, lockRight?: ELockUserPermissions) =>
  (ROLE_LABELS[role] ?? '') + ((lockRight && ELOCK_ROLE_LABELS[lockRight]) ?? '');

export enum EditTabs {
  data = 'data',
  all = 'all',
  canEdit = 'canEdit',
  changed = 'changed',
  hasRole = 'hasRole',
  hasNoRole = 'hasNoRole',
  employee = 'employee',
  owner = 'owner',
}

export const roleTabs = [
  { tabName: 'ВСЕ РОЛИ', itemKey: EditTabs.all },
  { tabName: 'МОГУ МЕНЯТЬ', itemKey: EditTabs.canEdit },
  { tabName: 'ИЗМЕНЁННЫЕ', itemKey: EditTabs.changed },
  { tabName: 'УПРАВЛЯЮЩИЙ', itemKey: EditTabs.owner },
  { tabName: 'СОТРУДНИК', itemKey: EditTabs.employee },
  { tabName: 'ЕСТЬ РОЛЬ', itemKey: EditTabs.hasRole },
  { tabName: 'НЕТ РОЛИ', itemKey: EditTabs.hasNoRole },
];

export type RoleOption = { value: USER_PERMISSION; label?: string };

export const roleOptionOf = (value: USER_PERMISSION): RoleOption => ({ value, label: ROLE_LABELS[value] });

export const ROLE_OPTIONS_FOR_ENTITY_OWNER = [PERM_EMPLOYEE, PERM_OWNER].map(roleOptionOf);
export const ROLE_OPTIONS_FOR_MANGER = [PERM_EMPLOYEE].map(roleOptionOf);
export const FIRM_ROLE_OPTIONS_FOR_ENTITY_OWNER = [PERM_FIRM_EMPLOYEE, PERM_FIRM_OWNER].map(roleOptionOf);
export const FIRM_ROLE_OPTIONS_FOR_MANAGER = [PERM_FIRM_EMPLOYEE].map(roleOptionOf);
