import { useEffect, useEffectEvent, useState } from 'react';
import { DAY, HOUR } from '@/base/time/units';
import { type ItemModel, ProgramModel } from '@/models/items';
import { isLiveTv, itemIsPlaying } from '@/models/rules/assetHelpers';
import { useStoreApi } from '@/state/store';

/** A day set wrong by one, and the hour of another season. Beyond that nothing in the guide fits. */
const CLOCK_ERROR = DAY + HOUR;

function isInDoubt(item: ItemModel): item is ProgramModel {
  if (!(item instanceof ProgramModel) || !isLiveTv(item) || itemIsPlaying(item)) return false;
  const now = Date.now();
  return item.getStartTime() - CLOCK_ERROR < now && now < item.getEndTime() + CLOCK_ERROR;
}

/**
 * Whether the back end says that the programme is on air although the clock of the device does not.
 * It is asked only about programmes that a wrong clock could have moved.
 */
export function useOnAir(item: ItemModel, isShown: boolean): boolean {
  const store = useStoreApi();
  const [onAir, setOnAir] = useState<ReturnType<ItemModel['getId']>>();

  const ask = useEffectEvent(async () => {
    if (!isInDoubt(item)) return false;
    const channelId = item.getChannelId();
    const program = await store.getState().appManager.getApi().fetchProgramDetail({ channelId });
    return program !== undefined && String(program.getId()) === String(item.getId());
  });
  useEffect(() => {
    if (!isShown) return;
    let isCurrent = true;
    const answer = (isOnAir: boolean) => {
      if (isCurrent) setOnAir(isOnAir ? item.getId() : undefined);
    };
    // Without an answer the clock of the device counts.
    ask().then(answer, () => answer(false));
    return () => {
      isCurrent = false;
    };
  }, [item, isShown]);

  return onAir !== undefined && onAir === item.getId();
}
