import { toFailure } from '@/models/failures/failureRecord';
import { type ItemModel, ProgramModel } from '@/models/items';
import { ON_DEMAND_CHANNEL } from '@/models/items/programMetaData';
import { getStreamOptionsByType, getStreamTypeByItemType } from '@/models/rules/assetHelpers';
import { useLookUp } from '@/shared/form';
import { useStoreApi } from '@/state/store';

/** Channels of on-demand titles fill their gaps with programmes that have no stream. */
const WITHOUT_STREAM = 'DUMMY_SCHEDULE';

/** Whether the item has a stream. Only programmes of on-demand channels are in doubt. */
export function useReachable(item: ItemModel, isAsked: boolean): boolean {
  const store = useStoreApi();
  const isInDoubt = item instanceof ProgramModel && item.getChannelType() === ON_DEMAND_CHANNEL;

  const ask = async () => {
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
  };
  const { answer: isReachable } = useLookUp([item.getId()], ask, isInDoubt && isAsked);
  return !isInDoubt || isReachable === true;
}
