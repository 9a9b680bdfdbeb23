// Long because it lists everything that screens ask of the app's state; the work is done beside it.
import type { i18n } from 'i18next';
import { Device } from '@/base/device';
import { type DeviceSettings, DeviceStorage, STORAGE_KEYS, type StorageItem } from '@/base/storage';
import { Api } from '@/data/api';
import type { APIConnectorFetch } from '@/data/connector';
import type { AllMenus } from '@/models/cms/allMenus';
import type { Page } from '@/models/cms/page';
import type { Playlist } from '@/models/cms/playlist';
import type { ConnectorError } from '@/models/failures/connectorError';
import { isLoginHeldUp } from '@/models/failures/failureKinds';
import type { CmsMenu, CorvaneAppConfig, PageRow } from '@/models/records/cms';
import type { LanguagePreferences, MySubscriptions } from '@/models/records/home';
import type { AccessTokenData, SessionToken, UserInfo } from '@/models/records/session';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import { Account } from './account';
import { configureLogs, LogBehavioralEvent, startAppStateLogger } from './behavioralLogs';
import {
  completeDeviceConfig,
  isDeviceConfigComplete,
  mergeDeviceConfig,
  readDeviceConfig,
} from './deviceConfig';
import { Notices } from './notices';
import { runStart } from './runStart';
import { StoredLogin, userIsLoggedIn } from './storedLogin';
import { Texts } from './texts';
import type {
  DeviceInitParams,
  InitializeResult,
  LoggedUserObject,
  Strings,
  StringVersion,
  UserData,
} from './types';

export type ErrorHandler = (error: ConnectorError) => unknown;

/** The settings that `reset` forgets. */
const RESET_KEYS = [
  STORAGE_KEYS.DEVICE_CONFIG,
  STORAGE_KEYS.CORVANE_CONFIG,
  STORAGE_KEYS.TOLVA_CONFIG,
  STORAGE_KEYS.TRANSLATIONS,
];

/** Starts the app and holds, for the life of the process, its storage, its back ends and the login. */
export class AppManager {
  readonly storage: DeviceStorage;
  readonly api: Api;
  readonly connector: APIConnectorFetch;
  readonly notices: Notices;
  errorHandlers: ErrorHandler[] = [];
  isLaunchLogged = false;
  /** As the last start found them. */
  languagePreferences: LanguagePreferences | undefined;

  private readonly storedLogin: StoredLogin;
  private readonly account: Account;
  private readonly texts: Texts;
  private readonly log = LogBehavioralEvent(this);
  private running: Promise<InitializeResult> | undefined;
  private outdatedStart: Promise<unknown> = Promise.resolve();
  private configured = new Promise<CorvaneAppConfig>(() => {});
  private markInitialized = () => {};
  private readonly firstInitialize = new Promise<void>((resolve) => {
    this.markInitialized = resolve;
  });

  constructor(
    storage: DeviceStorage,
    ApiClass: new (onError: (error: ConnectorError) => void) => Api,
  ) {
    this.storage = storage;
    this.api = new ApiClass((error) => {
      for (const handler of [...this.errorHandlers]) handler(error);
    });
    this.connector = this.api.corvaneConnector;
    this.notices = new Notices(this.connector.notifications);
    this.storedLogin = new StoredLogin(storage);
    this.account = new Account(this.api, storage, this.storedLogin);
    this.texts = new Texts(this.api, storage);
  }

  getApi = (): Api => this.api;
  getStorage = (): DeviceStorage => this.storage;

  // Start-up

  /** From nothing to a usable app. Whoever asks while it runs gets the same result. */
  initialize(): Promise<InitializeResult> {
    if (this.running) return this.running;
    let onConfigured = (_config: Promise<CorvaneAppConfig>) => {};
    this.configured = new Promise((resolve) => {
      onConfigured = resolve;
    });
    const run = this.outdatedStart.then(() => runStart(this, onConfigured));
    run.then(this.markInitialized, () => {});
    const end = () => {
      if (this.running === run) this.running = undefined;
    };
    run.then(end, end);
    this.running = run;
    return run;
  }

  /** A start begun for another viewer serves nobody else, and ends before the next one begins. */
  private outdateStart(): void {
    this.outdatedStart = Promise.allSettled([this.outdatedStart, this.running]);
    this.running = undefined;
  }

  get isInitializing(): boolean {
    return this.running !== undefined;
  }

  /** Completes with the first successful start: from then on there are a session and an address. */
  whenInitialized = (): Promise<void> => this.firstInitialize;

  /** The CMS document of the newest start, which is there long before the start has ended. */
  whenConfigured = (): Promise<CorvaneAppConfig> => this.configured;

