import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/**
 * Fills its parent, less what the keyboard covers: an edge-to-edge window does not shrink by itself, on Android either.
 * `offset` is the parent's distance from the top of the window.
 */
export function KeyboardAvoidingArea({ offset, children }: { offset?: number; children?: ReactNode }) {
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={offset} style={styles.fill}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
