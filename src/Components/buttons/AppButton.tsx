import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { hitSlop } from '@/platform/hitSlop';
import { IconChevronLeft, IconChevronRight, IconInfo } from '../icons';
import { FitText } from '../text/FitText';
import { globalsStyles } from '../theme';
import { type PressHandler, useButtonDisable } from './useButtonDisable';

interface Look {
  background?: string;
  border?: string;
  title?: string;
}

const LOOKS = {
  primary: { background: colors.primary, title: colors.white },
  secondary: { background: colors.white, border: colors.primary, title: colors.primary },
  gray: { background: colors.gray, title: colors.white },
  black: { background: colors.black, title: colors.white },
  danger: { background: colors.danger, title: colors.white },
  warn: { background: colors.warning, title: colors.white },
  success: { background: colors.white, border: colors.success, title: colors.success },
  orange: { border: colors.orange, title: colors.orange },
  transparent: { background: 'rgba(255, 255, 255, 0.25)', border: colors.white, title: colors.white },
  backbutton: { title: colors.black },
  forwardbutton: {},
  questionButton: {},
} satisfies Record<string, Look>;

export type AppButtonType = keyof typeof LOOKS;

export interface AppButtonProps {
  onPress?: PressHandler;
  title?: string;
  type?: AppButtonType;
  /** Only "full" has an effect. */
  size?: 'full' | 'block' | 'sm';
  sizePx?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

export function AppButton({ onPress, title, type, size, sizePx = 24, disabled, style, accessibilityLabel }: AppButtonProps) {
  const [refuses, press] = useButtonDisable(onPress, disabled);
  const touch = { accessibilityRole: 'button', activeOpacity: 0.7, disabled: refuses, onPress: press } as const;

  if (type === 'questionButton') {
    return (
      <TouchableOpacity {...touch} accessibilityLabel={accessibilityLabel ?? 'Подсказка'} {...hitSlop(12)} style={style}>
        <Picture source={IconInfo} side={sizePx} />
      </TouchableOpacity>
    );
  }

  const look: Look = (type && LOOKS[type]) ?? {};
  const hasChevron = type === 'backbutton' || type === 'forwardbutton';
  return (
    <TouchableOpacity
      {...touch}
      accessibilityLabel={accessibilityLabel}
      style={[
        styles.button,
        { backgroundColor: look.background, borderColor: look.border ?? 'transparent' },
        size === 'full' && globalsStyles.fillWidth,
        disabled && styles.disabled,
        style,
      ]}
    >
      {hasChevron && <Picture source={type === 'backbutton' ? IconChevronLeft : undefined} side={sizePx} />}
      <FitText
        numberOfLines={1}
        selectable={false}
        style={[styles.title, type !== 'backbutton' && styles.capitals, { color: refuses ? colors.grayMute : look.title }]}
      >
        {title}
      </FitText>
      {hasChevron && <Picture source={type === 'forwardbutton' ? IconChevronRight : undefined} side={sizePx} />}
    </TouchableOpacity>
  );
}

function Picture({ source, side }: { source?: ImageSourcePropType; side: number }) {
  const square = { width: side, height: side };
  return source ? <Image source={source} style={square} /> : <View style={square} />;
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 50,
    maxWidth: '100%',
    marginVertical: 4,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
  disabled: { backgroundColor: colors.disabled, borderColor: colors.disabled },
  title: { flexGrow: 1, flexShrink: 1, fontFamily: 'MontserratBold', fontSize: 14, textAlign: 'center' },
  capitals: { textTransform: 'uppercase' },
});
