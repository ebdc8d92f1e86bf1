import { compareShallow, runInAction } from 'mobx';
import { requests } from '@/api/requests';
import { fullDecodeBarcode } from '@/features/acceptance/shared/decodeBarcode';
import { IssuedGoodsTab } from '@/features/goods/shared/tabs';
import { showError, showModal } from '@/helpers/messages';
import { rememberPlace } from '@/helpers/stillHere';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import type { Goods } from '@/stores/goods/Goods';
import type { RootStore } from '@/stores/RootStore';
import { cellOf, chooseCell } from './cellChoice';
import { firstScreenOf } from './returnFlow';

export const MAX_MISSES = 3;

/** False when no cell fits; the one chosen before then stays. */
export function findCellForValidation({ transferScreenUiStore: store }: RootStore): boolean {
  const { goods, defective } = chooseCell(store.groupedCurrentGoods, [...store.getUsedCellsForVerify, ...store.getDefectiveCellsForVerify]);
  runInAction(() => {
    store.addDefectiveCellsForVerify(defective);
    if (!goods) return;
    for (const item of goods) item.isValidated = false;
    store.setGoodsForValidateReturns(goods);
    store.addUsedCellsForVerify(cellOf(goods));
  });
  return goods !== undefined;
}

/** Keeps the chosen cell, unless its buyer's goods have changed since: an item that is gone could never be scanned. */
export function openDeviceCheck(root: RootStore) {
  const { transferScreenUiStore: store } = root;
  const { chosenCell, getGoodsForValidate: goods } = store;
  const inCell = store.currentGoods.filter((item) => item.cell === chosenCell && item.buyer.id === goods[0]?.buyer.id);
  const keysOf = (items: readonly Goods[]) => items.map(({ storeId }) => storeId).sort();
  if (goods.length && compareShallow(keysOf(inCell), keysOf(goods))) return;
  runInAction(() => {
    store.forgetChosenCell();
    findCellForValidation(root);
  });
}

export function takeAnotherCell(root: RootStore) {
  if (findCellForValidation(root)) root.transferScreenUiStore.dropGoodsValidateTries();
}

const hasCode = (item: Goods, code?: string) =>
  [item.scannedCode, item.stickerCode, item.shkCode, item.zlItem].some((own) => !!own && String(own) === code);

/** Ticks off the item with this code, or counts a miss. */
export function tryValidateReturnGood(root: RootStore, text: string, { typed = false } = {}) {
  const { transferScreenUiStore: store, appStore } = root;
  if (appStore.isEnded) return;
  const { chosenCell: cell } = store;
  const code = typed ? text : fullDecodeBarcode(text);
  const found = store.currentGoods.find((item) => item.cell === cell && hasCode(item, code));

  if (found) {
    // A reload of the goods replaces the objects, so the list's own are looked for.
    runInAction(() => {
      for (const item of store.getGoodsForValidate)
        if (item.storeId === found.storeId || (found.scannedCode && item.scannedCode === found.scannedCode)) item.isValidated = true;
    });
    navigate(Screens.returnsVerification);
  } else if (store.getGoodsValidateTries + 1 < MAX_MISSES) {
    store.addGoodValidateTry();
    navigate(Screens.returnsVerification);
    showModal('Ошибка', 'Просканирован неверный код');
  } else {
    requests.returnsVerificationSet({ cell, uids: [] }).catch(() => {});
    void appStore.logout();
    store.cleanUsedCellsForVerify();
    showModal('Ошибка', 'Попытки закончились. Авторизуйтесь повторно');
  }
}

/** Sends the scanned goods. When the server accepts them, gives the screen at which the return goes on. */
export async function finishDeviceCheck(root: RootStore) {
  const { transferScreenUiStore: store, goodsScreenUiStore } = root;
  const isStillHere = rememberPlace();
  const found = { cell: store.chosenCell, uids: store.getGoodsForValidate.map((item) => item.itemUid) };
  try {
    const answer = await store.whileLoading(() => requests.returnsVerificationSet(found));
    if (answer?.verified === true) {
      store.dropGoodsValidateTries();
      return goodsScreenUiStore.issuedGoodsTab === IssuedGoodsTab.fromClient
        ? firstScreenOf(store.returnGoodsProcessType)
        : Screens.scanReturn;
    }
    showError('Ошибка верификации!', 'Попробуйте позже');
    // Only a refusal says something of the goods.
    if (!answer) return;
  } catch {
    // The response policy has shown it.
  }
  // A colleague may have changed what lies in the cell: with the old goods every further try would be refused as well.
  goodsScreenUiStore.loadCurrentGoods().then(
    () => isStillHere() && openDeviceCheck(root),
    () => {},
  );
}
