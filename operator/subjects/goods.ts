/*
 * Serves the list of a point's goods with its filters and pages, the point's flags, and the move
 * of a buyer's goods to another cell. The list only reads `point.goods`; the move changes both the
 * goods and `point.cells`.
 */
import { buyerId, IN_CELL, setStatus } from '../data/goods';
import { refuse, route } from '../route';

function timeOf(text: string | null) {
  if (text === null) return undefined;
  return Number.isNaN(Date.parse(text)) ? refuse(400, 'Неверный формат даты') : Date.parse(text);
}

export const goods = [
  // Also asked before a point is chosen.
  route('GET base /api/v2/get/goods_pay/status', (call) => (call.headers['x-pickpoint-external-id'] ? call.point.flags : {})),

  route('GET base /api/v2/pickpoint/goods/list', ({ point, query }) => {
    const status = query.get('filter.status');
    // The start is included and the end is not, so adjoining periods never share an item.
    const from = timeOf(query.get('filter.updatedFrom')) ?? -Infinity;
    const to = timeOf(query.get('filter.updatedTo')) ?? Infinity;
    const found = [...point.goods.values()].filter((item) => {
      const updated = Date.parse(item.status_updated);
      return (!status || item.status === status) && updated >= from && updated < to;
    });
    const size = Number(query.get('page_size') ?? 20);
    // Pages count from 1: page 3 of 20 starts at index 40.
    const start = (Number(query.get('page') ?? 1) - 1) * size;
    return { data: found.slice(start, start + size), total: found.length };
  }),

  route<{ buyer_id: string; cell: number }>('POST base /api/v3/cell/set-manually', ({ point, body: { buyer_id, cell } }) => {
    if (!Number.isInteger(cell) || cell < 1) refuse(400, 'Неверный номер ячейки');
    const moved = [...point.goods.values()].filter((item) => buyerId(item.buyer) === buyer_id && IN_CELL.includes(item.status));
    if (!moved.length) refuse(404, 'У клиента нет товаров на этом ПВЗ');
    // The buyer's cell and the cell on the goods must agree, so both change, and only after the
    // checks. Passing `item.status` back keeps the status as it was.
    point.cells.set(buyer_id, cell);
    for (const item of moved) setStatus(item, item.status, { cell });
    return { data: true };
  }),
];
