import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { BrandedStatus } from '@/helpers/BrandedStatus';
import { colors, hexToRgb } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { Badge } from '../text/Badge';
import { FitText } from '../text/FitText';
import { Hint } from '../text/Hint';
import { globalsStyles, rem } from '../theme';
import { generateColor } from './avatarRules';

export interface AvatarProps {
  text: string;
  avatar?: string;
  badgeChildren?: ReactNode;
  branded?: BrandedStatus;
  BeforeTextContent?: ReactNode;
  textColor?: string;
  numberOfLinesText?: number;
  hint?: ReactNode;
  actions?: ReactNode;
  onPress?: () => void;
  activeOpacity?: number;
  onPressBadge?: () => void;
  /** What a press on the marker does. */
  badgeAccessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  styleContent?: StyleProp<ViewStyle>;
  styleTextContainer?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  styleBadge?: StyleProp<ViewStyle>;
  styleBadgeText?: StyleProp<TextStyle>;
  styleBranded?: StyleProp<ViewStyle>;
}

export function Avatar(props: AvatarProps) {
  const { onPress, actions, textColor = colors.black, activeOpacity = 0.6 } = props;
  const Title = actions ? FitText : AppText;
  // The whole row takes the press, but only its text is announced as the button: a button may not hold the marker's and the actions'.
  return (
    <TouchableOpacity
      accessible={false}
      focusable={false}
      activeOpacity={onPress ? activeOpacity : 1}
      onPress={onPress}
      style={[styles.row, props.style]}
    >
      <Marker {...props} />
      <View style={[styles.content, props.styleContent]}>
        <View accessible accessibilityRole={onPress && 'button'} style={styles.texts}>
          <View style={[styles.textBlock, props.styleTextContainer]}>
            <Title selectable={false} numberOfLines={props.numberOfLinesText} style={[styles.text, { color: textColor }, props.styleText]}>
              {props.BeforeTextContent}
              {props.text}
            </Title>
          </View>
          <Hint hint={props.hint} />
        </View>
        {actions}
      </View>
    </TouchableOpacity>
  );
}

Avatar.Hint = Hint;

function Marker({ text, avatar, branded = BrandedStatus.nonBranded, onPressBadge, ...props }: AvatarProps) {
  const fill = generateColor(text);
  const circle = StyleSheet.flatten<ViewStyle>([styles.marker, globalsStyles.centered, { backgroundColor: fill }, props.styleBadge]);
  const inside = (
    <>
      {props.badgeChildren}
      <FitText
        allowFontScaling={false}
        numberOfLines={1}
        selectable={false}
        style={[styles.letters, isPale(circle.backgroundColor) && styles.darkLetters, props.styleBadgeText]}
      >
        {avatar?.toUpperCase()}
      </FitText>
    </>
  );
  return (
    <View>
      {onPressBadge ? (
        <Pressable accessibilityRole="button" accessibilityLabel={props.badgeAccessibilityLabel} style={circle} onPress={onPressBadge}>
          {inside}
        </Pressable>
      ) : (
        <View style={circle}>{inside}</View>
      )}
      {branded !== BrandedStatus.nonBranded && (
        <Badge
          value="ZL"
          status={branded === BrandedStatus.branded ? 'primary' : 'disabled'}
          style={[styles.branded, props.styleBranded]}
        />
      )}
    </View>
  );
}

/** The fill comes from a hash and may be too light for white letters. */
function isPale(color: unknown): boolean {
  const rgb = hexToRgb(String(color));
  return rgb !== null && rgb.r * 0.299 + rgb.g * 0.587 + rgb.b * 0.114 > 140;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, outlineStyle: 'solid', outlineWidth: 0 },
  marker: { width: 48, height: 48, borderRadius: 24, overflow: 'hidden' },
  letters: { maxWidth: '88%', fontSize: rem(1.6), fontWeight: '700', color: colors.white },
  darkLetters: { color: colors.black },
  branded: { position: 'absolute', right: -6, bottom: -3, pointerEvents: 'none' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1 },
  textBlock: { maxHeight: 80, overflow: 'hidden' },
  text: { fontSize: rem(1.6) },
});
