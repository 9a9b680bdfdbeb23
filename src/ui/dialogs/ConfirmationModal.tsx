import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { Notice } from './Notice';

export interface ConfirmationModalProps {
  header?: string;
  /** A list gives one paragraph for each text. */
  message?: string | readonly string[];
  /** Small icon beside the title. */
  icon?: string;
  /** Large picture above the title. */
  logo?: string;
  confirmLabel?: string;
  cancelLabel?: string;
  onConfirm?: () => void;
  /** Also closes the dialog where `onClose` is no function. */
  onCancel?: () => void;
  onClose?: (() => void) | null;
  mode?: 'portrait' | 'landscape';
  style?: StyleProp<ViewStyle>;
}

const landscapeHeader = StyleSheet.create({
  iconContainer: { justifyContent: 'flex-start', paddingTop: 17 },
});

/** A question, notice or failure. It closes nothing by itself: its handlers do. */
export function ConfirmationModal({
  header,
  confirmLabel,
  cancelLabel,
  onConfirm,
  onCancel,
  onClose,
  mode,
  ...rest
}: ConfirmationModalProps) {
  const isLandscape = mode === 'landscape';
  return (
    <Notice
      {...rest}
      title={header}
      isIconBeside={isLandscape}
      close={typeof onClose === 'function' ? onClose : onCancel}
      closeStyle={isLandscape && !Device.isWeb ? landscapeHeader : undefined}
      hasButtonRow={isLandscape || undefined}
      buttons={[
        confirmLabel
          ? { title: confirmLabel, onPress: onConfirm, testID: 'confirm_button' }
          : false,
        cancelLabel
          ? { title: cancelLabel, onPress: onCancel, isSecondary: true, testID: 'cancel_button' }
          : false,
      ]}
    />
  );
}
