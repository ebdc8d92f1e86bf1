import { StyleSheet, View } from 'react-native';
import { HandingDots } from '@/Components/tabs/Dots';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export interface HistoryItemProps {
  /** Already formatted. */
  date?: string;
  status?: string;
  employeeName?: string;
  historyId?: number | string;
}

export function HistoryItem({ date, status, employeeName, historyId }: HistoryItemProps) {
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <AppText style={styles.small}>{date}</AppText>
        <AppText style={[styles.text, styles.status]}>{status}</AppText>
      </View>
      <HandingDots style={styles.leader} curtainStyle={styles.curtain} />
      <View style={styles.right}>
        {!!historyId && <AppText style={styles.small}>#{historyId}</AppText>}
        <AppText style={[styles.text, styles.name]}>{employeeName}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: 8 },
  left: { maxWidth: 170, gap: 2 },
  right: { flexShrink: 1, alignItems: 'flex-end', gap: 2 },
  leader: { minWidth: 16, marginRight: 4, marginBottom: 3 },
  curtain: { backgroundColor: colors.white },
  small: { fontSize: rem(1.1), color: colors.gray },
  text: { fontSize: rem(1.3), color: colors.black },
  status: { fontStyle: 'italic' },
  name: { textAlign: 'right' },
});
