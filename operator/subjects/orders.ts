import { randomUUID } from 'node:crypto';
import { daysAgo } from '../data/build';
import { addOrder, PAYMENT_TIME_MS, TARIFFS } from '../data/orders';
import { type Call, refuse, route } from '../route';
import type { Order, OrderRecord } from '../state';

type Fields = { comment?: string; [key: string]: unknown };
type Caller = Pick<Call<unknown>, 'state' | 'user' | 'params'>;

function ownOrder({ state, user, params }: Caller, id: unknown = params.id): Order {
  const order = state.orders.get(Number(id));
  return order?.ownerId === user.record.user_id ? order : refuse(403, 'Нет доступа к этой заявке');
}

function liveOrder(caller: Caller, id?: unknown): Order {
  const order = ownOrder(caller, id);
  return order.record.deleted ? refuse(400, 'Заявка удалена') : order;
}

/** A `comment` is no field of the order: it joins the talk with the reviewer. */
function change(record: OrderRecord, { comment, ...fields }: Fields) {
  Object.assign(record, fields, { updated: daysAgo(0) });
  if (comment) record.comments.push({ comment, dt: daysAgo(0), send_by: 'OWNER' });
  return { data: true };
}

const AFTER_PUBLISHING: Record<string, string> = {
  ORDER_DRAFT: 'ORDER_CREATED',
  ORDER_REMARK: 'ORDER_CREATED',
  ORDER_REMARK_FROM_CREATED: 'ORDER_CREATED',
  ORDER_REMARK_FROM_PAYMENT: 'ORDER_CREATED',
  '13': 'ORDER_CREATED',
  ORDER_NOT_PAID_BY_QR_CODE: 'ORDER_WAITING_QR_CODE_PAYMENT',
  ORDER_WAITING_QR_CODE_PAYMENT: 'ORDER_WAITING_QR_CODE_PAYMENT',
};

export const orders = [
  route('GET pickpoint /api/v2/pickpoint/order/list', ({ state, user, query }) => {
    const withDeleted = query.get('filter.is_deleted') === 'true';
    const all = [...state.orders.values()].filter(
      ({ ownerId, record }) => ownerId === user.record.user_id && (withDeleted || !record.deleted),
    );
    return { total: all.length, data: all.slice(0, Number(query.get('page_size') ?? 20)).map(({ record }) => record) };
  }),

  route<Fields>('POST pickpoint /api/v2/pickpoint/order/add', ({ state, user, body }) => {
    const missing = ['city_name', 'area', 'latitude', 'longitude'].filter((key) => !body[key]);
    if (missing.length) refuse(400, { message: 'Заявка не создана', data: missing.map((key) => ({ key, value: 'REQUIRED' })) });
    const { record } = addOrder(state, user, {});
    change(record, body);
    return { data: record.id };
  }),

  route<Fields & { update_fields: string[] }>('POST pickpoint /api/v2/pickpoint/order/{id}/update', (call) => {
    const listed = Object.entries(call.body).filter(([key]) => call.body.update_fields.includes(key));
    return change(liveOrder(call).record, Object.fromEntries(listed));
  }),

  route('POST pickpoint /api/v2/pickpoint/order/{id}/delete', (call) => {
    const { record } = ownOrder(call);
    return change(record, { deleted: record.deleted ?? daysAgo(0) });
  }),

  route('POST pickpoint /api/v4/tariff', () => ({
    data: TARIFFS.map(({ lines, ...terms }) => ({ ...terms, tariff_description: JSON.stringify(lines) })),
  })),

  route('GET pickpoint /api/v2/manage/tariff_from_coord', () => ({ data: TARIFFS[0].lines })),

  route<{ tariff_description: string }>('POST pickpoint /api/v2/pickpoint/order/{id}/publish', (call) => {
    const order = liveOrder(call);
    const { record } = order;
    const status = AFTER_PUBLISHING[record.status] ?? refuse(400, 'Заявка уже отправлена');
    if (status === 'ORDER_WAITING_QR_CODE_PAYMENT') order.payBefore ??= Date.now() + PAYMENT_TIME_MS;
    change(record, { status, tariff_description: call.body.tariff_description, out_of_draft_date: record.out_of_draft_date ?? daysAgo(0) });
    return { status };
  }),

  route('GET pickpoint /api/v4/pickpoint/{id}/removal_time', (call) => ({
    time_remaining: { seconds: Math.max(0, Math.floor(((ownOrder(call).payBefore ?? 0) - Date.now()) / 1000)) },
  })),

  route('GET base /api/v3/payment/reg-payment-qr', (call) => ({
    qr_string: `ST00012|Purpose=Гарантийный взнос по заявке ${liveOrder(call, call.query.get('order_id')).record.id}`,
  })),

  route('POST pickpoint /api/v2/pickpoint/order/{id}/accept', (call) => change(liveOrder(call).record, { accepted: daysAgo(0) })),

  route('POST pickpoint /api/v2/pickpoint/order/{id}/ready-activate', (call) => {
    const { record } = liveOrder(call);
    if (!['ORDER_ACCEPTED', 'ORDER_REMARK'].includes(record.status)) refuse(400, 'Заявка ещё не одобрена');
    return change(record, { status: 'ORDER_PICKPOINT_READY_ACTIVATE' });
  }),

  route<{ order_id: number }>('POST base /api/v2/pickpoint_key/generate_hash', (call) => ({
    hash: liveOrder(call, call.body.order_id).record.status === 'ORDER_DRAFT' ? null : randomUUID(),
  })),
];
