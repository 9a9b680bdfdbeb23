/*
 * Turns the demo catalogue into rows of assets for one given moment: live channels, films, series,
 * clips and items still to come. makeHome walks the keys of SECTIONS, has makeSection build each
 * row in full and then cuts the long ones; makeSection also serves a single row or a genre on its
 * own. The builders share one KitSource and keep nothing between calls, so the result follows from
 * that source and the constants below.
 */
import { DAY, HOUR, SECOND } from '../durations.ts';
import type { Catalogue, Film, Ms, Programme } from '../types.ts';
import {
  type KitAsset,
  type NumberedChannel,
  toBroadcast,
  toChannel,
  toClip,
  toMovie,
  toSeries,
} from './assets.ts';
import { ANNOUNCED, HELD_UP, TO_BUY, WITH_PROVIDER } from './terms.ts';

export interface KitSource {
  catalogue: Catalogue;
  now: Ms;
  baseUrl: string;
}

interface Section {
  label: string;
  items: KitAsset[];
  display?: 'portrait' | 'landscape';
  itemLimit?: number;
  actionForAllItems?: 'player';
  additionalItems?: object[];
}

const HERO = 1003;
const ADULT = 1005;
const FOR_GROWN_UPS = 1006;
/**
 * Shown in this order. A tile in the picks row says "Six films", so that text has to follow the
 * length of this list.
 */
const HAND_PICKED = [TO_BUY, 1001, 1002, 1007, 1015, 1026];
const CLIPS = [1001, 1002, 1003, 1005, 1006, 1007, 1009, 1010];
const CLIP_SECONDS = 30;
const ADULT_CHANNEL = 8;
/**
 * EVENT_WITHOUT_WINDOW is the id that makeLiveEvents builds for channel 7, so the two have to
 * change together.
 */
const EVENT_CHANNELS = [5, 7];
/** Nobody can go back in it. */
export const EVENT_WITHOUT_WINDOW = 'event-7';
/**
 * The order has no effect: listAroundNow filters the channels and sorts their programmes by start.
 */
const CHANNELS_AROUND_NOW = [1, 7, 5, 4, 20];
/** The series whose episodes are sent as those of a podcast. */
export const PODCAST_SOURCE = 706;
const SERIES_WITHOUT_EPISODES = 'series-soon';

/**
 * A channel's number is its place in the whole catalogue, so callers filter only afterwards;
 * otherwise the fifth channel could become number 1.
 */
export const listChannels = ({ catalogue }: KitSource): NumberedChannel[] =>
  catalogue.channels.map((channel, index) => ({ ...channel, number: index + 1 }));

/**
 * Keeps the order of the ids and drops those that the catalogue doesn't know, so the result can be
 * shorter.
 */
const findFilms = ({ catalogue }: KitSource, ids: readonly number[]): Film[] =>
  ids.flatMap((id) => catalogue.film(id) ?? []);

const toMovies = (source: KitSource, films: readonly Film[]) =>
  films.map((film) => toMovie(film, source.baseUrl));

/**
 * A film without a package doesn't count as open to everybody. "package" is a reserved word in
 * modules, hence its other name here.
 */
const isForEverybody = ({ adult, rating, package: own, refusal }: Film) =>
  !adult && rating !== 'P18' && own !== undefined && !refusal;

/** Films that play for everybody who has signed in. */
function listPlainFilms({ catalogue }: KitSource): Film[] {
  // These films have special terms that the check of the record alone may not reveal. Film 1026,
  // with its advertisements, isn't among them and may stay.
  const special = new Set([...HELD_UP, ...WITH_PROVIDER, ANNOUNCED, TO_BUY]);
  return catalogue.films.filter((film) => isForEverybody(film) && !special.has(film.id));
}

export const makeChannel = (source: KitSource, channel: NumberedChannel): KitAsset =>
  toChannel(channel, source.catalogue.onAir(channel.id, source.now).live, source);

const broadcast = (source: KitSource, channel: NumberedChannel, programme?: Programme) =>
  programme ? [toBroadcast(programme, channel, source)] : [];

