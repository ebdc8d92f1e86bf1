/*
 * Runs the lively day, then copies the mock server's user, point, goods and boxes into the same
 * state. Finally it registers the mock tokens, so that calls bearing them resolve to that user and
 * point.
 */
import { mockUser, mockValidate } from '../../src/dev/mock/data/account';
import { mockPickPointSwitch } from '../../src/dev/mock/data/currentPoint';
import { mockGoodsCancel, mockGoodsDeclined, mockGoodsReady, mockTransferboxList } from '../../src/dev/mock/data/goods';
import { MOCK_POINT_ID, mockPickPointList } from '../../src/dev/mock/data/pickPoints';
import type { GoodsRecord, ReturnBoxRecord, State, UserRecord } from '../state';
import { addPoint, addUser } from './build';
import { livelyDay } from './livelyDay';

/** The lively day, and beside it the user, the point and the tokens of the application's mock server, for the calls that it leaves out. */
export function mockSession(state: State) {
  livelyDay(state);
  // Cloned, so that later changes to the state do not reach the mock module's own objects.
  const user = structuredClone(mockUser.data) as UserRecord;
  addUser(state, user.phone, user.name, user);

  const canned = mockPickPointList({ main: '', shard: '' }).data.find(({ id }) => id === MOCK_POINT_ID);
  if (!canned) throw new Error('The mock server lacks its own point');
  const { id, name, district, external_id, shard, is_repackaged } = canned;
  const point = addPoint(state, name, { id, district, external_id, shard, is_repackaged });
  // `is_paid: false` stands before the spread and is thus only a default: an item that has its own
  // value keeps it.
  for (const item of structuredClone([mockGoodsReady, mockGoodsDeclined, mockGoodsCancel].flatMap(({ data }) => data)))
    point.goods.set(item.item_uid, { is_paid: false, ...item } as GoodsRecord);
  for (const box of structuredClone(mockTransferboxList.data)) point.returnBoxes.set(box.id, box as ReturnBoxRecord);

  // One object shared by all the tokens below: a change to `active` shows through each of them.
  const session = { userId: user.user_id, deviceUuid: '', active: true };
  const accept = ({ access, refresh }: Record<'access' | 'refresh', { token: string }>, pointId?: number) => {
    state.tokens.set(access.token, { kind: 'access', session, pointId, opensSocket: true });
    state.tokens.set(refresh.token, { kind: 'refresh', session, pointId });
  };
  accept(mockValidate);
  // These tokens carry the point's id, while the pair above is bound to no point.
  accept(mockPickPointSwitch(''), id);
}
