import { createStore, type StoreApi } from 'zustand';
import { getDeviceId } from '@/base/device';
import { requireNetwork } from '@/models/failures/requireNetwork';
import {
  type ChannelBriefMap,
  type FavoriteDevice,
  getMapTarget,
  listFavoriteDevices,
  toChannelBriefMap,
} from '@/models/rules/favoriteDevices';
import { getUserId } from '../manager';
import type { AppStore } from '../store';
import { logEvent } from '../store';
import type { FavoriteChannelsStore } from './favoriteChannels';
import { createViewerLoads } from './viewerLoads';

type FavoriteIds = readonly number[];

export interface FavoriteSettingsValue {
  readonly devices: readonly FavoriteDevice[];
  /** The device whose list is edited. */
  readonly activeDevice?: FavoriteDevice;
  /** As edited. */
  readonly orderedFavoriteList: FavoriteIds;
  /** The same for quick look-ups. */
  readonly favoriteIds: ReadonlySet<number>;
  /** As the back end has it. */
  readonly savedList: FavoriteIds;
  /** The two lists differ. */
  readonly dataChanged: boolean;
  /** Of the channels that the active device can show. */
  readonly channelMap: ChannelBriefMap;
  /** Nothing can be edited before devices and channels are there. */
  readonly isReady: boolean;
  /** Why the last load failed. */
  readonly failure?: unknown;
  /** What is being sent. */
  readonly pending?: 'save' | 'reset' | 'copy';
  /** A list that the page's header has opened over it. */
  readonly openList?: 'devices' | 'actions';
  /** Opens it, or closes it when it is open. */
  readonly toggleList: (list: 'devices' | 'actions') => void;
  readonly closeList: () => void;

  /** Loads devices and channels. Edits that are not saved stay. */
  readonly load: () => Promise<void>;
  /** Edits that are not saved are lost. */
  readonly setActiveDevice: (device: FavoriteDevice) => void;
  /** Gets the list as it is at that moment, so that nobody has to read it before. */
  readonly setOrderedFavoriteList: (change: (list: FavoriteIds) => FavoriteIds) => void;
  /** Undoes the edits. */
  readonly restore: () => void;
  // These fail as their request does, and leave the edits as they are. One waits for another.
  readonly save: () => Promise<void>;
  /** Gives the active device the list that it had at first. */
  readonly reset: () => Promise<void>;
  /** Gives the edited list to another device. */
  readonly copyTo: (device: FavoriteDevice) => Promise<void>;
}

const areEqual = (one: FavoriteIds, other: FavoriteIds) =>
  one.length === other.length && one.every((id, index) => id === other[index]);

export const getAddedFavorites = (before: FavoriteIds, after: FavoriteIds): number[] => {
  const known = new Set(before);
  return after.filter((id) => !known.has(id));
};
export const getDeletedFavorites = (before: FavoriteIds, after: FavoriteIds): number[] =>
  getAddedFavorites(after, before);

function logChange(before: FavoriteIds, after: FavoriteIds) {
  const added = getAddedFavorites(before, after);
  const deleted = getDeletedFavorites(before, after);
  const log = (subtype: string, ids: FavoriteIds) => {
    if (ids.length > 0) logEvent({ type: 'action', subtype, content1: ids.join(',') });
  };
  log('favoritesAdd', added);
  log('favoritesDelete', deleted);
}

/** Set-top boxes show every channel, app devices those that can be watched on them. */
const getChannelList = (device?: FavoriteDevice) => (device?.isDeviceIptv ? 'all' : 'live');

const makeLists = (list: FavoriteIds, savedList: FavoriteIds) => ({
  orderedFavoriteList: list,
  favoriteIds: new Set(list),
  savedList,
  dataChanged: !areEqual(list, savedList),
});

export const NO_FAVORITE_SETTINGS = {
  devices: [],
  activeDevice: undefined,
  ...makeLists([], []),
  channelMap: new Map(),
  isReady: false,
  failure: undefined,
  pending: undefined,
  openList: undefined,
} satisfies Partial<FavoriteSettingsValue>;

