/**
 * What the demo television service is made of, before anything is put into the form of an answer.
 * Texts come in all three languages, pictures as paths that begin with "/images/"; whoever answers
 * a request picks the language and puts the address of this program in front.
 */

export type Language = 'sk' | 'cs' | 'en';
export type Words = Readonly<Record<Language, string>>;
export type Ms = number;
export type CatalogueSize = 'tiny' | 'default' | 'large';
export type Rating = 'P7' | 'P12' | 'P15' | 'P18';
export type RecordingPlatform = 'go' | 'iptv';

export interface CatalogueOptions {
  size: CatalogueSize;
  seed: number;
  /** The operator's time zone, such as "Europe/Bratislava". */
  zone: string;
}

// --- Television -------------------------------------------------------------------------------

/** The kind of programmes that a channel shows. */
export type Profile =
  | 'general'
  | 'film'
  | 'series'
  | 'children'
  | 'music'
  | 'sport'
  | 'nature'
  | 'history'
  | 'travel'
  | 'home'
  | 'comedy'
  | 'crime'
  | 'news'
  | 'talk';

export interface Channel {
  id: number;
  name: string;
  /** Path of the logo; one channel has one that does not exist. */
  logo: string;
  type: 'TV' | 'VOD';
  adult: boolean;
  hasArchive: boolean;
  /** How long a programme can be watched after its start; 0 without an archive. */
  archiveMs: Ms;
  /** The archive answers "DUMMY_SCHEDULE". */
  archiveIsDummy: boolean;
  /** In the list LIVE (every channel is in the list ALL). */
  inLiveList: boolean;
  /** Where its programmes can be recorded, as the records say. */
  recordable: Readonly<Record<RecordingPlatform, boolean>>;
  /** Recording on iptv is refused with this text although the records allow it. */
  iptvRecordingRefusal?: Words;
  seekingForbidden: boolean;
  /** Seconds that can be gone back in the live stream. */
  liveWindow: number;
  profile: Profile;
  /** Package without which the stream is refused. */
  packageId?: number;
  /** The stream needs a signed-in user ("NO_LOGGED"). */
  membersOnly: boolean;
  thumbnails: boolean;
}

export interface Programme {
  scheduleId: number;
  programId: number;
  channelId: number;
  start: Ms;
  end: Ms;
  title: Words;
  originalTitle?: string;
  episodeTitle?: Words;
  /** `episodeId` of the records: the number of the episode. */
  episodeNumber?: number;
  seriesId?: number;
  isSeries: boolean;
  live: boolean;
  description: Words;
  category: Words;
  rating?: Rating;
  adult: boolean;
  year: number;
  /** 16:9 pictures and one poster ("VERT"). */
  images: readonly string[];
  actors: readonly string[];
  directors: readonly string[];
}

export interface ChannelCategory {
  id: number;
  name: Words;
  adult: boolean;
  channelIds: readonly number[];
}

export interface AdSchedule {
  success: boolean;
  adSkipPolicy: 'NOT_SKIPPABLE' | 'PARTIAL_SKIPPABLE' | 'FULLY_SKIPPABLE';
  adBlocks?: { adStartTimeUTC: string; adEndTimeUTC: string; adSkipTimeUTC?: string }[];
  gracePeriodInSeconds?: number;
}

// --- On demand --------------------------------------------------------------------------------

export interface Package {
  id: number;
  /** "cinema" and the like for the operator's own, else "VOYO" or "CANALPLUS". */
  platform: string;
  name: Words;
  image: string;
}

export interface FilmCategory {
  id: number;
  type: string;
  name: Words;
  genres: readonly { id: number; name: Words }[];
}

interface Title {
  id: number;
  /** A title may lack languages. */
  title: Partial<Words>;
  originalTitle?: string;
  description: Words;
  categories: readonly FilmCategory[];
  images: readonly { type: 'PREVIEW' | 'POSTER'; path: string }[];
  rating?: Rating;
  adult: boolean;
  csfdRating?: number;
  year?: number;
  package?: Package;
}

/** A film, an episode of a series (with `serieId`) or a partner's title (with `partner`). */
export interface Film extends Title {
  /** Seconds. */
  duration: number;
  trailer: boolean;
  licenceFrom?: string;
  licenceTo?: string;
  labels?: readonly string[];
  quality?: string;
  countries?: string;
  thumbnails: boolean;
  actors: readonly string[];
  directors: readonly string[];
  dubbed: readonly string[];
  subtitles: readonly string[];
  /** A further sound with six channels. */
  surround?: true;
  serieId?: number;
  seasonId?: number;
  seasonNumber?: number;
  episodeNumber?: number;
  partner?: 'VOYO' | 'CANALPLUS';
  /** `thirdPartyAppId` of the deep link. */
  partnerAppId?: string;
  /** Every request for its stream is refused with this code. */
  refusal?: string;
}

