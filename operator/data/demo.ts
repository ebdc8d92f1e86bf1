import type { State } from '../state';
import { camerasOf } from '../subjects/cameras';
import { addPastInventories } from '../subjects/inventories';
import { daysAgo, userByPhone } from './build';
import { livelyDay, phones } from './livelyDay';
import { addNotices } from './notices';
import { addPointDetails, goodsLimitOf } from './pointDetails';
import { hiringOf, staffOf } from './staff';
import { addTicketsOfTheDay } from './tickets';

/** What `npm start` shows: the lively day, with a past behind the screens that the tests want to find empty. */
export function demo(state: State) {
  livelyDay(state);
  for (const point of state.points.values()) {
    const { record } = point;
    addPointDetails(point);
    record.shk_limit = record.shk_limit_base = goodsLimitOf(point);
    if (record.is_branded) point.signboard = { signboard_format: 'SIGNBOARD_FORMAT_NEW', signboard_size: 'SIGNBOARD_SIZE_MIDDLE' };
    if (point.goods.size > 0) for (const age of [14, 45]) addPastInventories(state, point, age);
  }

  const first = state.points.get(1);
  const [manager, employee] = [phones.manager, phones.employee].map((phone) => userByPhone(state, phone));
  if (!first || !manager || !employee) return;
  // The employee has no right to the lock, so that giving one can be tried.
  for (const point of state.points.values()) staffOf(point).lockRights.set(manager.record.user_id, 'ELOCK_ROLE_OPEN_ACTIVATE');
  addTicketsOfTheDay(state, manager, first, 1291);
  addTicketsOfTheDay(state, employee, first, 1281);
  addNotices(state, employee, 'main', 8, 2);

  hiringOf(first).vacancy = { state: 'active', salary: 3200, created: daysAgo(6), can_extend: false };
  hiringOf(first).respondents.push(
    { full_name: 'Котова Елена Игоревна', phone: '+79160005511', created: daysAgo(4) },
    { full_name: 'Данилов Роман Юрьевич', phone: '+79160007733', created: daysAgo(1) },
  );

  const access = { url: 'https://cameras.example/tverskaya', login: 'tverskaya12', password: 'sample', description: 'Зал, склад и вход' };
  camerasOf(first).record = { ...access, id: 1, pickpoint_id: 1, created: daysAgo(380), updated: daysAgo(30) };
  camerasOf(first).token = 'sample-token';
}
