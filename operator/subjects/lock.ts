import { type LockRight, lockOf, staffOf } from '../data/staff';
import { openRoute, ownPoint, pointsOf, refuse, route } from '../route';
import type { Point, State } from '../state';
import { managed, personOf } from './staff';

type RightRecord = { user_id: number; pickpoint_id: number; elock_permission: LockRight };

/** The lock host knows a point by its external id. */
const pointOf = (state: State, externalId: unknown) =>
  [...state.points.values()].find(({ record }) => record.external_id === externalId) ?? refuse(404, 'ПВЗ не найден');

const rightOf = (point: Point, userId: number) => staffOf(point).lockRights.get(userId) ?? 'ELOCK_ROLE_NONE';

export const lock = [
  openRoute<{ pickpoint_id: number[] }>('POST lock /api/v1/external/pickpoint-elock/check-list', ({ state, body }) => ({
    data: body.pickpoint_id.flatMap((pickpoint_id) => {
      const { controller } = lockOf(pointOf(state, pickpoint_id));
      return controller ? [{ pickpoint_id, lock_name: controller.name, active: controller.active }] : [];
    }),
  })),

  openRoute<{ pickpoint_id: number }>('POST lock /api/v2/external/pickpoint-elock/event', ({ state, body }) => {
    lockOf(pointOf(state, body.pickpoint_id)).events.push(body);
    return { status: 'ok' };
  }),

  route('GET pickpoint /api/v2/pickpoint/user/elock-permission/get', ({ user, point }) => ({
    elock_permission: rightOf(point, user.record.user_id),
  })),

  route('GET pickpoint /api/v2/pickpoint/user/elock-permission/list', ({ state, user, query }) => {
    const { user_id } = personOf(state, query.get('user_id')).record;
    return {
      roles: pointsOf(state, user).map((point) => ({ user_id, pickpoint_id: point.record.id, elock_permission: rightOf(point, user_id) })),
    };
  }),

  route<{ roles: RightRecord[] }>('POST pickpoint /api/v2/pickpoint/user/elock-permission/update', ({ state, user, body }) => {
    const changes = body.roles.map((right) => ({ ...right, point: managed(user, ownPoint(state, user, right.pickpoint_id)) }));
    for (const { point, user_id, elock_permission } of changes) staffOf(point).lockRights.set(user_id, elock_permission);
    return { success: true };
  }),
];
