/*
 * Builds the demo accounts for a given moment. A table maps each login to a function that returns
 * just the fields in which that account differs from an everyday one; on request the everyday
 * account is built first, handed to that function and overlaid with its result. Recordings and
 * watch positions come from the library functions, while device and account numbers are derived
 * from the account's place in the table. Nothing is cached, so each call builds the account again
 * for the moment passed in.
 */
import { HOUR, SECOND } from './durations.ts';
import {
  collectorContinueWatching,
  collectorFavourites,
  collectorRecordings,
  everydayContinueWatching,
  everydayRecordings,
  everydayRecordingsOnBoth,
  type Library,
  ratedRecordings,
} from './library.ts';
import type {
  AccountSeed,
  ChannelMapSeed,
  DeviceSeed,
  Ms,
  NoticeSeed,
  PartnerSeed,
} from './types.ts';

const STORAGE_MINUTES = 6000;

/**
 * Turns a percentage into whole minutes of the shared total: 42.3 gives 2538 of 6000, which
 * divides back to 42.3.
 */
const storage = (percent: number) => ({
  used: Math.round((STORAGE_MINUTES * percent) / 100),
  total: STORAGE_MINUTES,
});

/**
 * This one object is shared by reference among the accounts that use it, so a change made through
 * one account would show up in the others.
 */
const GIVEN = { recommendations: true, statistics: true, marketing: false };
const PARTNER_CONSENTS = {
  VOYO: { terms: true, dataSharing: true, news: false },
  CANALPLUS: { terms: true, dataSharing: true, news: false },
};

const NOTICES: readonly NoticeSeed[] = ['SPRING', 'RECORDINGS', 'KIDS'].map((name, index) => ({
  id: 9001 + index,
  imagePortrait: `/images/notice/${name.toLowerCase()}-portrait.png`,
  imageLandscape: `/images/notice/${name.toLowerCase()}-landscape.png`,
  button: `DEMO.NOTICE.${name}`,
}));

/** What makes an account different from the everyday one. */
type Difference = (now: Ms, base: AccountSeed) => Partial<AccountSeed>;

/**
 * `more` is spread last, so it can replace any default, including consent and the play counts,
 * which are null unless given.
 */
const voyo = (
  type: 'TRIAL' | 'TASTING' | 'FULL',
  renewal: Ms,
  more: Partial<PartnerSeed> = {},
): PartnerSeed => ({
  type,
  consent: true,
  description: `DEMO.VOYO.${type}`,
  playsUsed: null,
  playsAllowed: null,
  renewal,
  ...more,
});

