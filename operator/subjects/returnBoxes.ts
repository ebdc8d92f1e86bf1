import { addReturnBox, goodsInBox } from '../data/returnBoxes';
import { type Call, refuse, route } from '../route';
import { nextId, RETURN_BOX_TYPES, type ReturnBoxType } from '../state';

type NewBox = { type: ReturnBoxType; count_box?: unknown };

function newBox({ state, point, user, body: { type, count_box } }: Call<NewBox>, box_code?: number) {
  if (!RETURN_BOX_TYPES.includes(type)) refuse(400, 'Неизвестный тип коробки');
  const count = type === 'BOX_CARDBOARD_RETURN' ? count_box : 1;
  if (typeof count !== 'number' || !Number.isInteger(count) || count < 1 || count > 21) refuse(400, 'Неверное количество картона');
  const box = addReturnBox(state, point, user, type, { count_box: Number(count_box ?? 0), ...(box_code ? { box_code } : {}) });
  return { data: { id: box.id, box_code: box.box_code } };
}

const namedBox = ({ point, params }: Call<unknown>) => point.returnBoxes.get(Number(params.id)) ?? refuse(404, 'Коробка не найдена');

export const returnBoxes = [
  route('GET base /api/v2/pickpoint/transferbox/list', ({ point, query }) => {
    const size = Number(query.get('page_size') ?? 20);
    const start = (Number(query.get('page') ?? 1) - 1) * size;
    const page = [...point.returnBoxes.values()].reverse().slice(start, start + size);
    return { data: page.map((box) => ({ ...box, goods_count: goodsInBox(point, box).length })), total: point.returnBoxes.size };
  }),

  route<NewBox & { pickpoint_id: number }>('POST base /api/v3/transferbox/add', (call) =>
    call.body.pickpoint_id === call.point.record.id ? newBox(call) : refuse(403, 'Коробка создаётся для другого ПВЗ'),
  ),

  // A sticker without a number gets one, like a box without a sticker.
  route<NewBox & { boxCode: number | null }>('POST base /api/v3/transferbox/create', (call) => {
    const { boxCode } = call.body;
    if ([...call.point.returnBoxes.values()].some((box) => box.box_code === boxCode)) refuse(409, 'Коробка с таким номером уже создана');
    return newBox(call, boxCode ?? undefined);
  }),

  route('GET base /api/v2/transferbox/{id}/goods/list', (call) => {
    const data = goodsInBox(call.point, namedBox(call));
    return { data, total: data.length };
  }),

  route('POST base /api/v2/transferbox/{id}/close', (call) => {
    const box = namedBox(call);
    if (box.closed) refuse(409, 'Коробка уже закрыта');
    box.closed = new Date().toISOString();
    box.shipment_id = nextId(call.state);
    return { data: box.shipment_id };
  }),

  // Only a box that has left the point can come back.
  route<{ boxIdList: (string | number)[] }>('POST base /api/v2/register-returned-box', ({ point, body }) => ({
    box: [...point.returnBoxes.values()].filter((box) => box.closed && body.boxIdList.map(Number).includes(box.box_code)),
  })),
];
