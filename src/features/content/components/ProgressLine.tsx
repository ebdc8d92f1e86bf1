import { Animated, StyleSheet, View } from 'react-native';

type Props = {
  /** From 0 to 1. */
  share: number | Animated.Value | Animated.AnimatedInterpolation<number>;
  color: string;
};

/** One of the lines that stand side by side above pages which turn by themselves. */
export function ProgressLine({ share, color }: Props) {
  return (
    <View style={styles.line}>
      <View style={[StyleSheet.absoluteFill, styles.track, { backgroundColor: color }]} />
      <Animated.View style={[styles.fill, { backgroundColor: color, transform: [{ scaleX: share }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  track: { opacity: 0.25 },
  fill: { flex: 1, transformOrigin: 'left' },
});
