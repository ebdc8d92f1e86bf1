import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export function DivideLine({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <AppText bold accessibilityRole="header" style={styles.caption}>
        {text}
      </AppText>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  caption: { flexShrink: 1, fontSize: rem(1.2), color: colors.gray },
  line: { flex: 1, height: 1, backgroundColor: colors.grayBorder },
});
