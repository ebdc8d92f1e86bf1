import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { AppModal } from '@/Components/sheets/AppModal';
import { Description } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { globalsStyles } from '@/Components/theme';
import { onlyDigits } from '@/helpers/format';
import { useStore } from '@/stores/context';
import type { Buyer } from '@/stores/goods/Buyer';
import type { Goods } from '@/stores/goods/Goods';

/** Moves the goods of the goods screen's selected buyer to another cell. */
export const PickPointRingModal = observer(function PickPointRingModal() {
  const { goodsScreenUiStore } = useStore();
  // The goods screen lies under the others and holds this sheet too.
  const group = useIsFocused() && goodsScreenUiStore.selectedUserData;
  return group ? <CellSheet key={group.user.id} buyer={group.user} goods={group.goods} /> : null;
});

const CellSheet = observer(function CellSheet({ buyer, goods }: { buyer: Buyer; goods: Goods[] }) {
  const { goodsScreenUiStore: store, acceptScreenUiStore, acceptStorage, appStore } = useStore();
  const currentCell = goods[0]?.cell ?? 0;
  const [text, setText] = useState(String(currentCell || ''));
  useEffect(() => {
    if (currentCell) setText(String(currentCell));
  }, [currentCell]);
  const cell = Number(text);

  const buyerId = buyer.id;
  const close = useCallback(() => {
    if (String(store.selectedBayerId) === String(buyerId)) store.setSelectedBayerId(null);
  }, [store, buyerId]);
  // When the screen goes from under the sheet, the choice would open it again over the next buyer's goods.
  useEffect(() => close, [close]);

  async function update() {
    try {
      if (buyer.id && (await store.updateCell(buyer.id, goods, cell))) {
        if (acceptScreenUiStore.scannedGood?.buyer.isEqual(buyer.id)) acceptScreenUiStore.changeScannedGoodCell(cell);
        acceptStorage.updateCachedCells(buyer, cell, appStore.currentPickPointExternalId, goods);
      }
    } catch {
      // The response policy has said why; the sheet stays for another try.
      return;
    }
    close();
  }

  return (
    <AppModal
      isVisible
      onSwipeComplete={close}
      showSpinner={store.updatingCell}
      showKeyboardAvoiding
      titleBtn="ОБНОВИТЬ"
      disableBtn={!text || cell === currentCell}
      onPressBtn={update}
    >
      <Header>{buyer.name}</Header>
      <Description>Количество товаров: {goods.length}</Description>
      <FromItem label="Ячейка" style={globalsStyles.fillWidth}>
        <AppTextInput value={text} keyboardType="phone-pad" selectTextOnFocus onChangeText={(typed) => setText(onlyDigits(typed))} />
      </FromItem>
    </AppModal>
  );
});