/** What has just ended, what is on and what comes next on some channels. */
function listAroundNow(source: KitSource): KitAsset[] {
  const { catalogue, now } = source;
  const channels = listChannels(source).filter(({ id }) => CHANNELS_AROUND_NOW.includes(id));
  const programmes = channels.flatMap((channel) => {
    const { live, next } = catalogue.onAir(channel.id, now);
    // Asks for a span of no length at the start of the live programme and takes the first hit as
    // the one before it. That relies on programmesBetween including a programme that ends at that
    // very moment.
    const [before] = live ? catalogue.programmesBetween(channel.id, live.start, live.start) : [];
    return [before, live, next].flatMap((programme) => broadcast(source, channel, programme));
  });
  // The array is new, so sorting in place changes nothing else. Programmes that start together
  // keep the order of their channels.
  return programmes.sort((one, other) => Number(one.start) - Number(other.start));
}

export const makeLiveEvents = (source: KitSource): KitAsset[] =>
  listChannels(source).flatMap((channel) => {
    const { live } = source.catalogue.onAir(channel.id, source.now);
    if (!EVENT_CHANNELS.includes(channel.id) || !live) return [];
    // Takes the channel out of the event, as the spread below would otherwise copy it.
    const { channel: _noProgramme, ...event } = toBroadcast(live, channel, source);
    // The window moves with now: at 10:00 it runs from 9:00 to 12:00, whatever the times of the
    // programme, and is given in seconds.
    const startsAt = (source.now - HOUR) / SECOND;
    const endsAt = (source.now + 2 * HOUR) / SECOND;
    const times = { start: undefined, end: undefined, startsAt, endsAt, progress: undefined };
    return [{ ...event, ...times, id: `event-${channel.id}`, type: 'live_event', label: 'Live' }];
  });

export function makePodcast({ catalogue, baseUrl }: KitSource): KitAsset[] {
  const source = catalogue.serie(PODCAST_SOURCE);
  if (!source) return [];
  const { title, ...podcast } = toSeries(source, baseUrl);
  return [{ ...podcast, id: `podcast-${source.id}`, type: 'podcast', title: `${title}: the talk` }];
}

export function makeSeriesToCome({ catalogue, baseUrl }: KitSource): KitAsset[] {
  // In an empty catalogue this is undefined, and the row just lacks the tile.
  const [source] = catalogue.series.slice(-1);
  if (!source) return [];
  const series = toSeries(source, baseUrl);
  const title = `${series.title}: a new beginning`;
  return [{ ...series, id: SERIES_WITHOUT_EPISODES, title, assetLabel: 'Coming soon' }];
}

export function makeAnnouncedFilm(source: KitSource): KitAsset[] {
  const startsAt = (source.now + 14 * DAY) / SECOND;
  return toMovies(source, findFilms(source, [ANNOUNCED])).map((film) => ({ ...film, startsAt }));
}

const custom = (baseUrl: string, position: 'start' | 'end', texts: object, filmId: number) => ({
  ...texts,
  position,
  textPlacement: 'over',
  images: [{ url: `${baseUrl}/images/film/${filmId}-preview.png` }],
});

/**
 * The keys are the ids that makeSection accepts, and their order is that of the rows on the home
 * page. A key made of digits alone would jump to the front.
 */
