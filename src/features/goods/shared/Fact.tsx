import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

interface Props {
  label: string;
  /** An empty one is drawn as a dash. */
  value?: string | null;
  italic?: boolean;
  valueStyle?: StyleProp<TextStyle>;
  /** Stand in place of the value. */
  children?: ReactNode;
}

/** A small grey label over its value. */
export function Fact({ label, value, italic, valueStyle, children }: Props) {
  return (
    <View style={styles.fact}>
      <AppText style={styles.label}>{label}</AppText>
      {children || <AppText style={[styles.value, italic && styles.italic, valueStyle]}>{value || '–'}</AppText>}
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexShrink: 1, gap: 2 },
  label: { fontSize: rem(1.1), color: colors.gray },
  value: { fontSize: rem(1.4), color: colors.black },
  italic: { fontStyle: 'italic' },
});
