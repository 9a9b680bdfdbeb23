/*
 * Keeps one message and at most one timer that clears it, and puts a failure of the player in
 * front. A message set meanwhile waits behind the failure and appears once that is gone or another
 * stream is loading, unless its time has run out by then.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SECOND } from '@/base/time/units';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import type { PlayerInstance } from '@/player/core';
import { usePlayerTrouble } from '@/player/hooks/usePlayerTrouble';

const SEEKING_ALERT = 10 * SECOND;

/** The one line that the player tells the viewer something in. */
export function useAlert(player: PlayerInstance | null, isLoading = false) {
  const [message, setMessage] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { failure } = usePlayerTrouble(player);

  const stop = useEffectEvent(() => clearTimeout(timer.current));
  useEffect(() => () => stop(), []);

  // The old timer has to go first, or it would wipe the new text too early. Without a duration, or
  // with 0, the text stays until the next call.
  function setAlertMessage(text: string, duration?: number) {
    clearTimeout(timer.current);
    setMessage(text);
    timer.current = duration ? setTimeout(() => setMessage(''), duration) : undefined;
  }

  return {
    // Another stream on its way makes the failure old news.
    message: failure && !isLoading ? getErrorMessage(failure) : message,
    setAlertMessage,
    showAlertForSeekingForbiden: () =>
      setAlertMessage(
        t(
          player?.currentAdBreak
            ? 'COMMON.SEEKING_FORBIDDEN_ERROR_MSG'
            : 'AD_SKIPPING.FORCED_RETURN_TO_WATCH_AD_BLOCK_MSG',
        ),
        SEEKING_ALERT,
      ),
  };
}
