import { SECOND } from '../durations.ts';
import type { Channel, Film, Ms, Programme, Rating, Series, Words } from '../types.ts';
import { findTerms } from './terms.ts';

/** Titles as an application built on the kit reads them. Texts are in English. */
export interface KitAsset {
  id: string;
  type: string;
  title: string;
  [field: string]: unknown;
}

const PARENTAL_SYSTEM = 'NICAM';
const SIGN_SIZE = { width: 32, height: 32 };
/** This age is written; the others have a picture. */
const WITHOUT_SIGN = '7';

const textOf = ({ en, cs, sk }: Partial<Words>) => en ?? cs ?? sk ?? '';

/** Some descriptions hold tags, which the kit doesn't draw. */
const describe = (words: Words) => textOf(words).replace(/<[^>]*>/g, '');

function classify(rating: Rating | undefined, baseUrl: string): object | undefined {
  if (!rating) return undefined;
  const age = rating.slice(1);
  const sign = { url: `${baseUrl}/images/rating/${age}.png`, size: SIGN_SIZE };
  return {
    type: PARENTAL_SYSTEM,
    rating: age === '18' ? '18+' : age,
    indicators: [
      { id: age, system: PARENTAL_SYSTEM, label: age, images: age === WITHOUT_SIGN ? [] : [sign] },
    ],
  };
}

const joinNames = (names: readonly string[]) => names.join(', ').replace(/, ([^,]*)$/, ' and $1');

/** Enough to read for a page about the title; its first sentences serve everywhere else. */
const writeAbout = (short: string, actors: readonly string[], directors: readonly string[]) =>
  [
    short,
    directors.length > 0 && `Directed by ${joinNames(directors)}.`,
    actors.length > 0 && `${joinNames(actors)} play the leading parts.`,
    'Filmed on location over one long summer, it has won the hearts of audiences at home and abroad, and has been talked about ever since.',
    'In Slovak and English, with subtitles in both languages.',
  ]
    .filter(Boolean)
    .join(' ');

const toCrew = (actors: readonly string[], directors: readonly string[]) => [
  ...directors.map((label) => ({ id: `director ${label}`, label, role: 'director' })),
  ...actors.map((label) => ({ id: `actor ${label}`, label, role: 'actor' })),
];

function picturesOf({ images }: Film | Series, baseUrl: string) {
  const find = (wanted: string) => images.find(({ type }) => type === wanted)?.path;
  const [still, poster] = [find('PREVIEW'), find('POSTER')];
  return {
    still: still && baseUrl + still,
    background: still && baseUrl + still,
    poster: poster && baseUrl + poster,
  };
}

function toTitle(title: Film | Series, baseUrl: string) {
  const { id, categories, year, rating, adult, description } = title;
  const genres = categories.flatMap((category) => category.genres);
  const shortDescription = describe(description);
  return {
    id: String(id),
    title: textOf(title.title) || (title.originalTitle ?? ''),
    shortDescription,
    description: writeAbout(shortDescription, [], []),
    year,
    isAdult: adult,
    genres: genres.map((genre) => ({ id: String(genre.id), label: genre.name.en })),
    ageClassification: classify(rating, baseUrl),
    ...picturesOf(title, baseUrl),
  };
}

export const toMovie = (film: Film, baseUrl: string): KitAsset => ({
  ...toTitle(film, baseUrl),
  description: writeAbout(describe(film.description), film.actors, film.directors),
  type: 'movie',
  duration: film.duration,
  crew: toCrew(film.actors, film.directors),
  hasTrailer: film.trailer,
  ...findTerms(film.id)?.change,
});

export const toSeries = (series: Series, baseUrl: string): KitAsset => ({
  ...toTitle(series, baseUrl),
  type: 'series',
});

/** `position` counts where the record itself has no number. */
export const toEpisode = (episode: Film, position: number, baseUrl: string): KitAsset => ({
  ...toTitle(episode, baseUrl),
  type: 'episode',
  duration: episode.duration,
  episodeNumber: episode.episodeNumber ?? position + 1,
  seasonNumber: episode.seasonNumber ?? 1,
  series: String(episode.serieId),
  seriesId: String(episode.serieId),
  seriesType: 'series',
});

/** Short, and played at once: there is no page about it. */
export const toClip = (film: Film, duration: number, baseUrl: string): KitAsset => {
  const { title, still, background, poster } = toMovie(film, baseUrl);
  return { id: `clip-${film.id}`, type: 'clip', title, still, background, poster, duration };
};

/** Times in seconds, beside those in milliseconds, and how much has passed. */
function toTimes({ start, end }: Pick<Programme, 'start' | 'end'>, now: Ms) {
  const isLive = start <= now && now < end;
  return {
    start,
    end,
    startsAt: start / SECOND,
    endsAt: end / SECOND,
    isLive,
    progress: isLive ? (now - start) / (end - start) : undefined,
  };
}

function toProgrammePictures({ images }: Programme, baseUrl: string) {
  const [still = '', poster = still] = images.map((path) => baseUrl + path);
  return { still, background: still, poster };
}

interface Moment {
  now: Ms;
  baseUrl: string;
}

/** `number` is the key of the remote control. */
export interface NumberedChannel extends Channel {
  number: number;
}

export const toBroadcast = (
  programme: Programme,
  { id, number, name, logo }: NumberedChannel,
  { now, baseUrl }: Moment,
): KitAsset => ({
  id: String(programme.scheduleId),
  type: 'broadcast',
  title: programme.title.en,
  subtitle: programme.episodeTitle?.en,
  shortDescription: describe(programme.description),
  description: writeAbout(describe(programme.description), programme.actors, programme.directors),
  year: programme.year,
  genres: [{ label: programme.category.en }],
  isAdult: programme.adult,
  ageClassification: classify(programme.rating, baseUrl),
  crew: toCrew(programme.actors, programme.directors),
  channelId: String(id),
  channelLogo: baseUrl + logo,
  channel: { id: String(id), number, label: name },
  number,
  ...toTimes(programme, now),
  ...toProgrammePictures(programme, baseUrl),
});

export function toChannel(
  channel: NumberedChannel,
  live: Programme | undefined,
  moment: Moment,
): KitAsset {
  const { id, number, name, logo, adult } = channel;
  const onAir = live && toBroadcast(live, channel, moment);
  return {
    id: String(id),
    type: 'channel',
    title: name,
    label: name,
    number,
    channelId: String(id),
    channelLogo: moment.baseUrl + logo,
    channelData: [{ data: { channelId: String(id) } }],
    isAdult: adult,
    ...(onAir && {
      description: onAir.description,
      ageClassification: onAir.ageClassification,
      broadcastMetadata: { label: onAir.title, ...toProgrammePictures(live, moment.baseUrl) },
      ...toProgrammePictures(live, moment.baseUrl),
      ...toTimes(live, moment.now),
    }),
  };
}
