// Long because it lists every request that a screen can make; most entries only pass on.

import { isSafeAddress } from '@/base/addresses';
import { APP_CONSTANTS } from '@/base/constants';
import { DAY } from '@/base/time/units';
import { languageToLocale, localeToLanguage } from '@/base/translations/locales';
import { APIConnectorFetch } from '@/data/connector';
import type { PlaylistParams } from '@/data/connector/fetchers/cms/menusFetch';
import type { SearchParams } from '@/data/connector/fetchers/searchFetch';
import type { AllMenus } from '@/models/cms/allMenus';
import type { Page } from '@/models/cms/page';
import type { Playlist } from '@/models/cms/playlist';
import type { ConnectorError } from '@/models/failures/connectorError';
import { asRecording, ProgramModel, type RecordedProgramModel } from '@/models/items';
import type { EpgResult } from '@/models/items/collections';
import type { ParentalLocking, ProfileChange } from '@/models/records/account';
import type { Id } from '@/models/records/catalogue';
import type { CmsMenu, CorvaneAppConfig, PageRow } from '@/models/records/cms';
import type { ConnectorConfig } from '@/models/records/config';
import type { LanguagePreferences } from '@/models/records/home';
import type { ContinueWatchingEvent } from '@/models/records/notices';
import type { Query, TokenAnswer } from '@/models/records/session';
import type {
  AdSkippingResponse,
  ChannelItem,
  ChannelsBriefParams,
  ChannelsBriefResult,
  ChannelsParams,
  ChannelsResult,
  EpgParams,
  ProgramDetailParams,
  RecordingsParams,
  SetChannelMapParams,
  StreamOptions,
} from '@/models/records/television';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import { EPG_SHIFT } from '@/models/rules/epgHelpers';
import { makeApplication } from './builtInCms/application';
import { getBuiltInMenus, getBuiltInPage } from './builtInCms/builtInCms';
import { type APICache, clearStoredCache, initializeCache } from './cache/apiCache';
import type { CacheStorage } from './cache/types';
import { makeConnectorConfig } from './connectorConfig';
import { preFetchEPG } from './preFetchEPG';
import { addRecordedIds, type RecordingsResult } from './recordedIds';
import { makeShowTimesFilter, type ShowTimesParams } from './showTimes';

const DEFAULT_ARCHIVE = 7 * DAY;

interface ProgramsResult extends Omit<ChannelsResult, 'items'> {
  items: ProgramModel[];
}

const toPrograms = (items: readonly ChannelItem[]) =>
  items.flatMap(({ live }) => (live ? [new ProgramModel(live)] : []));

/** The one way from the app to its back ends, with the caches and the built-in CMS copy in between. */
export class Api {
  readonly corvaneConnector: APIConnectorFetch;
  /** Absent until the first `setup`. */
  cache: APICache | undefined;
  /** The CMS document of who has none yet. It names the addresses of the build. */
  readonly builtInConfig: CorvaneAppConfig;
  private settingUp: Promise<void> = Promise.resolve();

  constructor(
    onError: (error: ConnectorError) => void,
    config: ConnectorConfig = makeConnectorConfig(),
  ) {
    const { tolva, corvane } = config;
    this.builtInConfig = makeApplication(tolva?.baseUrl ?? '', corvane?.baseUrl ?? '');
    this.corvaneConnector = new APIConnectorFetch(config, onError);
  }

  /** Restores the caches from the device storage, then fills the guide's without waiting for it. */
  async setup(storage: CacheStorage): Promise<void> {
    const build = async () => {
      await this.cache?.close();
      this.cache = await initializeCache(storage, () => this.getOldestMoment());
    };
    // One after the other: two caches over the same records would undo each other's writes.
    this.settingUp = this.settingUp.then(build, build);
    await this.settingUp;
    void preFetchEPG(this);
  }

  /** With the storage, also what a cache that is not set up yet would find there. */
  async wipeCache(storage?: CacheStorage): Promise<void> {
    // A set-up that failed has left the cache of before.
    await this.settingUp.catch(() => {});
    if (this.cache) await this.cache.wipeCache();
    else if (storage) await clearStoredCache(storage);
  }

  // Session and languages

  init(params: Query & { language: string }, confirmed?: Promise<unknown>): Promise<TokenAnswer> {
    const language = params.language.toUpperCase() === 'CS' ? 'CZ' : params.language;
    return this.session.init({ ...params, language }, confirmed);
  }

  /**
   * The document can only name an address that may see the user's token. Tells whether that is
   * another one than before: the session has ended then.
   */
  setTolvaOrigin(application: CorvaneAppConfig | undefined): boolean {
    const origin = application?.api?.corvane?.externalServices?.Tolva?.baseURL;
    return Boolean(origin && isSafeAddress(origin) && this.session.setTolvaOrigin(origin));
  }

  setConnectorLocale(language: string): void {
    this.session.locale = languageToLocale(language.toUpperCase());
  }

