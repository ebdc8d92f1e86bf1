import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { reportFailure } from '@/helpers/reportFailure';
import { Spinner } from '../screen/Spinner';
import { AppText } from '../text/AppText';
import { globalsStyles, rem } from '../theme';

export interface FabButtonProps {
  onPress?: () => unknown;
  type?: 'primary' | 'secondary';
  position?: readonly ['top' | 'bottom', 'left' | 'right' | 'center'];
  text?: string;
  icon?: ImageSourcePropType;
  svgIcon?: ReactNode;
  iconType?: 'png' | 'svg';
  disabled?: boolean;
  shadow?: boolean;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What the button does, when it shows no text. */
  accessibilityLabel?: string;
}

export function FabButton(props: FabButtonProps) {
  const { type = 'primary', position, text, icon, iconType = 'png', disabled } = props;
  const picture = iconType === 'png' && icon ? <Image source={icon} style={styles.icon} /> : props.svgIcon;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel ?? text}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={() => Promise.resolve(props.onPress?.()).catch(reportFailure)}
      style={[
        styles.button,
        styles[type],
        position && [styles.floating, edges[position[0]], edges[position[1]]],
        props.shadow && styles.shadow,
        disabled && styles.disabled,
        props.style,
      ]}
    >
      {props.loading ? (
        <Spinner size={24} white={type !== 'secondary'} />
      ) : (
        <>
          <AppText white selectable={false} style={styles.text}>
            {text}
          </AppText>
          {picture && <View style={[styles.icon, globalsStyles.centered]}>{picture}</View>}
        </>
      )}
    </TouchableOpacity>
  );
}

const EDGE = 40;

const edges = StyleSheet.create({
  top: { top: EDGE },
  bottom: { bottom: EDGE },
  left: { left: EDGE },
  right: { right: EDGE },
  center: { alignSelf: 'center' },
});

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minWidth: 56,
    height: 56,
    paddingHorizontal: 16,
    borderRadius: 28,
  },
  primary: { backgroundColor: colors.primary },
  secondary: { backgroundColor: colors.white },
  disabled: { backgroundColor: colors.grayLight },
  floating: { position: 'absolute', zIndex: 1 },
  shadow: { boxShadow: '0 4px 12px rgba(0, 0, 0, 0.24)' },
  text: { fontSize: rem(1.3), fontWeight: '600' },
  icon: { width: 24, height: 24 },
});
