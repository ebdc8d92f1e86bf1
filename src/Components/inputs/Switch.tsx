import type { ReactNode } from 'react';
import {
  Switch as PlatformSwitch,
  type SwitchProps as PlatformSwitchProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/helpers/colors';
import { platformName } from '@/platform/os';
import { ChoiceLabel } from './ChoiceLabel';

export interface SwitchProps extends Pick<PlatformSwitchProps, 'disabled' | 'onValueChange' | 'onChange' | 'accessibilityLabel'> {
  checked?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const TRACK = { true: '#CDB9F0', false: '#bfbfbf' };
// A browser's switch has a colour of its own for the thumb while it is on.
const browserThumb = platformName === 'web' ? { activeThumbColor: colors.primary } : {};

export function Switch({ checked = false, children, style, ...rest }: SwitchProps) {
  return (
    <View style={[styles.row, rest.disabled && styles.disabled, style]}>
      <ChoiceLabel>{children}</ChoiceLabel>
      <PlatformSwitch
        accessibilityLabel={typeof children === 'string' ? children : undefined}
        {...rest}
        {...browserThumb}
        value={checked}
        thumbColor={checked ? colors.primary : colors.black}
        trackColor={TRACK}
        ios_backgroundColor={TRACK.false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 16, minHeight: 40 },
  disabled: { opacity: 0.5 },
});
