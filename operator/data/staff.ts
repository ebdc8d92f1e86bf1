import { kept } from '../kept';
import type { Permission, Point, State, User } from '../state';
import { addUser, daysAgo, giveRole } from './build';

export type LockRight = 'ELOCK_ROLE_NONE' | 'ELOCK_ROLE_OPEN' | 'ELOCK_ROLE_ACTIVATE' | 'ELOCK_ROLE_OPEN_ACTIVATE';
export type Vacancy = { state: 'active' | 'disable'; salary: number; created: string; can_extend: boolean; disable_reason?: number };
export type Respondent = { full_name: string; phone: string; created: string };

/** What every new colleague is pushed. */
export const COLLEAGUE_CODE = '1234';

/** Of a point. All keys are user ids. */
export const staffOf = kept(() => ({
  /** With the role that a restoration gives back. */
  removed: new Map<number, Permission>(),
  /** Their role cannot be changed now. */
  onShift: new Set<number>(),
  lockRights: new Map<number, LockRight>(),
}));

/** Of a point, which has one vacancy at most. */
export const hiringOf = kept((): { vacancy?: Vacancy; respondents: Respondent[] } => ({ respondents: [] }));

/** Of a point. `controller` is absent where no lock is fitted. */
export const lockOf = kept((): { controller?: { name: string; active: boolean }; events: unknown[] } => ({ events: [] }));

export const roleOn = (user: User, point: Point) => user.record.roles.find((role) => role.pickpoint_id === point.record.id);

export const isManager = (permission?: Permission) => permission === 'PERM_OWNER' || permission === 'PERM_FIRM_OWNER';

/** Those who work at the point and those who were removed from it. */
export const peopleOf = (state: State, point: Point) =>
  [...state.users.values()].filter((user) => roleOn(user, point) || staffOf(point).removed.has(user.record.user_id));

/** Colleagues, locks and vacancies of the first two points. */
export function addStaffOfTheDay(state: State, [first, second]: Point[]) {
  if (!first || !second) return;
  const anna = addUser(state, 79161230001, 'Орлова Анна Викторовна', { snils: 11223344595, telegram_login: '@anna_orlova' });
  const timur = addUser(state, 79161230002, 'Хасанов Тимур Ринатович', { snils: 1234567819 });
  const olga = addUser(state, 79161230003, 'Лебедева Ольга Петровна');
  const igor = addUser(state, 79161230004, 'Жуков Игорь Семёнович');
  for (const user of [anna, timur, olga]) giveRole(user, first, 'PERM_EMPLOYEE');
  giveRole(timur, second, 'PERM_OWNER');
  giveRole(olga, second, 'PERM_EMPLOYEE');
  staffOf(first).removed.set(igor.record.user_id, 'PERM_EMPLOYEE');
  staffOf(first).lockRights.set(timur.record.user_id, 'ELOCK_ROLE_OPEN');
  staffOf(second).onShift.add(olga.record.user_id);
  lockOf(first).controller = { name: 'ZL101A', active: true };

  hiringOf(second).vacancy = { state: 'active', salary: 2500, created: daysAgo(27), can_extend: true };
  hiringOf(second).respondents.push(
    { full_name: 'Миронова Дарья Олеговна', phone: '+79270001122', created: daysAgo(9) },
    { full_name: 'Сафин Артур Маратович', phone: '+79270003344', created: daysAgo(1) },
  );
}
