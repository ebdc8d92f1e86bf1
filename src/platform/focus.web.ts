import type { TextInput } from 'react-native';

export function focusIfFree(field: TextInput): void {
  // An alert is a dialog of the page, and would answer by moving the focus to its button.
  if (document.activeElement?.matches('input:not([type=checkbox]), textarea') || document.querySelector('[aria-modal=true]')) return;
  // Scrolling would pull a button away between the press and the release.
  if (field instanceof HTMLElement) (field as HTMLElement).focus({ preventScroll: true });
}
