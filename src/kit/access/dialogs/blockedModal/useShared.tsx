/*
 * Turns the type of a block and an optional message into a finished `BlockedModal` and opens it in
 * the kit's modal. `describeBlock` gives the code of the texts and tells whether there is an
 * action; a message from the caller takes precedence over the text of the code.
 */
import { useTranslation } from 'react-i18next';
import type { BlockItem } from '../../../guards/blockItem';
import { type KitModalFrame, useModalOperations } from '../../kitModal/KitModalProvider';
import { getErrorText } from '../errorText';
import { BlockedModal } from './BlockedModal';
import { type BlockModalType, BlockModalTypes, describeBlock } from './blockModalTypes';

export type BlockMessage = string | BlockItem | null;

/**
 * Title of an "account" block. An item gives its `reason`, no message gives an empty title, and a
 * plain string is used whole, so it then appears as title and subtitle alike.
 */
const getReason = (message?: BlockMessage) =>
  (typeof message === 'string' ? message : message?.reason) ?? '';

/** Puts the dialog together. Mind the order of the callbacks: `useBlockedModal` has them swapped. */
export function useShared() {
  const { t } = useTranslation();
  const { openModal, closeModal } = useModalOperations();

  function openBlockedModal(
    type: BlockModalType,
    message?: BlockMessage,
    modalProps?: KitModalFrame,
    onAction?: (type: BlockModalType) => void,
    onClose: () => void = closeModal,
  ): void {
    // For "geoBlock" this gives "E05" without an action, so `onAction` is passed on as undefined
    // and the button is left out. A type that isn't listed gives "E02" with an action.
    const { errorCode, hasAction } = describeBlock(type);
    openModal(
      <BlockedModal
        title={
          type === BlockModalTypes.ACCOUNT
            ? getReason(message)
            : getErrorText(t, errorCode, 'title')
        }
        subtitle={message || getErrorText(t, errorCode, 'body')}
        onClose={onClose}
        onAction={hasAction ? () => onAction?.(type) : undefined}
      />,
      modalProps,
    );
  }
  return { openBlockedModal };
}
