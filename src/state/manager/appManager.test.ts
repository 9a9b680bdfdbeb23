// Before all that reads the device.
import '@/platform/testing';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Device } from '@/base/device';
import { DEFAULT_DEVICE_CONFIG, STORAGE_KEYS } from '@/base/storage';
import { appI18n } from '@/base/translations';
import { DemoBackEnd, type DemoRule } from '@/data/testing/demoApi';
import { ConnectorError } from '@/models/failures/connectorError';
import { fakes } from '@/platform/testing';
import type { AppManager } from './appManager';
import { makeManager } from './testing';

const TOKENS = '/v2/auth/tokens';
const INIT = '/v2/auth/init';
const CONFIG = '/v2/home/config';
const CHANNELS = '/television/channelsBrief';
const STRINGS = '/home/getStrings';

let demo: DemoBackEnd;
const managers: AppManager[] = [];

beforeAll(async () => {
  demo = await DemoBackEnd.start();
}, 30_000);
afterEach(async () => {
  for (const manager of managers.splice(0)) {
    manager.connector.events.blogs.stopLogging();
    await manager.api.cache?.close();
  }
  fakes.keyValueStore.records.clear();
  fakes.protectedStore.secret = null;
  await demo.reset();
});
afterAll(() => demo.stop());

function start(): AppManager {
  const manager = makeManager(demo);
  managers.push(manager);
  return manager;
}

const count = async (path: string) => (await demo.getRequests(path)).length;

async function makeSignedIn(rememberPassword = true): Promise<AppManager> {
  const manager = start();
  await manager.initialize();
  await manager.setDeviceConfigData({ rememberPassword });
  await manager.login('viewer', 'viewer-pass');
  await demo.forgetRequests();
  return manager;
}

describe('start', () => {
  test('a first start ends with settings, texts, menus and a session without a user', async () => {
    const manager = start();
    const results = await Promise.all([manager.initialize(), manager.initialize()]);
    expect(results[0]).toMatchObject({ userShouldLogin: false, language: 'en' });
    expect(results[1]).toBe(results[0]);

    await expect(manager.getDeviceConfigData()).resolves.toEqual({ ...DEFAULT_DEVICE_CONFIG });
    expect(appI18n.getResource('en', 'common', 'COMMON.RETRY')).toEqual(expect.any(String));
    expect((await manager.getMenus())?.label).toBe('MENU_MOBILES');
    await expect(manager.getLoggedUserData()).resolves.toBeUndefined();

    const asked = (await demo.getRequests()).map(({ service, path }) => `${service} ${path}`);
    expect(asked.toSorted()).toEqual([...new Set(asked)].toSorted());
  });

  test('texts are fetched again only when the server has newer ones', async () => {
    await start().initialize();
    await start().initialize();
    expect(await count(STRINGS)).toBe(1);

    // A download that fails must not count as done.
    const storage = start().getStorage();
    await storage.setItem(STORAGE_KEYS.STRING_MODIFICATIONS, { data: [] });
    await demo.addRule({ path: STRINGS, times: 1, errorCode: 'BROKEN' });
    await expect(start().initialize()).rejects.toMatchObject({ errorCode: 'BROKEN' });
    await start().initialize();
    expect(await count(STRINGS)).toBe(3);
  });

  test('stored settings are completed and keep what the viewer chose', async () => {
    const manager = start();
    const data = { autoPlayNextItem: false, playerVolume: 'loud' };
    await manager.getStorage().setItem(STORAGE_KEYS.DEVICE_CONFIG, { data });
    await expect(manager.initializeInDeviceConfig()).resolves.toBe(false);
    await expect(manager.initializeInDeviceConfig()).resolves.toBe(true);
    const { autoPlayNextItem, playerVolume } = await manager.getDeviceConfigData();
    expect([autoPlayNextItem, playerVolume]).toEqual([false, 1]);
  });

  test('records that can not be used stop no start', async () => {
    const storage = start().getStorage();
    await storage.setItem(STORAGE_KEYS.DEVICE_CONFIG, { data: { language: 'xx' } });
    await storage.setItem(STORAGE_KEYS.STRING_MODIFICATIONS, { data: [null, { version: '1' }] });
    await expect(start().initialize()).resolves.toMatchObject({ language: 'en' });
  });

  test('a language that nobody could guess is the one that everything comes in', async () => {
    const languageSettings = { applicationLanguage: 'SK' };
    const body = { success: true, languageSettings };
    await demo.addRule({ path: '/home/language-settings', body });
    // What was asked in the wrong language comes late.
    await demo.addRule({ path: CONFIG, times: 1, delayMs: 300 });
    const manager = start();
    await expect(manager.initialize()).resolves.toMatchObject({ language: 'sk' });
    expect(appI18n.language).toBe('sk');
    expect((await manager.getMenus())?.items.map(({ label }) => label)).toContain('Nastavenia');
    const languages = (await demo.getQueries(CONFIG)).map(({ language }) => language);
    expect(languages).toEqual(['EN', 'SK']);
    await expect(manager.getTolvaConfigData()).resolves.toEqual(manager.api.getSessionConfig());
  });

  test('a start begun before a sign-in is not taken for that of the new viewer', async () => {
    const manager = start();
    await manager.initialize();
    await demo.forgetRequests();
    await demo.addRule({ path: CONFIG, times: 1, delayMs: 300 });
    const before = manager.initialize();
    while ((await count(CONFIG)) === 0) await new Promise((resolve) => setTimeout(resolve, 5));
    await manager.login('family', 'family-pass');
    await expect(manager.initialize()).resolves.toMatchObject({ language: 'cz' });
    await expect(before).resolves.toMatchObject({ language: 'en' });
    expect(appI18n.language).toBe('cz');
  });

  test('an empty key is refused', async () => {
    await expect(start().invalidateStorageItem('')).rejects.toThrow('`key` is not defined');
  });
});

