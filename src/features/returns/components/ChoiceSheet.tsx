import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

/** The content of a centred sheet that asks one question. The navigation that a button causes closes it. */
export function ChoiceSheet({ title, text, children }: { title: string; text: string; children: ReactNode }) {
  return (
    <View style={styles.sheet}>
      <AppText bold accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
      <AppText style={styles.text}>{text}</AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 10, paddingTop: 8 },
  title: { fontSize: rem(1.9), color: colors.black, textAlign: 'center' },
  text: { marginBottom: 8, fontSize: rem(1.5), lineHeight: rem(2.1), color: colors.gray, textAlign: 'center' },
});
