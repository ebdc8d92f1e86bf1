import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

const MARGIN_ABOVE_KEYBOARD = 120;
const MARGIN_ABOVE_BAR = 24;

/** Keeps the focused field above the keyboard and the bar that stands on it. Needs the library's `KeyboardProvider` at the root. */
export function KeyboardScrollView({ barHeight = 0, ref, ...props }: ScrollViewProps & { barHeight?: number; ref?: Ref<ScrollView> }) {
  return (
    <KeyboardAwareScrollView
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={Math.max(MARGIN_ABOVE_KEYBOARD, barHeight + MARGIN_ABOVE_BAR)}
      {...props}
    />
  );
}
