import { daysAgo, userByPhone } from '../data/build';
import { ticketReasons, ticketTypeName, ticketTypes } from '../data/ticketCatalogues';
import { addMessage, addTicket, type Files, type NewTicket, replyAsSupport, TICKET_STATE, ticketsOf } from '../data/tickets';
import { type Call, openRoute, pointsOf, refuse, route, routeOfTokenPoint } from '../route';

type Filter = {
  limit: number;
  offset: number;
  ticket_ids?: number[];
  pickpoint_id?: number | null;
  ticket_state_id?: number;
  is_read?: boolean;
  sort_by_create_date?: 'asc' | 'desc';
};

function ownTicket({ state, user }: Call<unknown>, id: unknown) {
  const ticket = ticketsOf(state).get(Number(id));
  return ticket?.user_id === user.record.user_id ? ticket : refuse(404, 'Тикет не найден');
}

/** Accepted, refused and packed; only packed; never accepted. An item's code decides which was its way. */
const WAYS_OF_GOODS = [[28, 2, 8], [8], []];

export const tickets = [
  route('GET tickets /api/v1/user/ticket-types', () => ({ status: 'ok', data: ticketTypes })),
  route('GET tickets /api/v1/user/ticket-reasons', () => ({ status: 'ok', data: ticketReasons })),

  route<Filter>('POST tickets /api/v1/user/tickets/all', ({ state, user, body }) => {
    const found = [...ticketsOf(state).values()]
      .filter(
        (ticket) =>
          ticket.user_id === user.record.user_id &&
          (body.ticket_ids?.includes(ticket.id) ?? true) &&
          (!body.pickpoint_id || ticket.pick_point_id === body.pickpoint_id) &&
          ticket.ticket_state_id === (body.ticket_state_id ?? ticket.ticket_state_id) &&
          ticket.is_read === (body.is_read ?? ticket.is_read),
      )
      .sort((a, b) => a.create_date.localeCompare(b.create_date) || a.id - b.id);
    if (body.sort_by_create_date !== 'asc') found.reverse();
    return { data: found.slice(body.offset, body.offset + body.limit).map(({ sent: _, ...record }) => record), total: found.length };
  }),

  routeOfTokenPoint<NewTicket>('POST tickets /api/v1/user/tickets', ({ state, user, body }) => {
    if (!ticketTypeName(body.ticket_type_id)) refuse(400, 'Неизвестная тема тикета');
    if (body.pickpoint_id && !pointsOf(state, user).some(({ record }) => record.external_id === body.pickpoint_id))
      refuse(403, 'Нет доступа к этому ПВЗ');
    return { ticket_id: addTicket(state, user, body).id };
  }),

  route<Files & { ticket_id: number; message: string }>('POST tickets /api/v1/user/support-log', (call) => {
    const { ticket_id, ...message } = call.body;
    const ticket = ownTicket(call, ticket_id);
    if (ticket.ticket_state_id === TICKET_STATE.closed) return { status: false };
    addMessage(ticket, { ...message, user_id: ticket.user_id, fio: call.user.record.name, is_manager: false });
    return { status: true };
  }),

  route('POST tickets /api/v1/user/tickets/set-is-read/{id}', (call) => {
    ownTicket(call, call.params.id).is_read = true;
  }),

  route<{ ticket_id: number; ticket_state_id: number }>('POST tickets /api/v1/user/tickets/set-state', (call) => {
    Object.assign(ownTicket(call, call.body.ticket_id), { ticket_state_id: call.body.ticket_state_id, finish_date: daysAgo(0) });
  }),

  route<{ ticket_id: number; grade: number; message: string }>('POST tickets /api/v1/user/grade', (call) => {
    Object.assign(ownTicket(call, call.body.ticket_id), { ticket_grade: call.body.grade, grade_comment: call.body.message });
    return { status: true };
  }),

  route<{ filter: { ticketId: number } }>('POST tickets /api/deleteTicket', (call) => {
    ticketsOf(call.state).delete(ownTicket(call, call.body.filter.ticketId).id);
  }),

  route<{ shks: number[] }>('POST tickets /api/v1/tickets/get-history-goods-and-box', ({ body }) => ({
    shk_log: body.shks.map((shk) => ({
      shk,
      status_history: WAYS_OF_GOODS[shk % WAYS_OF_GOODS.length]?.map((status, step) => ({ status, status_updated: daysAgo(12 - step) })),
    })),
    return_box_log: [{ box_closed: daysAgo(9) }],
    box_log: [{ transferbox_id: 4471902, status_updated: daysAgo(12) }],
  })),

  // A point may complain of its first delivery only while it has no goods.
  route<{ pickpoint_id: number }>('POST tickets /api/v1/admin/tickets/reasons/check', ({ state, user, body }) => ({
    is_allowed: pointsOf(state, user).some(({ record, goods }) => record.external_id === body.pickpoint_id && goods.size === 0),
  })),

  route('GET pickpoint /api/v2/mob/pickpoint_owner/{phone}', ({ state, params }) => {
    const user = userByPhone(state, Number(params.phone))?.record;
    return user?.owner === 'ROLE_ACCEPTED' ? { data: { user_id: user.user_id } } : refuse(404, 'Собственник не найден');
  }),

  openRoute<{ id: number; message: string }>('POST control /ticket-reply', ({ state, body }) =>
    replyAsSupport(ticketsOf(state).get(body.id) ?? refuse(404, 'There is no such ticket'), body.message),
  ),
];
