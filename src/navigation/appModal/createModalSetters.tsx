import { getOrientation } from '@/base/device';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { isTokenError } from '@/models/failures/failureKinds';
import type { ConfirmationModalContextValue } from '@/ui';
import { AppConfirmationModal } from './AppConfirmationModal';
import { AppPinInputModal } from './AppPinInputModal';
import type { ModalSlot } from './modalSlot';

const isEmpty = (error: object | null | undefined): boolean =>
  !error || (Object.keys(error).length === 0 && !(error instanceof Error));

/** How screens reach the slot. These never change, so nobody is redrawn for their sake. */
export function createModalSetters(slot: ModalSlot): ConfirmationModalContextValue {
  const empty = () => slot.put(null);

  return {
    setModalContent: slot.put,
    whenFree: slot.whenFree,

    async setErrorModal(error, callback) {
      if (isEmpty(error) || isTokenError(error)) return;
      const isLandscape = (await getOrientation()).includes('LANDSCAPE');
      const close = () => {
        callback?.();
        empty();
      };
      slot.put(
        <AppConfirmationModal
          errorMessage={{ message: getErrorMessage(error) }}
          closeCallback={close}
          mode={isLandscape ? 'landscape' : 'portrait'}
        />,
        close,
      );
    },

    setProtectedContent(
      item,
      successCallback,
      fromPlayer,
      closeCallback = empty,
      forgotPinCallback,
      opaque,
    ) {
      if (!item) return;
      slot.put(
        <AppPinInputModal
          protectedContent={item}
          successCallback={successCallback}
          fromPlayer={fromPlayer}
          closeCallback={closeCallback}
          forgotPinCallback={forgotPinCallback}
          opaque={opaque}
        />,
        () => closeCallback(),
      );
    },
  };
}
