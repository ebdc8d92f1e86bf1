import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { FitText } from '../text/FitText';
import { rem } from '../theme';

export interface TabProps {
  children?: ReactNode;
  selected?: boolean;
  onPress?: () => void;
  badge?: ReactNode;
  disabled?: boolean;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  invertStyle?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Tab({ children, selected = false, onPress, badge, disabled, numberOfLines = 1, textStyle, invertStyle, style }: TabProps) {
  const look = LOOKS[invertStyle ? 'inverted' : 'plain'];
  const { text, underline } = selected ? look.selected : look.other;
  const opacity = selected ? 1 : disabled ? 0.4 : 0.8;
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={selected}
      activeOpacity={0.85}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tab, selected && styles.selected, { backgroundColor: look.background, borderBottomColor: underline }, style]}
    >
      <FitText bold selectable={false} numberOfLines={numberOfLines} style={[styles.text, textStyle, { color: text, opacity }]}>
        {children}
      </FitText>
      {badge}
    </TouchableOpacity>
  );
}

const LOOKS = {
  plain: {
    background: colors.primary,
    selected: { text: colors.white, underline: colors.white },
    other: { text: colors.white, underline: colors.primary },
  },
  inverted: {
    background: colors.white,
    selected: { text: colors.primary, underline: colors.primary },
    other: { text: colors.black, underline: colors.gray },
  },
};

const styles = StyleSheet.create({
  tab: { flexGrow: 1, justifyContent: 'center', gap: 2, minHeight: 48, paddingHorizontal: 12, paddingVertical: 8, borderBottomWidth: 1 },
  selected: { paddingBottom: 7, borderBottomWidth: 2 },
  text: { fontSize: rem(1.4), textAlign: 'center' },
});
