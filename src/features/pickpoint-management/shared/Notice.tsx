import { StyleSheet } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { MsgAlert } from '@/Components/text/MsgAlert';

/** The blue note between the fields of a form. */
export function Notice({ title, children }: { title?: string; children: string }) {
  return (
    <MsgAlert type="blue" highlight style={styles.notice}>
      <AppText bold>{title}</AppText>
      {children}
    </MsgAlert>
  );
}

const styles = StyleSheet.create({ notice: { marginTop: 16 } });
