import type { PlayerEventHandler, PlayerInstance } from '@/player/core';
import { logEvent } from '@/state/store';

// The record itself may name the stream's address.
const logError: PlayerEventHandler<'error'> = ({ errorCode, message }) =>
  logEvent({ type: 'error', subtype: 'player', content1: `${errorCode} ${message}` });

/** To call before the player loads: a stream may fail before anything of it is drawn. */
export const logErrors = (player: PlayerInstance): void =>
  player.addEventListener('error', logError);
