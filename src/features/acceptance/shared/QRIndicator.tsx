import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { globalsStyles } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import { isIOS, platformName } from '@/platform/os';

const SIDE = 258;
const BRACKETS = [
  'M4 43V24A20 20 0 0 1 24 4H43',
  'M215 4H234A20 20 0 0 1 254 24V43',
  'M254 215V234A20 20 0 0 1 234 254H215',
  'M43 254H24A20 20 0 0 1 4 234V215',
].join('');
const STEP_MS = 500;
const LARGEST = 1.05;
const inBrowser = platformName === 'web';

export function QRIndicator() {
  const pulse = usePulse();
  return (
    <View style={[StyleSheet.absoluteFill, globalsStyles.centered, styles.untouchable]}>
      <Animated.View style={[pulse, isIOS && styles.shadow]}>
        <Svg width={SIDE} height={SIDE}>
          <Path d={BRACKETS} fill="none" stroke={colors.white} strokeWidth={8} strokeLinecap="round" />
        </Svg>
      </Animated.View>
    </View>
  );
}

/** In a browser the script is busy decoding, so a CSS animation runs the pulse there. */
function usePulse() {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (inBrowser) return;
    const step = (toValue: number, easing: (time: number) => number) =>
      Animated.timing(scale, { toValue, easing, duration: STEP_MS, useNativeDriver: true, isInteraction: false });
    const loop = Animated.loop(Animated.sequence([step(1, Easing.in(Easing.quad)), step(LARGEST, Easing.out(Easing.quad))]), {
      resetBeforeIteration: false,
    });
    loop.start();
    return () => loop.stop();
  }, [scale]);
  return inBrowser ? styles.cssPulse : { transform: [{ scale }] };
}

const cssPulse: object = {
  animationKeyframes: [{ from: { transform: 'scale(1)' }, to: { transform: `scale(${LARGEST})` } }],
  animationDuration: `${STEP_MS}ms`,
  animationTimingFunction: 'ease-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  shadow: { shadowColor: '#000', shadowOffset: { width: 0, height: 1 }, shadowOpacity: 0.22, shadowRadius: 2.22 },
  cssPulse,
});
