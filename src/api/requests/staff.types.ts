import type { Country } from '@/helpers/countries';
import type { USER_PERMISSION, VacancyState } from '@/stores/enums';

export interface ColleagueRecord {
  userId: number;
  firstName: string;
  lastName: string;
  middleName: string;
  name: string;
  permission: USER_PERMISSION;
  phone: number;
  country?: Country | '' | null;
  rating?: number;
  isDeleted?: boolean;
}

export interface PersonalDataRecord {
  first_name: string;
  last_name: string;
  middle_name?: string | null;
  name: string;
  /** With the dial prefix. */
  phone: number;
  /** 0 for none. */
  snils?: number | null;
}

export interface NewColleague {
  firstName: string;
  lastName: string;
  permission: USER_PERMISSION;
  /** With the dial prefix. */
  phone: number;
  pickPointId: number;
  country: Country;
  snils: number;
}

/** A colleague's role on one point. */
export interface ColleagueRoleRecord {
  pickpointId: number;
  externalId: string;
  district?: string | null;
  officeName?: string;
  role: USER_PERMISSION;
  zlCompany?: boolean;
}

export type RoleChange = { role: USER_PERMISSION; employee_id: number; pickpoint_id: number };

export type RoleChangeResult = { status: boolean; message: string; pickpointId: number };

export interface VacancyRecord {
  externalId: number;
  state: VacancyState;
  salary?: number;
  timetable?: string;
  address?: string;
  latitude?: string | number;
  longitude?: string | number;
  created: string;
  updated?: string;
  canExtend?: boolean;
}

export type RespondentRecord = { fullName: string; phone: string; created: string };

/** Both "YYYY-MM-DD". */
type Period = { date_from: string; date_to: string };

export interface EmployeeStatisticQuery extends Period {
  /** Absent for all employees. */
  employee_ids?: number[];
}

export type Tally = { count?: number; sum?: number };
type TallyName =
  'ready' | 'received' | 'returned' | 'overdue' | 'declined' | 'written_off' | 'written_off_replaced' | 'written_off_defected';

export type EmployeeStatistic = { currency?: string; rating?: number } & Partial<Record<TallyName, Tally>>;

export interface ShkStatsQuery extends Period {
  /** Empty for all, as is `write_off_types`. */
  employee_ids: number[];
  write_off_types: number[];
  sort_desc: boolean;
  limit: number;
  offset: number;
}

export interface ShkStatsRecord {
  employee_id: number;
  status_dt: string;
  status_id: number;
  shk_id: number;
  price_local: number;
  currency_symbol: string;
  retention_price_local: number;
  write_off_type: number;
}
