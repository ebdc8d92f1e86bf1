import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AccordionCloseIcon, AccordionOpenIcon } from '../icons';
import { AppText } from '../text/AppText';
import { rem } from '../theme';

export interface AccordionHeaderProps {
  prefix?: ReactNode;
  topTitle?: ReactNode;
  title?: ReactNode;
  subTitle?: ReactNode;
  addSubTitle?: ReactNode;
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Not pressable itself: `AccordionList` makes it so. */
export function AccordionHeader({ prefix, topTitle, title, subTitle, addSubTitle, isActive, style }: AccordionHeaderProps) {
  return (
    <View style={[styles.row, style]}>
      {prefix}
      <View style={styles.texts}>
        <AppText primary selectable={false} style={styles.small}>
          {topTitle}
        </AppText>
        <AppText primary selectable={false} style={styles.title}>
          {title}
        </AppText>
        <AppText selectable={false} style={styles.small}>
          {subTitle}
        </AppText>
        <AppText selectable={false} style={styles.small}>
          {addSubTitle}
        </AppText>
      </View>
      <Image source={isActive ? AccordionCloseIcon : AccordionOpenIcon} style={styles.mark} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.grayBorder,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: rem(1.6), lineHeight: rem(2.2), fontWeight: '500' },
  small: { fontSize: rem(1.2), lineHeight: rem(1.6), color: colors.gray },
  mark: { width: 24, height: 24 },
});
