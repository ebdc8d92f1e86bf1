/*
 * Handles goods out of the usual course: writing them off, claiming a defect, and finding them by
 * code with a history. The first two look the item up at the current point, finish their checks
 * and then change it through `setStatus`. The search goes through the points open to the user and
 * changes nothing; its histories are computed from `ROADS`.
 */
import { buyerId, freeCellIfEmpty, setStatus } from '../data/goods';
import { pointsOf, refuse, route } from '../route';
import type { DefectClaim, GoodsRecord, GoodsStatus, User } from '../state';

/**
 * Ids follow the position, from 1 to 5, so a new type belongs at the end; elsewhere it would shift
 * the ids after it.
 */
const DEFECT_TYPES = ['Повреждена упаковка', 'Пятна или загрязнения', 'Разрыв, скол или трещина', 'Неполный комплект', 'Не работает'].map(
  (name, index) => ({ id: index + 1, name }),
);

/**
 * The values allowed in a claim's `type`, which is separate from the optional number
 * `defect_type`.
 */
const DEFECT_PLACES = ['IS_NONE', 'IS_ACCEPTANCE', 'IS_RECEIVED', 'IS_TRANSFERBOX'];

const ACCEPTED = 'Принят на ПВЗ';
const ISSUED = 'Выдан клиенту';

/** The road by which an item comes to its status. */
const ROADS: Partial<Record<GoodsStatus, string[]>> = {
  GOODS_READY: [ACCEPTED],
  GOODS_ACCEPT_ERROR: ['Принят как излишек'],
  GOODS_CANCEL: [ACCEPTED, 'Заказ отменён'],
  GOODS_DECLINED: [ACCEPTED, 'Клиент отказался'],
  GOODS_RECIEVED: [ACCEPTED, ISSUED],
  GOODS_RETURN_AFTER_RECEIVED: [ACCEPTED, ISSUED, 'Возвращён клиентом'],
  GOODS_RETURNED: [ACCEPTED, 'Отправлен на склад'],
  GOODS_NONE: [ACCEPTED, 'Утилизирован'],
};

/**
 * The last step falls on `status_updated` and earlier ones go back from there: three steps lie 52,
 * 26 and 0 hours before it.
 */
const HOURS_BETWEEN_STEPS = 26;

/** The stand-in keeps no history: it tells the usual one, shared out among the point's staff. */
function historyOf(item: GoodsRecord, staff: User[]) {
  // A status without a road gives an empty history.
  return (ROADS[item.status] ?? []).map((status_name, step, road) => {
    // Staff take turns by step. With no staff the index is NaN, and the fallback leaves name and
    // phone undefined.
    const { name, phone } = staff[step % staff.length]?.record ?? {};
    const dt = new Date(Date.parse(item.status_updated) - (road.length - 1 - step) * HOURS_BETWEEN_STEPS * 3_600_000).toISOString();
    return { dt, status_name, full_name: name, phone };
  });
}

const buyersClaim = (origin: string) => ({
  status: 'Заявка отправлена',
  type: 'Брак',
  description: 'Разошёлся шов, бирки на месте.',
  files: JSON.stringify([`${origin}/samples/photo.png`, `${origin}/samples/video.mp4`]),
});

/** Utilisation, defects and the search by code. */
export const goodsCare = [
  route<{ ids: number[] }>('POST base /api/v2/goods/set-status-utilization', ({ point, body }) => {
    const held = [...point.goods.values()];
    // Every id is found and its status checked before the first change, so one bad id leaves all
    // the goods untouched.
    const items = body.ids.map((id) => held.find((item) => item.id === id) ?? refuse(404, 'Товар не найден'));
    if (items.some(({ status }) => status !== 'GOODS_CANCEL' && status !== 'GOODS_DECLINED')) refuse(400, 'Товар нельзя утилизировать');
    for (const item of items) {
      // Comes before the cell is looked at, so that `freeCellIfEmpty` meets the item in its new
      // status.
      setStatus(item, 'GOODS_NONE', { cell: 0 });
      freeCellIfEmpty(point, buyerId(item.buyer));
    }
    return { status: 'ok' };
  }),

  route('GET base /api/defect_types/get', () => ({ defect_types: DEFECT_TYPES })),

  route<DefectClaim>('POST base /api/v6/goods/defect', ({ state, point, body }) => {
    const item = [...point.goods.values()].find(({ scanned_code }) => scanned_code === body.scanned_code) ?? refuse(404, 'Товар не найден');
    const isKnownType = body.defect_type === undefined || DEFECT_TYPES.some(({ id }) => id === body.defect_type);
    if (!isKnownType || !DEFECT_PLACES.includes(body.type)) refuse(400, 'Неверный тип брака');
    if (!body.photos.every((address) => /^https?:\/\//.test(address))) refuse(400, 'Фото не загружено');
    // Filed by `item_uid`, although the claim names the item by its scanned code.
    state.defects.set(item.item_uid, body);
    setStatus(item, item.status, { mark: 'DEFECT_MARK' });
    return { success: true };
  }),

  route<{ search_base64: string }>('POST base /api/v2/goods/find_by/shk', ({ state, user, body, origin }) => {
    // Part of a code is enough, so one search may return several items.
    const code = Buffer.from(body.search_base64, 'base64').toString().trim();
    const data = pointsOf(state, user).flatMap((point) => {
      const staff = [...state.users.values()].filter((one) => pointsOf(state, one).includes(point));
      return [...point.goods.values()]
        .filter(({ scanned_code }) => scanned_code.includes(code))
        .map((item) => ({
          good: { ...item, good_decline_claim: item.status === 'GOODS_RETURN_AFTER_RECEIVED' ? buyersClaim(origin) : null },
          status_history: historyOf(item, staff),
        }));
    });
    return { data };
  }),
];
