/*
 * Reports goods left hanging at the user's points: totals by kind, a point's list, one item and
 * its steps. The entries come from `hangingGoodsOf`; `entriesOf` narrows them to the point named
 * in the query and `entryOf` to a single item. The item's answer also looks through the tickets
 * for a dispute about it. None of the calls here changes an entry.
 */
import { daysAgo } from '../data/build';
import { HANGING_KINDS, hangingGoodsOf } from '../data/hangingGoods';
import { ticketsOf } from '../data/tickets';
import { type Call, pointsOf, refuse, route } from '../route';

type Entry = ReturnType<typeof hangingGoodsOf>[number];

const DISPUTE_TYPES = [18, 29];
/**
 * Oldest first, since the last one also serves as the item's present status.
 */
const STEPS = ['Принят на ПВЗ', 'Клиент отказался от товара', 'Добавлен в возвратную коробку'];

/**
 * Each kind gets a count and a sum, zero when it has no entries. Two `hold` entries of 300 and 450
 * give `hold_shk_count` 2 and `hold_shk_sum` 750.
 */
function totalsOf(entries: Entry[]) {
  const totals = HANGING_KINDS.flatMap((kind) => {
    const ofKind = entries.filter(({ type }) => type === kind);
    return [
      [`${kind}_shk_count`, ofKind.length],
      [`${kind}_shk_sum`, ofKind.reduce((sum, { price }) => sum + price, 0)],
    ];
  });
  return { ...Object.fromEntries(totals), currency: '₽' };
}

/** These calls name their point by its external id, whichever is the current one. */
function entriesOf({ state, user, query }: Call<unknown>) {
  // Searched among the user's own points, so a point that exists but is not theirs gets the same
  // 403 as an unknown one.
  const point = pointsOf(state, user).find(({ record }) => record.external_id === Number(query.get('pickpoint_id')));
  return hangingGoodsOf(point ?? refuse(403, 'Нет доступа к этому ПВЗ'));
}

/**
 * Looks only within the named point; an id from another point ends in 404.
 */
const entryOf = (call: Call<unknown>) =>
  entriesOf(call).find(({ id }) => id === Number(call.query.get('goods_id'))) ?? refuse(404, 'Товар не найден');

export const hangingGoods = [
  route('GET base /api/v2/handing-report-2/pickpoint/list', ({ state, user }) => {
    const points = pointsOf(state, user);
    // A single `hold` entry at any of the points reports payments as suspended for the whole
    // answer.
    const entries = points.flatMap(hangingGoodsOf);
    const pickpoints = points.map((point) => ({
      pickpoint_id: point.record.external_id,
      address: point.record.name,
      ...totalsOf(hangingGoodsOf(point)),
    }));
    return { data: { ...totalsOf(entries), pickpoints, payments_suspended: entries.some(({ type }) => type === 'hold') } };
  }),

  route('GET base /api/v2/handing-report-2/box-goods/list', (call) => {
    // A negative age lies ahead: `on_hold_date` is three days from now.
    const dates = { hold_date: daysAgo(4), on_hold_date: daysAgo(-3), add_date: daysAgo(1) };
    const goods = entriesOf(call).map(({ id, type, scanned_code, cell, price, currency }) => ({
      id: String(id),
      type,
      scanned_code,
      cell,
      sum: price,
      currency,
      ...dates,
    }));
    return { data: { box: [], goods } };
  }),

  route('GET base /api/v2/handing-report-2/goods', (call) => {
    const { type: _, ...entry } = entryOf(call);
    // A dispute is recognised by its ticket type and by the item's scanned code in its
    // description. Its id takes precedence over the entry's own `ticket_id`.
    const dispute = [...ticketsOf(call.state).values()].find(
      ({ sent }) => DISPUTE_TYPES.includes(sent.ticket_type_id) && sent.description?.includes(entry.scanned_code),
    );
    const state = { status: 'GOODS_RETURNED', status_description: STEPS.at(-1), description: entry.info.name };
    return { data: { ...entry, ...state, ticket_id: dispute?.id ?? entry.ticket_id } };
  }),

  route('GET base /api/v2/handing-report/history-goods', (call) => {
    const { id, type } = entryOf(call);
    const employee = { first_name: 'Денис', last_name: 'Ершов', middle_name: 'Олегович' };
    // Goods that were never accepted have no steps to show. For the others, entry 12 gives ids
    // 120, 121 and 122, dated 14, 12 and 10 days ago.
    const steps = type === 'not_accepted' ? [] : STEPS;
    return {
      data: steps.map((text, place) => ({
        id: id * 10 + place,
        status_description: text,
        status_updated: daysAgo(14 - 2 * place),
        employee,
      })),
    };
  }),
];
