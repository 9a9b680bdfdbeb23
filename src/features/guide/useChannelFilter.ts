import { replaceEqualDeep } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ChannelRecord } from '@/models/records/catalogue';
import { DEFAULT_LIST_MODE } from '@/models/rules/epgHelpers';
import { useFavoriteChannelsContext } from '@/state/contexts';
import { useStore, useStoreApi } from '@/state/store';
import {
  type ChannelFilter,
  filterCategoriesByListMode,
  isFilterUsed,
  NO_FILTER,
  toggleCategory,
} from './channelFilter';

const NO_CHANNELS: readonly ChannelRecord[] = [];

/** Channels and categories to choose from. The guide itself comes first, so they wait for it. */
function useFilterContent(isGuideThere: boolean) {
  const store = useStoreApi();
  const setFavoriteChannels = useFavoriteChannelsContext((context) => context.setFavoriteChannels);
  const [allChannels, setAllChannels] = useState(NO_CHANNELS);
  const [liveChannels, setLiveChannels] = useState(NO_CHANNELS);

  const isAsked = useRef(false);

  const load = useEffectEvent(async () => {
    const { appManager, userData, categories: known, setCategories } = store.getState();
    const api = appManager.getApi();
    try {
      setAllChannels((await api.fetchChannelsBrief({ list: 'all' })).items);
      setLiveChannels((await api.fetchChannelsBrief({ list: 'live' })).items);
      if (!userData) return;
      await setFavoriteChannels();
      const { categories } = await api.getCategories(userData.lang);
      // Equal ones must not have every row of the guide decorated again.
      setCategories(replaceEqualDeep(known, categories));
    } catch {
      // The filter offers what is known, until the guide next loads.
      isAsked.current = false;
    }
  });
  useEffect(() => {
    if (!isGuideThere || isAsked.current) return;
    isAsked.current = true;
    void load();
  }, [isGuideThere]);

  return { allChannels, liveChannels };
}

/** All open guides share the choice of channels. */
export const useChosenChannels = () =>
  useStore(({ epgSelectedListMode, epgFilteredChannels }) => {
    const listMode = epgSelectedListMode || DEFAULT_LIST_MODE;
    const filterIsUsed = isFilterUsed(listMode, epgFilteredChannels);
    return { listMode, channelIds: epgFilteredChannels, filterIsUsed };
  });

/** What the filter offers, and the viewer's choice of it. */
export function useChannelFilter(isGuideThere: boolean) {
  const { listMode, channelIds } = useChosenChannels();
  const { known, isSignedIn, setListMode, setChannelIds } = useStore((store) => ({
    known: store.categories,
    isSignedIn: Boolean(store.userData),
    setListMode: store.setEpgSelectedListMode,
    setChannelIds: store.setEpgFilteredChannels,
  }));
  const favoriteChannels = useFavoriteChannelsContext((context) => context.favoriteChannels);
  const { allChannels, liveChannels } = useFilterContent(isGuideThere);
  const [own, setOwn] = useState<ChannelFilter>(NO_FILTER);
  // Ticks belong to the channels that they chose: another guide may have chosen others since.
  const ticked = own.channelIds === channelIds ? own.ticked : NO_FILTER.ticked;

  const categories = filterCategoriesByListMode(
    isSignedIn ? known : [],
    listMode,
    liveChannels,
    favoriteChannels,
  ).map((category) => ({ ...category, selected: ticked.includes(category.id) }));

  const apply = (filter: ChannelFilter) => {
    const ids = [...filter.channelIds];
    setOwn({ ...filter, channelIds: ids });
    setChannelIds(ids);
  };

  return {
    listMode,
    categories,
    allChannels,
    liveChannels,
    favoriteChannels,
    onListModeSelected(mode: string) {
      apply(NO_FILTER);
      setListMode(mode);
    },
    onCheckFilter(index: number) {
      const filter = toggleCategory(categories, index, channelIds);
      if (filter) apply(filter);
    },
    onReset(withListMode: boolean) {
      apply(NO_FILTER);
      if (withListMode) setListMode(DEFAULT_LIST_MODE);
    },
  };
}
