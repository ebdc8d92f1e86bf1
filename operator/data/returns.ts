import type { State } from '../state';
import { daysAgo } from './build';
import { addGoods } from './goods';

/** The second point repackages. The sticker `*ngA` of the first is an issued item whose defect mark was never finished. */
export function addReturnsOfTheDay(state: State) {
  const [first, second] = [state.points.get(1), state.points.get(2)];
  if (!first || !second) return;
  second.record.is_repackaged = true;
  addGoods(state, first, state.buyers.get('511'), 'kettle', {
    status: 'GOODS_RECIEVED',
    status_updated: daysAgo(4),
    scanned_code: '632',
    mark: 'UNFILLED_DEFECT_MARK',
  });
}
