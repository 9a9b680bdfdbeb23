import type {
  AccountSeed,
  ChannelMapSeed,
  ContinueWatchingSeed,
  DeviceSeed,
  RecordingPlatform,
  RecordingSeed,
} from '../data/types.ts';
import type { LanguageCode } from '../server/languages.ts';

export interface ChannelMap extends ChannelMapSeed {
  /** Of the device in use; other devices have one made up from their id. */
  dsid?: string;
}

export type Partner = 'VOYO' | 'CANALPLUS';

/** What one account, or one device without a user, has at present. */
export interface Viewer {
  /** As it was before anybody changed something; renewed as time goes on, since its programmes move along. */
  seed: AccountSeed;
  isGuest: boolean;
  devices: DeviceSeed[];
  freeSlots: number;
  /** `dsid` of the device that asked last. */
  deviceInUse?: string;
  channelMaps: ChannelMap[];
  recordings: RecordingSeed[];
  /** Minutes that the viewer's own changes added to the storage. */
  storageChange: Record<RecordingPlatform, number>;
  progress: ContinueWatchingSeed[];
  parentalLocking: AccountSeed['parentalLocking'];
  languageSettings: AccountSeed['languageSettings'];
  consents: AccountSeed['consents'];
  partnerConsent: Record<Partner, boolean>;
  nativeConsentsGiven: boolean;
  enforceChangePassword: boolean;
  profile: { nickname: string; password: string; pin: string };
  readNotices: number[];
  /** What was deleted, such as "recording 70001": asking a second time is no mistake. */
  deleted: Set<string>;
  recordingsChanged: boolean;
  progressChanged: boolean;
}

export function makeViewer(seed: AccountSeed, isGuest: boolean): Viewer {
  const { nickname, password, pin, partners } = seed;
  return {
    seed,
    isGuest,
    devices: [...seed.devices],
    freeSlots: seed.freeSlots,
    channelMaps: [...seed.channelMaps],
    recordings: [...seed.recordings],
    storageChange: { go: 0, iptv: 0 },
    progress: [...seed.continueWatching],
    parentalLocking: seed.parentalLocking,
    languageSettings: seed.languageSettings,
    consents: seed.consents,
    partnerConsent: {
      VOYO: partners.VOYO?.consent ?? false,
      CANALPLUS: partners.CANALPLUS?.consent ?? false,
    },
    nativeConsentsGiven: seed.nativeConsentsGiven,
    enforceChangePassword: seed.enforceChangePassword,
    profile: { nickname, password, pin },
    readNotices: [],
    deleted: new Set(),
    recordingsChanged: false,
    progressChanged: false,
  };
}

/** "Yesterday's News" stays yesterday's on the next day, except in a list that the viewer has changed. */
export function renewSeed(viewer: Viewer, seed: AccountSeed): void {
  viewer.seed = seed;
  if (!viewer.recordingsChanged) viewer.recordings = [...seed.recordings];
  if (!viewer.progressChanged) viewer.progress = [...seed.continueWatching];
}

/** A device without a user: no packages, no recordings, nothing locked. */
export function makeGuestSeed(language: LanguageCode): AccountSeed {
  return {
    id: 0,
    login: '',
    nickname: '',
    password: '',
    pin: '',
    accountId: '',
    language,
    platforms: [],
    packages: [],
    subscriberType: 'ANONYMOUS',
    suspended: false,
    tokenLifeMs: 0,
    enforceChangePassword: false,
    nativeConsentsGiven: true,
    consents: { native: {}, VOYO: {}, CANALPLUS: {} },
    partners: {},
    parentalLocking: {
      enabled: false,
      rating: '-1',
      lockUnratedContent: false,
      hideAdultChannels: false,
      lockAdultContent: false,
    },
    languageSettings: {
      applicationLanguage: language,
      preferredAudioLanguage: 'English',
      preferredSubtitlesLanguage: 'Off',
    },
    devices: [],
    freeSlots: 0,
    leadingChannels: [],
    channelMaps: [],
    storage: {},
    recordings: [],
    continueWatching: [],
    notices: [],
  };
}