const SECTIONS: Readonly<Record<string, (source: KitSource) => Section>> = {
  'on-air': (source) => ({
    label: 'On now',
    actionForAllItems: 'player',
    items: listChannels(source)
      .filter(({ id }) => id !== ADULT_CHANNEL)
      .map((channel) => makeChannel(source, channel)),
  }),
  films: (source) => ({
    label: 'Films',
    display: 'portrait',
    itemLimit: 14,
    items: toMovies(source, listPlainFilms(source)),
  }),
  series: (source) => ({
    label: 'Series',
    itemLimit: 6,
    items: source.catalogue.series.map((series) => toSeries(series, source.baseUrl)),
  }),
  'around-now': (source) => ({ label: 'Today on television', items: listAroundNow(source) }),
  picks: (source) => ({
    label: 'Picked for the weekend',
    items: toMovies(source, findFilms(source, HAND_PICKED)),
    additionalItems: [
      custom(
        source.baseUrl,
        'start',
        {
          title: 'Our favourites',
          description: 'Six films',
          target: { type: 'page', link: 'picks' },
        },
        HERO,
      ),
      custom(
        source.baseUrl,
        'end',
        { title: 'The whole evening', description: 'TV guide', target: { type: 'epg' } },
        1026,
      ),
      custom(
        source.baseUrl,
        'end',
        { title: 'All films', description: 'From A to Z', target: { type: 'page', link: 'films' } },
        1027,
      ),
    ],
  }),
  clips: (source) => ({
    label: 'Trailers',
    items: findFilms(source, CLIPS)
      .filter(({ trailer, adult }) => trailer && !adult)
      .map((film) => toClip(film, CLIP_SECONDS, source.baseUrl)),
  }),
  soon: (source) => ({
    label: 'Live, to listen to and to look forward to',
    items: [makeLiveEvents, makePodcast, makeAnnouncedFilm, makeSeriesToCome].flatMap((make) =>
      make(source),
    ),
  }),
  provider: (source) => ({
    label: 'With your TV provider',
    items: toMovies(source, findFilms(source, WITH_PROVIDER)),
  }),
  terms: (source) => ({
    label: 'Premium films',
    actionForAllItems: 'player',
    items: toMovies(source, findFilms(source, HELD_UP)),
  }),
  late: (source) => ({
    label: 'After ten',
    items: [
      ...toMovies(source, findFilms(source, [ADULT, FOR_GROWN_UPS])),
      ...listChannels(source)
        .filter(({ id }) => id === ADULT_CHANNEL)
        .map((channel) => makeChannel(source, channel)),
    ],
  }),
};

const GENRE = /^genre-(\d+)$/;

/** "genre-11" holds the titles of one genre. */
function makeGenre(id: number, source: KitSource): Section | undefined {
  const genre = source.catalogue.filmCategories
    .flatMap(({ genres }) => genres)
    .find((one) => one.id === id);
  if (!genre) return undefined;
  const isOfGenre = ({ categories }: Pick<Film, 'categories'>) =>
    categories.some(({ genres }) => genres.some((one) => one.id === id));
  const films = listPlainFilms(source).filter(isOfGenre);
  const series = source.catalogue.series.filter(isOfGenre);
  return {
    label: genre.name.en,
    display: 'portrait',
    items: [...series.map((one) => toSeries(one, source.baseUrl)), ...toMovies(source, films)],
  };
}

export function makeSection(id: string, source: KitSource): object | undefined {
  const genreId = GENRE.exec(id)?.[1];
  // Without hasOwn, an id such as "toString" would find a method that the object inherits.
  const make = Object.hasOwn(SECTIONS, id) ? SECTIONS[id] : undefined;
  const section = genreId ? makeGenre(Number(genreId), source) : make?.(source);
  // The section is spread last, so its own display wins over landscape. An unknown id stays
  // undefined.
  return section && { display: 'landscape', type: 'single_row', id, rowId: id, ...section };
}

/** Rows end one tile behind their limit, by which they offer the whole list. */
function cutToRow(section: ReturnType<typeof makeSection>): object[] {
  if (!section) return [];
  // With a limit of 6, up to 7 items stay; without a limit the row stays whole.
  const { items, itemLimit } = section as Section;
  return [itemLimit ? { ...section, items: items.slice(0, itemLimit + 1) } : section];
}

/**
 * The hero is undefined if the catalogue lacks that film. Genres carry their bare number, such as
 * "11", while makeSection takes "genre-11".
 */
export const makeHome = (source: KitSource): object => ({
  hero: toMovies(source, findFilms(source, [HERO]))[0],
  genres: source.catalogue.filmCategories
    .flatMap(({ genres }) => genres)
    .map(({ id, name }) => ({ id: String(id), label: name.en })),
  sections: Object.keys(SECTIONS).flatMap((id) => cutToRow(makeSection(id, source))),
});
