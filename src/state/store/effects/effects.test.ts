// Before all that reads the device.
import { HOUR, MINUTE, SECOND } from '@/base/time/units';
import '@/platform/testing';
import { DEFAULT_DEVICE_CONFIG } from '@/base/storage';
import { DemoBackEnd } from '@/data/testing/demoApi';
import { fakes } from '@/platform/testing';
import {
  type AppManager,
  type AppNavigation,
  NavigationService,
  type UserData,
} from '../../manager';
import { makeManager } from '../../manager/testing';
import { type AppStore, createAppStore } from '../createAppStore';
import { saveParentalControls } from '../parentalControls';
import { startStoreEffects } from '.';

const SUBSCRIPTIONS = '/home/my-subscriptions';
const LOCKING = '/v2/auth/parental-locking';

let demo: DemoBackEnd;
let manager: AppManager;
let store: AppStore;
let endEffects: () => void;

beforeAll(async () => {
  demo = await DemoBackEnd.start();
}, 30_000);
afterAll(() => demo.stop());

beforeEach(async () => {
  manager = makeManager(demo);
  store = createAppStore({ appManager: manager }, manager.setDeviceConfigData);
  endEffects = startStoreEffects(store);
});
afterEach(async () => {
  jest.useRealTimers();
  endEffects();
  manager.connector.events.blogs.stopLogging();
  await manager.api.cache?.close();
  fakes.keyValueStore.records.clear();
  fakes.protectedStore.secret = null;
  await demo.reset();
});

async function until(isTrue: () => boolean | Promise<boolean>): Promise<void> {
  while (!(await isTrue())) await new Promise((resolve) => setTimeout(resolve, 5));
}

const count = async (path: string) => (await demo.getRequests(path)).length;
const settle = () => new Promise((resolve) => setTimeout(resolve, 100));
const loadSettings = (settings = {}) =>
  store.getState().deviceStorageDispatch({
    type: 'initState',
    payload: { ...DEFAULT_DEVICE_CONFIG, ...settings },
  });
const readSettings = () => manager.getDeviceConfigData();

async function signIn(): Promise<UserData> {
  await manager.initialize();
  const user = await manager.login('viewer', 'viewer-pass');
  store.getState().setUserData(user);
  await until(() => store.getState().parentalLockConfig.rating !== undefined);
  return user;
}

