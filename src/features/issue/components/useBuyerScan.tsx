import { useState } from 'react';
import { useStore } from '@/stores/context';
import { parseBuyerQr } from '../shared/buyerCode';
import { UseGiveGoodsReturnType } from '../stores/startIssue';
import { NoGoodsModal } from './NoGoodsModal';
import { PackagesOrderModal } from './packages/PackagesOrderModal';
import { useGiveGoods } from './useGiveGoods';

/** The buyer's road, shared by the camera and the hardware scanner. The caller draws `modals`. */
export function useBuyerScan() {
  const store = useStore().giveGoodsUiStore;
  const giveGoods = useGiveGoods();
  const [noGoodsShown, setNoGoodsShown] = useState(false);
  const [packagesShown, setPackagesShown] = useState(false);

  const isBlocked = () => store.isBusy || noGoodsShown || packagesShown;

  const scanBuyer = async (text: string) => {
    const { buyerId, code1, code2 } = parseBuyerQr(text);
    if (isBlocked() || !text.includes('_')) return;
    if ((await giveGoods(buyerId, code1, code2)) === UseGiveGoodsReturnType.NO_GOODS) setNoGoodsShown(true);
  };

  const modals = (
    <>
      <NoGoodsModal isVisible={noGoodsShown} onHide={() => setNoGoodsShown(false)} setPackagesModalVisible={setPackagesShown} />
      <PackagesOrderModal isVisible={packagesShown} onHide={() => setPackagesShown(false)} />
    </>
  );
  return { isBlocked, scanBuyer, modals };
}
