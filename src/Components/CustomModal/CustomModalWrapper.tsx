import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MODALS_CONTENT, useCustomModalStore } from '@/helpers/modalQueue';
import type { Sheets } from './sheets';

/** The sheets are handed in, because a browser fetches them after its first screen. */
export function CustomModalWrapper({ sheets, children }: { sheets: Sheets | undefined; children?: ReactNode }) {
  return (
    <View style={styles.area}>
      {children}
      {sheets && <HeadOfQueue sheets={sheets} />}
    </View>
  );
}

const HeadOfQueue = observer(function HeadOfQueue({ sheets }: { sheets: Sheets }) {
  const { currentModal: entry, deleteModalFromQueue } = useCustomModalStore();
  const nameWithoutContent = entry && !MODALS_CONTENT[entry.modalName] ? entry.modalName : undefined;

  useEffect(() => {
    // It could never be closed, and would block the queue.
    if (nameWithoutContent) deleteModalFromQueue(nameWithoutContent);
  }, [nameWithoutContent, deleteModalFromQueue]);

  if (!entry || nameWithoutContent) return null;
  const Sheet = entry.modalType === 'bottomSheet' ? sheets.bottom() : sheets.center();
  return <Sheet key={entry.id} entry={entry} />;
});

const styles = StyleSheet.create({ area: { flex: 1 } });
