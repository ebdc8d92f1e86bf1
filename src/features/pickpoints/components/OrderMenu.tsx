import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { AppModal } from '@/Components/sheets/AppModal';
import { AppText } from '@/Components/text/AppText';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { useStore } from '@/stores/context';
import type { OrderListItem } from '../stores/listItems';

type Props = { isVisible: boolean; item: OrderListItem | null; onSwipeComplete: () => void };

export const OrderMenu = observer(function OrderMenu({ isVisible, item, onSwipeComplete }: Props) {
  const store = useStore().pickPointsUiStore;
  const isOpenQuestion = !store.currentOrderAccepted && !store.currentOrderDeleted;

  return (
    <AppModal
      isVisible={isVisible}
      onSwipeComplete={onSwipeComplete}
      style={styles.content}
      actions={<AppButton type="black" size="full" title="Назад" disabled={store.loading} onPress={onSwipeComplete} />}
    >
      <MsgAlert>
        <AppText>Неподтверждённые заявки автоматически удаляются через 17 дней после создания.</AppText>
        <AppText>Если вы не хотите, чтобы заявка была удалена автоматически, её необходимо подтвердить.</AppText>
      </MsgAlert>
      {isOpenQuestion && (
        <View>
          <AppText bold>Планируете ли вы открываться на данном адресе:</AppText>
          <AppText bold style={styles.address}>
            {item?.name}
          </AppText>
          <AppButton type="success" size="full" title="Да, буду открываться" onPress={() => store.tryConfirmOpening()} />
          <AppButton type="danger" size="full" title="Нет, удалить заявку" onPress={() => store.tryDeleteOrder()} />
        </View>
      )}
      <View style={styles.state}>
        <AppText bold>{store.currentOrderAccepted ? 'Заявка подтверждена' : 'Заявка не подтверждена'}</AppText>
        {store.currentOrderAccepted && <Checkbox checked circle readonly />}
      </View>
    </AppModal>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'stretch', gap: 20 },
  address: { marginTop: 4, marginBottom: 12 },
  state: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
