import { DefectType, GoodsStatus } from '@/stores/enums';
import { appAtPoint, withOperator } from '@/testing/app';
import { claimDefect } from './defectClaim';

const operator = withOperator();

test('an item counts as marked also where a list has brought it anew while its form was open', async () => {
  const { goodsStore } = await appAtPoint(operator);
  const load = () => goodsStore.loadList({ pickPointId: 1, status: GoodsStatus.ready });
  const [item] = await load();
  await load();
  if (item) await claimDefect(item, { comment: '', photos: [], type: DefectType.IS_RECEIVED });
  expect([item?.isDefectMark, goodsStore.getEntity(item?.storeId ?? '')?.isDefectMark]).toEqual([true, true]);
});
