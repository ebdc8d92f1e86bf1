import type { Point, State } from '../state';
import { addGoods } from './goods';
import { livelyDay } from './livelyDay';

/** The lively day with so few goods at the first point that an inventory is soon done: 1001 in cell 12, and 1002 (sticker `*+oA`) in cell 7. */
export function twoGoods(state: State) {
  livelyDay(state);
  const point = state.points.get(1) as Point;
  point.goods.clear();
  addGoods(state, point, state.buyers.get('501'), 'dress', { scanned_code: '1001' });
  addGoods(state, point, state.buyers.get('502'), 'sneakers', { scanned_code: '1002' });
}
