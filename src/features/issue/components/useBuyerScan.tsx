import { useState } from 'react';
import { useStore } from '@/stores/context';
import { loadable } from '@/stores/Loadable';
import { parseBuyerQr } from '../shared/buyerCode';
import { isCourierQr, startCourierIssue, UseGiveGoodsReturnType } from '../stores/startIssue';
import { NoGoodsModal } from './NoGoodsModal';
import { PackagesOrderModal } from './packages/PackagesOrderModal';
import { useGiveGoods } from './useGiveGoods';

/** The road of a buyer's or a courier's QR code, shared by the camera and the hardware scanner. The caller draws `modals`. */
export function useBuyerScan() {
  const store = useStore().giveGoodsUiStore;
  const giveGoods = useGiveGoods();
  const [noGoodsShown, setNoGoodsShown] = useState(false);
  const [packagesShown, setPackagesShown] = useState(false);

  const scan = async (text: string) => {
    if (store.isBusy || noGoodsShown || packagesShown) return;
    // A hardware scanner has no lock of its own against a second reading.
    if (isCourierQr(text)) return loadable(store, () => startCourierIssue(store, text));
    const { buyerId, code1, code2 } = parseBuyerQr(text);
    if ((await giveGoods(buyerId, code1, code2)) === UseGiveGoodsReturnType.NO_GOODS) setNoGoodsShown(true);
  };

  const modals = (
    <>
      <NoGoodsModal isVisible={noGoodsShown} onHide={() => setNoGoodsShown(false)} setPackagesModalVisible={setPackagesShown} />
      <PackagesOrderModal isVisible={packagesShown} onHide={() => setPackagesShown(false)} />
    </>
  );
  return { scan, modals };
}
