/*
 * Runs a PIN from its digits to the outcome. When the last digit makes the entry full, an effect
 * starts the check through `findFailure`, and `handleAnswer` then reports success or passes the
 * failure to `handleFailure`. That one shows a text, hands it to the caller or counts the try and
 * starts a block.
 */
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import { hideBars } from '@/base/device';
import { INITIAL_STATE, pinInputReducer } from '@/kit/utilities/pinInputReducer';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { isNoNetwork } from '@/models/failures/failureKinds';
import { requireNetwork } from '@/models/failures/requireNetwork';
import type { PinFailure, PinInputProps } from './types';
import { useBlockedHandler } from './useBlockedHandler';

const { MAX_PIN_TRIES, PIN_LENGTH } = APP_CONSTANTS;

/**
 * Null means accepted, so whatever is thrown must become an object: a rejection with `undefined`
 * turns into `{}`, which counts as a failure.
 */
async function findFailure(
  validate: PinInputProps['pinValidateFunction'],
  pin: string,
): Promise<PinFailure | null> {
  try {
    await requireNetwork();
    const result = (await validate(pin)) || null;
    return result?.errorMessage ? result : null;
  } catch (error) {
    return (error as PinFailure | undefined) ?? {};
  }
}

/** Takes digits, has the full PIN checked, counts wrong tries and blocks after too many. */
export function usePinEntry({
  pinValidateFunction,
  onPinSuccess,
  onPinFailed,
  cleanErrorMessage,
  invalidPinMessage,
  fromPlayer,
}: PinInputProps) {
  const [state, dispatch] = useReducer(pinInputReducer, INITIAL_STATE);
  const { isPinBlocked, setPinBlocked } = useBlockedHandler();
  const wrongTries = useRef(0);
  const pin = state.pinArray.join('');

  function handleFailure(failure: PinFailure) {
    // There always is a text: without one the viewer would wait in front of an empty entry.
    const text = getErrorMessage(failure);
    // Says nothing about the PIN.
    if (failure.noInternet || isNoNetwork(failure)) {
      dispatch({ type: 'pinInvalid', value: text });
      return;
    }
    if (typeof onPinFailed === 'function') {
      // Resets the entry without a text of its own; the caller supplies one.
      dispatch({ type: 'pinInvalid', value: null });
      onPinFailed(failure.localizedMessage || text);
      return;
    }
    wrongTries.current += 1;
    if (wrongTries.current < MAX_PIN_TRIES) {
      dispatch({ type: 'pinInvalid', value: text });
      return;
    }
    // With a limit of three, tries one and two show a text and the third blocks. Counting then
    // starts afresh.
    wrongTries.current = 0;
    setPinBlocked();
  }

  const handleAnswer = useEffectEvent((failure: PinFailure | null) => {
    dispatch({ type: 'changeLoading', value: false });
    if (failure) {
      handleFailure(failure);
      return;
    }
    if (fromPlayer) hideBars();
    onPinSuccess();
  });

  const startCheck = useEffectEvent(() => {
    cleanErrorMessage?.();
    dispatch({ type: 'changeLoading', value: true });
    return findFailure(pinValidateFunction, pin);
  });

  const isFull = pin.length === PIN_LENGTH;
  // Depends on `isFull` alone, so a render during the check starts no second one. A failure must
  // empty the entry, or the next PIN would not be checked.
  useEffect(() => {
    if (!isFull) return;
    // A viewer who has left the entry in the meantime wants nothing unlocked.
    let isAwaited = true;
    void startCheck().then((failure) => {
      if (isAwaited) handleAnswer(failure);
    });
    return () => {
      isAwaited = false;
    };
  }, [isFull]);

  useEffect(() => {
    if (invalidPinMessage) dispatch({ type: 'pinInvalid', value: invalidPinMessage });
  }, [invalidPinMessage]);

  useEffect(() => {
    if (isPinBlocked) dispatch({ type: 'pinBlocked' });
  }, [isPinBlocked]);

  return { state, dispatch, isPinBlocked };
}
