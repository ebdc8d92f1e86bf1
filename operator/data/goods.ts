import { type Buyer, type BuyerRecord, type GoodsRecord, type GoodsStatus, nextId, type Point, type State } from '../state';
import { daysAgo } from './build';
import { type Product, productFields } from './products';

export const buyerId = ({ user_id, user_sid }: BuyerRecord) => user_sid || String(user_id);

/** The statuses of goods that lie in their buyer's cell. */
export const IN_CELL: readonly GoodsStatus[] = ['GOODS_READY', 'GOODS_CANCEL', 'GOODS_DECLINED'];

/** A text as `id` makes a buyer who is known by a sid only. */
export function addBuyer(state: State, id: number | string, name: string, codes: Buyer['codes'] = [123, 12345]): Buyer {
  const ids = typeof id === 'number' ? { user_id: id, user_sid: '' } : { user_id: 0, user_sid: id };
  const mobile = 79_160_000_000 + (((state.buyers.size + 1) * 1_234_567) % 10_000_000);
  const buyer = { record: { ...ids, name, mobile }, codes };
  state.buyers.set(buyerId(buyer.record), buyer);
  return buyer;
}

/** The buyer's cell at the point; a buyer without one is given the lowest that is free. */
export function cellOf(point: Point, buyer: BuyerRecord) {
  let cell = point.cells.get(buyerId(buyer));
  if (cell) return cell;
  const taken = new Set(point.cells.values());
  for (cell = 1; taken.has(cell); ) cell++;
  point.cells.set(buyerId(buyer), cell);
  return cell;
}

export function freeCellIfEmpty(point: Point, owner: string) {
  if (![...point.goods.values()].some((item) => buyerId(item.buyer) === owner && IN_CELL.includes(item.status))) point.cells.delete(owner);
}

/** Paid, and ready since yesterday, unless the fields say otherwise. Surplus has no buyer. */
export function addGoods(state: State, point: Point, buyer: Buyer | undefined, product: Product, fields: Partial<GoodsRecord> = {}) {
  const id = nextId(state);
  const { status = 'GOODS_READY', is_paid = true, scanned_code = String(20_450_000_000 + id) } = fields;
  const item: GoodsRecord = {
    id,
    item_uid: `${id}.${(id * 2_654_435_761).toString(16)}`,
    rid: 7_300_000_000_000 + id,
    scanned_code,
    shk_code: Number(scanned_code),
    sticker_code: Number(scanned_code),
    ext_barcode: '',
    zl_item: '',
    status,
    status_updated: daysAgo(1),
    buyer: buyer?.record ?? { user_id: 0, user_sid: '', name: '', mobile: 0 },
    cell: buyer && IN_CELL.includes(status) ? cellOf(point, buyer.record) : 0,
    ...productFields(product),
    currency: '₽',
    payment_type: is_paid ? 'PAYMENT_BY_CARD' : 'PAYMENT_UNKNOWN',
    payment_type_value: 'BPC',
    is_paid,
    need_payment_for_giveout: !is_paid,
    try_on: false,
    mark: 'NO_MARK',
    excise: '',
    need_trust_sign: false,
    trust_sign_equation: '',
    transfer_box_id: 0,
    sm_id: 0,
    delivery: 'Самовывоз',
    office_destination: point.record.name,
    ...fields,
  };
  point.goods.set(item.item_uid, item);
  return item;
}

/** Every change of an item goes through here, also one that keeps its status: a device learns of it only by the fresh date. */
export function setStatus(item: GoodsRecord, status: GoodsStatus, fields: Partial<GoodsRecord> = {}) {
  return Object.assign(item, fields, { status, status_updated: new Date().toISOString() });
}
