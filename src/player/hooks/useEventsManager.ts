/*
 * Connects a set of optional callbacks to the events of the player, with one listener for each
 * callback given. The hook calls are written out unconditionally because React needs the same
 * calls in the same order at each drawing; a callback comes or goes through its value.
 */
import type { PlayerInstance } from '../core/playerInstance';
import type { AdBreakInfo, PlayerEvents, SeekedEvent } from '../core/types';
import { useEventListener } from './useEventListener';

export interface PlayerCallbacks {
  onPlay?: () => void;
  onPause?: () => void;
  onSeeking?: (event: PlayerEvents['seeking']) => void;
  onSeekingOutOfDVR?: (event: PlayerEvents['seekingoutofdvr']) => void;
  onSeeked?: (event: SeekedEvent) => void;
  onDurationChange?: () => void;
  onAdBreakStart?: (event: AdBreakInfo) => void;
  onAdBreakEnd?: () => void;
  onEnd?: () => void;
  onBitrateChange?: (event: PlayerEvents['bitratechange']) => void;
}

/** Some callbacks take no argument, and callers pass functions that would read one. */
const plain = (callback: (() => void) | undefined) => callback && (() => callback());

export function useEventsManager(
  callbacks: PlayerCallbacks,
  player: PlayerInstance | null | undefined,
): void {
  // `plain` hands undefined on as undefined, so no listener is added for a missing callback. The
  // new function it makes at each drawing causes no new subscription.
  useEventListener('play', plain(callbacks.onPlay), player);
  useEventListener('pause', plain(callbacks.onPause), player);
  useEventListener('seeking', callbacks.onSeeking, player);
  useEventListener('seekingoutofdvr', callbacks.onSeekingOutOfDVR, player);
  useEventListener('seeked', callbacks.onSeeked, player);
  useEventListener('durationchange', plain(callbacks.onDurationChange), player);
  useEventListener('adbreakstarted', callbacks.onAdBreakStart, player);
  useEventListener('adbreakended', plain(callbacks.onAdBreakEnd), player);
  useEventListener('ended', plain(callbacks.onEnd), player);
  useEventListener('bitratechange', callbacks.onBitrateChange, player);
}
