import type { StyleProp, ViewStyle } from 'react-native';
import type { KitModalProps } from '../../controls/modal/KitModal';
import type { Profile } from '../../guards/profile';
import type { PinInputStyles } from './pinInputModal/pinInputStyles';

/** What an opener may say about the PIN dialog. */
export interface PinModalInputs {
  isVisible?: boolean;
  /** Called when the viewer closes the dialog, and after an accepted PIN unless `onSubmit` says otherwise. */
  onModalClose?: () => void;
  /** Answers true when the dialog is closed by somebody else. */
  onSubmit?: (pin: number) => boolean;
  profileWithPin?: Profile | null;
  title?: string;
  /** Above the digits, in place of the default one. */
  message?: string;
  dismissible?: boolean;
  animationType?: KitModalProps['animationType'];
  additionalInputStyles?: StyleProp<ViewStyle>;
  styles?: PinInputStyles;
  /** Without it nothing is offered to those who forgot their PIN. */
  onForgotPin?: () => void;
  // For dialogs of applications that look different over content.
  isAsset?: boolean;
  isAdult?: boolean;
}
