import type { ReactNode } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconChevronRightW } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import type { ScreenName } from '../screens';
import { useMenuItemPress } from './useMenuItemPress';

type Props = {
  screen: ScreenName;
  beforeHeader?: string;
  header: string;
  subHeader?: string;
  ratingBadge?: ReactNode;
  afterAddon?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function HeaderMenuItem({ screen, beforeHeader, header, subHeader, ratingBadge, afterAddon, style }: Props) {
  const press = useMenuItemPress({ screen });

  return (
    <View accessibilityRole="menu">
      <Pressable accessibilityRole="menuitem" onPress={press} style={({ pressed }) => [headerRow, pressed && styles.pressed, style]}>
        <View style={styles.texts}>
          <View style={styles.firstLine}>
            <AppText selectable={false} style={styles.beforeHeader}>
              {beforeHeader}
            </AppText>
            {beforeHeader && ratingBadge ? <View style={styles.dot} /> : null}
            {ratingBadge && <View style={styles.rating}>{ratingBadge}</View>}
          </View>
          <AppText white bold selectable={false} numberOfLines={1} style={styles.header}>
            {header}
          </AppText>
          <AppText selectable={false} style={styles.subHeader}>
            {subHeader}
          </AppText>
        </View>
        {afterAddon}
      </Pressable>
    </View>
  );
}

export const RowChevron = () => <Image source={IconChevronRightW} resizeMode="contain" style={styles.chevron} />;

export const headerRow: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 56,
  paddingVertical: 12,
  paddingLeft: 20,
  paddingRight: 14,
  borderTopWidth: 1,
  borderTopColor: 'rgba(255, 255, 255, 0.16)',
  backgroundColor: colors.primary,
};

const styles = StyleSheet.create({
  pressed: { backgroundColor: colors.primaryDark },
  texts: { flex: 1 },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  beforeHeader: { fontSize: rem(1.2), lineHeight: rem(2), fontStyle: 'italic', color: colors.whiteTransparent },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: colors.whiteTransparent },
  rating: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 12, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  header: { fontSize: rem(1.5), lineHeight: rem(2.4) },
  subHeader: { fontSize: rem(1.3), lineHeight: rem(2), color: colors.whiteTransparent },
  chevron: { width: 20, height: 20 },
});
