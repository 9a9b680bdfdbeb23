import { StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import { ModalHeader } from '../dialogs/ModalHeader';
import { SafeArea } from '../safeArea/SafeArea';
import { PinInput } from './PinInput';
import type { PinInputProps } from './types';

interface PinInputModalProps extends PinInputProps {
  /** Null: the dialog can't be closed and has no backdrop. */
  onCancel?: (() => void) | null;
  /** Gives it a backdrop all the same. */
  opaque?: boolean;
}

const styles = StyleSheet.create({
  dialog: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
  },
  // A page that shines through would be read along with the dialog.
  backdrop: { backgroundColor: Theme.primaryBackgroundColor },
});

const ignore = () => {};

export function PinInputModal({ onCancel = ignore, opaque = false, ...entry }: PinInputModalProps) {
  return (
    <SafeArea
      role="dialog"
      aria-modal
      aria-label={entry.header}
      style={[styles.dialog, (onCancel || opaque) && styles.backdrop]}
    >
      {onCancel ? <ModalHeader onPress={() => onCancel()} /> : null}
      <PinInput {...entry} />
    </SafeArea>
  );
}
