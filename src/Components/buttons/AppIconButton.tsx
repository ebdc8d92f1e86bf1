import { type GestureResponderEvent, Image, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { hitSlop } from '@/platform/hitSlop';
import { IconEdit2, IconEditPrimary, IconOrderStatusFailure } from '../icons';
import { globalsStyles } from '../theme';

const PICTURES = {
  edit: { source: IconEdit2, label: 'Редактировать' },
  editPrimary: { source: IconEditPrimary, label: 'Редактировать' },
  failure: { source: IconOrderStatusFailure, label: 'Удалить' },
};

export interface AppIconButtonProps {
  icon?: keyof typeof PICTURES;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

export function AppIconButton({ icon, onPress, style, accessibilityLabel }: AppIconButtonProps) {
  const picture = icon && PICTURES[icon];
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? picture?.label}
      {...hitSlop(6)}
      onPress={onPress}
      style={[styles.square, globalsStyles.centered, style]}
    >
      {picture && <Image source={picture.source} style={styles.picture} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  square: { width: 36, height: 36, borderWidth: 1, borderColor: colors.gray, borderRadius: 8 },
  picture: { width: 24, height: 24 },
});
