import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SECOND } from '@/base/time/units';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import type { PlayerInstance } from '@/player/core';
import { PASSING_FAILURE } from '@/player/core/playerErrors';
import { useEventListener } from '@/player/hooks/useEventListener';
import { logEvent } from '@/state/store';

const SEEKING_ALERT = 10 * SECOND;

/** The one line that the player tells the viewer something in. */
export function useAlert(player: PlayerInstance | null) {
  const [message, setMessage] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const stop = useEffectEvent(() => clearTimeout(timer.current));
  useEffect(() => () => stop(), []);

  function setAlertMessage(text: string, duration?: number) {
    clearTimeout(timer.current);
    setMessage(text);
    const end = () => setAlertMessage('');
    timer.current = duration ? setTimeout(end, duration) : undefined;
  }

  useEventListener(
    'error',
    ({ error }) => {
      const { errorCode, message: text, errorString } = error;
      if (errorString !== PASSING_FAILURE) setAlertMessage(getErrorMessage(error));
      // The record itself may name the stream's address.
      logEvent({ type: 'error', subtype: 'player', content1: `${errorCode} ${text}` });
    },
    player,
  );
  // A new attempt makes the last failure old news. What has a time of its own keeps it.
  const forgetFailure = () => (timer.current ? undefined : setMessage(''));
  useEventListener('play', forgetFailure, player);
  useEventListener('playing', forgetFailure, player);

  return {
    message,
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