describe('stored login', () => {
  test.each([
    [true, 'viewer'],
    [false, undefined],
  ])('remember password %s: after a restart %s is signed in', async (remember, login) => {
    await makeSignedIn(!remember);
    await makeSignedIn(remember);
    const manager = start();
    await manager.initialize();
    expect((await manager.getLoggedUserData())?.login).toBe(login);
    expect(await count(TOKENS)).toBe(remember ? 1 : 0);
    // The tokens lie in the protected store only.
    expect(JSON.stringify([...fakes.keyValueStore.records])).not.toContain('refreshToken');
  });

  test.each<[string, Omit<DemoRule, 'path'>, 'kept' | 'lost']>([
    ['a lost connection', { drop: true }, 'kept'],
    ['a broken server', { status: 500 }, 'kept'],
    ['maintenance', { status: 555 }, 'kept'],
    ['the page of a hotel network', { body: '<html>Welcome</html>' }, 'kept'],
    ['an overloaded gateway', { status: 429, body: { message: 'Slow down' } }, 'kept'],
    ['a gateway without a way', { status: 404, body: { errorCode: '403' } }, 'kept'],
    ['a gateway that bans', { status: 403, body: 'Forbidden' }, 'kept'],
    ['an empty record', { body: {} }, 'kept'],
    ['an empty list', { body: [] }, 'kept'],
    ['a success without a token', { body: { success: true } }, 'kept'],
    ['a demanded update', { errorCode: '417' }, 'kept'],
    ['a refusal of another kind', { errorCode: 'NO_SUCH_USER' }, 'kept'],
    ['an old token', { errorMessage: 'Invalid Refresh Token', errorCode: 'X' }, 'lost'],
    ['a ban', { errorCode: '403' }, 'lost'],
    ['an outdated token', { errorCode: 'X', errorMessage: 'INVALID_TOKEN_REFRESH' }, 'lost'],
  ])('%s: the login is kept or lost', async (_name, rule, outcome) => {
    await makeSignedIn();
    await demo.addRule({ path: TOKENS, ...rule });
    const manager = start();
    const result = manager.initialize();
    if (outcome === 'kept') await expect(result).rejects.toBeDefined();
    else await expect(result).resolves.toMatchObject({ userShouldLogin: true });
    const login = await manager.getLoggedUserObjectDataFromStorage();
    expect(manager.userIsLoggedIn(login)).toBe(outcome === 'kept');
    expect(await count(INIT)).toBe(outcome === 'kept' ? 0 : 1);
  });

  test('an address that the CMS no longer names can not end the login', async () => {
    await makeSignedIn();
    const refusal = JSON.stringify({ success: false, errorCode: '403' });
    let asked = 0;
    const oldAddress = createServer((_request, response) => {
      asked += 1;
      response.end(refusal);
    });
    await new Promise<void>((resolve) => oldAddress.listen(0, resolve));
    try {
      const manager = start();
      const baseURL = `http://localhost:${(oldAddress.address() as AddressInfo).port}`;
      const data = { api: { corvane: { externalServices: { Tolva: { baseURL } } } } };
      await manager.getStorage().setItem(STORAGE_KEYS.CORVANE_CONFIG, { data });
      await demo.addRule({ path: '/cms/configurations/*', delayMs: 100 });
      const errors: ConnectorError[] = [];
      manager.subscribeError((error) => errors.push(error));
      await expect(manager.initialize()).resolves.toMatchObject({ userShouldLogin: false });
      expect((await manager.getLoggedUserData())?.login).toBe('viewer');
      expect([asked, errors]).toEqual([1, []]);
    } finally {
      oldAddress.close();
    }
  });

  test('while the CMS is down, the address that it named last holds, and so does the login', async () => {
    const manager = await makeSignedIn();
    const getAddress = ({ connector }: AppManager) => connector.session.config.tolva?.baseUrl;
    const ofBuild = getAddress(manager) ?? '';
    const named = ofBuild.replace('localhost', '127.0.0.1');
    const data = { api: { corvane: { externalServices: { Tolva: { baseURL: named } } } } };
    await manager.getStorage().setItem(STORAGE_KEYS.CORVANE_CONFIG, { data });
    await demo.addRule({ path: '/cms/*', status: 404 });
    for (const _start of ['first', 'second']) {
      const next = start();
      await next.initialize();
      expect(getAddress(next)).toBe(named);
      expect((await next.getLoggedUserData())?.login).toBe('viewer');
    }

    // What the build itself says is no word of the CMS: the next build may know better.
    await manager.invalidateStorageItem(STORAGE_KEYS.CORVANE_CONFIG);
    const unknowing = start();
    await unknowing.initialize();
    expect(getAddress(unknowing)).toBe(ofBuild);
    await expect(unknowing.getCorvaneConfigData()).resolves.toBeUndefined();
  });

  test.each(['at the start', 'while the app runs'])(
    'a login that is lost %s takes the channels of its user along',
    async (when) => {
      const countFavorites = async () =>
        (await demo.getQueries(CHANNELS)).filter(({ list }) => list === 'favorites').length;
      let manager = await makeSignedIn();
      await manager.initialize();
      await manager.api.fetchChannelsBrief({ list: 'favorites' });
      if (when === 'at the start') {
        await manager.api.cache?.close();
        await demo.addRule({ path: TOKENS, errorCode: '403' });
        manager = start();
      } else await manager.clearLoginData();
      await manager.initialize();
      const before = await countFavorites();
      await manager.api.fetchChannelsBrief({ list: 'favorites' });
      expect(await countFavorites()).toBe(before + 1);
    },
  );

  test('a login that can not be read for a moment has not ended', async () => {
    const manager = await makeSignedIn();
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    const lost = jest.spyOn(fakes.protectedStore, 'read').mockRejectedValue(new Error('Lost'));
    await expect(manager.isLoginReplaced()).resolves.toBe(false);
    lost.mockRestore();
    // One that nobody wants to be remembered ends it, too.
    const otherTab = await makeSignedIn();
    await otherTab.setDeviceConfigData({ rememberPassword: false });
    await otherTab.login('family', 'family-pass');
    await expect(manager.isLoginReplaced()).resolves.toBe(true);
  });

  test.each([true, false])(
    'a renewed login stays where the sign-in has put it: remembered %s',
    async (isRemembered) => {
      const manager = await makeSignedIn(isRemembered);
      // Another tab saves all its settings, as it has read them once.
      await manager.setDeviceConfigData({ rememberPassword: !isRemembered });
      const { token, accessTokenData } = manager.connector.session;
      await expect(manager.updateTokenInStorage(token, accessTokenData)).resolves.toBe(true);
      expect((await manager.getLoggedUserData())?.login).toBe('viewer');
      const next = start();
      await next.initialize();
      expect((await next.getLoggedUserData())?.login).toBe(isRemembered ? 'viewer' : undefined);
    },
  );

  test('a login from an earlier run is renewed on the device, and ends there', async () => {
    const otherTab = await makeSignedIn();
    const manager = start();
    await manager.initialize();
    const { token, accessTokenData } = manager.connector.session;
    await expect(manager.updateTokenInStorage(token, accessTokenData)).resolves.toBe(true);
    await otherTab.clearLoginData();
    expect(await manager.getLoggedUserData()).toBeUndefined();
  });

  test('a session that ends leaves alone who has signed in in another tab since', async () => {
    const [tab, otherTab] = [await makeSignedIn(), await makeSignedIn()];
    await otherTab.login('family', 'family-pass');
    await expect(tab.isLoginReplaced()).resolves.toBe(true);
    await expect(tab.clearLoginData()).resolves.toBe(false);
    await tab.initialize();
    await expect(tab.isLoginReplaced()).resolves.toBe(false);
    await expect(tab.clearLoginData()).resolves.toBe(true);
    await expect(otherTab.isLoginReplaced()).resolves.toBe(true);
    expect(await tab.getLoggedUserData()).toBeUndefined();
  });

  test('a device that stores nothing keeps the viewer signed in while the app runs', async () => {
    const refuse = async () => {
      throw new Error('The store is locked');
    };
    const spies = [
      jest.spyOn(fakes.protectedStore, 'write').mockImplementation(refuse),
      jest.spyOn(fakes.protectedStore, 'remove').mockImplementation(refuse),
      jest.spyOn(console, 'warn').mockImplementation(),
    ];
    const manager = await makeSignedIn();
    await manager.initialize();
    for (const spy of spies) spy.mockRestore();
    expect((await manager.getLoggedUserData())?.login).toBe('viewer');
  });

  test('a login that the device refused at the sign-in is stored once it is renewed', async () => {
    const spies = [
      jest.spyOn(fakes.protectedStore, 'write').mockRejectedValue(new Error('Locked')),
      jest.spyOn(console, 'warn').mockImplementation(),
    ];
    const manager = await makeSignedIn();
    for (const spy of spies) spy.mockRestore();
    expect(await start().getLoggedUserData()).toBeUndefined();
    const { token, accessTokenData } = manager.connector.session;
    await manager.updateTokenInStorage(token, accessTokenData);
    expect((await start().getLoggedUserData())?.login).toBe('viewer');
  });

  test('a phone whose key store is broken takes a login that is not to be remembered', async () => {
    await makeSignedIn();
    const write = jest.spyOn(fakes.protectedStore, 'write').mockRejectedValue(new Error('Broken'));
    const manager = await makeSignedIn(false);
    write.mockRestore();
    expect((await manager.getLoggedUserData())?.login).toBe('viewer');
    expect(fakes.protectedStore.secret).toBeNull();
  });

  test('emptying the caches leaves a login that is not to be remembered', async () => {
    const manager = await makeSignedIn(false);
    await manager.wipeCache();
    expect((await manager.getLoggedUserData())?.login).toBe('viewer');
  });

  test('a refresh without a login sends the token that the session holds', async () => {
    const manager = await makeSignedIn();
    await expect(manager.refreshToken()).resolves.toMatchObject({ login: 'viewer' });
    await manager.logout();
    await expect(manager.getLoggedUserData()).resolves.toBeUndefined();
  });

  test.each([
    ['ends a login that is refused for now', { errorCode: 'SUSPENDED' }, undefined],
    ['does not end one that meets a broken server', { status: 500 }, 'viewer'],
  ])('signing out with an old token %s', async (_name, rule, login) => {
    const manager = await makeSignedIn();
    manager.connector.session.token.expiresIn = 1;
    await demo.addRule({ path: TOKENS, ...rule });
    await manager.logout().catch(() => {});
    expect((await manager.getLoggedUserData())?.login).toBe(login);
  });

  test('the web refuses freemium users and forgets their token', async () => {
    const manager = start();
    await manager.initialize();
    Device.isWeb = true;
    try {
      await expect(manager.login('freemium', 'freemium-pass')).rejects.toThrow();
    } finally {
      Device.isWeb = false;
    }
    expect(manager.connector.session.isLoggedIn()).toBe(false);
    await expect(manager.getLoggedUserData()).resolves.toBeUndefined();
  });
});

test('an error reaches the subscribed handlers, in their order', () => {
  const manager = start();
  const calls: string[] = [];
  const makeHandler = (name: string) => () => calls.push(name);
  const [first, second, third] = ['first', 'second', 'third'].map(makeHandler) as [
    () => number,
    () => number,
    () => number,
  ];
  for (const handler of [first, second, third, first]) manager.subscribeError(handler);
  manager.unsubscribeError(second);
  manager.unsubscribeError(second);
  manager.connector.session.onError(new ConnectorError({}));
  expect(calls).toEqual(['first', 'third', 'first']);
});
