import { setStatus } from '../data/goods';
import { kept } from '../kept';
import { refuse, route } from '../route';
import { nextId, type Point } from '../state';

/** Of a point. */
const actsOf = kept((): { id: number; box_ids: number[]; created: string; actual_urls?: string }[] => []);

const expectedGoods = (point: Point) => [...point.goods.values()].filter(({ status }) => status === 'GOODS_ONWAY');

const expectedItem = (point: Point, code: unknown) =>
  expectedGoods(point).find(({ scanned_code }) => scanned_code === String(code)) ?? refuse(400, 'Товар не ожидается на этом ПВЗ');

/** Acts of discrepancy: boxes that were delivered but not accepted, and what is missing or broken in a box. */
export const acts = [
  route<{ ttn_id_list: number[] }>('POST base /api/v2/mobile/transportbox/act-divergence', ({ state, point, body }) => {
    const missing = [...point.incomingBoxes.values()].filter(
      (box) => box.status === 'WasDelivered' && body.ttn_id_list?.includes(box.ttnid),
    );
    if (!missing.length) refuse(400, 'Непринятых коробок нет');
    for (const box of missing) box.status = 'Divergence';
    const id = nextId(state);
    actsOf(point).push({ id, box_ids: missing.map(({ boxID }) => boxID), created: new Date().toISOString() });
    return { data: true, divergence_act_id: id };
  }),

  route('POST base /api/v2/mobile/transportbox/act-divergence/list-all', ({ point }) => ({
    boxes: [...point.incomingBoxes.values()].map((box) => ({ ...box, dstPickpointID: point.record.external_id })),
    acts: actsOf(point),
  })),

  route<{ actual_urls: string }>('POST base /api/v2/mobile/transportbox/act-divergence/{id}/update', ({ point, params, body }) => {
    const act = actsOf(point).find(({ id }) => id === Number(params.id)) ?? refuse(404, 'Акт не найден');
    act.actual_urls = body.actual_urls;
    return { success: true };
  }),

  route<{ box_code: number }>('POST base /api/v2/mobile/transportbox/act-divergence-goods/list-all', ({ point, body }) => ({
    goods: expectedGoods(point)
      .filter((item) => item.transfer_box_id === body.box_code)
      .map((item) => ({ ...item, shk: item.shk_code, buyer_id: item.buyer.user_id })),
  })),

  route<{ search_base64: string }>('POST base /api/v4/goods/defect', ({ point, body }) => {
    setStatus(expectedItem(point, Buffer.from(body.search_base64, 'base64')), 'GOODS_DECLINED', { mark: 'DEFECT_MARK' });
    return { data: true };
  }),

  route<{ shk: number }>('POST base /api/v3/goods/lost', ({ point, body }) => {
    expectedItem(point, body.shk).is_divergence = true;
    return { data: true };
  }),
];
