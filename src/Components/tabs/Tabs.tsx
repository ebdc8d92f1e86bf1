import { Children, isValidElement, type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Tab, type TabProps } from './Tab';
import type { TabPaneProps } from './TabPane';

export interface TabsProps<Key> extends Pick<TabProps, 'invertStyle' | 'numberOfLines' | 'textStyle'> {
  children?: ReactNode;
  selectedKey: Key | null | undefined;
  onSelected?: (itemKey: Key) => void;
  scrollable?: boolean;
  destroyInactiveTabPane?: boolean;
  hideTabs?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Tabs<Key extends string | number>(props: TabsProps<Key>) {
  const { children, selectedKey, onSelected, scrollable = true, destroyInactiveTabPane = true, hideTabs, style, ...look } = props;
  const panes = Children.toArray(children).filter((child) => isValidElement<TabPaneProps<Key>>(child));

  const headers = panes.map(({ props: { itemKey, tab, badge, disabled } }) => (
    <Tab
      key={itemKey}
      {...look}
      selected={itemKey === selectedKey}
      badge={badge}
      disabled={disabled}
      style={!scrollable && styles.equalShare}
      onPress={() => onSelected?.(itemKey)}
    >
      {tab}
    </Tab>
  ));

  return (
    <View style={[styles.fill, style]}>
      <View accessibilityRole="tablist" style={[!scrollable && styles.row, hideTabs && styles.hidden]}>
        {scrollable ? (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.grow}
          >
            {headers}
          </ScrollView>
        ) : (
          headers
        )}
      </View>
      {panes.map((pane) => {
        const active = pane.props.itemKey === selectedKey;
        if (!active && destroyInactiveTabPane) return null;
        return (
          <View key={pane.props.itemKey} style={active ? styles.fill : styles.hidden}>
            {pane}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  row: { flexDirection: 'row' },
  equalShare: { flexBasis: 0, flexShrink: 1, paddingHorizontal: 4 },
  hidden: { display: 'none' },
});
