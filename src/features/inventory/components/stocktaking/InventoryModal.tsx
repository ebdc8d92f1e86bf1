import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { LongList } from '@/Components/lists/LongList';
import { AppModal } from '@/Components/sheets/AppModal';
import { Description } from '@/Components/text/Description';
import { useStore } from '@/stores/context';
import { InventoryGoodsItem } from './InventoryGoodsItem';

/** The goods that a finish has left unscanned. Two screens hold this sheet, and the one in front shows it. */
export const InventoryModal = observer(function InventoryModal() {
  const store = useStore().inventoryUiStore;
  const close = () => store.setShowModal(false);
  return (
    <AppModal
      isVisible={store.showModal && store.failedGoods.length > 0}
      onSwipeComplete={close}
      propagateSwipe
      disableScroll
      hideFreeSpaceHeight
      noVerticalPadding
      header="У вас есть не отсканированные товары"
      actions={<AppButton type="danger" size="full" title="Понятно" onPress={close} />}
    >
      <Description>У вас есть 24 часа что бы отсканировать их, иначе товары спишутся с баланса</Description>
      <View style={styles.list}>
        <LongList
          data={store.failedGoods}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <InventoryGoodsItem item={item} />}
        />
      </View>
    </AppModal>
  );
});

const styles = StyleSheet.create({ list: { flex: 1, alignSelf: 'stretch', marginHorizontal: -16 } });
