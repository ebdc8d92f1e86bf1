/*
 * Creates return boxes at a point and fills some of them for the sample day. A box holds no list
 * of its goods: each item carries the box's id, and the contents are found by searching the
 * point's goods.
 */
import { nextId, type Point, type ReturnBoxRecord, type ReturnBoxType, type State, type User } from '../state';
import { daysAgo } from './build';
import { addGoods } from './goods';
import type { Product } from './products';

/** Open and empty, unless the fields say otherwise. Cardboard is closed from the start. */
export function addReturnBox(state: State, point: Point, user: User, type: ReturnBoxType, fields: Partial<ReturnBoxRecord> = {}) {
  const id = nextId(state);
  // Taken out first because a cardboard box is closed at the same moment as it is created, even
  // when the caller gives that moment.
  const { created = new Date().toISOString() } = fields;
  // Copied, so a later change to the user's name leaves the boxes as they were.
  const { user_id, name, first_name, last_name, middle_name, phone, owner } = user.record;
  const box: ReturnBoxRecord = {
    id,
    box_code: 7_000_000 + id,
    type,
    created,
    closed: type === 'BOX_CARDBOARD_RETURN' ? created : null,
    created_by: { user_id, name, first_name, last_name, middle_name, phone, owner, roles: null },
    shipment_id: 0,
    count_box: 0,
    ...fields,
  };
  point.returnBoxes.set(id, box);
  return box;
}

/**
 * Both conditions must hold: an item whose status moves on no longer counts as lying in the box,
 * even if it keeps the id.
 */
export const goodsInBox = (point: Point, box: ReturnBoxRecord) =>
  [...point.goods.values()].filter((item) => item.status === 'GOODS_RETURNED' && item.transfer_box_id === box.id);

/** Open, closed and cardboard boxes, with the goods that a buyer of the point has refused. */
export function addReturnBoxesOfTheDay(state: State, point: Point, user: User) {
  // For 3 days this gives a box created 4 days ago and closed 3 days ago, with a shipment number
  // of its own.
  const closed = (days: number) => ({ created: daysAgo(days + 1), closed: daysAgo(days), shipment_id: nextId(state) });
  // Each row is a type, its fields and then any number of products. Rows with neither `closed` nor
  // the cardboard type stay open, and box 5030 is open and empty.
  const boxes: [ReturnBoxType, Partial<ReturnBoxRecord>, ...Product[]][] = [
    ['BOX_RETURN_BY_CLIENT', { box_code: 4100, ...closed(3) }, 'book'],
    ['BOX_RETURN_BY_CLIENT', { box_code: 4145, ...closed(1) }, 'dress', 'boots', 'shirt'],
    ['BOX_RETURN_BY_CLIENT', { box_code: 4207, created: daysAgo(1) }, 'jacket', 'sneakers'],
    ['BOX_WRONG_DELIVERY', { box_code: 5012, ...closed(2) }, 'kettle'],
    ['BOX_WRONG_DELIVERY', { box_code: 5030, created: daysAgo(1) }],
    ['BOX_CARDBOARD_RETURN', { box_code: 6001, created: daysAgo(2), count_box: 12 }],
  ];
  for (const [type, fields, ...products] of boxes) {
    // The box comes before its goods, since they need its id and take its creation time as the
    // time of their return.
    const box = addReturnBox(state, point, user, type, fields);
    for (const product of products)
      addGoods(state, point, state.buyers.get('511'), product, {
        status: 'GOODS_RETURNED',
        status_updated: box.created,
        transfer_box_id: box.id,
      });
  }
}
