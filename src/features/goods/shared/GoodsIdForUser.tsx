import { StyleSheet } from 'react-native';
import { AppText, type AppTextProps } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';

export interface GoodsIdForUserProps extends Omit<AppTextProps, 'children'> {
  children?: string | number | null;
  fontSize?: number;
  fourLettersColor?: string;
}

/** A code with its last four characters set off: staff tell goods apart by them. */
export function GoodsIdForUser({ children, style, fontSize, fourLettersColor = '#7b61ff', ...rest }: GoodsIdForUserProps) {
  const code = String(children ?? '').replace(/\s/g, '');
  if (!code) return null;
  return (
    <AppText {...rest} style={[styles.head, style, !!fontSize && { fontSize }]}>
      {code.slice(0, -4)}
      <AppText bold selectable={rest.selectable} style={{ color: fourLettersColor, fontSize: fontSize ? fontSize + 2 : rem(1.6) }}>
        {code.slice(-4)}
      </AppText>
    </AppText>
  );
}

const styles = StyleSheet.create({ head: { fontSize: rem(1.3), color: colors.black } });
