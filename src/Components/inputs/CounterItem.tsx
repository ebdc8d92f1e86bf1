import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type ColorName, colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { rem } from '../theme';

export function CounterItem({ children, color = 'black' }: { children?: ReactNode; color?: ColorName }) {
  return (
    <AppText bold selectable={false} style={[styles.text, { color: colors[color] }]}>
      {typeof children === 'number' ? String(children) : children}
    </AppText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: rem(1.2), opacity: 0.8 },
});
