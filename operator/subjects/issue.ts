/*
 * Takes goods through the handover to a buyer: code check, try-on, payment, then issue or refusal.
 * `namedBuyer` finds who is meant, `checkCode` ties the goods to one buyer and a code, and
 * `charge` plays the payment. The handlers check before they charge, and change statuses only
 * after a complete payment, so a refused call leaves goods and waiting outcomes alone.
 */
import { buyerId, freeCellIfEmpty, setStatus } from '../data/goods';
import { refuse, route } from '../route';
import type { GoodsRecord, Point, State } from '../state';

type NamedBuyer = { buyer_id?: number | null; buyer_sid?: string; buyer_code?: number | null };
type TryOn = { item_uids: string[]; buyer_code?: number | null };
type Issue = { buyer_code: number | null; delivery_item_uids: string[]; decline_item_uids: string[] };

const DONE = 'DP_OK_PAY_OK_DELIVERY';
/** Stands for the code that was checked when the goods went on try-on. */
const TRY_ON_CODE = -11;
/**
 * A bit within `sale_conditions`, value 8: 12 has it set, 7 does not.
 */
const PAY_FIRST = 1 << 3;
const PAY = { failed: 3, ok: 4 };

const wrongCode = () => refuse(400, { message: 'Неверный код покупателя' });

/**
 * One unknown uid refuses the whole call.
 */
const itemsOf = (point: Point, uids: string[]) => uids.map((uid) => point.goods.get(uid) ?? refuse(400, 'Товар не найден на этом ПВЗ'));

const isReady = (item: GoodsRecord) => item.status === 'GOODS_READY';

/** A QR code gives every id as a sid. Two ids that disagree name nobody. */
function namedBuyer(state: State, { buyer_id, buyer_sid }: NamedBuyer) {
  // The sid comes first; an empty or missing one falls back to the id.
  const buyer = state.buyers.get(buyer_sid || String(buyer_id));
  return buyer_id && buyer?.record.user_id !== buyer_id ? undefined : buyer;
}

function checkCode(state: State, items: GoodsRecord[], code: number | null | undefined) {
  const owners = new Set(items.map((item) => buyerId(item.buyer)));
  if (owners.size > 1) refuse(400, 'Товары принадлежат разным покупателям');
  const codes: unknown[] = state.buyers.get([...owners][0] ?? '')?.codes ?? [];
  // The try-on code passes when at least one of the goods is on try-on. Any other must be among
  // the owner's codes, compared without conversion.
  if (!(code === TRY_ON_CODE ? items.some((item) => item.try_on) : codes.includes(code))) wrongCode();
}

/** Ends as the next of `state.chargeOutcomes` says, and well when none waits. A part payment takes the first unpaid item only. */
function charge(state: State, items: GoodsRecord[]) {
  // Takes an outcome off the queue even if nothing is left to pay.
  const { status, reason = '' } = state.chargeOutcomes.shift() ?? { status: DONE };
  // Chosen before the payment, so goods paid just now still appear in `pay_status`. With three
  // unpaid and a part payment, it reads 4, 3, 3.
  const unpaid = items.filter((item) => !item.is_paid);
  const paid = status === DONE ? unpaid : unpaid.slice(0, status === 'DP_PART_PAY_NO_DELIVERY' ? 1 : 0);
  for (const item of paid)
    setStatus(item, item.status, { is_paid: true, payment_type: 'PAYMENT_BY_CARD', need_payment_for_giveout: false });
  const pay_status = unpaid.map(({ item_uid, is_paid }) => ({
    item_uid,
    pay: is_paid ? PAY.ok : PAY.failed,
    error: is_paid ? '' : reason,
  }));
  return { status, reason, pay_status };
}

/**
 * The two versions differ only in which of the buyer's codes they compare. An unknown buyer gets
 * false, like a wrong code, and no refusal.
 */
const codeCheck = (version: string, place: 0 | 1) =>
  route<NamedBuyer>(`POST base /api/${version}/goods/delivery-decline-code-check`, ({ state, body }) => {
    const buyer = namedBuyer(state, body);
    return { data: buyer !== undefined && buyer.codes[place] === body.buyer_code };
  });

export const issue = [
  codeCheck('v2', 0),
  codeCheck('v3', 1),

  // Neither try-on call is awaited by the application, so both may come after the issue.
  route<TryOn>('POST base /api/v3/try-on-by-item-uid', ({ state, point, body }) => {
    const items = itemsOf(point, body.item_uids);
    checkCode(state, items, body.buyer_code);
    // Goods no longer ready are passed over, so a late call does not put issued goods back on
    // try-on.
    for (const item of items.filter(isReady)) setStatus(item, item.status, { try_on: true });
    return { data: true };
  }),

  route<TryOn>('POST base /api/v5/remove-try-on-by-item-uid', ({ point, body }) => {
    for (const item of itemsOf(point, body.item_uids).filter(isReady)) setStatus(item, item.status, { try_on: false });
    return { data: true };
  }),

  route<NamedBuyer>('POST base /api/v2/goods/pay-before-delivery', ({ state, point, body }) => {
    const buyer = namedBuyer(state, body) ?? refuse(400, 'Покупатель не найден');
    const items = [...point.goods.values()].filter((item) => isReady(item) && buyerId(item.buyer) === buyerId(buyer.record));
    checkCode(state, items, body.buyer_code);
    // The code is checked against all the buyer's ready goods, but only those to be paid in
    // advance are charged.
    const due = items.filter((item) => item.sale_conditions & PAY_FIRST);
    return charge(state, due);
  }),

  route<Issue>('POST base /api/v2/goods/delivery-decline-pay/v3', ({ state, point, body }) => {
    const delivered = itemsOf(point, body.delivery_item_uids);
    const declined = itemsOf(point, body.decline_item_uids);
    const items = [...delivered, ...declined];
    // The first item's owner stands for all; `checkCode` below refuses a mixed set.
    const owner = buyerId((items[0] ?? refuse(400, 'Не выбраны товары')).buyer);
    if (!items.every(isReady)) refuse(409, 'Товар уже выдан или снят с выдачи');
    checkCode(state, items, body.buyer_code);

    const answer = charge(state, delivered);
    // Without full payment nothing is issued or declined. An item paid in part stays paid, so the
    // next attempt charges only the rest.
    if (answer.status !== DONE) return answer;
    for (const item of delivered) setStatus(item, 'GOODS_RECIEVED', { try_on: false, payment_type: 'PAYMENT_BY_CARD' });
    for (const item of declined) setStatus(item, 'GOODS_DECLINED', { try_on: false });
    freeCellIfEmpty(point, owner);
    return answer;
  }),
];
