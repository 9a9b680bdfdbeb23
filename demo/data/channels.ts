/*
 * Makes the channel list for a catalogue size and sorts the channels into categories. Ids count up
 * from 1 and decide what a channel is: first the special ones, then a list of named ones, then
 * names combined from a house and a profile. createCategories takes the finished channels, adds
 * categories derived from their profiles to the fixed ones and cuts the result to the size. The
 * counts and the tables depend on each other, so they have to be changed together.
 */
import { DAY } from './durations.ts';
import type { CatalogueSize, Channel, ChannelCategory, Profile, Words } from './types.ts';
import { words } from './words.ts';

const ARCHIVE_MS = 7 * DAY;
/**
 * The sizes match the tables: 17 special channels, 23 named ones to reach 40, and 15 houses times
 * 14 profiles for the other 210. More than 250 would run out of houses and put "undefined" in a
 * name.
 */
const CHANNEL_COUNT: Record<CatalogueSize, number> = { tiny: 17, default: 40, large: 250 };
/**
 * Six fixed categories, plus two broad ones or one for each of the 14 profiles.
 */
const CATEGORY_COUNT: Record<CatalogueSize, number> = { tiny: 6, default: 8, large: 20 };
/** The first channel that has no speciality. */
const FIRST_ORDINARY = 18;
const SILENT = 12;
/**
 * A position in the list counted from 0, not an id: 25 other channels come before the silent one.
 */
const PLACE_OF_SILENT = 25;

/**
 * Name and profile are required; any other channel field given here replaces the default in
 * createChannels.
 */
type Special = Partial<Channel> & Pick<Channel, 'name' | 'profile'>;

/**
 * Keyed by channel id without a gap from 1 to 17. Another entry at the end also means raising
 * FIRST_ORDINARY, or the named channels would be matched with the wrong ids.
 */
const SPECIAL_CHANNELS: Readonly<Record<number, Special>> = {
  1: { name: 'First', profile: 'general' },
  2: { name: 'Second', profile: 'general', seekingForbidden: true },
  3: { name: 'Shorts', profile: 'film' },
  4: { name: 'Film', profile: 'film', archiveMs: 2 * DAY },
  5: {
    name: 'Sport',
    profile: 'sport',
    liveWindow: 600,
    iptvRecordingRefusal: words([
      'The organisers do not allow this match to be recorded on the set-top box.',
      'Organizátori nedovoľujú nahrať tento zápas do set-top boxu.',
      'Pořadatelé nedovolují nahrát tento zápas do set-top boxu.',
    ]),
  },
  6: { name: 'Children', profile: 'children', recordable: { go: true, iptv: false } },
  7: { name: 'News', profile: 'news' },
  8: { name: 'Late', profile: 'film', adult: true },
  9: { name: 'World', profile: 'news' },
  10: {
    name: 'Direct',
    profile: 'talk',
    hasArchive: false,
    archiveMs: 0,
    recordable: { go: false, iptv: false },
  },
  11: { name: 'Loop', profile: 'series', type: 'VOD', archiveIsDummy: true },
  [SILENT]: { name: 'Quiet', profile: 'music' },
  13: { name: 'Box', profile: 'series', inLiveList: false },
  14: { name: 'Extra', profile: 'film', packageId: 102 },
  15: { name: 'Members', profile: 'comedy', membersOnly: true },
  16: { name: 'Vector', profile: 'nature' },
  17: { name: 'Blank', profile: 'music', logo: '/images/missing/logo-17.png' },
};

/**
 * Position gives the id: Vireo is 18 and Garden Channel 40. A new entry moves the combined names
 * after it.
 */
