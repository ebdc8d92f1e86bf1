import { USER_PERMISSION } from '@/stores/enums';

export const OWNER_ROLES: readonly USER_PERMISSION[] = [USER_PERMISSION.PERM_OWNER, USER_PERMISSION.PERM_FIRM_OWNER];
export const EMPLOYEE_ROLES: readonly USER_PERMISSION[] = [USER_PERMISSION.PERM_EMPLOYEE, USER_PERMISSION.PERM_FIRM_EMPLOYEE];
export const AUDITOR_ROLES: readonly USER_PERMISSION[] = [USER_PERMISSION.PERM_AUDITOR];

export const OWNER_ROLES_SET: ReadonlySet<USER_PERMISSION> = new Set(OWNER_ROLES);
export const EMPLOYEE_ROLES_SET: ReadonlySet<USER_PERMISSION> = new Set(EMPLOYEE_ROLES);

export const isManagerRole = (permission: USER_PERMISSION) => OWNER_ROLES_SET.has(permission);
export const isEmployeeRole = (permission: USER_PERMISSION) => EMPLOYEE_ROLES_SET.has(permission);
