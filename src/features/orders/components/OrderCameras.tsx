import { useEffect } from 'react';
import { VSForm } from '@/features/pickpoint-management/shared/VSForm';
import { useStore } from '@/stores/context';
import { openOrderCameras } from '../stores/orderCameras';
import { TitleForm } from './texts';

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
