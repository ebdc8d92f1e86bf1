import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '@/UIKit/AppText';
import { borderRadius } from '@/UIKit/borderRadius';
import { colors } from '@/UIKit/colors';

interface Props {
  tabs: readonly { id: number; title: string }[];
  onPress(id: number): void;
  defaultTab?: number;
}

export function TabSwitcherWrapper({ tabs, onPress, defaultTab = 0 }: Props) {
  const [activeId, setActiveId] = useState(defaultTab);
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(({ id, title }) => (
        <Pressable
          key={id}
          role="tab"
          aria-selected={id === activeId}
          style={[styles.tab, id === activeId && styles.active]}
          onPress={() => {
            setActiveId(id);
            onPress(id);
          }}
        >
          <AppText fontWeight={500} selectable={false} style={styles.title}>
            {title}
          </AppText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: 3, borderRadius: borderRadius.BRx3, backgroundColor: colors.pageSurfaceDark },
  tab: { flex: 1, minHeight: 40, justifyContent: 'center', paddingHorizontal: 8, borderRadius: borderRadius.BRx3 - 3 },
  active: { backgroundColor: colors.button.tertiary.bgDefault },
  title: { textAlign: 'center' },
});
