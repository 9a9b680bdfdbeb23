import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

interface CustomKeyboardAvoidingViewProps {
  children?: ReactNode;
  keyboardVerticalOffset?: number;
}

const styles = StyleSheet.create({ container: { flex: 1 } });

/**
 * Keeps the focused field of a form above the keyboard. Where the system has made room already,
 * nothing overlaps and no padding is added.
 */
export const CustomKeyboardAvoidingView = ({
  children,
  keyboardVerticalOffset = 0,
}: CustomKeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={keyboardVerticalOffset}
    style={styles.container}
  >
    {children}
  </KeyboardAvoidingView>
);