  getSessionConfig(): TolvaConfig | undefined {
    return this.session.userConfig;
  }

  fetchTolvaConfig(locale: string = this.session.locale): Promise<TolvaConfig> {
    return this.corvaneConnector.home.getConfig(localeToLanguage(locale));
  }

  fetchStrings = (culture: string) => this.corvaneConnector.home.getStrings(culture);
  fetchLanguage = () => this.corvaneConnector.home.getLanguage();
  fetchSubtitleLanguages = () => this.corvaneConnector.home.getSubtitleLanguages();
  fetchAudioLanguages = () => this.corvaneConnector.home.getAudioLanguages();
  setLanguages = (preferences: LanguagePreferences) =>
    this.corvaneConnector.home.setLanguage(preferences);
  getCategories = (language?: string) => this.corvaneConnector.home.getCategories(language);
  listDevices = () => this.session.listDevices();
  deleteDevice = (id: Id) => this.session.deleteDevice(id);

  // CMS

  /**
   * Without an answer `known` goes on to hold, the last one that the CMS gave: the middleware may
   * have moved since the build.
   */
  async fetchCorvaneConfig(known?: CorvaneAppConfig): Promise<CorvaneAppConfig> {
    const answer = await this.corvaneConnector.menus.fetchConfig().catch(() => undefined);
    // A CMS in trouble may also answer "null".
    return answer ?? known ?? this.builtInConfig;
  }

  fetchMenus = () => this.corvaneConnector.menus.fetchMenus();

  /** `documents`: those of `fetchMenus`, where they were asked for already. */
  async fetchAllMenus(label = 'MENU_MOBILES', documents?: Promise<CmsMenu[]>): Promise<AllMenus> {
    try {
      return await this.corvaneConnector.menus.fetchAllMenus(label, documents);
    } catch {
      return getBuiltInMenus(label, this.session.locale.toLowerCase());
    }
  }

  async fetchPage(id: string): Promise<Page> {
    try {
      return await this.corvaneConnector.menus.fetchPage(id);
    } catch {
      return getBuiltInPage(id, this.session.locale.toLowerCase());
    }
  }

  fetchWelcomeScreen = (id: string) => this.corvaneConnector.menus.fetchWelcomeScreen(id);

  /** Nothing when the row cannot be filled; `onFailure` then hears why. */
  async fetchPlaylist(
    row: PageRow,
    params: PlaylistParams = APP_CONSTANTS.DEFAULT_PLAYLIST_PARAMS,
    onFailure?: (error: unknown) => void,
  ): Promise<Playlist | undefined> {
    try {
      return await this.corvaneConnector.menus.fetchPlaylistByItem(row, params);
    } catch (error) {
      onFailure?.(error);
      return undefined;
    }
  }

  // Channels and guide

  async fetchEpg(params: EpgParams, useCache = true): Promise<EpgResult> {
    const shift = (moment?: number) => (moment === undefined ? undefined : moment + EPG_SHIFT);
    const shifted = { ...params, from: shift(params.from), to: shift(params.to) };
    const known = useCache ? this.cache?.epg.load(shifted) : undefined;
    if (known) return known;

    const keep = this.startKeeping();
    const answer = await this.corvaneConnector.tv.fetchEpg(shifted);
    keep((cache) => void cache.epg.save(answer, shifted));
    return answer;
  }

  async fetchChannelsBrief(
    params: ChannelsBriefParams,
    applyOrder = false,
    useCache = true,
  ): Promise<ChannelsBriefResult> {
    const known = useCache ? this.cache?.channelsBrief.load(params.list, applyOrder) : undefined;
    if (known) return known;

    const keep = this.startKeeping();
    const answer = await this.corvaneConnector.tv.fetchChannelsBrief(params, applyOrder);
    keep((cache) => cache.channelsBrief.save(answer, params.list, applyOrder));
    return answer;
  }

  fetchChannels(
    params: ChannelsParams,
    asPrograms: true,
    applyOrder?: boolean,
    useCache?: boolean,
  ): Promise<ProgramsResult>;
  fetchChannels(
    params: ChannelsParams,
    asPrograms?: false,
    applyOrder?: boolean,
    useCache?: boolean,
  ): Promise<ChannelsResult>;
  async fetchChannels(
    params: ChannelsParams,
    asPrograms = false,
    applyOrder = true,
    useCache = true,
  ): Promise<ChannelsResult | ProgramsResult> {
    const key = JSON.stringify(params);
    let answer = useCache ? this.cache?.channels.load(key, applyOrder) : undefined;
    if (!answer) {
      const keep = this.startKeeping();
      const fetched = await this.corvaneConnector.tv.fetchChannels(params, applyOrder);
      keep((cache) => cache.channels.save(fetched, key, applyOrder));
      answer = fetched;
    }
    return asPrograms ? { ...answer, items: toPrograms(answer.items) } : answer;
  }

