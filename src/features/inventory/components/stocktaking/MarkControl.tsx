import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { AppText } from '@/Components/text/AppText';
import { showAlert } from '@/platform/alert';
import { useStore } from '@/stores/context';
import { GoodType } from '../../stores/InventoryAuditStore';

/** Begins with a Latin C. */
const TITLE = 'Cоздать отметку';

export const MarkControl = observer(function MarkControl() {
  const store = useStore().inventoryAuditUiStore;
  if (store.selectedGoods?.mark)
    return (
      <AppText bold style={styles.marked}>
        Есть отметка о Браке/Подмене
      </AppText>
    );

  const ask = () =>
    showAlert(
      TITLE,
      'Можно отметить товар как Брак или Подмену',
      [
        { text: 'Отмена', style: 'cancel' },
        { text: 'Брак', onPress: () => store.markAsDefectOrReplace(GoodType.defect) },
        { text: 'Подмена', onPress: () => store.markAsDefectOrReplace(GoodType.replacement) },
      ],
      { cancelable: true },
    );
  return <AppButton type="danger" size="full" title={TITLE} onPress={ask} />;
});

const styles = StyleSheet.create({ marked: { textAlign: 'center' } });
