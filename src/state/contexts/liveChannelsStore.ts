import { createStore, type StoreApi } from 'zustand';
import { APP_CONSTANTS } from '@/base/constants';
import type { Api } from '@/data/api';
import { ProgramModel } from '@/models/items/programModel';
import type { ChannelItem, ChannelsParams } from '@/models/records/television';
import { areChannelsFavorites } from '@/models/rules/assetHelpers/presentation';
import { orderItemsByFavChannelOrder } from '@/models/rules/epgHelpers/rows';
import type { EpgListModeStore } from './epgListMode';
import type { FavoriteChannelsStore } from './favoriteChannels';

export type GetChannelsParams = Partial<ChannelsParams>;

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

export type LiveChannelsStore = StoreApi<ChannelsServiceValue>;

interface Surroundings {
  getApi(): Api;
  favorites: FavoriteChannelsStore;
  listMode: EpgListModeStore;
}

const { FAVORITES } = APP_CONSTANTS.EPG_LIST_TYPES;
const DEFAULT_PARAMS: ChannelsParams = { list: 'live', offset: 0, limit: 20 };

const toPrograms = (rows: readonly ChannelItem[]) =>
  rows.flatMap(({ live }) => (live ? [new ProgramModel(live)] : []));

/** Pages may overlap when the player and a list load at the same time. */
function joinRows(rows: readonly ChannelItem[], more: readonly ChannelItem[]): ChannelItem[] {
  const known = new Set(rows.map(({ channel }) => channel.channelId));
  return [...rows, ...more.filter(({ channel }) => !known.has(channel.channelId))];
}

/** The paged list of live channels that the small guide shows and the player zaps through. */
export function createLiveChannelsStore({ getApi, favorites, listMode }: Surroundings): {
  store: LiveChannelsStore;
  showSelection: () => void;
} {
  const isInitialized = { current: false };
  /** In the order in which they were loaded, whatever the list mode shows of them. */
  let loadedRows: ChannelItem[] = [];
  let total: number | undefined;
  let lastParams: ChannelsParams = DEFAULT_PARAMS;
  let current: { id?: number; from?: number } = {};
  /** Grows when the list begins anew, so that an answer for the old one is dropped. */
  let generation = 0;
  let initializing: Promise<void> | undefined;

  const getFavorites = () => favorites.getState().favoriteChannels;
  const showsFavorites = () => listMode.getState().miniEpgSelectedListMode === FAVORITES;

  /** An empty selection would leave the player without any channel to go to. */
  const selectRows = () => {
    if (!showsFavorites() || !getFavorites().length) return loadedRows;
    return orderItemsByFavChannelOrder(loadedRows, getFavorites(), true);
  };

  const store: LiveChannelsStore = createStore<ChannelsServiceValue>()((set, get) => {
    /** The last page asks for the rows that remain; without a limit the answer holds all of them. */
    function limitToTotal(params: ChannelsParams): ChannelsParams {
      const { offset, limit } = params;
      if (!limit) set({ channelsEndReached: true });
      if (total === undefined || offset === undefined || offset + (limit ?? 0) <= total) {
        return params;
      }
      set({ channelsEndReached: true });
      return total > offset ? { ...params, limit: total - offset } : params;
    }

    async function loadPage(
      params: GetChannelsParams,
      useCustomOrder: boolean,
      append: boolean,
    ): Promise<ChannelItem[]> {
      set({ channelsAreLoading: true, channelsFetchErrored: false });
      lastParams = { ...DEFAULT_PARAMS, ...params, from: params.from ?? lastParams.from };
      if (!append) generation += 1;
      const asked = generation;
      try {
        const request = limitToTotal(lastParams);
        const answer = await getApi().fetchChannels(request, false, useCustomOrder, false);
        if (asked !== generation) return get().channels;
        total = answer.totalCount;
        loadedRows = append ? joinRows(loadedRows, answer.items) : answer.items;
        set({ channels: selectRows(), channelsAreLoading: false });
        return get().channels;
      } catch {
        if (asked === generation) {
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
      const rows = showsFavorites()
        ? get().channels
        : await loadPage(params, useCustomOrder, append);
      return asModels ? toPrograms(rows) : rows;
    }

    function findNeighbour(step: number, rows: readonly ChannelItem[], isWhole: boolean) {
      const index = rows.findIndex(({ channel }) => channel.channelId === current.id);
      const target = index < 0 ? 0 : index + step;
      if (target < 0) return rows.at(-1);
      return rows[target] ?? (isWhole ? rows[0] : undefined);
    }

    async function load(params: GetChannelsParams = {}): Promise<void> {
      const isFavorite = getFavorites().some(({ channelId }) => channelId === current.id);
      if (showsFavorites() && !isFavorite) {
        listMode.getState().setMiniEpgSelectedListMode(APP_CONSTANTS.DEFAULT_MINI_EPG_LIST_MODE);
      }
      const asked = generation;
      await favorites.getState().setFavoriteChannels();
      if (asked !== generation) return;
      await loadPage(params, false, true);
      if (asked !== generation) return;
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
        const neighbour = findNeighbour(step, rows, isWhole);
        if (neighbour || isWhole) return neighbour;
        const more = await get().getChannels({ ...lastParams, offset: rows.length });
        return findNeighbour(step, more.length > 0 ? more : rows, true);
      },

      async refreshChannels() {
        const known = get().channels;
        set({ channelsAreLoading: true, channels: [], channelsEndReached: false });
        const rows = await loadPage({ ...lastParams, offset: 0, limit: total }, false, false);
        if (get().channelsFetchErrored) set({ channels: known });
        return rows;
      },

      reset() {
        generation += 1;
        initializing = undefined;
        isInitialized.current = false;
        loadedRows = [];
        total = undefined;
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
    if (loadedRows.length > 0) store.setState({ channels: selectRows() });
  };
  return { store, showSelection };
}
