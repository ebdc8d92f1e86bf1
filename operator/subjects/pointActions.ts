import { randomUUID } from 'node:crypto';
import { giveRole, userByPhone } from '../data/build';
import { pointsOf, refuse, route } from '../route';
import type { Point, State, User } from '../state';

/** Fourteen days, less what the time of day and the caller's time zone can take. */
const NOTICE_MS = 12 * 86_400_000;

const HANDOVER_CODE = '1234';

export function owned(user: User, point: Point | undefined): Point {
  const isOwner = user.record.roles.some((role) => role.is_owner && role.pickpoint_id === point?.record.id);
  return point && isOwner ? point : refuse(403, 'Это может сделать только собственник ПВЗ');
}

export const byExternalId = (state: State, user: User, externalId: number) =>
  pointsOf(state, user).find(({ record }) => record.external_id === externalId) ?? refuse(403, 'Нет доступа к этому ПВЗ');

/** What can be done to one point from the list. */
export const pointActions = [
  route('GET main /tools/generate_code', ({ point }) => ({ code: `${point.record.external_id}:${randomUUID()}` })),

  route<{ close_date: string; restriction_reason: string; close_comment?: string }>(
    'POST pickpoint /api/v2/pickpoint/close',
    ({ user, point, body }) => {
      const { record } = owned(user, point);
      if (!(Date.parse(body.close_date) > Date.now() + NOTICE_MS)) refuse(400, 'Слишком ранняя дата закрытия');
      Object.assign(record, {
        close_pickpoint_status: 'ClosePickpointStatusinProcessing',
        close_pickpoint_date: body.close_date,
        restriction_reason: body.restriction_reason,
        close_comment: body.close_comment,
      });
      return { success: true };
    },
  ),

  route('POST pickpoint /api/v2/pickpoint/cancel-close', ({ user, point }) => {
    const { record } = owned(user, point);
    const success = record.close_pickpoint_status === 'ClosePickpointStatusinProcessing';
    if (success) Object.assign(record, { close_pickpoint_status: 'ClosePickpointStatusNotSet', close_pickpoint_date: null });
    return { success };
  }),

  route<{ pickpoint_id: number; signboard_format: string; signboard_size?: string }>(
    'POST pickpoint /api/v2/pickpoint/signboard/update',
    ({ state, user, body: { pickpoint_id, ...signboard } }) => {
      byExternalId(state, user, pickpoint_id).signboard = signboard;
      return {};
    },
  ),

  route<{ ext_pickpoint_id: number }>('POST pickpoint /api/pickpoint/lot/check-balance-and-status', ({ state, user, body }) => {
    const { record } = owned(user, byExternalId(state, user, body.ext_pickpoint_id));
    return record.is_active && !record.block_time ? {} : refuse(400, 'Продать можно только действующий ПВЗ');
  }),

  route<{ phone: number; pickpoint_id: number }>('POST base /api/v2/pickpoint/owner/change-owner', ({ state, user, body }) => {
    const point = owned(user, state.points.get(body.pickpoint_id));
    const to = userByPhone(state, Number(body.phone)) ?? refuse(400, 'Пользователь не найден');
    point.handover = { token: randomUUID(), to };
    return { token: point.handover.token };
  }),

  route<{ code: string; token: string }>('POST base /api/v2/pickpoint/owner/verify-change-owner', ({ state, user, body }) => {
    const point = pointsOf(state, user).find(({ handover }) => handover?.token === body.token);
    if (!point?.handover || body.code !== HANDOVER_CODE) return { data: false };
    user.record.roles = user.record.roles.filter((role) => role.pickpoint_id !== point.record.id);
    giveRole(point.handover.to, point, 'PERM_OWNER', true);
    point.handover = undefined;
    return { data: true };
  }),
];
