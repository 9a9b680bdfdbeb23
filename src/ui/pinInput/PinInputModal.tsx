import { StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { ModalHeader } from '../dialogs/ModalHeader';
import { PinInput } from './PinInput';
import type { PinInputProps } from './types';

export interface PinInputModalProps extends PinInputProps {
  /** Null: the dialog can't be closed and has no backdrop. */
  onCancel?: (() => void) | null;
  /** Hides what lies behind. */
  opaque?: boolean;
}

const styles = StyleSheet.create({
  dialog: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: Theme.primaryMargin,
  },
  backdrop: { backgroundColor: 'rgba(0,0,0,0.9)' },
  opaque: { backgroundColor: '#000' },
});

const ignore = () => {};

export function PinInputModal({ onCancel = ignore, opaque = false, ...entry }: PinInputModalProps) {
  return (
    <View
      role="dialog"
      aria-modal
      aria-label={entry.header}
      style={[styles.dialog, onCancel && styles.backdrop, opaque && styles.opaque]}
    >
      {onCancel ? <ModalHeader onPress={() => onCancel()} /> : null}
      <PinInput {...entry} />
    </View>
  );
}