export function createAccounts(library: Library) {
  const { calendar } = library;
  /** Noon of a coming day: the same whenever somebody asks today. */
  const noonIn = (days: number, now: Ms) =>
    calendar.startOfDay(calendar.dayOf(now) + days) + 12 * HOUR;
  // Key order matters: an account's id is its position plus one, so viewer is 1 and iptv is 2.
  // Inserting a login anywhere but at the end shifts the ids after it, and with them the device
  // and account numbers.
  const differences: Readonly<Record<string, Difference>> = {
    viewer: (now, base) => ({
      recordings: everydayRecordings(library, base.id, now),
      continueWatching: everydayContinueWatching(library, base.id, now),
    }),
    // The added device gets id 2006 here, as this account has id 2. moreMaps points its Bedroom
    // Box map at the same number, so the two must change together.
    iptv: (now, base) => ({
      platforms: ['IPTV', 'GO'],
      packages: [101, 102],
      storage: { go: storage(42.3), iptv: storage(90) },
      recordings: everydayRecordingsOnBoth(library, base.id, now),
      continueWatching: everydayContinueWatching(library, base.id, now),
      devices: [
        ...base.devices,
        { id: base.id * 1000 + 6, name: 'Bedroom Box', category: 'STB', smallScreen: false },
      ],
      channelMaps: [...base.channelMaps, ...moreMaps(base.id)],
    }),
    full: (now, base) => ({
      platforms: ['IPTV', 'GO'],
      storage: { go: storage(91), iptv: storage(90.5) },
      recordings: everydayRecordingsOnBoth(library, base.id, now),
      continueWatching: everydayContinueWatching(library, base.id, now),
    }),
    freemium: () => ({
      packages: [],
      benefit: 'MOBILE',
      subscriberType: 'FREEMIUM',
      subscription: { plans: ['Tavelo GO Free'], addons: [], paidTo: '2035-12-31' },
    }),
    suspended: () => ({ suspended: true, devices: [], channelMaps: [] }),
    // Takes away this browser and its channel map as a pair. Device id * 1000 + 1 is the one
    // devicesOf marks with isThisDevice; filtering only one list would leave the two out of step.
    crowded: (_now, base) => ({
      devices: base.devices.filter((device) => !device.isThisDevice),
      channelMaps: base.channelMaps.filter((map) => map.deviceId !== base.id * 1000 + 1),
      freeSlots: 0,
    }),
    family: (now, base) => ({
      recordings: ratedRecordings(library, base.id, now),
      pin: '0042',
      language: 'CZ',
      languageSettings: {
        applicationLanguage: 'CZ',
        preferredAudioLanguage: 'Čeština',
        preferredSubtitlesLanguage: 'Off',
      },
      parentalLocking: {
        enabled: true,
        rating: '12',
        lockUnratedContent: false,
        hideAdultChannels: false,
        lockAdultContent: true,
      },
      leadingChannels: [8],
    }),
    newcomer: (now) => ({
      packages: [101, 201],
      enforceChangePassword: true,
      nativeConsentsGiven: false,
      consents: {
        native: { recommendations: false, statistics: false, marketing: false },
        VOYO: {},
        CANALPLUS: {},
      },
      partners: { VOYO: voyo('TRIAL', noonIn(5, now), { consent: false }) },
      notices: NOTICES,
    }),
    tasting: (now) => ({
      packages: [101, 201],
      consents: { native: GIVEN, VOYO: PARTNER_CONSENTS.VOYO, CANALPLUS: {} },
      partners: { VOYO: voyo('TASTING', noonIn(12, now), { playsUsed: 2, playsAllowed: 5 }) },
    }),
    // voyo serves as a template for the second partner too, so the description has to come after
    // the spread or it would read DEMO.VOYO.FULL.
    partner: (now) => ({
      packages: [102, 201, 301],
      consents: { native: GIVEN, VOYO: PARTNER_CONSENTS.VOYO, CANALPLUS: {} },
      partners: {
        VOYO: voyo('FULL', noonIn(21, now)),
        CANALPLUS: {
          ...voyo('FULL', noonIn(21, now)),
          consent: false,
          description: 'DEMO.CANALPLUS.FULL',
        },
      },
    }),
    // The undefined values must be written out: a spread copies them over the everyday values,
    // whereas leaving the keys out would keep the email and the subscription.
    empty: () => ({
      channelMaps: [],
      email: undefined,
      subscription: undefined,
      storage: { go: storage(0) },
    }),
    collector: (now, base) => ({
      platforms: ['IPTV', 'GO'],
      packages: [101, 102],
      storage: { go: storage(71), iptv: storage(64) },
      channelMaps: base.channelMaps.map((map) =>
        map.deviceId === base.id * 1000 + 1 ? { ...map, order: collectorFavourites(library) } : map,
      ),
      recordings: collectorRecordings(library, base.id, now),
      continueWatching: collectorContinueWatching(library, base.id, now),
    }),
    hurried: () => ({ tokenLifeMs: 8 * SECOND }),
    // The overlay in account() is shallow, so the base settings are spread in first; without that,
    // the locking fields not named here would be lost.
    sheltered: (_now, base) => ({
      parentalLocking: { ...base.parentalLocking, rating: '7', hideAdultChannels: true },
    }),
    discreet: (_now, base) => ({
      parentalLocking: {
        ...base.parentalLocking,
        rating: '-1',
        hideAdultChannels: true,
        lockAdultContent: false,
      },
    }),
    taster: (now) => ({
      packages: [101, 201],
      partners: {
        VOYO: voyo('TASTING', noonIn(12, now), { consent: false, playsUsed: 0, playsAllowed: 5 }),
      },
    }),
    subscriber: (now) => ({
      packages: [101, 201],
      partners: { VOYO: voyo('FULL', noonIn(21, now), { consent: false }) },
    }),
  };
  const accountNames = Object.keys(differences);

  function account(login: string, now: Ms): AccountSeed | undefined {
    const index = accountNames.indexOf(login);
    const difference = differences[login];
    // The table is a plain object, so a login such as 'constructor' finds an inherited function in
    // it. The index test is what rejects such names; the other test narrows the type.
    if (index < 0 || !difference) return undefined;
    const base = everydayAccount(index + 1, login, noonIn(24, now));
    return { ...base, ...difference(now, base) };
  }
  return { accountNames, account };
}

