import { requests } from '@/api/requests';
import type { DefectType } from '@/stores/enums';
import type { Goods } from '@/stores/goods/Goods';
import { instance } from '@/stores/holder';

interface DefectClaim {
  comment: string;
  /** Addresses on the server. */
  photos: string[];
  type: DefectType;
  defectTypeId?: number;
}

/** Empty when the list can't be had: the claim is then sent without a type. */
export const loadDefectTypes = () => requests.getDefectTypesList().catch(() => []);

/** Marks the goods, or fails unless the server has taken the claim. */
export async function claimDefect(goods: Goods, claim: DefectClaim): Promise<void> {
  const answer = await requests.sendDefect({ scannedCode: goods.scannedCode, ...claim });
  if (!answer.success) throw new Error('The server has not taken the claim');
  goods.markAsDefect();
  // A list that has come since the form was opened holds the item anew, and would offer the claim a second time.
  instance().goodsStore.patchEntity(goods.storeId, { manualDefectMark: true });
}
