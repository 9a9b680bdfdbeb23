import { useEffect, useEffectEvent } from 'react';
import { setAlarm } from '@/base/time/alarm';
import { MINUTE, SECOND } from '@/base/time/units';
import type { ItemModel } from '@/models/items';

/** The back end needs a moment to move a programme into the archive. */
const REST = 5 * SECOND;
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
  const moment = end && end + (canBePlayed ? REST : REST_WITHOUT_PLAY);
  const run = useEffectEvent(refresh);
  useEffect(() => {
    if (!isActive || !moment || moment <= Date.now()) return;
    return setAlarm(moment, () => run());
  }, [moment, isActive]);
}