/**
 * The paid-to date is cut from an ISO string, which is in UTC. Noon in Bratislava has the same
 * date there, while midnight would fall on the day before. Asked on 5 March 2024, 24 days on gives
 * 2024-03-29.
 */
function everydayAccount(id: number, login: string, paidTo: Ms): AccountSeed {
  const firstDevice = id * 1000 + 1;
  return {
    id,
    login,
    nickname: `${login}-nick`,
    password: `${login}-pass`,
    pin: '1234',
    email: `${login}@tavelo.example`,
    accountId: String(7_300_000 + id * 1117),
    language: 'EN',
    platforms: ['GO'],
    packages: [101],
    subscriberType: 'POSTPAID',
    suspended: false,
    tokenLifeMs: HOUR,
    enforceChangePassword: false,
    nativeConsentsGiven: true,
    consents: { native: GIVEN, VOYO: {}, CANALPLUS: {} },
    partners: {},
    parentalLocking: {
      enabled: true,
      rating: '18',
      lockUnratedContent: false,
      hideAdultChannels: false,
      lockAdultContent: true,
    },
    languageSettings: {
      applicationLanguage: 'EN',
      preferredAudioLanguage: 'English',
      preferredSubtitlesLanguage: 'Off',
    },
    subscription: {
      plans: ['Tavelo GO Plus'],
      addons: ['Second screen', 'Recordings 100 h'],
      paidTo: new Date(paidTo).toISOString().slice(0, 10),
    },
    devices: devicesOf(firstDevice),
    freeSlots: 2,
    leadingChannels: [],
    channelMaps: [
      {
        id: 1,
        name: 'Web Browser',
        deviceId: firstDevice,
        category: 'WEB_BROWSER',
        order: [7, 1, 9999, 4],
      },
      {
        id: 2,
        name: 'Phone in the kitchen',
        deviceId: firstDevice + 1,
        category: 'MOBILE_TABLET',
        order: [1, 2, 5, 6, 9],
      },
    ],
    storage: { go: storage(42.3) },
    recordings: [],
    continueWatching: [],
    notices: [],
  };
}

/**
 * Numbers five devices in a row, 1001 to 1005 for account 1. The last one has no category.
 */
function devicesOf(first: number): DeviceSeed[] {
  return [
    {
      id: first,
      name: 'Web Browser',
      category: 'WEB_BROWSER',
      smallScreen: true,
      isThisDevice: true,
    },
    { id: first + 1, name: 'Phone in the kitchen', category: 'MOBILE_TABLET', smallScreen: true },
    { id: first + 2, name: 'Living room TV', category: 'SMART_TV', smallScreen: false },
    { id: first + 3, name: 'Tavelo Box', category: 'STB', smallScreen: false },
    { id: first + 4, name: 'Old tablet', smallScreen: true },
  ];
}

/**
 * Offsets count from id * 1000, one lower than in everydayAccount, so + 4 is the Tavelo Box that
 * devicesOf numbers first + 3. The map ids go on from 1 and 2 in the everyday account.
 */
function moreMaps(accountId: number): ChannelMapSeed[] {
  const firstDevice = accountId * 1000;
  return [
    {
      id: 3,
      name: 'Tavelo Box',
      deviceId: firstDevice + 4,
      category: 'STB',
      order: [1, 2, 3, 4, 5, 6, 7, 9, 10, 11],
    },
    {
      id: 4,
      name: 'Bedroom Box',
      deviceId: firstDevice + 6,
      category: 'STB',
      order: [5, 4, 3, 2, 1],
      withOttDevice: true,
    },
    {
      id: 5,
      name: 'Old tablet',
      deviceId: firstDevice + 5,
      category: 'MOBILE_TABLET',
      order: [3, 6],
      withoutDeviceGoId: true,
    },
  ];
}
