import { type ComponentType, useMemo } from 'react';
import { MODALS_CONTENT, type ModalEntry } from '@/helpers/modalQueue';

export function ModalContent({ entry: { modalName, modalData } }: { entry: ModalEntry }) {
  const Content = useMemo(() => MODALS_CONTENT[modalName]?.() as ComponentType<object> | undefined, [modalName]);
  return Content ? <Content {...modalData} /> : null;
}
