import { type RouteProp, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useTryable } from '@/Components/buttons/useTryable';
import { pinLookUp } from '@/features/pickpoint-management/shared/mapPin';
import type { ParamList } from '@/navigation/route';
import { Screens } from '@/navigation/screens';
import { useStore } from '@/stores/context';
import { BaseOrderScreen } from '../components/BaseOrderScreen';
import { OperatorMessageRow } from '../components/form/fields';
import { OrderForm } from '../components/form/OrderForm';
import { OrderComments } from '../components/OrderComments';

export const EditOrderScreen = observer(function EditOrderScreen() {
  const { orderId } = useRoute<RouteProp<ParamList, typeof Screens.editOrder>>().params;
  const { editOrderUiStore: store, orderFormUiStore: form, vsUiStore } = useStore();
  const save = useTryable(() => store.save(), Screens.myPvz);
  // Kept here and not in the store, which may still serve a screen that is closing.
  const [loadedId, setLoadedId] = useState<number>();

  useEffect(() => {
    setLoadedId(orderId);
    return store.init(orderId);
  }, [store, orderId]);

  if (loadedId !== orderId) return null;
  const isBusy = store.loading || vsUiStore.loading;
  return (
    <BaseOrderScreen
      titleBtn="Обновить заявку"
      disableBtn={isBusy || pinLookUp.loading || store.isNoChanges}
      loading={isBusy || form.subsidyLoading}
      onPressBtn={save}
    >
      <OrderForm orderId={orderId} isVideoSecurityRequired={store.isVideoSecurityRequired} />
      <OrderComments />
      <OperatorMessageRow label="Сообщение оператору" placeholder="Введите текст..." />
    </BaseOrderScreen>
  );
});
