import { createStore, type StoreApi } from 'zustand';
import { APP_CONSTANTS } from '@/base/constants';
import type { Api } from '@/data/api';
import { ProgramModel } from '@/models/items';
import type { ChannelItem } from '@/models/records/television';
import { areChannelsFavorites } from '@/models/rules/assetHelpers';
import { orderItemsByFavChannelOrder } from '@/models/rules/epgHelpers';
import { ChannelPages, DEFAULT_PARAMS, type GetChannelsParams } from './channelPages';
import { zap } from './channelZapping';
import type { EpgListModeStore } from './epgListMode';
import type { FavoriteChannelsStore } from './favoriteChannels';

export type { GetChannelsParams };

export interface ChannelsServiceValue {
  /** True from the end of `initialize` to the next `reset`; changes without redrawing anybody. */
  readonly isInitialized: { current: boolean };
  /** Each channel with its programme on air and the next one. */
  readonly channels: ChannelItem[];
  readonly channelsAreLoading: boolean;
  readonly setChannelsAreLoading: (areLoading: boolean) => void;
  readonly channelsFetchErrored: boolean;
  readonly channelsEndReached: boolean;
  readonly initialize: (params?: GetChannelsParams) => Promise<void>;
  readonly reset: () => void;
  readonly refreshChannels: () => Promise<ChannelItem[]>;
  /** Loads one page and gives the whole list. */
  readonly getChannels: GetChannels;
  /** What the player shows now. */
  readonly setChannelData: (channelId: number | undefined, startTime?: number) => void;
  /** The channel so many places after the current one. */
  readonly getChannel: (
    step?: number,
    rows?: readonly ChannelItem[],
  ) => Promise<ChannelItem | undefined>;
}

interface GetChannels {
  (
    params: GetChannelsParams | undefined,
    asModels: true,
    useCustomOrder?: boolean,
    append?: boolean,
    force?: boolean,
  ): Promise<ProgramModel[]>;
  (
    params?: GetChannelsParams,
    asModels?: false,
    useCustomOrder?: boolean,
    append?: boolean,
    force?: boolean,
  ): Promise<ChannelItem[]>;
}

type LiveChannelsStore = StoreApi<ChannelsServiceValue>;

interface Surroundings {
  getApi(): Api;
  favorites: FavoriteChannelsStore;
  listMode: EpgListModeStore;
}

const { FAVORITES } = APP_CONSTANTS.EPG_LIST_TYPES;

const toPrograms = (rows: readonly ChannelItem[]) =>
  rows.flatMap(({ live }) => (live ? [new ProgramModel(live)] : []));

/** The paged list of live channels that the small guide shows and the player zaps through. */
export function createLiveChannelsStore({ getApi, favorites, listMode }: Surroundings): {
  store: LiveChannelsStore;
  showSelection: () => void;
} {
  const isInitialized = { current: false };
  const pages = new ChannelPages();
  let current: { id?: number; from?: number } = {};
  let initializing: Promise<void> | undefined;

  const getFavorites = () => favorites.getState().favoriteChannels;
  const showsFavorites = () => listMode.getState().miniEpgSelectedListMode === FAVORITES;

  /** An empty selection would leave the player without any channel to go to. */
  const selectRows = () => {
    if (!showsFavorites() || !getFavorites().length) return pages.rows;
    return orderItemsByFavChannelOrder(pages.rows, getFavorites(), true);
  };

  const store: LiveChannelsStore = createStore<ChannelsServiceValue>()((set, get) => {
    async function loadPage(
      params: GetChannelsParams,
      useCustomOrder: boolean,
      append: boolean,
    ): Promise<ChannelItem[]> {
      set({ channelsAreLoading: true, channelsFetchErrored: false });
      const page = pages.plan(params, append);
      if (page.isLast) set({ channelsEndReached: true });
      try {
        const answer = await getApi().fetchChannels(page.params, false, useCustomOrder, false);
        if (!pages.isCurrent(page)) return get().channels;
        pages.add(page, answer);
        set({ channels: selectRows(), channelsAreLoading: false });
        return get().channels;
      } catch {
        if (pages.isCurrent(page)) {
          // Had this been the last page, it would never be asked for again.
          set({
            channelsAreLoading: false,
            channelsFetchErrored: true,
            channelsEndReached: false,
          });
        }
        return [];
      }
    }

    async function getChannels(
      params: GetChannelsParams = { ...DEFAULT_PARAMS, from: current.from },
      asModels = false,
      useCustomOrder = false,
      append = true,
      force = false,
    ): Promise<ChannelItem[] | ProgramModel[]> {
      if (get().channelsEndReached && !force) {
        set({ channelsAreLoading: false });
        return [];
      }
      // Favourites are chosen from the rows held, which are of the time when they were loaded.
      const rows =
        showsFavorites() && !force
          ? get().channels
          : await loadPage(params, useCustomOrder, append);
      return asModels ? toPrograms(rows) : rows;
    }

    async function load(params: GetChannelsParams = {}): Promise<void> {
      const { generation } = pages;
      // First: after a start nobody has asked for them yet.
      await favorites.getState().setFavoriteChannels();
      if (generation !== pages.generation) return;
      const isFavorite = getFavorites().some(({ channelId }) => channelId === current.id);
      if (showsFavorites() && !isFavorite) {
        listMode.getState().setMiniEpgSelectedListMode(APP_CONSTANTS.DEFAULT_MINI_EPG_LIST_MODE);
      }
      await loadPage(params, false, true);
      if (generation !== pages.generation) return;
      initializing = undefined;
      // After a failure the next opening of the player tries again.
      isInitialized.current = !get().channelsFetchErrored;
    }

    return {
      isInitialized,
      channels: [],
      channelsAreLoading: false,
      channelsFetchErrored: false,
      channelsEndReached: false,
      setChannelsAreLoading: (channelsAreLoading) => set({ channelsAreLoading }),
      setChannelData: (id, from) => {
        current = { id, from };
      },
      getChannels: getChannels as GetChannels,

      async getChannel(step = -1, rows = get().channels) {
        const isWhole =
          get().channelsEndReached ||
          showsFavorites() ||
          areChannelsFavorites(rows, getFavorites());
        return zap({
          step,
          rows,
          isWhole,
          getCurrentId: () => current.id,
          loadMore: () => get().getChannels({ ...pages.lastParams, offset: rows.length }),
        });
      },

      async refreshChannels() {
        const known = get().channels;
        set({ channelsAreLoading: true, channels: [], channelsEndReached: false });
        const rows = await loadPage(
          { ...pages.lastParams, offset: 0, limit: pages.total },
          false,
          false,
        );
        if (get().channelsFetchErrored) set({ channels: known });
        return rows;
      },

      reset() {
        pages.reset();
        initializing = undefined;
        isInitialized.current = false;
        set({
          channels: [],
          channelsAreLoading: false,
          channelsFetchErrored: false,
          channelsEndReached: false,
        });
      },

      async initialize(params) {
        if (isInitialized.current) return;
        if (!initializing) {
          get().reset();
          initializing = load(params);
        }
        await initializing;
      },
    };
  });

  /** To call when the favourites or the list mode have changed. */
  const showSelection = () => {
    if (pages.rows.length > 0) store.setState({ channels: selectRows() });
  };
  return { store, showSelection };
}
