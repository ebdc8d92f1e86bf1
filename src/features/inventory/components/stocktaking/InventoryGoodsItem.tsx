import { observer } from 'mobx-react-lite';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { GoodsIdForUser } from '@/features/goods/shared/GoodsIdForUser';
import { GoodsItemDetails } from '@/features/goods/shared/GoodsItemDetails';
import { colors } from '@/helpers/colors';
import type { GoodsInventory } from '../../stores/GoodsInventory';
import { Leader } from '../RowParts';

export const InventoryGoodsItem = observer(function InventoryGoodsItem({ item }: { item: GoodsInventory }) {
  return (
    <View style={styles.row}>
      <GoodsIdForUser selectable={false}>{item.shkCode}</GoodsIdForUser>
      <Leader />
      <AppText selectable={false} style={styles.cell}>{`Ячейка ${item.cell ?? ''}`}</AppText>
    </View>
  );
});

export const InventoryAuditGoodsItem = memo(function InventoryAuditGoodsItem({ item }: { item: GoodsInventory }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setIsOpen(true)}>
        <InventoryGoodsItem item={item} />
      </Pressable>
      {isOpen && <GoodsItemDetails {...item.toJSON()} modalVisible setModalVisible={setIsOpen} />}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 48, paddingHorizontal: 16 },
  cell: { fontSize: rem(1.4), color: colors.gray },
});
