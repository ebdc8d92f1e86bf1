import { type LockRight, lockOf, staffOf } from '../data/staff';
import { Answer, openRoute, ownPoint, pointsOf, refuse, route } from '../route';
import type { Point, State } from '../state';
import { managed, personOf } from './staff';

type RightRecord = { user_id: number; pickpoint_id: number; elock_permission: LockRight };

/** The lock host knows a point by its external id. */
const pointOf = (state: State, externalId: unknown) =>
  [...state.points.values()].find(({ record }) => record.external_id === externalId) ?? refuse(404, 'ПВЗ не найден');

const rightOf = (point: Point, userId: number) => staffOf(point).lockRights.get(userId) ?? 'ELOCK_ROLE_NONE';

const CONTROLLER_CODE = /^ZL\d{3}A$/;

type LockCall = { pickpoint_id: number; lock_name: string; lock_no_set?: boolean };

export const lock = [
  openRoute<LockCall>('POST lock /api/v1/external/esp-32/pickpoint-elock/get-token', ({ state, body, origin }) => {
    const { controller } = lockOf(pointOf(state, body.pickpoint_id));
    const name = body.lock_no_set ? body.lock_name : controller?.active ? controller.name : '';
    if (!CONTROLLER_CODE.test(name)) refuse(404, 'Замок не найден');
    const link = `${origin}/lock/controller/${name}`;
    return { ssid: `LOCK-${name}`, psk: 48151623, link_to_opensync: `${link}/opensync`, link_to_open: `${link}/open` };
  }),

  // A real controller answers these on its own Wi-Fi network.
  openRoute('GET lock /controller/{name}/opensync', () => ({ opened: true })),
  openRoute('GET lock /controller/{name}/open', () => new Answer(200, '<html><body>OK</body></html>', 'text/html')),

  openRoute<LockCall>('POST lock /api/v1/external/elock/activated-for-owner', ({ state, body }) => {
    if ([...state.points.values()].some((point) => lockOf(point).controller?.name === body.lock_name)) return { status: 'замок уже занят' };
    lockOf(pointOf(state, body.pickpoint_id)).controller = { name: body.lock_name, active: true };
    return { status: 'ok' };
  }),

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
