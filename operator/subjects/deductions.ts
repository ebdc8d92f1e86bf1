// Fines, defects and replaced goods. Whether one is disputed is read from the tickets.

import { daysAgo } from '../data/build';
import { currencyOf, defectiveItem, replacedItem, times } from '../data/money';
import { type NewTicket, ticketsOf } from '../data/tickets';
import { type Call, pointsOf, refuse, route } from '../route';
import type { Point, State } from '../state';

const TICKET_TYPE = { replacement: 37, fine: 38, defect: 70 };
/** No user of the stand-in has written it. */
const FOREIGN_TICKET_ID = 1207;

const FINES: [age: number, sum: number, title: string, description: string][] = [
  [8, 1500.5, 'Нарушение графика работы', 'Пункт открылся на 40 минут позже расписания.'],
  [6, 5000, 'Выдача без проверки кода', 'Заказ выдан покупателю без сканирования кода получения.'],
  [12, 0, 'Беспорядок в клиентской зоне', 'Коробки стоят в проходе к примерочным.'],
  [20, -500, 'Отмена штрафа', 'Штраф за вывеску отменён после проверки.'],
];

const ticketIds = (state: State, type: number, isAbout: (sent: NewTicket) => unknown) =>
  [...ticketsOf(state).values()].filter(({ sent }) => sent.ticket_type_id === type && isAbout(sent)).map(({ id }) => id);

const askedPoint = ({ state, user, query }: Call<unknown>, key = 'pickpoint_id') =>
  pointsOf(state, user).find(({ record }) => record.external_id === Number(query.get(key))) ?? refuse(403, 'Нет доступа к этому ПВЗ');

/** Newest first: two that can be disputed, one with a ticket, and then by turns one that cannot be and one that was won. */
function defectsOf(state: State, point: Point) {
  const staff = [...state.users.values()].filter(({ record }) => record.roles.some((role) => role.pickpoint_id === point.record.id));
  return times(26, (place) => {
    const { shk, vendor_code, price, info } = defectiveItem(point, place);
    const [ticket] = ticketIds(state, TICKET_TYPE.defect, ({ description }) => description?.includes(`ШК: ${shk}`));
    return {
      shk,
      vendor_code,
      pickpoint_id: point.record.external_id,
      pickpoint_address: point.record.name,
      defect_type: place < 3 ? 'Загрязнение' : ['Повреждена упаковка', 'Загрязнение', ''][place % 3],
      last_operation_date: daysAgo(1 + place * 2),
      retention_price: price,
      retention_currency: currencyOf(point.record.country),
      can_contenstate: place < 2 && !ticket,
      balance_status: place > 2 && place % 2 === 0 ? 'add' : 'hold',
      ticket_id: ticket ?? (place === 2 ? FOREIGN_TICKET_ID : null),
      employer_id: staff[place % staff.length]?.record.user_id,
      brand: info.brand,
      good_size: info.goods_size === '0' ? '' : info.goods_size,
    };
  });
}

const replacementsOf = (state: State, point: Point) =>
  ['add', 'hold', 'expired', 'hold', 'expired', 'add'].map((type, place) => {
    const { shk, vendor_code, price, info } = replacedItem(point, place);
    const [ticket] = ticketIds(state, TICKET_TYPE.replacement, (sent) => sent.suspended_shk === shk);
    return {
      shk,
      scanned_code: String(shk),
      type,
      vendor_code,
      info,
      price,
      currency: currencyOf(point.record.country),
      description: 'Вложение не совпало с карточкой товара',
      ...(type === 'expired' ? { on_hold_date: daysAgo(-4) } : { hold_date: daysAgo(9 - place) }),
      ...(type === 'add' && { add_date: daysAgo(2) }),
      ticket_id: ticket ?? (place === 3 ? FOREIGN_TICKET_ID : 0),
    };
  });

export const deductions = [
  route('GET balance /fines/api/v2/pickpoint/fines', (call) => {
    const { record } = askedPoint(call);
    return {
      data: FINES.map(([age, sum, title, description], place) => ({
        id: record.id * 100 + place,
        created: daysAgo(age),
        title,
        description,
        fine_sum: sum * record.id,
        type: sum ? 'fine' : 'warning',
        files: place === 1 ? [`${call.origin}/samples/photo.png`] : null,
        pickpoint_id: record.external_id,
      })),
    };
  }),

  route<{ fine_id: unknown[] }>('POST tickets /api/v1/user/tickets/ticket-ids-by-fines', ({ state, body }) => {
    const ids = ticketIds(state, TICKET_TYPE.fine, (sent) => body.fine_id.includes(sent.fine_id));
    return { data: ids.length > 0 ? ids : null };
  }),

  route('GET writeoff /mobile/get-defect-panel', (call) => {
    const { state, user, query } = call;
    const [from, to, type] = ['date_from', 'date_to', 'transaction_type'].map((key) => query.get(`filter.${key}`));
    const rows = defectsOf(state, askedPoint(call, 'filter.pickpoint_id')).filter(
      ({ last_operation_date: time, balance_status }) =>
        (!from || Date.parse(time) >= Date.parse(from)) &&
        (!to || Date.parse(time) <= Date.parse(to)) &&
        (type === 'NONE' || type === balance_status.toUpperCase()),
    );
    if (query.get('sort_by') === 'DATE_ASC') rows.reverse();
    const size = Number(query.get('page_size'));
    const page = rows.splice(Number(query.get('page')) * size, size);
    return {
      defect_products: page.length > 0 ? page : undefined,
      available_filters: { pickpoints: pointsOf(state, user).map(({ record }) => record.external_id) },
    };
  }),

  route('GET base /api/v2/replace-report/pickpoints/list', ({ state, user }) => ({
    data: {
      pickpoints: pointsOf(state, user).map((point) => {
        const totals = ['hold', 'add', 'expired'].flatMap((type) => {
          const goods = replacementsOf(state, point).filter((item) => item.type === type);
          return [
            [`${type}_shk_count`, goods.length],
            [`${type}_shk_sum`, goods.reduce((sum, { price }) => sum + price, 0)],
          ];
        });
        const { external_id, name, country } = point.record;
        return { pickpoint_id: external_id, address: name, currency: currencyOf(country), ...Object.fromEntries(totals) };
      }),
    },
  })),

  route('GET base /api/v2/replace-report/goods/list', (call) => ({ goods: replacementsOf(call.state, askedPoint(call)) })),
];
