/*
 * Runs the store for editing favourites against the demo back end. `open` signs in, builds the app
 * store, the favourites and the settings on top of it, and waits for the first load. The tests
 * then edit, save, reset or copy, some with a rule that delays or fails a request, and compare the
 * store's state with the maps that the back end gives back.
 */
import '@/platform/testing';
import { waitFor } from '@testing-library/react-native';
import type { Api } from '@/data/api';
import { provideDemo } from '@/data/testing/connect';
import { DEVICE, signIn } from '@/data/testing/demoApi';
import { MemoryStorage } from '@/data/testing/memoryStorage';
import { fakes } from '@/platform/testing';
import type { AppManager } from '../manager';
import { appManager as loggingManager } from '../manager';
import { createAppStore } from '../store';
import { createFavoriteChannelsStore } from './favoriteChannels';
import { createFavoriteSettingsStore } from './favoriteSettingsStore';

const SAVE = '/television/saveCustomChMap';
const demo = provideDemo();

beforeEach(() => {
  jest.spyOn(fakes.deviceInfo, 'getUniqueId').mockReturnValue(DEVICE.dsid);
});
let api: Api;
afterEach(() => api.cache?.close());

async function open(account = 'iptv') {
  ({ api } = demo.makeApi());
  await signIn(api, account);
  await api.setup(new MemoryStorage());
  const appManager = { getApi: () => api } as unknown as AppManager;
  const appStore = createAppStore({ appManager, userData: { id: 1 } });
  const favorites = createFavoriteChannelsStore(appStore);
  const store = createFavoriteSettingsStore(appStore, favorites);
  await store.getState().load();
  // `load` doesn't reject when a request fails but keeps the reason in `failure`; without this
  // line a test would go on with no devices.
  if (store.getState().failure) throw store.getState().failure;
  const openDevice = async (title: string) => {
    const device = store.getState().devices.find((other) => other.title === title);
    if (!device) throw new Error(`No ${title}`);
    store.getState().setActiveDevice(device);
    // `setActiveDevice` starts a load without handing out its promise when the device needs the
    // other channel list, so the helper has to poll. For a device with the same list `isReady`
    // holds at once.
    while (!store.getState().isReady) await new Promise((resolve) => setTimeout(resolve, 5));
    return device;
  };
  const getMaps = async () => {
    const { data } = await api.fetchCustomChannelMapList();
    return Object.fromEntries(data.map(({ name, order }) => [name, order]));
  };
  // The sign-in and the first load have sent requests too; the tests are to count only their own.
  await demo.forgetRequests();
  // The spread state is a snapshot: its actions stay usable, but values such as `devices` are
  // those of the first load. Later values have to be read with `store.getState()`.
  return { api, store, favorites, openDevice, getMaps, ...store.getState() };
}

test('the device in use comes first; a box has channels that apps have not', async () => {
  const { store, devices, openDevice } = await open();
  expect(devices.map(({ title, isThisDevice }) => [title, isThisDevice])).toEqual([
    [DEVICE.deviceName, true],
    ['Phone in the kitchen', false],
    ['Tavelo Box', false],
    ['Bedroom Box', false],
    ['Old tablet', false],
  ]);
  // Measured while the device in use is active, for which the store asks for the `live` list; a
  // set-top box asks for `all`.
  const live = store.getState().channelMap.size;
  await openDevice('Tavelo Box');
  expect(store.getState().channelMap.size).toBeGreaterThan(live);
});

test('a saved order shows at once wherever channels are listed', async () => {
  const { api, store, favorites, setOrderedFavoriteList, save } = await open();
  const listFirst = async () =>
    (await api.fetchChannelsBrief({ list: 'all' }, true)).items
      .slice(0, 2)
      .map((one) => one.channelId);
  expect(await listFirst()).toEqual([7, 1]);
  setOrderedFavoriteList(() => [4, 7]);
  await save();
  expect(await listFirst()).toEqual([4, 7]);
  // This load may use the cache, and still has to give the new order.
  await favorites.getState().setFavoriteChannels();
  expect(favorites.getState().favoriteChannels.map((one) => one.channelId)).toEqual([4, 7]);
  expect(store.getState()).toMatchObject({ dataChanged: false, savedList: [4, 7] });
});

test('what could not be saved stays to be saved, another load included', async () => {
  const { store, setOrderedFavoriteList, save, load, restore } = await open();
  const { savedList } = store.getState();
  setOrderedFavoriteList((list) => [...list, 5]);
  const edited = store.getState().orderedFavoriteList;
  await demo.addRule({ path: SAVE, status: 400, times: 1 });
  await expect(save()).rejects.toBeDefined();
  // The list is still edited and the active device is the same, so `load` keeps the edits and
  // takes only `savedList` from the answer.
  await load();
  expect(store.getState()).toMatchObject({
    dataChanged: true,
    pending: undefined,
    orderedFavoriteList: edited,
    savedList,
  });
  restore();
  expect(store.getState()).toMatchObject({ dataChanged: false, orderedFavoriteList: savedList });
});

