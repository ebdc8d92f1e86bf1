import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface TabPaneProps<Key = string | number> {
  itemKey: Key;
  tab?: ReactNode;
  badge?: ReactNode;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Its other inputs describe the header, which `Tabs` draws. */
export function TabPane({ style, children }: TabPaneProps) {
  return <View style={[styles.pane, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  pane: { flex: 1 },
});
