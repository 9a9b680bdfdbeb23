/*
 * Connects the four optional view callbacks to the player events of the matching names, all on the
 * one `events` target. A callback that the caller leaves out is handed on as undefined.
 */
import type { PlayerListeners } from '../core/playerInstance';
import { useEventListener } from '../hooks/useEventListener';
import type { PlayerViewCallbacks } from './types';

export function useViewCallbacks({
  events,
  onCanPlay,
  onWaiting,
  onCastingStarted,
  onCastingEnded,
}: PlayerListeners & PlayerViewCallbacks): void {
  useEventListener('canplay', onCanPlay, events);
  useEventListener('waiting', onWaiting, events);
  useEventListener('castingstarted', onCastingStarted, events);
  useEventListener('castingended', onCastingEnded, events);
}
