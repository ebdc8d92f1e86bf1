import { type ComponentType, useMemo } from 'react';
import { MODALS_CONTENT, type ModalEntry } from '@/helpers/modalQueue';
import { DrawingGuard } from '../screen/DrawingGuard';

export function ModalContent({ entry: { modalName, modalData } }: { entry: ModalEntry }) {
  const Content = useMemo(() => MODALS_CONTENT[modalName]?.() as ComponentType<object> | undefined, [modalName]);
  return <DrawingGuard>{Content && <Content {...modalData} />}</DrawingGuard>;
}