  initializeInDeviceConfig = (): Promise<boolean> => completeDeviceConfig(this.storage);
  isDeviceConfigComplete = isDeviceConfigComplete;

  async initializeCorvaneConfig(): Promise<CorvaneAppConfig> {
    const data = await this.api.fetchCorvaneConfig(await this.getCorvaneConfigData());
    // Stored, the addresses of this build would overrule those of the next one.
    if (data !== this.api.builtInConfig) {
      await this.storage.setItem(STORAGE_KEYS.CORVANE_CONFIG, { data });
    }
    return data;
  }

  /** Tells whether a stored login was lost. No answer counts before `confirmed`. */
  initializeTolvaConnection = (confirmed?: Promise<unknown>): Promise<boolean> =>
    this.account.connect(confirmed);

  setupApi = (): Promise<void> => this.api.setup(this.storage);

  async getAppPreferredLanguage(): Promise<string> {
    this.languagePreferences = undefined;
    try {
      this.languagePreferences = await this.api.fetchLanguage();
      const preferred = this.languagePreferences?.applicationLanguage;
      if (preferred) return preferred.toLowerCase();
    } catch {
      // The device remembers the last one.
    }
    return (await this.getDeviceConfigData()).language;
  }

  async initializeTolvaConfig(
    language: string,
    asked = this.api.fetchTolvaConfig(language),
  ): Promise<TolvaConfig> {
    const data = await asked;
    await this.storage.setItem(STORAGE_KEYS.TOLVA_CONFIG, { data });
    return data;
  }

  /** Those for this kind of device and for the user's packages. */
  fetchMenus = (documents?: Promise<CmsMenu[]>): Promise<AllMenus> =>
    this.api.fetchAllMenus(Device.isWeb ? 'MENU_WEB' : 'MENU_MOBILES', documents);

  async initializeMenus(asked = this.fetchMenus()): Promise<void> {
    const data = await asked;
    await this.storage.setItem(STORAGE_KEYS.CORVANE_MENUS, { data }, false, true);
  }

  async initializeLogger(tolvaConfig: TolvaConfig, userShouldLogin: boolean): Promise<void> {
    await this.initializeBehavioralLogger(tolvaConfig);
    this.log({ type: 'general', subtype: 'init' });
    if (userShouldLogin) this.log({ type: 'general', subtype: 'noAccountYet' });
  }

  async initializeBehavioralLogger(tolvaConfig: TolvaConfig): Promise<void> {
    const { behavioralLogsModuleUrl: url, pushBehavioralLogsEveryXSeconds: interval } = tolvaConfig;
    const { blogs } = this.connector.events;
    await configureLogs(blogs, this.connector.session.accessTokenData);
    blogs.startLogging(url, interval);
    if (!this.isLaunchLogged) this.log({ type: 'general', subtype: 'launch' });
    this.isLaunchLogged = true;
    startAppStateLogger(blogs, url, interval);
  }

  /** As at the first start, but for the login. */
  async reset(): Promise<InitializeResult> {
    this.clearInMemoryStore();
    for (const key of RESET_KEYS) await this.invalidateStorageItem(key);
    return this.initialize();
  }

  // Texts

  initializeTranslations = (
    language: string,
    versions: StringVersion[],
    asked?: Promise<Strings | undefined>,
  ): Promise<Strings | undefined> => this.texts.initialize(language, versions, asked);

  /** Nothing when the device has texts of that language. */
  fetchMissingStrings = (language: string): Promise<Strings | undefined> =>
    this.texts.fetchMissing(language);

  shouldUpdateTranslations = (
    versions: readonly StringVersion[],
    language: string,
  ): Promise<boolean> => this.texts.shouldUpdate(versions, language);

  initializeTranslationStrings = (language: string, force = false): Promise<Strings> =>
    this.texts.load(language, force);

  changeLanguage = (language: string, strings: Strings, instance: i18n): Promise<void> =>
    this.texts.use(language, strings, instance);

  /** Those of the last start, without a request. Tells whether there were any. */
  useStoredTranslations = (language: string): Promise<boolean> => this.texts.useStored(language);

  resetTranslations = (): Promise<void> => this.invalidateStorageItem(STORAGE_KEYS.TRANSLATIONS);

  // Settings, configurations and pages

  getDeviceConfigData = (): Promise<DeviceSettings> => readDeviceConfig(this.storage);
  setDeviceConfigData = (part: Partial<DeviceSettings>): Promise<void> =>
    mergeDeviceConfig(this.storage, part);

  getTolvaConfigData = () => this.readRecord<TolvaConfig>(STORAGE_KEYS.TOLVA_CONFIG);
  /** The last document that the CMS itself gave. */
  getCorvaneConfigData = () => this.readRecord<CorvaneAppConfig>(STORAGE_KEYS.CORVANE_CONFIG);
  /** The menus of this run. */
  getMenus = () => this.readRecord<AllMenus>(STORAGE_KEYS.CORVANE_MENUS, true);

