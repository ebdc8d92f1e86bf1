import { nextId, type Permission, type Point, type PointRecord, type State, type User, type UserRecord } from '../state';

export const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

export const userByPhone = (state: State, phone: number) => [...state.users.values()].find(({ record }) => record.phone === phone);

export function addUser(state: State, phone: number, name: string, fields: Partial<UserRecord> = {}): User {
  const [last_name = '', first_name = '', middle_name = ''] = name.split(' ');
  const user: User = {
    record: {
      user_id: nextId(state),
      phone,
      name,
      first_name,
      last_name,
      middle_name,
      country: 'RU',
      email: '',
      owner: 'ROLE_NONE',
      roles: [],
      last_push_id: 0,
      snils: 0,
      additional_phone: 0,
      additional_phone_country: 'RU',
      telegram_login: '',
      passport_approve_status: 'PASSPORT_NULL_DATA',
      ...fields,
    },
    flags: {},
    companies: [],
  };
  state.users.set(user.record.user_id, user);
  return user;
}

/** Points are numbered from 1, their external ids from 100001. */
export function addPoint(state: State, name: string, fields: Partial<PointRecord> = {}): Point {
  const id = state.points.size + 1;
  const hours = { open: '09:00', close: '21:00' };
  const point: Point = {
    workload: [37, 12, 91][id - 1] ?? 64,
    record: {
      id,
      external_id: 100_000 + id,
      name,
      district: '',
      shard: (id % 23) + 1,
      country: 'RU',
      created: daysAgo(400),
      is_active: true,
      description: 'Вход со стороны улицы, первый этаж',
      timetable: JSON.stringify({ daily: hours, sat: hours, sun: hours }),
      latitude: '55.751',
      longitude: '37.618',
      area: 48,
      stock_area: 30,
      dressing_rooms_count: 3,
      shk_limit: 200,
      shk_limit_base: 200,
      limit_coef: 1,
      rate: 4.9,
      region_rate: 4.8,
      actual_urls: '',
      external_ad: '',
      tariff_description: '',
      block_time: null,
      restriction_reason: '',
      is_branded: true,
      branded_date: daysAgo(380),
      is_repackaged: false,
      zl_company: false,
      close_pickpoint_date: null,
      close_pickpoint_status: 'ClosePickpointStatusNotSet',
      lot_status: 'LOT_STATUS_NONE',
      type_point: 'TYPE_POINT_8',
      ...fields,
    },
    goods: new Map(),
    cells: new Map(),
    incomingBoxes: new Map(),
    returnBoxes: new Map(),
    couriers: new Map(),
    flags: {
      disabled_offline_accept: false,
      is_returns_verification_enabled: false,
      dynamics: { is_return_after_received_enabled: true, disable_mobile_realization: false, disable_old_inventarization: false },
    },
  };
  state.points.set(point.record.id, point);
  return point;
}

export function giveRole(user: User, point: Point, permission: Permission, isOwner = false) {
  user.record.roles.push({ pickpoint_id: point.record.id, permission, is_owner: isOwner });
}
