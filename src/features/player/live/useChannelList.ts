import { use, useEffect, useEffectEvent } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { type ItemModel, ProgramModel } from '@/models/items';
import { DEFAULT_LIMIT, DEFAULT_WEB_LIMIT } from '@/shared/liveLists';
import { ChannelsServiceContext } from '@/state/contexts';

const CHANNELS_DELAY = 1000;

/** What the list of the player begins with. */
export const CHANNEL_LIST = {
  list: APP_CONSTANTS.DEFAULT_MINI_EPG_LIST_MODE,
  limit: Device.isWeb ? DEFAULT_WEB_LIMIT : DEFAULT_LIMIT,
};

/** Keeps the list of channels at the one that plays, for swipes and the small guide. */
export function useChannelList(item: ItemModel): void {
  const channels = use(ChannelsServiceContext);
  const id = item.getId();

  const followItem = useEffectEvent(() => {
    if (!(item instanceof ProgramModel) || !item.getStartTime()) return;
    channels.getState().setChannelData(item.getChannelId(), item.getStartTime());
  });
  useEffect(() => {
    void id;
    followItem();
  }, [id]);

  // Needed with the first swipe, and long: the first picture comes before it.
  const loadChannels = useEffectEvent(() => {
    if (!(item instanceof ProgramModel)) return;
    void channels.getState().initialize(CHANNEL_LIST);
  });
  useEffect(() => {
    void id;
    const timer = setTimeout(() => loadChannels(), CHANNELS_DELAY);
    return () => clearTimeout(timer);
  }, [id]);

  // The next opening of the player is to know what is on by then.
  const leave = useEffectEvent(() => channels.getState().reset());
  useEffect(() => () => leave(), []);
}
