import { useEffect } from 'react';
import { TitleForm } from '@/Components/text/TitleForm';
import { VSForm } from '@/features/pickpoint-management/shared/VSForm';
import { useStore } from '@/stores/context';
import { openOrderCameras } from '../stores/orderCameras';

export function OrderCameras({ orderId }: { orderId: number }) {
  const root = useStore();
  useEffect(() => openOrderCameras(root, orderId), [root, orderId]);
  return (
    <>
      <TitleForm>Видеонаблюдение</TitleForm>
      <VSForm uiStore={root.vsUiStore} />
    </>
  );
}
