import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { MsgAlert } from './MsgAlert';

/** A blue note between the rows of a form. */
export function Notice({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <MsgAlert type="blue" highlight style={styles.notice}>
      {!!title && <AppText bold>{title}</AppText>}
      {children}
    </MsgAlert>
  );
}

const styles = StyleSheet.create({ notice: { marginTop: 16 } });
