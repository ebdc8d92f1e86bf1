import { TextInput } from 'react-native';

/** Focuses the field unless the user is typing somewhere. */
export function focusIfFree(field: TextInput): void {
  if (!TextInput.State.currentlyFocusedInput()) field.focus();
}
