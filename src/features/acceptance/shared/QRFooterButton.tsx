import { BlurView } from 'expo-blur';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CrossIcon, FlashlightIcon, PencilIcon } from '@/Components/icons';
import { globalsStyles } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { hapticImpact } from '@/platform/haptics';
import { hitSlop } from '@/platform/hitSlop';

const ICONS = {
  'ios-flashlight': { Icon: FlashlightIcon, label: 'Фонарик' },
  'ios-close': { Icon: CrossIcon, label: 'Закрыть сканер' },
  'ios-create': { Icon: PencilIcon, label: 'Ввести код вручную' },
};

export interface QRFooterButtonProps {
  iconName: keyof typeof ICONS;
  iconSize?: number;
  isActive?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function QRFooterButton({ iconName, iconSize = 36, isActive = false, disabled, onPress, style }: QRFooterButtonProps) {
  const { Icon, label } = ICONS[iconName];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ selected: isActive }}
      aria-pressed={iconName === 'ios-flashlight' ? isActive : undefined}
      disabled={disabled ?? !onPress}
      {...hitSlop(40)}
      onPressIn={hapticImpact}
      onPress={() => {
        onPress?.();
        hapticImpact();
      }}
      style={[style, disabled && styles.disabled]}
    >
      <BlurView intensity={100} tint={isActive ? 'default' : 'dark'} style={[globalsStyles.centered, styles.disc]}>
        <Icon size={iconSize} color={isActive ? colors.primary : colors.white} />
      </BlurView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: { width: 64, height: 64, borderRadius: 32, overflow: 'hidden' },
  disabled: { opacity: 0.5 },
});
