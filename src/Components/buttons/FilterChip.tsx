import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/helpers/colors';
import { CrossIcon } from '../icons';
import { AppText } from '../text/AppText';
import { rem } from '../theme';

interface FilterChipProps {
  title: string;
  /** Fills the chip with the primary colour. */
  isActive: boolean;
  onPress(): void;
  /** A cross at the end of an active chip, and its name for a screen reader. */
  clear?: { label: string; onPress(): void };
}

/** Names one filter of a list, and opens its choice. */
export function FilterChip({ title, isActive, onPress, clear }: FilterChipProps) {
  return (
    <View style={[styles.chip, isActive && styles.active]}>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
        <AppText selectable={false} style={[styles.title, isActive && styles.activeTitle]}>
          {title}
        </AppText>
      </Pressable>
      {isActive && clear && (
        <Pressable accessibilityRole="button" accessibilityLabel={clear.label} onPress={clear.onPress} style={styles.clear}>
          <CrossIcon size={16} color={colors.white} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', borderRadius: 20, backgroundColor: '#F6F6F9' },
  active: { backgroundColor: colors.primary },
  button: { paddingHorizontal: 14, paddingVertical: 10 },
  title: { fontSize: rem(1.4), color: '#242429' },
  activeTitle: { color: colors.white },
  clear: { justifyContent: 'center', paddingRight: 14 },
});
