import { OWN_ADDRESS } from '../data/pointDetails';
import { ownPoint, pointsOf, route } from '../route';
import { giveTokens } from './signIn';

export const points = [
  route('GET pickpoint /api/v2/pickpoint/list', ({ state, user, query, origin }) => {
    const all = pointsOf(state, user).map(({ record }) => {
      const permissions = user.record.roles.filter((role) => role.pickpoint_id === record.id).map((role) => role.permission);
      const actual_urls = typeof record.actual_urls === 'string' ? record.actual_urls.replaceAll(OWN_ADDRESS, origin) : record.actual_urls;
      return { url: `${origin}/shard/s${record.shard}`, permissions, ...record, actual_urls };
    });
    return { total: all.length, data: all.slice(0, Number(query.get('page_size') ?? 20)) };
  }),

  route<{ pickpoint_id_list: number[] }>('POST base /api/v2/pickpoint/owner/workload', ({ state, user, body }) => ({
    data: pointsOf(state, user)
      .filter(({ record }) => body.pickpoint_id_list.includes(record.id) && record.is_active)
      .map(({ record, workload }) => ({ pickpoint_id: record.id, workload, limit_delivery: record.shk_limit })),
  })),

  route('GET base /api/v2/pickpoint/{id}/switch', ({ state, user, token, params }) =>
    giveTokens(state, token.session, ownPoint(state, user, params.id).record.id),
  ),
];
