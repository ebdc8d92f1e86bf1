import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export function IconLine({ icon, text }: { icon: ReactNode; text: string }) {
  return (
    <View style={styles.line}>
      <View style={styles.icon}>{icon}</View>
      <AppText selectable={false} style={styles.text}>
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, alignItems: 'center' },
  text: { flexShrink: 1, fontSize: rem(1.5), color: colors.black },
});
