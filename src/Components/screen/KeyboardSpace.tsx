import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useInsets } from './useInsets';

/**
 * Ends a column that reaches down to the system's bar, and grows with the keyboard:
 * an edge-to-edge window does not shrink by itself, on Android either.
 */
export function KeyboardSpace() {
  const { bottom } = useInsets();
  // The library counts the keyboard's height upwards, below zero.
  const { height } = useReanimatedKeyboardAnimation();
  const style = useAnimatedStyle(() => ({ height: Math.max(-height.value - bottom, 0) }));
  return <Animated.View testID="keyboard-space" style={style} />;
}