describe('a renewed token', () => {
  test('brings what the middleware now knows of the user', async () => {
    const { cookieUserId } = await signIn();
    await manager.api.setProfile({ nickname: 'captain' });
    await manager.refreshToken();
    await until(() => store.getState().userData?.nickname === 'captain');
    // The consent id comes with the sign-in only.
    expect(store.getState().userData).toMatchObject({ cookieUserId, login: 'viewer' });
    expect((await manager.getLoggedUserData())?.nickname).toBe('captain');
    expect(store.getState().mySubscriptions?.packages).toBeDefined();
  });

  test('does not bring back a viewer who signs out meanwhile', async () => {
    await signIn();
    await demo.forgetRequests();
    await demo.addRule({ path: SUBSCRIPTIONS, delayMs: 150 });
    await manager.refreshToken();
    await until(async () => (await count(SUBSCRIPTIONS)) > 0);
    await manager.logout();
    store.getState().setUserData(undefined);
    await new Promise((resolve) => setTimeout(resolve, 300));
    expect(store.getState().userData).toBeUndefined();
    expect(await manager.getLoggedUserObjectDataFromStorage()).toEqual({});
  });

  test('leaves the login alone that somebody else has stored in another tab, and starts anew', async () => {
    await signIn();
    const otherTab = makeManager(demo);
    await otherTab.initialize();
    await otherTab.login('family', 'family-pass');
    const readStored = () => manager.getLoggedUserObjectDataFromStorage();
    const theirs = await readStored();
    const navigate = jest.fn();
    NavigationService.setTopLevelNavigationInstance({ navigate } as unknown as AppNavigation);

    await manager.refreshToken();
    await until(() => navigate.mock.calls.length > 0);
    expect(navigate).toHaveBeenCalledWith('AppEntry');
    expect(await readStored()).toEqual(theirs);
    await manager.initialize();
    expect(manager.connector.session.token.userInfo?.login).toBe('family');
    otherTab.connector.events.blogs.stopLogging();
    await otherTab.api.cache?.close();
  });

  test('is of no use once the viewer has signed out in another tab', async () => {
    await signIn();
    const otherTab = makeManager(demo);
    await otherTab.initialize();
    await otherTab.logout();
    const readStored = () => manager.getLoggedUserObjectDataFromStorage();
    const navigate = jest.fn();
    NavigationService.setTopLevelNavigationInstance({ navigate } as unknown as AppNavigation);

    await manager.refreshToken();
    await until(() => navigate.mock.calls.length > 0);
    expect(await readStored()).toEqual({});
    await manager.initialize();
    expect(manager.connector.session.isLoggedIn()).toBe(false);
    otherTab.connector.events.blogs.stopLogging();
    await otherTab.api.cache?.close();
  });

  test('signs nobody out while the device can not read the login', async () => {
    await signIn();
    const navigate = jest.fn();
    NavigationService.setTopLevelNavigationInstance({ navigate } as unknown as AppNavigation);
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    jest.spyOn(fakes.protectedStore, 'read').mockRejectedValue(new Error('Locked'));
    await manager.refreshToken();
    await settle();
    jest.restoreAllMocks();
    expect(navigate).not.toHaveBeenCalled();
    expect(manager.connector.session.isLoggedIn()).toBe(true);
  });

  test('changes nothing while nobody is signed in', async () => {
    await manager.initialize();
    await manager.refreshToken();
    await settle();
    expect(store.getState().userData).toBeUndefined();
    expect(await manager.getLoggedUserObjectDataFromStorage()).toEqual({});
  });
});

test('subscriptions wait for the first start and are asked for once', async () => {
  await settle();
  expect(await demo.getRequests()).toEqual([]);
  await manager.initialize();
  await until(() => store.getState().mySubscriptions !== undefined);
  expect(await count(SUBSCRIPTIONS)).toBe(1);
});

describe('parental control', () => {
  const unlock = () => {
    const { parentalLockConfig, setParentalLockConfig } = store.getState();
    setParentalLockConfig({ ...parentalLockConfig, unlocked: true });
  };
  const isUnlocked = () => store.getState().parentalLockConfig.unlocked;

  test.each<[string, UserData | undefined, boolean]>([
    ['the same user with a new nickname', { id: 1, nickname: 'new' }, true],
    ['another user', { id: 2 }, false],
    ['nobody', undefined, false],
  ])('the entered PIN and %s', (_name, next, outcome) => {
    store.getState().setUserData({ id: 1 });
    unlock();
    store.getState().setUserData(next);
    expect(isUnlocked()).toBe(outcome);
  });

  test.each([
    [30, 30 * MINUTE, false],
    [30, 30 * MINUTE - 1, true],
    [0, 600 * MINUTE, true],
  ])('with an interval of %i minutes, after %i ms', (autoParentalLockInterval, time, outcome) => {
    jest.useFakeTimers();
    loadSettings({ autoParentalLockInterval });
    unlock();
    jest.advanceTimersByTime(time);
    expect(isUnlocked()).toBe(outcome);
  });

  test.each([
    ['within a minute', () => jest.advanceTimersByTime(MINUTE)],
    [
      'at once when the app shows again',
      () => {
        fakes.appState.set('background');
        fakes.appState.set('active');
      },
    ],
  ])('after a sleep of the device locks again %s', (_name, wake) => {
    jest.useFakeTimers();
    loadSettings({ autoParentalLockInterval: 5 });
    unlock();
    // Timers stand still meanwhile.
    jest.setSystemTime(Date.now() + HOUR);
    expect(isUnlocked()).toBe(true);
    wake();
    expect(isUnlocked()).toBe(false);
  });

  test("the user's settings are laid over the first ones", async () => {
    await manager.initialize();
    const user = await manager.login('family', 'family-pass');
    store.getState().setUserData(user);
    await until(() => store.getState().parentalLockConfig.rating === '12');
    // The same user again, as start-up finds it after a token refresh, asks nothing.
    store.getState().setUserData({ ...user });
    await settle();
    expect(await count(LOCKING)).toBe(1);
    store.getState().setUserData(undefined);
    expect(store.getState().parentalLockConfig.rating).toBe('18');
  });
});

