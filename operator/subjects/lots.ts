import { kept } from '../kept';
import { pointsOf, refuse, route } from '../route';
import { byExternalId, owned } from './pointActions';

type Lot = { ext_pickpoint_id: number; media: string; start_price: number; rent: number };

const STATUSES = ['LOT_STATUS_NONE', 'LOT_STATUS_FOR_SALE', 'LOT_STATUS_SOLD'];

/** Of a point. */
export const auctionOf = kept((): { lot?: Lot } => ({}));

export const lots = [
  route('GET base /api/v2/lot/statuses', ({ state, user }) => ({
    data: pointsOf(state, user).map(({ record }) => ({
      external_id: record.external_id,
      status: STATUSES.indexOf(String(record.lot_status)),
    })),
  })),

  route('GET pickpoint /api/pickpoint/lot', ({ state, user, query }) => {
    const wanted = Number(query.get('filter.ext_pickpoint_id'));
    const data = pointsOf(state, user).flatMap((point) => {
      const { lot } = auctionOf(point);
      return lot && (!wanted || lot.ext_pickpoint_id === wanted) ? [{ ...lot, pickpoint: { country: point.record.country } }] : [];
    });
    return { data, total: data.length };
  }),

  route<Lot>('POST pickpoint /api/pickpoint/lot/add', ({ state, user, body }) => {
    const point = owned(user, byExternalId(state, user, body.ext_pickpoint_id));
    if (auctionOf(point).lot) refuse(400, 'ПВЗ уже выставлен на аукцион');
    if (![body.start_price, body.rent].every((amount) => Number.isInteger(amount) && amount > 0)) refuse(400, 'Неверная сумма');
    auctionOf(point).lot = body;
    point.record.lot_status = 'LOT_STATUS_FOR_SALE';
    return { success: true };
  }),
];
