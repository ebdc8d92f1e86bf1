import { StyleSheet } from 'react-native';
import { colors } from '@/helpers/colors';
import { rem } from '../theme';
import { AppText, type AppTextProps } from './AppText';
import type { HeaderProps } from './Header';

export interface DescriptionProps extends AppTextProps {
  noMargin?: boolean;
  /** Only "first" has an effect. */
  level?: HeaderProps['level'];
}

export function Description({ noMargin, level, style, ...rest }: DescriptionProps) {
  return <AppText {...rest} style={[styles.text, !noMargin && styles.margin, level === 'first' && styles.first, style]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily: 'Roboto', fontSize: rem(1.6), lineHeight: rem(2.2), color: colors.gray },
  margin: { marginTop: 20 },
  first: { fontSize: rem(1.4), lineHeight: rem(1.8), color: colors.black },
});