/** The lists of favourites of the viewer's devices, and the one that is being edited. */
export function createFavoriteSettingsStore(
  appStore: AppStore,
  favorites: FavoriteChannelsStore,
): StoreApi<FavoriteSettingsValue> {
  const startLoad = createViewerLoads(appStore);
  const getApi = () => appStore.getState().appManager.getApi();
  const getViewer = () => getUserId(appStore.getState().userData);

  const fetchChannels = async (list: 'all' | 'live') =>
    toChannelBriefMap((await getApi().fetchChannelsBrief({ list })).items);

  async function fetchDevices(): Promise<FavoriteDevice[]> {
    const [{ data }, { thisDevice }] = await Promise.all([
      getApi().fetchCustomChannelMapList(),
      getApi().listDevices(),
    ]);
    const { name, category } = thisDevice;
    const devices = listFavoriteDevices(data, { dsid: getDeviceId(), category });
    if (devices.length > 0) return devices;
    // Its map comes into being when it is saved.
    const { deviceId } = getApi().corvaneConnector.session;
    const own = { deviceGoId: deviceId, value: deviceId, title: name, order: [] };
    return [{ ...own, isDeviceIptv: false, isThisDevice: true }];
  }

  return createStore<FavoriteSettingsValue>()((set, get) => {
    let channelList: 'all' | 'live' | undefined;
    let writes = 0;
    let lastRequest: Promise<void> = Promise.resolve();

    async function load(): Promise<void> {
      const isWanted = startLoad();
      const writesBefore = writes;
      set({ failure: undefined });
      try {
        await requireNetwork();
        const expected = getChannelList(get().activeDevice);
        const [devices, channels] = await Promise.all([fetchDevices(), fetchChannels(expected)]);
        const findActive = () =>
          devices.find(({ value }) => value === get().activeDevice?.value) ?? devices[0];
        const wanted = getChannelList(findActive());
        const channelMap = wanted === expected ? channels : await fetchChannels(wanted);
        if (!isWanted()) return;
        // The answer may be older than what was saved meanwhile.
        if (writes !== writesBefore) return load();

        const { activeDevice, dataChanged, orderedFavoriteList } = get();
        const active = findActive();
        const saved = active?.order ?? [];
        const isKept = dataChanged && active?.value === activeDevice?.value;
        channelList = wanted;
        set({
          devices,
          activeDevice: active,
          channelMap,
          isReady: getChannelList(active) === wanted,
          ...makeLists(isKept ? orderedFavoriteList : saved, saved),
        });
      } catch (failure) {
        if (isWanted()) set({ failure });
      }
    }

    async function write(device: FavoriteDevice, order: FavoriteIds, toDefault = false) {
      await requireNetwork();
      const target = getMapTarget(device);
      await getApi().setCustomChannelMap({ order: [...order], ...target, toDefault });
      writes += 1;
      // The guide and the lists of channels follow.
      void favorites.getState().setFavoriteChannels(false);
      const devices = get().devices.map((other) =>
        other.value === device.value ? { ...other, order } : other,
      );
      set({ devices });
    }

    function run(pending: FavoriteSettingsValue['pending'], send: () => Promise<void>) {
      const viewer = getViewer();
      const request = lastRequest.then(async () => {
        if (getViewer() !== viewer) return;
        set({ pending });
        try {
          await send();
        } finally {
          set({ pending: undefined });
        }
      });
      lastRequest = request.catch(() => {});
      return request;
    }

    return {
      ...NO_FAVORITE_SETTINGS,
      load,
      toggleList: (list) =>
        set(({ openList }) => ({ openList: openList === list ? undefined : list })),
      closeList: () => set({ openList: undefined }),

      setActiveDevice(device) {
        const isReady = getChannelList(device) === channelList;
        set({ activeDevice: device, isReady, ...makeLists(device.order, device.order) });
        if (!isReady) void load();
      },

      setOrderedFavoriteList: (change) =>
        set(({ orderedFavoriteList, savedList }) =>
          makeLists(change(orderedFavoriteList), savedList),
        ),
      restore: () => set(({ savedList }) => makeLists(savedList, savedList)),

      save: () =>
        run('save', async () => {
          const { activeDevice: device, orderedFavoriteList: list, savedList } = get();
          if (!device || !get().dataChanged) return;
          await write(device, list);
          if (get().activeDevice?.value !== device.value) return;
          set(({ orderedFavoriteList }) => makeLists(orderedFavoriteList, list));
          // The back end may put others in the place of none.
          if (list.length === 0) await load();
          logChange(savedList, get().savedList);
        }),

      reset() {
        const { activeDevice: device, orderedFavoriteList } = get();
        return run('reset', async () => {
          if (!device) return;
          await write(device, orderedFavoriteList, true);
          if (get().activeDevice?.value === device.value) get().restore();
          await load();
          // What is known is no longer true.
          if (get().failure) set({ isReady: false });
        });
      },

      copyTo(device) {
        const { orderedFavoriteList } = get();
        return run('copy', async () => {
          await write(device, orderedFavoriteList);
          // The viewer may have opened that device meanwhile.
          if (get().activeDevice?.value !== device.value) return;
          set(({ dataChanged, orderedFavoriteList: shown }) =>
            makeLists(dataChanged ? shown : orderedFavoriteList, orderedFavoriteList),
          );
        });
      },
    };
  });
}
