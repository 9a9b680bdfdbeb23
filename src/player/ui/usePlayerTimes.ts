import { useEffect, useState } from 'react';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerEventName } from '../core/types';

export interface PlayerTimes {
  /** Stream time. */
  elapsedTime: number;
  durationTime: number;
  loadedMetadata: boolean;
}

/** "waiting" also comes when a load begins, which ends the times of the stream before. */
const EVENTS: PlayerEventName[] = [
  'timeupdate',
  'seeked',
  'loadedmetadata',
  'durationchange',
  'waiting',
];

const NO_TIMES: PlayerTimes = { elapsedTime: 0, durationTime: 0, loadedMetadata: false };

function readTimes(player: PlayerInstance | null | undefined): PlayerTimes {
  if (!player) return NO_TIMES;
  return {
    elapsedTime: player.currentTime,
    durationTime: player.duration,
    loadedMetadata: player.isMetadataLoaded,
  };
}

const areSame = (one: PlayerTimes, other: PlayerTimes) =>
  one.elapsedTime === other.elapsedTime &&
  one.durationTime === other.durationTime &&
  one.loadedMetadata === other.loadedMetadata;

/** Redraws the caller with every position: use it in what shows the position, not above. */
export function usePlayerTimes(player: PlayerInstance | null | undefined): PlayerTimes {
  const [times, setTimes] = useState(() => readTimes(player));

  useEffect(() => {
    const refresh = () => {
      const next = readTimes(player);
      setTimes((known) => (areSame(known, next) ? known : next));
    };
    refresh();
    for (const name of EVENTS) player?.addEventListener(name, refresh);
    return () => {
      for (const name of EVENTS) player?.removeEventListener(name, refresh);
    };
  }, [player]);

  return times;
}