const NAMED_CHANNELS: readonly (readonly [name: string, profile: Profile])[] = [
  ['Vireo', 'general'],
  ['Vireo Series', 'series'],
  ['Lumetta', 'general'],
  ['Northern Crime', 'crime'],
  ['Atlas Nature', 'nature'],
  ['Chronos', 'history'],
  ['Compass TV', 'travel'],
  ['Hearth', 'home'],
  ['Giggle', 'comedy'],
  ['Tin Soldier', 'children'],
  ['Arena Two', 'sport'],
  ['Vinyl', 'music'],
  ['Kino Lumen', 'film'],
  ['Kino Lumen Gold', 'film'],
  ['Plaza', 'talk'],
  ['Regio 24', 'news'],
  ['Kolibra', 'series'],
  ['Kolibra Family', 'children'],
  ['Peaks and Trails', 'travel'],
  ['Folk Box', 'music'],
  ['Solvane', 'general'],
  ['Arena Motor', 'sport'],
  ['Garden Channel', 'home'],
];

/** A large catalogue goes on with the channels of these houses, one for each profile. */
const HOUSES = [
  'Ambra',
  'Korvin',
  'Pelika',
  'Norvane',
  'Zefira',
  'Haldor',
  'Mirabo',
  'Tarnis',
  'Velora',
  'Ostara',
  'Brisk',
  'Cedra',
  'Junova',
  'Rivelle',
  'Quadra',
];

/**
 * The order of the keys is data as well: it sets the order of the combined channels and of the
 * categories in the large size. `factual` decides which of the two broad categories a channel
 * joins in the default size.
 */
const PROFILES: Readonly<Record<Profile, { suffix: string; category: Words; factual: boolean }>> = {
  general: {
    suffix: 'One',
    category: words(['Family channels', 'Rodinné stanice', 'Rodinné stanice']),
    factual: false,
  },
  film: {
    suffix: 'Cinema',
    category: words(['Cinema at home', 'Kino doma', 'Kino doma']),
    factual: false,
  },
  series: { suffix: 'Series', category: words(['Series', 'Seriály', 'Seriály']), factual: false },
  children: {
    suffix: 'Junior',
    category: words(['For the youngest', 'Pre najmenších', 'Pro nejmenší']),
    factual: false,
  },
  music: { suffix: 'Music', category: words(['Music', 'Hudba', 'Hudba']), factual: true },
  sport: {
    suffix: 'Sport',
    category: words(['More sport', 'Ešte viac športu', 'Ještě více sportu']),
    factual: true,
  },
  nature: { suffix: 'Wild', category: words(['Nature', 'Príroda', 'Příroda']), factual: true },
  history: {
    suffix: 'History',
    category: words(['History', 'História', 'Historie']),
    factual: true,
  },
  travel: {
    suffix: 'Travel',
    category: words(['Travel', 'Cestovanie', 'Cestování']),
    factual: true,
  },
  home: {
    suffix: 'Home',
    category: words(['Home and garden', 'Dom a záhrada', 'Dům a zahrada']),
    factual: true,
  },
  comedy: { suffix: 'Comedy', category: words(['Comedy', 'Komédie', 'Komedie']), factual: false },
  crime: { suffix: 'Crime', category: words(['Crime', 'Krimi', 'Krimi']), factual: false },
  news: {
    suffix: 'Info',
    category: words(['Regions and economy', 'Regióny a ekonomika', 'Regiony a ekonomika']),
    factual: true,
  },
  talk: {
    suffix: 'Talk',
    category: words(['Talk and society', 'Diskusie a spoločnosť', 'Diskuse a společnost']),
    factual: true,
  },
};
const PROFILE_ORDER = Object.keys(PROFILES) as Profile[];

/**
 * The ids listed here are all at most 11, so these channels exist even in the tiny size.
 */
const FIXED_CATEGORIES: readonly ChannelCategory[] = [
  {
    id: 1,
    name: words(['For everyone', 'Pre všetkých', 'Pro všechny']),
    adult: false,
    channelIds: [1, 7],
  },
  {
    id: 2,
    name: words(['News', 'Spravodajstvo', 'Zpravodajství']),
    adult: false,
    channelIds: [7, 9],
  },
  { id: 3, name: words(['Films', 'Filmy', 'Filmy']), adult: false, channelIds: [4, 11] },
  { id: 4, name: words(['Sport', 'Šport', 'Sport']), adult: false, channelIds: [5] },
  { id: 5, name: words(['Children', 'Deti', 'Děti']), adult: false, channelIds: [6] },
  {
    id: 6,
    name: words(['For adults', 'Pre dospelých', 'Pro dospělé']),
    adult: true,
    channelIds: [8],
  },
];

