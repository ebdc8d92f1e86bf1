import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MODALS_CONTENT, useCustomModalStore } from '@/helpers/modalQueue';

export function CustomModalWrapper({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.area}>
      {children}
      <HeadOfQueue />
    </View>
  );
}

// The sheets bring the animation and gesture libraries with them, which the first screen can do without.
const bottomSheet = () => (require('./CustomModalBottomSheet') as typeof import('./CustomModalBottomSheet')).CustomModalBottomSheet;
const centerSheet = () => (require('./CustomModalCenterSheet') as typeof import('./CustomModalCenterSheet')).CustomModalCenterSheet;

const HeadOfQueue = observer(function HeadOfQueue() {
  const { currentModal: entry, deleteModalFromQueue } = useCustomModalStore();
  const nameWithoutContent = entry && !MODALS_CONTENT[entry.modalName] ? entry.modalName : undefined;

  useEffect(() => {
    // It could never be closed, and would block the queue.
    if (nameWithoutContent) deleteModalFromQueue(nameWithoutContent);
  }, [nameWithoutContent, deleteModalFromQueue]);

  if (!entry || nameWithoutContent) return null;
  const Sheet = entry.modalType === 'bottomSheet' ? bottomSheet() : centerSheet();
  return <Sheet key={entry.id} entry={entry} />;
});

const styles = StyleSheet.create({ area: { flex: 1 } });
