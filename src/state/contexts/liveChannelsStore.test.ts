import type { Api } from '@/data/api';
import type { ChannelItem, ChannelsParams } from '@/models/records/television';
import { createEpgListModeStore } from './epgListMode';
import type { FavoriteChannelsStore } from './favoriteChannels';
import { createLiveChannelsStore } from './liveChannelsStore';

const makeRow = (channelId: number): ChannelItem => ({
  channel: { channelId, name: `Channel ${channelId}`, hasArchive: true },
});

interface Setting {
  total?: number;
  favorites?: number[];
  fail?: () => boolean;
}

/** Channels 1, 2, 3 and so on, served in pages. */
function makeService({ total = 55, favorites = [], fail = () => false }: Setting = {}) {
  const requests: ChannelsParams[] = [];
  const listMode = createEpgListModeStore();
  // As after a start of the app: nobody has asked for them.
  let known: number[] = [];
  const favoriteStore = {
    getState: () => ({
      favoriteChannels: known.map((id) => makeRow(id).channel),
      async setFavoriteChannels() {
        known = favorites;
      },
    }),
  } as unknown as FavoriteChannelsStore;
  const api = {
    async fetchChannels(params: ChannelsParams) {
      requests.push(params);
      if (fail()) throw new Error('No network');
      const { offset = 0, limit } = params;
      const all = Array.from({ length: total }, (_, index) => makeRow(index + 1));
      return { items: all.slice(offset, limit ? offset + limit : undefined), totalCount: total };
    },
  } as unknown as Api;
  const { store, showSelection } = createLiveChannelsStore({
    getApi: () => api,
    favorites: favoriteStore,
    listMode,
  });
  listMode.subscribe(showSelection);
  const getIds = () => store.getState().channels.map(({ channel }) => channel.channelId);
  return { ...store.getState(), store, favoriteStore, listMode, requests, getIds };
}

const idOf = (row?: ChannelItem) => row?.channel.channelId;

test('the last page asks for what remains and ends the list', async () => {
  const { getChannels, store, requests } = makeService();
  for (const offset of [0, 20, 40, 60]) await getChannels({ offset, limit: 20 });
  expect(requests.map(({ offset, limit }) => [offset, limit])).toEqual([
    [0, 20],
    [20, 20],
    [40, 15],
  ]);
  expect(store.getState().channels).toHaveLength(55);
  expect(store.getState().channelsEndReached).toBe(true);
});

test('zapping wraps at both ends and loads on in between', async () => {
  const { getChannels, getChannel, setChannelData, requests } = makeService({ total: 30 });
  await getChannels({ offset: 0, limit: 20 });
  setChannelData(99);
  expect(idOf(await getChannel(1))).toBe(1);
  setChannelData(1);
  expect(idOf(await getChannel())).toBe(20);
  setChannelData(20);
  expect(idOf(await getChannel(1))).toBe(21);
  setChannelData(30);
  expect(idOf(await getChannel(1))).toBe(1);
  expect(requests).toHaveLength(2);
});

test('when no further page can be had, zapping begins anew after one attempt', async () => {
  let isBroken = false;
  const service = makeService({ total: 30, fail: () => isBroken });
  await service.getChannels({ offset: 0, limit: 20 });
  isBroken = true;
  service.setChannelData(20);
  expect(idOf(await service.getChannel(1))).toBe(1);
  expect(service.requests).toHaveLength(2);
  expect(service.store.getState()).toMatchObject({ channelsFetchErrored: true });

  await service.refreshChannels();
  expect(service.getIds()).toHaveLength(20);
  isBroken = false;
  expect(idOf(await service.getChannel(1))).toBe(21);
});

test('favourites show in their own order, and wrap', async () => {
  const service = makeService({ favorites: [7, 3, 50] });
  await service.favoriteStore.getState().setFavoriteChannels();
  await service.getChannels({ offset: 0, limit: 20 });
  const { setMiniEpgSelectedListMode } = service.listMode.getState();
  setMiniEpgSelectedListMode('favorites');
  expect(service.getIds()).toEqual([7, 3]);
  service.setChannelData(3);
  expect(idOf(await service.getChannel(1))).toBe(7);
  setMiniEpgSelectedListMode('live');
  expect(service.getIds()).toHaveLength(20);
  expect(service.requests).toHaveLength(1);

  // Who opens the list wants to know what is on now, on all of them.
  setMiniEpgSelectedListMode('favorites');
  await service.getChannels({ limit: 0 }, false, false, false, true);
  expect(service.requests).toHaveLength(2);
  expect(service.getIds()).toEqual([7, 3, 50]);
});

test('"favourites only" outlives a start of the app', async () => {
  const service = makeService({ favorites: [7, 3] });
  service.listMode.getState().setMiniEpgSelectedListMode('favorites');
  service.setChannelData(3);
  await service.initialize({ limit: 20 });
  expect(service.listMode.getState().miniEpgSelectedListMode).toBe('favorites');
  expect(service.getIds()).toEqual([7, 3]);
});

test('the first load happens once until the player closes', async () => {
  const service = makeService({ favorites: [7] });
  service.listMode.getState().setMiniEpgSelectedListMode('favorites');
  service.setChannelData(3);
  await Promise.all([service.initialize(), service.initialize()]);
  await service.initialize();
  expect(service.requests).toHaveLength(1);
  // The channel that plays must be in the list.
  expect(service.listMode.getState().miniEpgSelectedListMode).toBe('live');

  const late = service.getChannels({ offset: 20, limit: 20 });
  service.reset();
  await late;
  expect(service.getIds()).toEqual([]);
  expect(service.isInitialized.current).toBe(false);
});
