import { type ComponentRef, type ComponentType, useEffect, useEffectEvent, useRef } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { backKey } from '@/platform/backKey';
import { keyboard } from '@/platform/keyboard';
import {
  closeModal,
  type ModalType,
  modalType,
  PlayerUIState,
  SettingName,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import { classNames, dataTest } from '../../overlayState/webMarks';
import type { PlayerModalProps } from '../modalProps';
import { ChannelsModal } from '../modals/ChannelsModal';
import { EpisodesModal } from '../modals/EpisodesModal';
import { ModalContainer } from '../modals/ModalContainer';
import { RelatedModal } from '../modals/RelatedModal';
import { usePlayerModalViewModel } from '../modals/usePlayerModalViewModel';
import { SettingsModal } from '../settings/SettingsModal';
import { moveFocusInto } from './openerFocus';

export const mappedModal: Record<ModalType, ComponentType<PlayerModalProps>> = {
  [modalType.settings]: SettingsModal,
  [modalType.episodes]: EpisodesModal,
  [modalType.channels]: ChannelsModal,
  [modalType.related]: RelatedModal,
};

interface ModalProps extends Omit<PlayerModalProps, 'setting'> {
  type: ModalType;
  onClose?: () => void;
  styles?: { container?: StyleProp<ViewStyle> };
  className?: string;
}

const stopClick = isWebBased
  ? { onClick: (event: { stopPropagation: () => void }) => event.stopPropagation() }
  : {};

/** Shows one kind of modal over the picture while the overlay's state says that it is open. */
export function Modal({ type, onClose, styles, className = '', ...content }: ModalProps) {
  const { state = PlayerUIState, dispatch } = usePlayerUIContext() ?? {};
  const { playerInstance } = content;
  const { isDisplayed } = usePlayerModalViewModel({ type, playerInstance, onClose });

  const container = useRef<ComponentRef<typeof View>>(null);
  // Between controls and modal there would be nobody who listens, and the focus be released.
  useEffect(() => keyboard.add(() => ({})), []);
  const close = useEffectEvent(() => dispatch?.(closeModal(type)));
  useEffect(() => {
    if (!isDisplayed) return;
    const removeBackKey = backKey.addHandler(() => {
      close();
      return true;
    });
    const returnFocus = moveFocusInto(container.current);
    const removeEscape = keyboard.add(() => ({ Escape: () => close() }));
    return () => {
      removeBackKey();
      removeEscape();
      returnFocus();
    };
  }, [isDisplayed]);

  if (!isDisplayed) return null;
  const SelectedModal = mappedModal[type];
  return (
    <ModalContainer
      ref={container}
      {...stopClick}
      {...dataTest('Modal')}
      style={[styles?.container, classNames('Modal', className)]}
    >
      <SelectedModal
        {...content}
        {...dataTest('Modal-SelectedModal')}
        setting={state[type].setting || SettingName.AudioSubtitles}
      />
    </ModalContainer>
  );
}

Modal.displayName = 'Modal';
