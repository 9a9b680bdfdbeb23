import { use, useEffect, useEffectEvent, useRef } from 'react';
import type { ItemModel } from '@/models/items';
import type { ChannelItem } from '@/models/records/television';
import { createLiveRows } from '@/shared/liveLists/liveRows';
import { ChannelsServiceContext } from '@/state/contexts';
import { logEvent, useStoreApi } from '@/state/store';
import { findChannel } from './findChannel';
import { CHANNEL_LIST } from './useChannelList';
import type { Move } from './useMoves';

const SWIPE_DELAY = 400;

/** Swipes lead to the channels beside the one that plays. Of several in a row the last one counts. */
export function useZapping(item: ItemModel, move: Move): (step: number) => void {
  const store = useStoreApi();
  const channels = use(ChannelsServiceContext);
  const swipe = useRef<ReturnType<typeof setTimeout>>(undefined);

  const leave = useEffectEvent(() => clearTimeout(swipe.current));
  useEffect(() => () => leave(), []);

  const isHidden = (channel: ChannelItem) => {
    const { categories, parentalLockConfig } = store.getState();
    return !channel.live || createLiveRows([channel], categories, parentalLockConfig).length === 0;
  };

  async function zap(step: number) {
    const { isInitialized, channelsAreLoading, initialize } = channels.getState();
    // A swipe before this one looks further on in the list.
    if (isInitialized.current && channelsAreLoading) return;
    const find = async () => {
      // Who swipes as soon as there is a picture may be faster than the list.
      await initialize(CHANNEL_LIST);
      const program = await findChannel(step, channels.getState, isHidden);
      if (!program || program.getChannelId() === item.getChannelId()) return undefined;
      logEvent({
        type: 'navigation',
        subtype: 'channelChange',
        content1: item.getChannelId(),
        content2: program.getChannelId(),
      });
      return program;
    };
    // The channel that plays stays.
    await move(find).catch(() => {});
  }

  return (step) => {
    clearTimeout(swipe.current);
    swipe.current = setTimeout(() => zap(step), SWIPE_DELAY);
  };
}