/**
 * Past the named channels the index runs through all profiles of one house before the next house
 * starts. Id 41 has index 0 and becomes Ambra One, id 55 has index 14 and becomes Korvin One, and
 * id 250 has index 209 and becomes Quadra Talk.
 */
function ordinaryChannel(id: number): Special {
  const named = NAMED_CHANNELS[id - FIRST_ORDINARY];
  if (named) return { name: named[0], profile: named[1] };
  const index = id - FIRST_ORDINARY - NAMED_CHANNELS.length;
  const profile = PROFILE_ORDER[index % PROFILE_ORDER.length] ?? 'general';
  return {
    name: `${HOUSES[Math.floor(index / PROFILE_ORDER.length)]} ${PROFILES[profile].suffix}`,
    profile,
  };
}

/** An app can't keep a guide page with a silent channel on it, so the first page has none. */
function moveSilentChannel(channels: readonly Channel[]): Channel[] {
  // Channels keep their ids and only change places, so after this step an id no longer tells the
  // position: in the default size 12 stands between 26 and 27.
  const silent = channels.filter(({ id }) => id === SILENT);
  const others = channels.filter(({ id }) => id !== SILENT);
  return [...others.slice(0, PLACE_OF_SILENT), ...silent, ...others.slice(PLACE_OF_SILENT)];
}

export function createChannels(size: CatalogueSize): Channel[] {
  const channels = Array.from({ length: CHANNEL_COUNT[size] }, (_, index): Channel => {
    const id = index + 1;
    // The spread comes last so that a special channel's own fields win over these defaults.
    return {
      id,
      logo: id === 16 ? '/images/logo/16.svg' : `/images/logo/${id}.png`,
      type: 'TV',
      adult: false,
      hasArchive: true,
      archiveMs: ARCHIVE_MS,
      archiveIsDummy: false,
      inLiveList: true,
      recordable: { go: true, iptv: true },
      seekingForbidden: false,
      liveWindow: 120,
      membersOnly: false,
      thumbnails: true,
      ...(SPECIAL_CHANNELS[id] ?? ordinaryChannel(id)),
    };
  });
  // The tiny list is shorter than the silent channel's new place, so it stays in id order.
  return size === 'tiny' ? channels : moveSilentChannel(channels);
}

export function createCategories(
  size: CatalogueSize,
  channels: readonly Channel[],
): ChannelCategory[] {
  // Special channels are left out here; they appear in categories only where the fixed ones list
  // them.
  const ordinary = channels.filter((channel) => channel.id >= FIRST_ORDINARY);
  const idsWhere = (fits: (profile: Profile) => boolean) =>
    ordinary.filter((channel) => fits(channel.profile)).map((channel) => channel.id);
  // The default size splits its 23 ordinary channels in two, 11 for entertainment and 12 factual.
  const further =
    size === 'large'
      ? PROFILE_ORDER.map((profile) => ({
          name: PROFILES[profile].category,
          channelIds: idsWhere((own) => own === profile),
        }))
      : [
          {
            name: words(['Entertainment', 'Zábava', 'Zábava']),
            channelIds: idsWhere((profile) => !PROFILES[profile].factual),
          },
          {
            name: words(['Documentaries and hobbies', 'Dokumenty a záľuby', 'Dokumenty a koníčky']),
            channelIds: idsWhere((profile) => PROFILES[profile].factual),
          },
        ];
  // Derived categories are numbered from 7, right after the fixed ones. For the tiny size the cut
  // to six removes both broad categories, which would be empty without ordinary channels.
  return [
    ...FIXED_CATEGORIES,
    ...further.map((category, index) => ({ ...category, id: 7 + index, adult: false })),
  ].slice(0, CATEGORY_COUNT[size]);
}