test.each([
  ['Phone in the kitchen', { deviceGoId: '2002' }],
  ['Bedroom Box', { id: '4' }],
  // Named by its map only; without that the back end would take the device in use.
  ['Old tablet', { id: '5' }],
])('emptying the list of %s changes no other', async (title, target) => {
  const { store, openDevice, setOrderedFavoriteList, save, reset, getMaps } = await open();
  const before = await getMaps();
  await openDevice(title);
  setOrderedFavoriteList(() => []);
  await save();
  // Compared as a whole, so a second save or a missing device id fails the test.
  expect(await demo.getQueries(SAVE)).toEqual([{ order: '', ...target, toDefault: 'false' }]);
  expect(await getMaps()).toEqual({ ...before, [title]: [] });
  expect(store.getState()).toMatchObject({ orderedFavoriteList: [], dataChanged: false });

  // This edit isn't saved first. `reset` sends it with `toDefault`, goes back to the saved list
  // and then loads, so the order shown at the end is the one that the back end restored.
  setOrderedFavoriteList(() => [1]);
  await reset();
  expect(await getMaps()).toEqual(before);
  expect(store.getState().orderedFavoriteList).toEqual(before[title]);
});

test('a copy takes unsaved edits along and leaves its own device as it was', async () => {
  const { store, devices, setOrderedFavoriteList, copyTo, getMaps } = await open();
  const before = await getMaps();
  const [, kitchen] = devices;
  if (!kitchen) throw new Error('One device only');
  setOrderedFavoriteList(() => [9, 2]);
  await copyTo(kitchen);
  expect(await getMaps()).toEqual({ ...before, [kitchen.title]: [9, 2] });
  // The copy went to a device that isn't active, so `copyTo` leaves the edited and the saved list
  // alone, and the edits still wait for a save.
  expect(store.getState().dataChanged).toBe(true);
});

// In the first case the edit returns the list unchanged, so `dataChanged` is false and the copied
// [9, 2] is shown. In the second [5] differs from the saved list and stays, while `savedList`
// becomes [9, 2] all the same.
test.each<[string, (list: readonly number[]) => readonly number[], number[]]>([
  ['shows the copied list', (list) => list, [9, 2]],
  ['keeps what was edited there', () => [5], [5]],
])('a device opened while a list is copied to it %s', async (_name, edit, shown) => {
  const { store, setOrderedFavoriteList, copyTo, openDevice } = await open();
  const kitchen = store.getState().devices[1];
  if (!kitchen) throw new Error('One device only');
  setOrderedFavoriteList(() => [9, 2]);
  // Keeps the copy under way while the other device is opened and edited.
  await demo.addRule({ path: SAVE, delayMs: 200, times: 1 });
  const copy = copyTo(kitchen);
  await openDevice(kitchen.title);
  setOrderedFavoriteList(edit);
  await copy;
  expect(store.getState()).toMatchObject({ orderedFavoriteList: shown, savedList: [9, 2] });
});

test('an answer from before a save does not bring the old list back', async () => {
  const { store, setOrderedFavoriteList, load, save } = await open();
  const path = '/v2/television/my-channel-maps';
  // The answer is made at once and comes late.
  await demo.addRule({ path, delayMs: 300, times: 1 });
  // This load notes that there were 0 writes. When its late answer arrives the save has made that
  // 1, so `load` drops the answer and asks again; the rule is used up by then, and the second
  // answer has [9, 2].
  const loading = load();
  // The request must have arrived before the save; otherwise its answer could already hold the new
  // list and the test would prove nothing.
  await waitFor(async () => expect(await demo.getQueries(path)).toHaveLength(1));
  setOrderedFavoriteList(() => [9, 2]);
  await save();
  await loading;
  expect(store.getState()).toMatchObject({ orderedFavoriteList: [9, 2], savedList: [9, 2] });
});

test('a copy that is asked for during a save follows it', async () => {
  const { devices, setOrderedFavoriteList, save, copyTo, getMaps } = await open();
  const [own, kitchen] = devices;
  if (!own || !kitchen) throw new Error('One device only');
  setOrderedFavoriteList(() => [9, 2]);
  // Both are called before either has sent anything. `copyTo` takes the edited list at the call
  // and its request is chained behind the save.
  await Promise.all([save(), copyTo(kitchen)]);
  expect(await getMaps()).toMatchObject({ [own.title]: [9, 2], [kitchen.title]: [9, 2] });
});

test('who has no list yet can begin one on this device', async () => {
  const { setOrderedFavoriteList, save, getMaps } = await open('empty');
  // Without maps the store makes up an entry for this device with an empty order; the save below
  // turns it into a real map.
  expect(await getMaps()).toEqual({});
  setOrderedFavoriteList(() => [3]);
  await save();
  expect(Object.values(await getMaps())).toEqual([[3]]);
});

test('what was added and taken away is reported', async () => {
  const log = jest.spyOn(loggingManager.connector.events.blogs, 'logEvent').mockImplementation();
  const { setOrderedFavoriteList, save } = await open();
  // 4, 9999 and 1 are in the saved list already, which leaves 5 and 6 as added; 7 is the only
  // saved id that is missing here. The changed order alone is not reported.
  setOrderedFavoriteList(() => [4, 5, 6, 9999, 1]);
  await save();
  expect(log.mock.calls.map(([{ subtype, content1 }]) => [subtype, content1])).toEqual([
    ['favoritesAdd', '5,6'],
    ['favoritesDelete', '7'],
  ]);
});
