import type { State } from '../state';

/** The second point repackages. At the first, the headphones issued to the buyer 511 bear a defect mark that was never finished. */
export function addReturnsOfTheDay(state: State) {
  const [first, second] = [state.points.get(1), state.points.get(2)];
  if (!first || !second) return;
  second.record.is_repackaged = true;
  for (const item of first.goods.values())
    if (item.buyer.user_id === 511 && item.status === 'GOODS_RECIEVED') item.mark = 'UNFILLED_DEFECT_MARK';
}
