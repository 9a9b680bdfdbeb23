/*
 * Sends a full entry to the back end and turns the answer into props for the dialog's content. An
 * accepted PIN goes to onSubmit, while a wrong PIN or a failed check becomes a Refusal. The block
 * comes from pinTries, which outlives the dialog; the Refusal is lost with it.
 */
import { useState, useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import type { PinModalInputs } from '../pinModalInputs';
import { pinTries } from './pinTries';
import { useValidatePinQuery } from './useValidatePinQuery';

export interface Refusal {
  isIncorrectPin: boolean;
  /** The PIN could not be checked. */
  hasFailed: boolean;
  /** How often the viewer had to begin anew. */
  refusals: number;
}

const NONE: Refusal = { isIncorrectPin: false, hasFailed: false, refusals: 0 };

/** Checks the PIN that the viewer has entered, and reports only one that was accepted. */
export function useViewModel({ profileWithPin, onSubmit, onModalClose, ...rest }: PinModalInputs) {
  const { t } = useTranslation();
  const [refusal, setRefusal] = useState<Refusal>(NONE);
  const isBlocked = useSyncExternalStore(pinTries.subscribe, pinTries.isBlocked);
  const { isLoading, validatePinCode } = useValidatePinQuery();

  // The count makes two equal refusals differ: after a second wrong PIN it goes from 1 to 2, and
  // the cells are emptied again.
  const refuse = (reason: Partial<Refusal>) =>
    setRefusal(({ refusals }) => ({ ...NONE, ...reason, refusals: refusals + 1 }));

  function onFinish({ value }: { value: string }) {
    // Takes the old failure text away during the new check, but keeps the count.
    setRefusal(({ refusals }) => ({ ...NONE, refusals }));
    validatePinCode(value, {
      onSuccess({ isPinCodeValid }) {
        if (!isPinCodeValid) {
          refuse({ isIncorrectPin: true });
          return;
        }
        // The check got the text, while the opener gets a number: "0042" becomes 42.
        const isClosedByOpener = onSubmit?.(Number.parseInt(value, 10));
        if (!isClosedByOpener) onModalClose?.();
      },
      onError: () => refuse({ hasFailed: true }),
    });
  }

  return {
    defaultMessage: t(
      profileWithPin ? 'pin.enter.swithProfile.description' : 'pin.enter.description',
    ),
    isLoading,
    isBlocked,
    ...refusal,
    onFinish,
    ...rest,
  };
}
