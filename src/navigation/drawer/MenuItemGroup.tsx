import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { IconChevronRight } from '@/Components/icons';
import { AppText } from '@/Components/text/AppText';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { MenuCount, MenuItem } from './MenuItem';
import type { MenuGroup } from './menuCatalogue';

export function MenuItemGroup({ name, count, rows }: MenuGroup) {
  const [expanded, setExpanded] = useState(false);

  return (
    <View style={[styles.group, expanded && styles.expanded]}>
      <Pressable
        accessibilityRole="button"
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={({ pressed }) => [styles.titleRow, pressed && styles.pressed]}
      >
        <AppText primary bold selectable={false} style={styles.title}>
          {name}
        </AppText>
        <MenuCount count={count} />
        <Image source={IconChevronRight} tintColor={colors.grayMute} style={[styles.chevron, expanded ? styles.up : styles.down]} />
      </Pressable>
      {expanded && (
        <View accessibilityRole="menu">
          {rows.map((row) => (
            <MenuItem key={row.text} {...row} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { borderBottomWidth: 1, borderBottomColor: colors.gallery },
  expanded: { paddingBottom: 8 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 54, paddingLeft: 20, paddingRight: 14 },
  pressed: { backgroundColor: colors.primaryMute },
  title: { flexShrink: 1, fontSize: rem(1.25), letterSpacing: 0.6, textTransform: 'uppercase' },
  chevron: { width: 20, height: 20, marginLeft: 'auto' },
  down: { transform: [{ rotate: '90deg' }] },
  up: { transform: [{ rotate: '-90deg' }] },
});