describe('limits of the family', () => {
  const getLimit = () => store.getState().parentalLockConfig.rating;
  /** As a start of the app, or a sign-in, does. */
  const signInAs = async (login: string) => {
    const user = await manager.login(login, `${login}-pass`);
    store.getState().setUserData(user);
  };

  test('known to the device hold for their user while the middleware fails, and until it answers', async () => {
    await manager.initialize();
    await signInAs('family');
    await until(() => getLimit() === '12');
    store.getState().setUserData(undefined);

    await demo.addRule({ path: LOCKING, status: 403, body: '<html>' });
    await signInAs('viewer');
    await settle();
    expect(getLimit()).toBe('18');
    await signInAs('family');
    await until(() => getLimit() === '12');
    await saveParentalControls(store, { rating: '15' }).catch(() => {});
    expect(getLimit()).toBe('12');
  });

  test('are asked for again after a failure, ever more slowly, until the user changes', async () => {
    jest.useFakeTimers();
    const ask = jest.spyOn(manager.api, 'getParentalLocking').mockRejectedValue(new Error('Busy'));
    store.getState().setUserData({ id: 1 });
    for (const [time, count] of [
      [5 * SECOND - 1, 1],
      [1, 2],
      [10 * SECOND, 3],
      [10 * MINUTE, 8],
      [5 * MINUTE, 9],
    ] as const) {
      await jest.advanceTimersByTimeAsync(time);
      expect(ask).toHaveBeenCalledTimes(count);
    }
    store.getState().setUserData(undefined);
    await jest.advanceTimersByTimeAsync(HOUR);
    expect(ask).toHaveBeenCalledTimes(9);
  });

  test('that were just saved are not undone by a late answer', async () => {
    const old = { ...store.getState().parentalLockConfig, rating: '12' };
    let answer = (_settings: typeof old) => {};
    const ask = jest.spyOn(manager.api, 'getParentalLocking').mockResolvedValue(old);
    ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    jest.spyOn(manager.api, 'setParentalLocking').mockResolvedValue({} as never);
    store.getState().setUserData({ id: 1 });
    await saveParentalControls(store, { rating: '7' });
    answer(old);
    await settle();
    expect(getLimit()).toBe('7');
  });
});

describe('device settings', () => {
  test('are stored from the moment they are loaded, never before', async () => {
    store.getState().setDataSaverValue(true);
    await settle();
    expect(fakes.keyValueStore.records.size).toBe(0);

    loadSettings();
    store.getState().setDataSaverValue(false);
    await settle();
    await expect(readSettings()).resolves.toMatchObject({
      dataSaverValue: false,
      rememberPassword: true,
    });
  });

  test.each([
    ['', '', 'live', ''],
    ['favorites', '', 'favorites', 'favorites'],
    ['', 'all', 'all', ''],
    ['', 'favorites', 'favorites', 'favorites'],
    ['favorites', 'all', 'all', ''],
  ])('list mode: stored "%s", chosen "%s"', (stored, chosen, shown, kept) => {
    expect(store.getState().epgSelectedListMode).toBe('');
    loadSettings({ epgSelectedListMode: stored });
    if (chosen) store.getState().setEpgSelectedListMode(chosen);
    expect(store.getState().epgSelectedListMode).toBe(shown);
    expect(store.getState().deviceStorageState.epgSelectedListMode).toBe(kept);
  });

  test('another language empties the caches, the same one does not', async () => {
    const wipe = jest.spyOn(manager, 'wipeCache');
    loadSettings({ language: 'en' });
    for (const language of ['en', 'sk', 'sk', 'cz']) store.getState().setLanguage(language);
    await settle();
    expect(wipe).toHaveBeenCalledTimes(2);
    expect(store.getState().deviceStorageState.language).toBe('cz');
  });
});
