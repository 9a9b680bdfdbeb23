import { useEffect, useState } from 'react';
import { setAlarm } from '@/base/time/alarm';
import type { ItemModel } from '@/models/items';

/** When something about the item changes by itself: what can be played, or recorded. */
function getTurns(item: ItemModel): number[] {
  const { archiveFrom, archiveTo } = ('data' in item && item.data ? item.data : {}) as {
    archiveFrom?: number | null;
    archiveTo?: number | null;
  };
  const start = 'getStartTime' in item ? item.getStartTime() : undefined;
  const end = 'getEndTime' in item ? item.getEndTime() : undefined;
  return [start, end, archiveFrom, archiveTo].filter((turn) => typeof turn === 'number');
}

/** The time, as far as the item cares: it moves on when the item begins, ends or leaves the archive. */
export function useMoment(item: ItemModel, isActive: boolean): number {
  const [moment, setMoment] = useState(Date.now);
  useEffect(() => {
    if (!isActive) return;
    const next = Math.min(...getTurns(item).filter((turn) => turn > moment));
    if (next === Number.POSITIVE_INFINITY) return;
    // Past the turn itself, for an archive opens and closes after it.
    return setAlarm(next + 1, () => setMoment(Date.now()));
  }, [item, moment, isActive]);
  return moment;
}
