import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

const MARGIN_ABOVE_KEYBOARD = 120;

/** Keeps the focused field above the keyboard. Needs the library's `KeyboardProvider` at the root. */
export function KeyboardScrollView(props: ScrollViewProps) {
  return <KeyboardAwareScrollView bottomOffset={MARGIN_ABOVE_KEYBOARD} {...props} />;
}
