import { type GestureResponderEvent, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { globalsStyles, rem } from '../theme';

export interface AppRadioButtonProps {
  label?: string;
  checked?: boolean;
  disabled?: boolean;
  bordered?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
}

export function AppRadioButton({ label, checked = false, disabled, bordered, onPress, style }: AppRadioButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={checked}
      activeOpacity={0.7}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, bordered && [styles.bordered, checked && styles.checked], style]}
    >
      <View style={[styles.ring, globalsStyles.centered, checked && styles.checked, disabled && styles.disabledRing]}>
        {checked && <View style={styles.dot} />}
      </View>
      <AppText selectable={false} style={[styles.label, disabled && styles.disabledLabel]}>
        {label}
      </AppText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 8 },
  bordered: { paddingVertical: 16, paddingHorizontal: 16, borderWidth: 1, borderColor: colors.grayLight, borderRadius: 12 },
  ring: { width: 20, height: 20, borderWidth: 2, borderColor: colors.gray, borderRadius: 10 },
  checked: { borderColor: colors.primary },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.primary },
  label: { flex: 1, fontSize: rem(1.6), color: colors.black },
  disabledRing: { borderColor: colors.disabled },
  disabledLabel: { color: colors.disabled },
});
