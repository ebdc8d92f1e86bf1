import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { globalsStyles, rem } from '../theme';
import { type PressHandler, useButtonDisable } from './useButtonDisable';

export interface AppButton2Props {
  type?: 'flat' | 'stroked';
  color?: 'primary' | 'accent' | 'success' | 'danger' | 'blue' | 'orange' | 'white' | 'black';
  /** Anything but "stretch" sets no width. */
  geometry?: string;
  disabled?: boolean;
  children?: ReactNode;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: PressHandler;
}

export function AppButton2({
  type = 'flat',
  color = 'primary',
  geometry = 'stretch',
  disabled,
  children,
  icon,
  style,
  onPress,
}: AppButton2Props) {
  const [refuses, press] = useButtonDisable(onPress, disabled);
  const tint = colors[color === 'accent' ? 'black' : color];
  const flat = type === 'flat';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={refuses}
      onPress={press}
      style={[
        styles.button,
        style,
        geometry === 'stretch' && globalsStyles.fillWidth,
        { backgroundColor: flat ? tint : colors.white, borderColor: tint },
        disabled && styles.disabled,
      ]}
    >
      {icon}
      <AppText selectable={false} style={[styles.label, { color: flat ? colors.white : tint }]}>
        {children}
      </AppText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 16,
  },
  disabled: { backgroundColor: colors.disabled, borderColor: colors.disabled },
  label: { flexShrink: 1, fontSize: rem(1.6), fontWeight: '600', textAlign: 'center' },
});