export interface Series extends Title {
  /** Shown as that of its first episode. */
  trailer?: boolean;
  /** Missing when the series has no list of seasons. */
  seasons?: readonly Season[];
}

export interface Season {
  id: number;
  seasonNumber?: number;
  title: Words;
  description: Words;
  images: readonly { type: 'PREVIEW' | 'POSTER'; path: string }[];
  year?: number;
}

// --- Accounts, as they are before anybody changed something -------------------------------------

export type DeviceCategory = 'STB' | 'SMART_TV' | 'MOBILE_TABLET' | 'WEB_BROWSER' | 'OTHER';

export interface DeviceSeed {
  id: number;
  name: string;
  category?: DeviceCategory;
  /** Listed under `smallScreenDevices`, else under `stbAndBigScreenDevices`. */
  smallScreen: boolean;
  /** The slot that the device in use takes at a sign-in; missing for "crowded". */
  isThisDevice?: boolean;
}

export interface ChannelMapSeed {
  id: number;
  name: string;
  deviceId: number;
  /** "STB": sent with `iptvDevice`, the others with `deviceGoId` and `ottDevice`. */
  category: DeviceCategory;
  order: readonly number[];
  /** A set-top box with an `ottDevice` as well. */
  withOttDevice?: boolean;
  /** Of an app device: only the map's own id names it. */
  withoutDeviceGoId?: boolean;
}

/** Planned while its programme has not ended, then done, unless `archived`. */
export interface RecordingSeed {
  id: number;
  platform: RecordingPlatform;
  type: 'SIMPLE' | 'SERIES';
  scheduleId: number;
  programId: number;
  archived?: boolean;
  validTo?: Ms;
  /** The record is sent without its `schedule`. */
  withoutSchedule?: boolean;
}

export interface ContinueWatchingSeed {
  type: 'VOD' | 'PVR' | 'ARCHIVE';
  /** Film or episode, recording, or schedule. */
  id: number;
  scheduleId?: number;
  stopTimeInMillis: number;
  completedInPercentage: number;
  created: Ms;
  withoutImage?: boolean;
}

export interface NoticeSeed {
  id: number;
  imagePortrait: string;
  imageLandscape: string;
  /** Text key. */
  button: string;
}

export interface PartnerSeed {
  type?: 'TRIAL' | 'TASTING' | 'FULL';
  consent: boolean;
  /** Text key. */
  description: string;
  playsUsed: number | null;
  playsAllowed: number | null;
  renewal: Ms | null;
}

export interface AccountSeed {
  id: number;
  login: string;
  nickname: string;
  password: string;
  pin: string;
  email?: string;
  accountId: string;
  language: 'SK' | 'CZ' | 'EN';
  platforms: readonly ('IPTV' | 'GO')[];
  /** Ids of all packages, partners' included. */
  packages: readonly number[];
  subscriberType: string;
  benefit?: 'MOBILE';
  /** Sign-in is refused with "NO_ACTIVE_ACCOUNTS". */
  suspended: boolean;
  tokenLifeMs: Ms;
  enforceChangePassword: boolean;
  /** Native consents were given: no consent screen. */
  nativeConsentsGiven: boolean;
  consents: {
    native: Record<string, boolean>;
    VOYO: Record<string, boolean>;
    CANALPLUS: Record<string, boolean>;
  };
  partners: { VOYO?: PartnerSeed; CANALPLUS?: PartnerSeed };
  parentalLocking: {
    enabled: boolean;
    rating: string;
    lockUnratedContent: boolean;
    hideAdultChannels: boolean;
    lockAdultContent: boolean;
  };
  languageSettings: {
    applicationLanguage: 'SK' | 'CZ' | 'EN';
    preferredAudioLanguage: string;
    preferredSubtitlesLanguage: string;
  };
  subscription?: { plans: string[]; addons: string[]; paidTo: string };
  devices: readonly DeviceSeed[];
  /** Free places for small screens beside the devices above. */
  freeSlots: number;
  /** Channels that stand before all others in this account's lists. */
  leadingChannels: readonly number[];
  channelMaps: readonly ChannelMapSeed[];
  /** Minutes. */
  storage: { [platform in RecordingPlatform]?: { used: number; total: number } };
  /** In the order of the list. */
  recordings: readonly RecordingSeed[];
  continueWatching: readonly ContinueWatchingSeed[];
  notices: readonly NoticeSeed[];
}

// --- The whole ----------------------------------------------------------------------------------

