import { useState } from 'react';
import { useUpdateEffect } from '@/kit/utilities/useUpdateEffect';
import type { PlayerInstance } from '../../core/playerInstance';
import { useEventListener } from '../../hooks/useEventListener';

/** The position at which the seek under way began: pending steps are counted from there. */
export function useSeekStartTime(player: PlayerInstance, isSeeking: boolean): number | null {
  const [startTime, setStartTime] = useState<number | null>(null);
  useUpdateEffect(() => {
    if (isSeeking) setStartTime(player.currentTime);
    else if (!player.seeking) setStartTime(null);
  }, [isSeeking]);
  useEventListener('seeked', () => setStartTime(null), player);
  return startTime;
}
