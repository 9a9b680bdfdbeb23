import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { MINUTE } from '@/base/time/units';
import { QUERY_KEYS } from '@/kit/constants/queryKeys';
import type { Asset } from '@/kit/guards/asset';
import { createEpgData, filterForNow, isLiveTelevision, sortChannels } from './epgData';
import { useEpgData } from './epgDataClient';
import type { PlayerEpgData } from './types';

/** The channels beside live television, each with what it has on air. */
export function useEpgDataManager(asset: Asset | undefined): PlayerEpgData {
  const client = useEpgData();
  const isLive = asset !== undefined && isLiveTelevision(asset);
  const { data: channels } = useQuery({
    queryKey: [QUERY_KEYS.epg, 'player', asset?.id],
    queryFn: isLive
      ? async () => sortChannels(await client.getEpgData(0, 2, new Date()))
      : skipToken,
    refetchInterval: 5 * MINUTE,
    // The list of the channel before serves until the new one is there, and is not kept besides.
    placeholderData: keepPreviousData,
    gcTime: 0,
    // Comparing all programmes of all channels takes longer than drawing them anew.
    structuralSharing: false,
  });
  return createEpgData(asset, channels);
}

/** The function itself never changes, so it can stand among the inputs of an effect. */
export const useEpgDataFilteredForNow = () => filterForNow;
