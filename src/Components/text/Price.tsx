import { StyleSheet } from 'react-native';
import { colors } from '@/helpers/colors';
import { formatNumber } from '@/helpers/format';
import { rem } from '../theme';
import { AppText } from './AppText';

const TINTS = { green: colors.success, red: colors.danger, black: colors.black, yellow: colors.yellow, blue: colors.blue };

export interface PriceProps {
  value: number;
  /** Zero is always grey. */
  activeColor?: keyof typeof TINTS;
  size?: 'big';
  prefix?: string;
  postfix?: string;
  withAdditionZero?: boolean;
}

export function Price({ value, activeColor, size, prefix = '', postfix = '', withAdditionZero = false }: PriceProps) {
  const color = value === 0 ? colors.gray : activeColor && TINTS[activeColor];
  return (
    <AppText
      style={[styles.price, size === 'big' && styles.big, { color }]}
    >{`${prefix}${formatNumber(value, withAdditionZero)} ${postfix}`}</AppText>
  );
}

const styles = StyleSheet.create({
  price: { fontFamily: 'MontserratBold', fontSize: rem(1.4) },
  big: { fontSize: rem(1.6) },
});
