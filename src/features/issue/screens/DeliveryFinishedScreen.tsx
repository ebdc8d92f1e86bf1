import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { Spinner } from '@/Components/screen/Spinner';
import { GoodsItem } from '@/features/goods/shared/GoodsItem';
import { navigate } from '@/navigation/ref';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { GradeUserComponent } from '../components/rating/GradeUserComponent';

/** The button appears under the finger that has just pressed «Оплатить и выдать». */
const DOUBLE_TAP_MS = 600;

export const DeliveryFinishedScreen = observer(function DeliveryFinishedScreen() {
  const { giveGoodsUiStore: issue, gradeUsersScreenUiStore: form } = useStore();
  const [shownAt] = useState(() => performance.now());

  useEffect(() => {
    void issue.addClientToGradeList();
    return () => form.resetModalState();
  }, [issue, form]);

  const close = () => {
    if (performance.now() - shownAt < DOUBLE_TAP_MS) return;
    if (form.canGradeClient) void form.tryGradeUser();
    navigate(Screens.goods);
  };

  return (
    <BaseScreen
      header={issue.areAllGoodsSignBoard() ? 'Вывеска выдана успешно' : 'Передайте клиенту его заказы'}
      titleBtn={form.canGradeClient ? 'Оценить и закрыть' : 'Все выдано'}
      onPressBtn={close}
      afterContent={form.addClientToGradeListLoading && <Spinner absolute style={styles.spinner} />}
    >
      {issue.readyGoods.map((item) => (
        <GoodsItem key={item.storeId} needCell goods={item} />
      ))}
      {form.selectedGrade && (
        <View style={styles.form}>
          <GradeUserComponent />
        </View>
      )}
    </BaseScreen>
  );
});

const styles = StyleSheet.create({ spinner: { pointerEvents: 'none', backgroundColor: 'transparent' }, form: { marginTop: 24 } });
