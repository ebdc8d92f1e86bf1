import { Image, Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/Components/text/AppText';
import { Badge } from '@/Components/text/Badge';
import { globalsStyles, rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import type { MenuRow } from './menuCatalogue';
import { useMenuItemPress } from './useMenuItemPress';

export function MenuItem({ text, icon, svgIcon: SvgIcon, count, ...target }: MenuRow) {
  const press = useMenuItemPress(target);

  return (
    <Pressable accessibilityRole="menuitem" onPress={press} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      <View style={[styles.icon, globalsStyles.centered]}>
        {icon ? <Image source={icon} resizeMode="contain" style={styles.icon} /> : SvgIcon && <SvgIcon />}
      </View>
      <AppText selectable={false} style={styles.text}>
        {text}
      </AppText>
      <MenuCount count={count} />
    </Pressable>
  );
}

export function MenuCount({ count }: Pick<MenuRow, 'count'>) {
  return count ? <Badge value={count} status="primary" badgeStyle={styles.badge} textStyle={styles.count} /> : null;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 46,
    marginHorizontal: 8,
    paddingVertical: 6,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 10,
  },
  pressed: { backgroundColor: colors.primaryMute },
  icon: { width: 24, height: 24 },
  text: { flex: 1, fontSize: rem(1.4), color: colors.black },
  badge: { minWidth: 22, minHeight: 22, paddingHorizontal: 6, borderWidth: 0 },
  count: { fontSize: rem(1.1) },
});