export interface Catalogue {
  size: CatalogueSize;
  zone: string;

  channels: readonly Channel[];
  channel(id: number): Channel | undefined;
  categories: readonly ChannelCategory[];

  /** Days since 1 January 2020 in the operator's zone. */
  dayOf(at: Ms): number;
  /** Local midnight. */
  startOfDay(day: number): Ms;
  /** The moment of a local time without a zone: "2024-03-05T20:00:00.000". NaN when it is none. */
  localTime(text: string): Ms;
  /** Hour on a clock in the operator's zone. */
  hourOf(at: Ms): number;
  /** First and last day that the guide knows at this moment. */
  guideDays(now: Ms): { first: number; last: number };

  /** The programmes that start on this day, sorted, whether the guide still knows the day or not. */
  programmesOfDay(channelId: number, day: number): readonly Programme[];
  /** All that end at or after `from` and start at or before `to`; cut to `guideDays(now)` when `now` is given. */
  programmesBetween(channelId: number, from: Ms, to: Ms, now?: Ms): Programme[];
  programme(scheduleId: number): Programme | undefined;
  onAir(channelId: number, now: Ms): { live?: Programme; next?: Programme };
  /** The next or last showings of each title that contains the text (case and accents do not count): three of a series, one of another. */
  searchProgrammes(text: string, now: Ms): Programme[];
  /** The same for the exact name of an actor or director. */
  searchProgrammesByPerson(name: string, now: Ms): Programme[];
  /** Undefined for channels without `seekingForbidden`. */
  adSchedule(scheduleId: number): AdSchedule | undefined;

  packages: readonly Package[];
  filmCategories: readonly FilmCategory[];
  /** The operator's own films, newest first, without episodes. */
  films: readonly Film[];
  series: readonly Series[];
  /** Episodes in the order in which they are listed; empty for an unknown series. */
  episodes(serieId: number): readonly Film[];
  /** Film, episode or partner's title. */
  film(id: number): Film | undefined;
  serie(id: number): Series | undefined;
  partnerFilms(partner: 'VOYO' | 'CANALPLUS', carousel?: number): readonly Film[];
  searchFilms(text: string): Film[];
  searchFilmsByPerson(name: string): Film[];

  accountNames: readonly string[];
  /** The seed of an account, by log-in; worked out anew for each day. */
  account(login: string, now: Ms): AccountSeed | undefined;
}

/** Made by `createCms(catalogue)` of `cms/index.ts`. Documents are in the form in which they are sent. */
export interface Cms {
  configuration(baseUrl: string): object;
  menus(language: Language): object[];
  /** Rows of a page; undefined for an unknown id. Some rows name programmes of the day. */
  page(id: string, language: Language, now: Ms): object[] | undefined;
  welcomeScreen(id: string, baseUrl: string): object | undefined;
}

/**
 * Made by `createDocuments(baseUrl, language)` of `documents.ts`: the middleware's documents that
 * depend on nothing else, in the form in which they are sent.
 */
export interface Documents {
  /** `data` of `/home/getStrings`. */
  strings: { id: string; value: string }[];
  allRatings: { rating: string; name: string }[];
  audioLanguages: { name: string; playerValues: string[] }[];
  subtitlesLanguages: { name: string; playerValues: string[] }[];
  /** `/auth/native-consents`, with the approvals of an account. */
  nativeConsents(approvals: Record<string, boolean>): object;
  /** `/auth/template-consents?platform=VOYO`. */
  voyoConsents: VoyoConsents;
  /** `/v2/auth/consents/CANALPLUS`. */
  canalplusConsents: CanalplusConsents;
  /** `slides` of the wizard, undefined for an unknown one. */
  wizard(id: string): object[] | undefined;
  /** `localizedMessage` for a code of refusal; a general sentence for an unknown one. */
  refusalText(code: string): string;
}

/** Texts may hold links as [label](https://...). */
interface VoyoConsents {
  title: string;
  titleDescription: string;
  bottomDescription: string;
  continueButtonText: string;
  logoUrl: string;
  backgroundImageUrlPortrait: string;
  backgroundImageUrlLandscape: string;
  infoImageUrlPortrait: string;
  infoImageUrlLandscape: string;
  consentDefinitions: { name: string; order: number; mandatory: boolean; consentText: string }[];
}

/** Texts are HTML. */
interface CanalplusConsents {
  consentPopup: {
    logoImageUrlPortrait: string;
    logoImageUrlLandscape: string;
    badgeImageUrlPortrait: string;
    badgeImageUrlLandscape: string;
  };
  consentDetail: { title: string; titleDescription: string };
  consents: { name: string; mandatory: boolean; consentText: string }[];
}
