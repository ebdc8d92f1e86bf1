import { goodsLimitOf, timetableRequestsOf } from '../data/pointDetails';
import { ownPoint, refuse, route } from '../route';
import type { Point, User } from '../state';
import { byExternalId } from './pointActions';

function managed(user: User, point: Point): Point {
  const isManager = user.record.roles.some((role) => role.pickpoint_id === point.record.id && role.permission.endsWith('_OWNER'));
  return isManager ? point : refuse(403, 'Это может сделать только управляющий ПВЗ');
}

/** The editing of a point, its signboard and its limit of goods. */
export const pointDetails = [
  route<{ update_fields: string[]; [field: string]: unknown }>(
    'POST pickpoint /api/v2/pickpoint/{id}/update',
    ({ state, user, params, body }) => {
      const point = managed(user, ownPoint(state, user, params.id));
      const { record } = point;
      for (const field of body.update_fields) {
        if (field === 'order_timetable_update')
          timetableRequestsOf(point).push({ timetable: body.timetable, reason: body.timetable_update_reason });
        else if (field === 'latitude' || field === 'longitude') record[field] = String(body[field]);
        else if (field !== 'metadata') record[field] = body[field];
        if (field === 'requested_area') record.requested_area_status = 'REQUESTED_AREA_STATUS_IN_PROCESS';
      }
      return {};
    },
  ),

  route(
    'GET pickpoint /api/v2/pickpoint/signboard/{id}',
    ({ state, user, params }) => byExternalId(state, user, Number(params.id)).signboard ?? {},
  ),

  route<{ pickpoint_external_id: number[] }>('POST logistics /limits/api/authorised/GetLimitCoefficients', ({ state, user, body }) => {
    const entries = body.pickpoint_external_id.map((id) => {
      const point = byExternalId(state, user, id);
      return [id, { area: point.record.area, limit_coef: point.record.limit_coef, shk_limit: goodsLimitOf(point) }];
    });
    return { pickpoint_info: Object.fromEntries(entries) };
  }),

  route<{ pickpoint_coeffs: { limit_coeff: number; pickpoint_ext_id: number }[] }>(
    'POST logistics /limits/api/authorised/update-limit-coefficients',
    ({ state, user, body }) => {
      for (const { limit_coeff, pickpoint_ext_id } of body.pickpoint_coeffs) {
        if (!(limit_coeff >= 1 && limit_coeff <= 2)) refuse(400, 'Недопустимый коэффициент');
        managed(user, byExternalId(state, user, pickpoint_ext_id)).record.limit_coef = limit_coeff;
      }
      return {};
    },
  ),
];