  /** Without `items` it has failed, and `error` is the reason. */
  async getPlaylistItems(
    row: PageRow,
  ): Promise<{ items: Playlist['items'] | undefined; total: number; error?: unknown }> {
    let error: unknown;
    const playlist = await this.api.fetchPlaylist(row, undefined, (reason) => {
      error = reason;
    });
    return { items: playlist?.items, total: playlist?.getTotalCount() ?? 0, error };
  }

  async fetchPageData(id: string): Promise<Page | undefined> {
    try {
      return await this.api.fetchPage(id);
    } catch {
      return undefined;
    }
  }

  async invalidateStorageItem(key: string, flag = false): Promise<void> {
    if (!key) throw new TypeError('`key` is not defined');
    await this.storage.setItem(key, { valid: false, data: {} }, flag);
  }

  async wipeCache(): Promise<void> {
    this.clearInMemoryStore();
    await this.api.wipeCache();
  }

  /** A login that is not to be remembered lives nowhere else. */
  private clearInMemoryStore(): void {
    this.storage.clearInMemoryStore([STORAGE_KEYS.LOGGED_USER_OBJECT]);
  }

  private async readRecord<T>(key: string, fromMemory = false): Promise<T | undefined> {
    const { valid, data } = await this.storage.getItem<T>(key, fromMemory);
    return valid ? data : undefined;
  }

  // Sign-in

  async login(loginOrNickname: string, password: string): Promise<UserData> {
    const user = await this.account.login(loginOrNickname, password);
    this.outdateStart();
    const { blogs } = this.connector.events;
    blogs.config = { ...blogs.config, clientId: String(user.clientId ?? '') };
    this.log({ type: 'general', subtype: 'login' });
    return user;
  }

  /** When the middleware does not answer, the viewer stays signed in. */
  async logout(): Promise<void> {
    try {
      await this.connector.auth.logout();
    } catch (error) {
      // Nothing can be asked with such a login any more, not even its end.
      if (!isLoginHeldUp(error)) throw error;
    }
    this.log({ type: 'general', subtype: 'logout' });
    await this.clearLoginData();
  }

  /** False when another tab of the browser has stored a login since: the next start goes by that. */
  async clearLoginData(): Promise<boolean> {
    const isSignedOut = await this.account.forget();
    this.outdateStart();
    return isSignedOut;
  }

  /** The next start is that of the login which is stored by now. */
  async leaveUser(): Promise<void> {
    await this.account.leave();
    this.outdateStart();
  }

  /** Renews the session with the given login, or with what the session itself holds. */
  refreshToken = (
    login?: LoggedUserObject,
    params?: DeviceInitParams,
  ): Promise<UserInfo | undefined> => this.account.refreshToken(login, params);

  /** Whether another tab of the browser has ended this one's login, or stored another one. */
  isLoginReplaced = (): Promise<boolean> => this.storedLogin.isReplaced();
  getLoggedUserObjectDataFromStorage = (): Promise<LoggedUserObject> => this.storedLogin.read();
  getLoggedUserData = (): Promise<UserData | undefined> => this.account.getUserData();
  userIsLoggedIn = userIsLoggedIn;

  /** Tells whether there still was a login to update, and the expected one where that is given. */
  updateTokenInStorage = (
    token: SessionToken,
    tokenData: AccessTokenData | undefined,
    expected?: LoggedUserObject,
  ): Promise<boolean> => this.storedLogin.addToken(token, tokenData, expected);

  // Errors of the connector

  subscribeError(handler: ErrorHandler): void {
    this.errorHandlers.push(handler);
  }

  unsubscribeError(handler: ErrorHandler): void {
    const index = this.errorHandlers.indexOf(handler);
    if (index >= 0) this.errorHandlers.splice(index, 1);
  }

  // Subscriptions and data saver

  /** Those kept in this run. */
  getMySubscriptions = () => this.readRecord<MySubscriptions>(STORAGE_KEYS.MY_SUBSCRIPTIONS, true);

  async setMySubscriptions(data: MySubscriptions): Promise<void> {
    await this.storage.setItem(STORAGE_KEYS.MY_SUBSCRIPTIONS, { data });
  }

  getDataSaverValueFromStorage = (): Promise<StorageItem<{ enableSaver: boolean }>> =>
    this.storage.getItem(STORAGE_KEYS.DATA_SAVER);

  async setDataSaverValueFromStorage(enableSaver = false): Promise<void> {
    void this.storage.setItem(STORAGE_KEYS.DATA_SAVER, { data: { enableSaver } });
  }
}

export const appManager = new AppManager(new DeviceStorage(), Api);
