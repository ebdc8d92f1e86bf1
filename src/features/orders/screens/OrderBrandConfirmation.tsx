import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FilesField } from '@/features/pickpoint-management/shared/FilesField';
import { useStore } from '@/stores/context';
import { BaseOrderScreen } from '../components/BaseOrderScreen';
import { OrderCameras } from '../components/OrderCameras';
import { ActivationSheet } from '../components/status/ActivationSheet';

/** Works on the order of the status screen beneath it. */
export const OrderBrandConfirmation = observer(function OrderBrandConfirmation() {
  const { orderStatusViewUiStore: store, vsUiStore } = useStore();
  const [isReady, setIsReady] = useState(false);
  const isBusy = store.loading || vsUiStore.loading;

  return (
    <BaseOrderScreen
      titleBtn="Следующий шаг"
      disableBtn={isBusy}
      loading={isBusy}
      onPressBtn={async () => setIsReady(await store.prepareActivation())}
    >
      <FilesField uiStore={store.photoList} isActivation />
      {store.order && store.isVideoSecurityRequired && <OrderCameras orderId={store.order.id} />}
      <ActivationSheet isVisible={isReady} onClose={() => setIsReady(false)} />
    </BaseOrderScreen>
  );
});
