/*
 * Builds the sample items that the rails show: films, episodes, channels, broadcasts, editors'
 * tiles and genres. Most lists derive from TITLES, with picture addresses made from the position
 * in the list. Broadcasts are made from channels, whose times are taken from the clock when they
 * are built, so their progress does not advance afterwards.
 */
import { MINUTE, SECOND } from '@/base/time/units';
import { DEMO_BACK_END } from '@/platform/demoBackEnd';
import { ASSET_TYPE, BLOCKING_REASON_TYPES } from '../constants/modelEnums';
import type { RailItem } from '../rails/singleRow/railItem';

const picture = (path: string) => `${DEMO_BACK_END}/images/${path}.png?`;

const TITLES = [
  'Eight Minutes to Dark',
  'Grandmother Drives North',
  'The Ninth Witness',
  'Otto and the Cloud Factory',
  'Harbour Lights',
  'The Beekeeper’s Revenge',
  'Ballroom at the End of the World',
  'Tax Return',
  'The Whale in the Reservoir',
  'Signal from Station Six',
  'The Sugar Smugglers',
  'Slow Dance, Fast Car',
  'What the Snow Covered',
  'The Last Typesetter',
];
/**
 * Picture numbers count up from here with the index, so the film at index 3 uses 1019.
 */
const FIRST_FILM = 1016;

/** What sets single films apart, by their place. */
const SPECIAL_FILMS: Partial<Record<number, Partial<RailItem>>> = {
  0: { assetLabel: 'New' },
  1: { progress: 0.4 },
  2: { isAdult: true },
  3: { blocked: [{ reason: BLOCKING_REASON_TYPES.GEO_TYPE }], assetLabel: 'Exclusive' },
  5: { still: picture('missing/film'), poster: picture('missing/film') },
};

/**
 * The special fields are spread last and so replace the general ones, as for index 5, whose
 * pictures point to a missing path. An index without an entry spreads undefined, which adds
 * nothing.
 */
export const FILMS: RailItem[] = TITLES.map((title, index) => ({
  id: `film ${index}`,
  type: ASSET_TYPE.MOVIE,
  title,
  subtitle: index % 2 ? 'Comedy, 2021' : 'Drama, 2019',
  description: `${title} tells of people who have more luck than they notice.`,
  still: picture(`film/${FIRST_FILM + index}-preview`),
  poster: picture(`film/${FIRST_FILM + index}-poster`),
  ...SPECIAL_FILMS[index],
}));

/**
 * The first episode is a third of the way through, 900 of 2700; the others start at 0.
 */
export const EPISODES: RailItem[] = TITLES.slice(0, 8).map((title, index) => ({
  id: `episode ${index}`,
  type: ASSET_TYPE.EPISODE,
  title,
  seasonNumber: 1,
  episodeNumber: index + 1,
  still: picture(`film/${FIRST_FILM + index}-preview`),
  continueWatchingOffset: index === 0 ? 900 : 0,
  duration: 2700,
}));

/** Days and channels of the demo's schedule. */
const DAY = 2500;
const CHANNELS = 15;
const SLOT = 60 * MINUTE;

/**
 * For index 17 the number is 1 + 2 = 3 and the place 2 + 1 = 3, so the logo is that of index 2 but
 * the programme picture, 2500003003, is another.
 */
const makeChannel = (index: number): RailItem => {
  const number = 1 + (index % CHANNELS);
  const place = 2 + Math.floor(index / CHANNELS);
  // Starts are spread over 0, 12, 24, 36 and 48 minutes ago, so with slots of 60 minutes the
  // progress runs from 0 to 0.8.
  const begun = Date.now() - (index % 5) * 12 * MINUTE;
  return {
    id: `channel ${index}`,
    type: ASSET_TYPE.CHANNEL,
    isLive: true,
    isAdult: index === 4,
    title: `Channel ${index + 1}`,
    channelLogo: picture(`logo/${number}`),
    broadcastMetadata: {
      label: TITLES[index % TITLES.length],
      still: picture(`programme/${DAY * 1_000_000 + number * 1000 + place}`),
    },
    progress: (Date.now() - begun) / SLOT,
    startsAt: begun / SECOND,
    endsAt: (begun + SLOT) / SECOND,
  };
};

export const makeChannels = (count: number): RailItem[] =>
  Array.from({ length: count }, (_, index) => makeChannel(index));

/**
 * The metadata is taken out of the copy and its label and picture become the item's own title and
 * still. The first three are live and keep the channel's progress; the others are set to 0.
 */
export const BROADCASTS: RailItem[] = makeChannels(10).map(
  ({ broadcastMetadata, ...channel }, index) => ({
    ...channel,
    id: `broadcast ${index}`,
    type: index === 1 ? ASSET_TYPE.LIVE_EVENT : ASSET_TYPE.BROADCAST,
    isLive: index < 3,
    progress: index < 3 ? channel.progress : 0,
    title: broadcastMetadata?.label,
    still: broadcastMetadata?.still,
  }),
);

/**
 * The film is an offset from FIRST_FILM, so 6 leads to picture 1022.
 */
const tile = (title: string, position: string, textPlacement: string, film: number) => ({
  title,
  description: 'Chosen by our editors',
  position,
  textPlacement,
  images: [{ url: picture(`film/${FIRST_FILM + film}-preview`) }],
});

export const EDITORS_TILES = [
  tile('Films of the week', 'start', 'over', 6),
  tile('For rainy days', 'start', 'below', 12),
  tile('More like these', 'end', 'over', 10),
];

/**
 * The title is also the id, so no title may occur twice.
 */
export const GENRES: RailItem[] = ['Drama', 'Documentaries and reports', 'Entertainment'].map(
  (title) => ({ id: title, type: ASSET_TYPE.PAGE, title }),
);
