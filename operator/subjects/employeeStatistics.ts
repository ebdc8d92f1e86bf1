/*
 * Answers two calls about what a point's people did in a period: one gives totals for the group,
 * the other a page of single codes. Both rest on `workOf`, which checks the period and the
 * caller's right, picks the people and makes up their codes by arithmetic from phone, point and
 * place. Nothing is stored between calls.
 */
import { daysAgo } from '../data/build';
import { isManager, peopleOf, roleOn } from '../data/staff';
import { type Call, refuse, route } from '../route';

type Query = { date_from: string; date_to: string; employee_ids?: number[] };
type PageQuery = Query & { write_off_types: number[]; sort_desc: boolean; limit: number; offset: number };

const DAY_MS = 86_400_000;
const CODES_A_DAY = 2;
const KEPT_DAYS = 60;
/** By write-off type, from 1. */
const STATUS_IDS = [2, 8, 16, 802, 911, 28, 5];

/** The chosen people, and the codes that count against them in the period, newest first. The same for every call. */
function workOf({ state, user, point, body }: Call<Query>) {
  // Without ids, everyone with a role at the point is chosen.
  const { date_from, date_to, employee_ids = [] } = body;
  // Both ends count: the 1st to the 3rd is 2 + 1 = 3 days.
  const days = (Date.parse(date_to) - Date.parse(date_from)) / DAY_MS + 1;
  // Written as a negation so that an unreadable date, which gives NaN, is refused too.
  if (!(days >= 1 && days <= 31)) refuse(400, 'Период должен быть не больше 30 дней');
  // One's own id alone needs no manager's role; an empty list does.
  const asksForSelf = employee_ids.length === 1 && employee_ids[0] === user.record.user_id;
  if (!asksForSelf && !isManager(roleOn(user, point)?.permission)) refuse(403, 'Недостаточно прав');

  const people = peopleOf(state, point).filter(
    (person) => roleOn(person, point) && (employee_ids.length === 0 || employee_ids.includes(person.record.user_id)),
  );
  const codes = people
    .flatMap(({ record }) =>
      Array.from({ length: KEPT_DAYS * CODES_A_DAY }, (_, place) => {
        // Seed 100 gives price 290 + 8 * 110 = 1170, write-off type 3 with status 16, and a shift
        // of 0.2 days. The shift stays below the half day between places, so a later place is
        // older.
        const seed = (record.phone % 9973) + place * 31 + point.record.id;
        const price = 290 + (seed % 23) * 110;
        return {
          employee_id: record.user_id,
          status_dt: daysAgo(place / CODES_A_DAY + (seed % 40) / 100),
          status_id: STATUS_IDS[seed % 7],
          shk_id: 18_400_000_000 + (record.phone % 9973) * 10_007 + place * 13,
          price_local: price,
          currency_symbol: '₽',
          retention_price_local: price * 0.25,
          write_off_type: (seed % 7) + 1,
        };
      }),
    )
    .filter(({ status_dt }) => status_dt.slice(0, 10) >= date_from && status_dt.slice(0, 10) <= date_to)
    .sort((a, b) => b.status_dt.localeCompare(a.status_dt));
  return { shifts: people.length * days, codes };
}

export const employeeStatistics = [
  route<Query>('POST base /api/v3/employee-stat', (call) => {
    // Two people over ten days make 20 shifts, hence 940 ready.
    const { shifts, codes } = workOf(call);
    // A group without codes is left out.
    const tally = (...types: number[]) => {
      const group = codes.filter((code) => types.includes(code.write_off_type));
      return group.length ? { count: group.length, sum: group.reduce((sum, code) => sum + code.price_local, 0) } : undefined;
    };
    return {
      currency: '₽',
      rating: call.point.record.rate,
      ready: { count: shifts * 47 },
      received: { count: shifts * 41 },
      returned: { count: shifts * 3, sum: shifts * 2140.5 },
      overdue: tally(4),
      declined: tally(6),
      written_off: tally(1, 7),
      written_off_replaced: tally(5),
      written_off_defected: tally(3),
    };
  }),

  route<PageQuery>('POST base /api/v3/employee-details', (call) => {
    const { write_off_types, sort_desc, limit, offset } = call.body;
    const codes = workOf(call).codes.filter((code) => write_off_types.length === 0 || write_off_types.includes(code.write_off_type));
    // Codes come newest first, so only the ascending order needs a turn. `filter` has made a new
    // array, which is free to reverse.
    if (!sort_desc) codes.reverse();
    return { data: codes.slice(offset, offset + limit), total: codes.length };
  }),
];
