import { Animated, Easing } from 'react-native';
import { platformName } from '@/platform/os';

/** Moves the value evenly, off the script thread where there is one. */
export const glide = (value: Animated.Value, toValue: number, duration: number, easing = Easing.linear) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: platformName !== 'web', isInteraction: false });
