import { useCallback, useEffect } from 'react';
import { Pressable, View } from 'react-native';
import { MODALS_STATUS, type ModalEntry, useCustomModalStore } from '@/helpers/modalQueue';
import { nameDialog } from '@/platform/dialogName';
import { useInsets } from '../screen/useInsets';
import { ModalContent } from './ModalContent';
import { BACKDROP_LABEL, sheetStyles, useUsableHeight } from './sheetLayout';

export function CustomModalBottomSheetWithoutAnimation({ entry }: { entry: ModalEntry }) {
  const { id, modalName, modalStatus, onClose } = entry;
  const store = useCustomModalStore();
  const height = useUsableHeight() * 0.75;
  const { bottom } = useInsets();

  const close = useCallback(() => {
    if (store.currentModal?.id !== id) return;
    store.setShowNextModal(true);
    store.deleteModalFromQueue(modalName);
    onClose?.();
  }, [store, id, modalName, onClose]);

  useEffect(() => {
    if (modalStatus === MODALS_STATUS.TO_CLOSE) close();
    else store.setShowNextModal(false);
  }, [store, modalStatus, close]);

  return (
    <View style={sheetStyles.layer} accessibilityViewIsModal>
      <View style={sheetStyles.dimming} />
      <Pressable accessibilityRole="button" accessibilityLabel={BACKDROP_LABEL} onPress={close} style={sheetStyles.fill} />
      <View ref={nameDialog} role="dialog" style={[sheetStyles.bottomSheet, { height, paddingBottom: bottom }]}>
        <ModalContent entry={entry} />
      </View>
    </View>
  );
}
