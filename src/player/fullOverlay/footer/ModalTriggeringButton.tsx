import { type Ref, useImperativeHandle, useState } from 'react';
import {
  type ModalType,
  PlayerUIState,
  type SettingName,
  toggleModal,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import { rememberOpener } from '../modalHost/openerFocus';
import { FooterButton, type FooterButtonProps } from './FooterButton';

interface ModalTriggeringButtonProps
  extends Omit<FooterButtonProps, 'onPress' | 'onFocus' | 'onBlur'> {
  associatedModalType: ModalType;
  settingName?: SettingName;
  ref?: Ref<{ press: () => void }>;
}

/** Opens one of the modals over the picture, and is gone while any is open. */
export function ModalTriggeringButton({
  associatedModalType,
  settingName,
  disabled = false,
  focused = false,
  ref,
  ...rest
}: ModalTriggeringButtonProps) {
  const { state = PlayerUIState, dispatch } = usePlayerUIContext() ?? {};
  const [hasFocus, setHasFocus] = useState(false);
  const press = () => {
    rememberOpener();
    dispatch?.(toggleModal(associatedModalType, settingName));
  };
  useImperativeHandle(ref, () => ({ press }));
  return (
    <FooterButton
      {...rest}
      disabled={disabled || state.isAnyModalOpen}
      focused={hasFocus || focused}
      onPress={press}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    />
  );
}

ModalTriggeringButton.displayName = 'ModalTriggeringButton';
