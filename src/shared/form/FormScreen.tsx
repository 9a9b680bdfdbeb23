import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import { ModalHeader, SafeArea, SharedBackgroundContext } from '@/ui';
import { FormScroll } from './FormScroll';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  ground: { backgroundColor: Theme.primaryBackgroundColor },
  content: { flexGrow: 1, justifyContent: 'center' },
});

interface FormScreenProps {
  /** Draws the cross that leaves the screen. */
  onClose?: () => void;
  children?: ReactNode;
}

/** A whole screen, or a pane of one, around a form: it scrolls and makes room for the keyboard. */
export const FormScreen = ({ onClose, children }: FormScreenProps) => (
  <SafeArea style={[styles.screen, !use(SharedBackgroundContext) && styles.ground]}>
    {onClose ? <ModalHeader onPress={onClose} /> : null}
    <FormScroll contentContainerStyle={styles.content}>{children}</FormScroll>
  </SafeArea>
);
