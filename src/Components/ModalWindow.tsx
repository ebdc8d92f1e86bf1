import { useEffect, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';

let openWindows = 0;

export const isWindowOpen = () => openWindows > 0;

/** A transparent modal window, mounted anew for each opening: in a browser such windows lie in the order of their mounting. */
export function ModalWindow({ visible = false, ...rest }: ModalProps) {
  const [last, setLast] = useState({ visible, openings: visible ? 1 : 0 });
  if (last.visible !== visible) setLast({ visible, openings: last.openings + (visible ? 1 : 0) });

  useEffect(() => {
    if (!visible) return;
    openWindows++;
    return () => void openWindows--;
  }, [visible]);

  if (last.openings === 0) return null;
  return <Modal key={last.openings} transparent statusBarTranslucent navigationBarTranslucent visible={visible} {...rest} />;
}
