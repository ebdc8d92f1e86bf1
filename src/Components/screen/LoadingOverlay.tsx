import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/helpers/colors';
import { AppText } from '../text/AppText';
import { globalsStyles } from '../theme';
import { Spinner } from './Spinner';

export interface LoadingOverlayProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  indicatorText?: string;
}

const takeTouch = () => true;

export function LoadingOverlay({ style, children, indicatorText }: LoadingOverlayProps) {
  return (
    <View style={[StyleSheet.absoluteFill, globalsStyles.centered, styles.overlay, style]} onStartShouldSetResponder={takeTouch}>
      <View style={[StyleSheet.absoluteFill, styles.veil]}>{children}</View>
      <Spinner size={40} />
      <AppText style={styles.text}>{indicatorText}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: { zIndex: 100000 },
  veil: { backgroundColor: 'rgba(245, 245, 245, 0.7)' },
  text: { marginTop: 16, paddingHorizontal: 24, fontSize: 18, color: colors.black, textAlign: 'center' },
});
