import { useEffect, useEffectEvent, useState } from 'react';
import { DAY, HOUR, MINUTE, SECOND } from '@/base/time/units';
import { type ItemModel, ProgramModel } from '@/models/items';
import { isLiveTv, itemIsPlaying } from '@/models/rules/assetHelpers';
import { useStoreApi } from '@/state/store';
import { REST } from './useRefreshAtEnd';

/** A day set wrong by one, and the hour of another season. Beyond that nothing in the guide fits. */
const CLOCK_ERROR = DAY + HOUR;

function isInDoubt(item: ItemModel): item is ProgramModel {
  if (!(item instanceof ProgramModel) || !isLiveTv(item) || itemIsPlaying(item)) return false;
  const now = Date.now();
  return item.getStartTime() - CLOCK_ERROR < now && now < item.getEndTime() + CLOCK_ERROR;
}

/** Between two questions while the answer is yes; each pause is twice as long as the one before. */
const FIRST_PAUSE = 5 * SECOND;
const LONGEST_PAUSE = MINUTE;

interface OnAirOptions {
  isShown: boolean;
  /** The back end says that the programme is over. */
  onEnd: () => void;
}

/**
 * Whether the back end says that the programme is on air although the clock of the device does not.
 * It is asked only about programmes that a wrong clock could have moved, and until it says no: then
 * nothing else tells that they are over.
 */
export function useOnAir(item: ItemModel, { isShown, onEnd }: OnAirOptions): boolean {
  const store = useStoreApi();
  const [onAir, setOnAir] = useState<ReturnType<ItemModel['getId']>>();
  const isOnAir = onAir !== undefined && onAir === item.getId();

  const ask = useEffectEvent(async () => {
    if (!isInDoubt(item)) return false;
    const channelId = item.getChannelId();
    const program = await store.getState().appManager.getApi().fetchProgramDetail({ channelId });
    return program !== undefined && String(program.getId()) === String(item.getId());
  });
  // Without an answer the last one holds, or else the clock of the device.
  const wasOnAir = useEffectEvent(() => isOnAir);
  const end = useEffectEvent(() => onEnd());
  useEffect(() => {
    if (!isShown) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    const follow = async (pause: number) => {
      const answer = await ask().catch(() => wasOnAir());
      if (!isCurrent) return;
      if (answer) timer = setTimeout(follow, pause, Math.min(2 * pause, LONGEST_PAUSE));
      else if (wasOnAir()) timer = setTimeout(() => end(), REST);
      setOnAir(answer ? item.getId() : undefined);
    };
    void follow(FIRST_PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [item, isShown]);

  return isOnAir;
}
