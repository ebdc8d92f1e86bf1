import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { ListItem } from '@/Components/lists/ListItem';
import { colors } from '@/helpers/colors';
import type { Inventory } from '../../stores/Inventory';
import { Caret } from '../RowParts';

type Props = { item: Inventory; handleInventoryPress: (item: Inventory) => void };

export const InventoryItem = observer(function InventoryItem({ item, handleInventoryPress }: Props) {
  const isWaiting = !item.finished && !!item.lastCheckDate;
  const openState = isWaiting ? 'До удержания' : 'В процессе';
  return (
    <ListItem
      onPress={() => handleInventoryPress(item)}
      mainText={item.finished ? 'Завершена' : openState}
      mainTextStyle={isWaiting && styles.danger}
      topHint={`Создана ${item.formattedCreated}`}
      hint={item.finished ? `Завершена ${item.formattedFinished}` : 'Не завершена'}
      subHint={isWaiting && item.formattedLastCheckDate}
      subHintStyle={styles.danger}
      postfix={<Caret />}
    />
  );
});

const styles = StyleSheet.create({ danger: { color: colors.danger } });
