import type { ReactNode } from 'react';
import { Keyboard, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { platformName } from '@/platform/os';

/** A tap on its empty places hides the keyboard. */
export function KeyboardDismissArea({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  // A browser does that by itself, and there a click into a text field would reach the area and take the focus away again.
  if (platformName === 'web') return <View style={style}>{children}</View>;
  return (
    <Pressable accessible={false} onPress={Keyboard.dismiss} style={style}>
      {children}
    </Pressable>
  );
}
