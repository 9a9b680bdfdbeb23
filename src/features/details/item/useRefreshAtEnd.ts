import { useEffect, useEffectEvent, useRef } from 'react';
import { setAlarm } from '@/base/time/alarm';
import { MINUTE, SECOND } from '@/base/time/units';
import type { ItemModel } from '@/models/items';

/** The back end needs a moment to move a programme into the archive. */
export const REST = 5 * SECOND;
const REST_WITHOUT_PLAY = 15 * MINUTE + REST;

interface EndOptions {
  canBePlayed: boolean;
  isActive: boolean;
  refresh: () => void;
}

/** Asks for the item again when its programme has ended: it may be in the archive, or recorded. */
export function useRefreshAtEnd(
  item: ItemModel,
  { canBePlayed, isActive, refresh }: EndOptions,
): void {
  const end = 'getEndTime' in item ? item.getEndTime() : undefined;
  // An archive may open only with the end, until when nobody can tell whether there is one.
  const couldBePlayed = useRef(false);
  const run = useEffectEvent(refresh);
  useEffect(() => {
    if (!end) return;
    if (Date.now() < end) couldBePlayed.current = canBePlayed;
    if (!isActive) return;
    const moments: number[] = [];
    if (canBePlayed || couldBePlayed.current) moments.push(end + REST);
    if (!canBePlayed) moments.push(end + REST_WITHOUT_PLAY);
    const alarms = moments
      .filter((moment) => moment > Date.now())
      .map((moment) => setAlarm(moment, () => run()));
    return () => {
      for (const stop of alarms) stop();
    };
  }, [end, canBePlayed, isActive]);
}
