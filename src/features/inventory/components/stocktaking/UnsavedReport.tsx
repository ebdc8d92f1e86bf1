import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { useStore } from '@/stores/context';

export const UnsavedReport = observer(function UnsavedReport() {
  const store = useStore().inventoryAuditUiStore;
  if (!store.hasUnsavedReport || store.loading) return null;
  return (
    <View style={styles.block}>
      <MsgAlert type="warn">Отчет об инвентаризации не сохранен. Сохраните его, не закрывая приложение.</MsgAlert>
      <AppButton type="secondary" size="full" title="Сохранить отчет" onPress={() => store.saveReport()} />
    </View>
  );
});

const styles = StyleSheet.create({ block: { gap: 8, padding: 16 } });
