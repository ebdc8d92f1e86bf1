import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { hitSlop } from '@/platform/hitSlop';
import { globalsStyles, rem } from '../theme';
import { AppText } from './AppText';

const FILLS = {
  primary: colors.primary,
  success: colors.success,
  warning: colors.warning,
  error: colors.danger,
  disabled: colors.gray,
  primaryInverse: colors.white,
};

export type BadgeStatus = keyof typeof FILLS;

export interface BadgeProps {
  value?: ReactNode;
  status?: BadgeStatus;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function Badge({ value, status, onPress, style, badgeStyle, textStyle }: BadgeProps) {
  const pill = [styles.pill, globalsStyles.centered, !value && styles.small, status && { backgroundColor: FILLS[status] }, badgeStyle];
  const content =
    typeof value === 'string' || typeof value === 'number' ? (
      <AppText selectable={false} style={[styles.text, status === 'primaryInverse' && styles.inverse, textStyle]}>
        {String(value)}
      </AppText>
    ) : (
      value
    );
  return (
    <View style={style}>
      {onPress ? (
        <TouchableOpacity accessibilityRole="button" {...hitSlop(12)} style={pill} onPress={onPress}>
          {content}
        </TouchableOpacity>
      ) : (
        <View style={pill}>{content}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    minWidth: 18,
    minHeight: 18,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 999,
  },
  small: { minWidth: 8, minHeight: 8, paddingHorizontal: 0 },
  text: { fontSize: rem(1), fontWeight: '700', color: colors.white },
  inverse: { color: colors.black },
});