  /** Other showings within a week after the given one. */
  fetchShowTimes(params: ShowTimesParams): Promise<ProgramModel[]> {
    return this.corvaneConnector.tv.fetchEpgWithCustomFilter({
      filter: makeShowTimesFilter(params),
    });
  }

  fetchCustomChannelMapList = (deviceId?: Id) =>
    this.corvaneConnector.tv.fetchCustomChannelMapList(deviceId);
  fetchCustomChannelMap = (deviceId?: Id) =>
    this.corvaneConnector.tv.fetchCustomChannelMap(deviceId);

  async setCustomChannelMap(params: SetChannelMapParams): Promise<void> {
    await this.corvaneConnector.tv.setCustomChannelMap(params);
    const { deviceGoId } = params;
    const isOfOtherDevice = deviceGoId && String(deviceGoId) !== String(this.session.deviceId);
    // The kept lists are in the order of before.
    if (!isOfOtherDevice) await this.cache?.forgetChannelLists();
  }

  // Items and streams

  fetchProgramDetail = (params: ProgramDetailParams, force = true) =>
    this.corvaneConnector.tv.fetchProgramDetail(params, force);

  async fetchRecordingDetail(
    params: ProgramDetailParams,
    force = true,
  ): Promise<RecordedProgramModel | undefined> {
    const detail = await this.corvaneConnector.tv.fetchRecordingDetail(params, force);
    return detail && asRecording(detail);
  }

  async fetchAllRecordings(params: RecordingsParams): Promise<RecordingsResult> {
    return addRecordedIds(await this.corvaneConnector.tv.fetchAllRecordings(params));
  }

  fetchStreamUrl = (options: StreamOptions) => this.corvaneConnector.tv.fetchStreamUrl(options);

  /** Nothing when the schedule is not to be had: the player then skips nothing. */
  async fetchAdSkipping(scheduleId: Id): Promise<AdSkippingResponse | undefined> {
    try {
      return await this.corvaneConnector.tv.fetchAdSkipping(scheduleId);
    } catch {
      return undefined;
    }
  }

  fetchContinueWatching = () => this.corvaneConnector.tv.fetchContinueWatching();
  setEvent = (event: ContinueWatchingEvent) => this.corvaneConnector.events.setEvent(event);
  fetchSearch = (params: SearchParams) => this.corvaneConnector.search.fetchSearch(params);
  fetchPackages = () => this.corvaneConnector.vod.fetchPackages();
  fetchSeries = (id: Id) => this.corvaneConnector.vod.fetchSerie(id);
  fetchMovie = (id: Id, platform?: string, force = true) =>
    this.corvaneConnector.vod.fetchMovie(id, platform, force);
  fetchRecommended = (movieId?: Id) => this.corvaneConnector.vod.fetchRecommended(movieId);

  // Account

  validatePin = (params: { pin: string }) => this.corvaneConnector.auth.checkParentalPin(params);
  changePin = (oldPin: string, newPin: string) =>
    this.corvaneConnector.auth.setParentalPin({ oldPin, newPin });
  requestPinReset = (params: { type: 'PARENTAL' }) =>
    this.corvaneConnector.auth.requestPinReset(params);
  checkPinResetCode = (params: { type: 'PARENTAL'; code: string }) =>
    this.corvaneConnector.auth.checkPinResetCode(params);
  resetPin = (params: { type: 'PARENTAL'; code: string; newPin: string }) =>
    this.corvaneConnector.auth.resetPin(params);
  resetPassword = (params: { loginOrNickname: string }) =>
    this.corvaneConnector.auth.resetPassword(params);
  checkPasswordResetHash = (params: { loginOrNickname: string; code: string }) =>
    this.corvaneConnector.auth.validateResetPasswordCode(params);
  setProfile = (change: ProfileChange) => this.corvaneConnector.auth.setProfile(change);
  getSubscriptionInfo = () => this.corvaneConnector.auth.getSubscriptionInfo();
  manageSubscription = () => this.corvaneConnector.auth.manageSubscriptions();
  setParentalLocking = (settings: ParentalLocking) =>
    this.corvaneConnector.auth.setParentalLocking(settings);

  async getParentalLocking(): Promise<ParentalLocking> {
    const { parentalLocking } = await this.corvaneConnector.auth.getParentalLocking();
    return parentalLocking;
  }

  private get session() {
    return this.corvaneConnector.session;
  }

  /** Programmes that ended before it can no longer be played, so the cache forgets them. */
  private getOldestMoment(): number {
    return Date.now() - (this.session.userConfig?.archiveSchedulesValidInMillis ?? DEFAULT_ARCHIVE);
  }

  /** To call before a request: its answer is kept only if the cache was neither wiped nor replaced since. */
  private startKeeping(): (save: (cache: APICache) => unknown) => void {
    const { cache } = this;
    const generation = cache?.generation;
    return (save) => {
      if (cache && cache.generation === generation) save(cache);
    };
  }
}
