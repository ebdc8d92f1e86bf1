import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { rem } from '../theme';
import { AppText } from './AppText';

export interface HintProps {
  hint?: ReactNode;
  hintColor?: string;
  style?: StyleProp<TextStyle>;
}

export function Hint({ hint, hintColor = colors.gray, style }: HintProps): ReactNode {
  if (typeof hint !== 'string' && typeof hint !== 'number') return hint;
  // Android gives a touch on a selectable text to the text, not to the row around it.
  return (
    <AppText selectable={false} style={[styles.hint, { color: hintColor }, style]}>
      {String(hint)}
    </AppText>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: 2, fontSize: rem(1.2), lineHeight: rem(1.6) },
});
