import { StyleSheet } from 'react-native';
import { colors } from '@/helpers/colors';
import { rem } from '../theme';
import { AppText, type AppTextProps } from './AppText';

export interface HeaderProps extends AppTextProps {
  level?: keyof typeof levels;
}

export function Header({ level = 'first', style, ...rest }: HeaderProps) {
  return <AppText accessibilityRole="header" {...rest} style={[styles.header, levels[level], style]} />;
}

const styles = StyleSheet.create({
  // Each weight is a family of its own: `fontWeight` 500 would leave the regular face.
  header: { fontFamily: 'MontserratMedium', color: colors.black },
});

const levels = StyleSheet.create({
  zero: { fontSize: rem(2), lineHeight: rem(2.4) },
  first: { fontSize: rem(2), lineHeight: rem(2.4) },
  second: { fontSize: rem(1.6), lineHeight: rem(2.4), marginTop: 8 },
  thirdZero: { fontSize: rem(1.4), lineHeight: rem(2) },
  third: { fontSize: rem(1.2), lineHeight: rem(1.6) },
});
