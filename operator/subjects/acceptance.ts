import { addGoods, buyerId, cellOf, IN_CELL, setStatus } from '../data/goods';
import { goodsNumber } from '../data/stickers';
import { type Call, ownPoint, refuse, route } from '../route';
import type { GoodsRecord, Point } from '../state';

/** A queued acceptance comes with a token of its own point, whichever point is current on the device. */
const pointOf = (call: Call<unknown>) => (call.token.pointId ? ownPoint(call.state, call.user, call.token.pointId) : call.point);

/** `cell` is the one that a device chose while it was offline. */
function shelve(point: Point, item: GoodsRecord, cell?: number) {
  if (item.status !== 'GOODS_ONWAY') return item;
  if (cell) point.cells.set(buyerId(item.buyer), cell);
  return setStatus(item, 'GOODS_READY', { cell: cellOf(point, item.buyer) });
}

function acceptBox(call: Call<{ box_id: string; cell?: number }>) {
  const point = pointOf(call);
  const code = String(call.body.box_id);
  const number = code.startsWith('TRBX') ? code.slice(4) : code.split(/[:;]/).at(-2);
  const box = point.incomingBoxes.get(Number(number)) ?? refuse(400, 'Коробка не найдена');
  box.status = 'BoxAccepted';
  box.activated ??= new Date().toISOString();
  const only = box.goodsCount === 1 && [...point.goods.values()].find((item) => item.transfer_box_id === box.boxID);
  return { box, goods: only ? shelve(point, only, call.body.cell) : undefined };
}

export const acceptance = [
  route<{ goods_search_code: string; search_base64: string; cell?: number }>(
    'POST core /acceptance/s{shard}/api/deprecated/goods/accept/new',
    (call) => {
      const { goods_search_code: code, search_base64, cell } = call.body;
      const point = pointOf(call);
      if (Number(call.params.shard) !== point.record.shard) refuse(421, 'ПВЗ обслуживается другим сервером');
      if (!code || Buffer.from(search_base64 ?? '', 'base64').toString() !== code) refuse(400, 'Неверный ШК');

      const scanned_code = goodsNumber(code);
      const item = [...point.goods.values()].find((one) => one.scanned_code === scanned_code);
      if (!item) return { data: addGoods(call.state, point, undefined, 'shirt', { status: 'GOODS_ACCEPT_ERROR', scanned_code }) };
      if (!['GOODS_ONWAY', 'GOODS_ACCEPT_ERROR', ...IN_CELL].includes(item.status)) refuse(400, 'Товар уже выдан или возвращён');
      return shelve(point, item, cell);
    },
  ),

  route('POST base /api/v3/mobile/transportbox/accept', acceptBox),
  route<{ box_id: string }>('POST base /api/v3/mobile/transportbox/accept-offline', (call) => ({ data: acceptBox(call) })),

  route('POST base /api/v2/mobile/transportbox/list-all', ({ point }) => {
    const boxes = [...point.incomingBoxes.values()];
    const notes = new Set(boxes.map(({ ttnid }) => ttnid));
    return { boxes_by_ttn: [...notes].map((note) => ({ data: boxes.filter(({ ttnid }) => ttnid === note) })) };
  }),
];
