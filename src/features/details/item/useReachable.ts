import { useEffect, useEffectEvent, useState } from 'react';
import { toFailure } from '@/models/failures/failureRecord';
import { type ItemModel, ProgramModel } from '@/models/items';
import { ON_DEMAND_CHANNEL } from '@/models/items/programMetaData';
import { getStreamOptionsByType } from '@/models/rules/assetHelpers';
import { getStreamTypeByItemType } from '@/shared/player';
import { useStoreApi } from '@/state/store';

/** Channels of on-demand titles fill their gaps with programmes that have no stream. */
const WITHOUT_STREAM = 'DUMMY_SCHEDULE';

/** Whether the item has a stream. Only programmes of on-demand channels are in doubt. */
export function useReachable(item: ItemModel, isAsked: boolean): boolean {
  const store = useStoreApi();
  const id = item.getId();
  const isInDoubt = item instanceof ProgramModel && item.getChannelType() === ON_DEMAND_CHANNEL;
  const [probe, setProbe] = useState<{ id: typeof id; isReachable: boolean }>();

  const ask = useEffectEvent(async () => {
    const { appManager, deviceStorageState } = store.getState();
    const profile = deviceStorageState.videoQualityProfile;
    try {
      const options = await getStreamOptionsByType(item, getStreamTypeByItemType(item), profile);
      await appManager.getApi().fetchStreamUrl(options);
      return true;
    } catch (error) {
      // The player tells the viewer of any other failure.
      return toFailure(error).errorCode !== WITHOUT_STREAM;
    }
  });
  const isNeeded = isInDoubt && isAsked;
  useEffect(() => {
    if (!isNeeded) return;
    let isCurrent = true;
    void ask().then((isReachable) => {
      if (isCurrent) setProbe({ id, isReachable });
    });
    return () => {
      isCurrent = false;
    };
  }, [id, isNeeded]);

  return !isInDoubt || (probe !== undefined && probe.id === id && probe.isReachable);
}
