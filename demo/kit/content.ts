/*
 * Finds single assets, seasons and the guide in the catalogue and turns the records into kit
 * assets. `findAsset` picks a finder by the type; the one for episodes searches the result of
 * `listSeasons`, so an episode has the same fields alone as in its list. No state is kept between
 * calls: each result is built anew from the source that is passed in.
 */
import {
  type KitAsset,
  toBroadcast,
  toClip,
  toEpisode,
  toMovie,
  toSeries,
} from '../data/kit/assets.ts';
import {
  type KitSource,
  listChannels,
  makeAnnouncedFilm,
  makeChannel,
  makeLiveEvents,
  makePodcast,
  makeSeriesToCome,
  PODCAST_SOURCE,
} from '../data/kit/sections.ts';
import { TRAILER_SECONDS } from '../media/index.ts';

/**
 * Takes the first run of digits, so 'clip-42' gives 42; an id without digits gives NaN.
 */
const digitsOf = (id: string): number => Number(/\d+/.exec(id)?.[0]);

const findChannel = (source: KitSource, id: number) =>
  listChannels(source).find((channel) => channel.id === id);

function findProgramme(source: KitSource, id: string): KitAsset | undefined {
  const programme = source.catalogue.programme(Number(id));
  // A programme whose channel isn't listed counts as unknown.
  const channel = programme && findChannel(source, programme.channelId);
  return channel && toBroadcast(programme, channel, source);
}

function findFilm(source: KitSource, id: string): KitAsset | undefined {
  const film = source.catalogue.film(Number(id));
  return film && toMovie(film, source.baseUrl);
}

const FINDERS: Readonly<Record<string, (source: KitSource, id: string) => KitAsset | undefined>> = {
  // Announced films are compared by their whole id, before the id is read as a number for the
  // catalogue.
  movie: (source, id) =>
    makeAnnouncedFilm(source).find((film) => film.id === id) ?? findFilm(source, id),
  series(source, id) {
    const series = source.catalogue.serie(Number(id));
    return series
      ? toSeries(series, source.baseUrl)
      : makeSeriesToCome(source).find((one) => one.id === id);
  },
  // The last six digits of an episode's id are its own, the rest is the series: 12003004 belongs
  // to series 12.
  episode: (source, id) =>
    listSeasons(source, String(Math.floor(Number(id) / 1_000_000)))
      .flatMap(({ episodes }) => episodes)
      .find((episode) => episode.id === id),
  channel(source, id) {
    const channel = findChannel(source, Number(id));
    return channel && makeChannel(source, channel);
  },
  broadcast: findProgramme,
  clip(source, id) {
    const film = source.catalogue.film(digitsOf(id));
    return film && toClip(film, TRAILER_SECONDS, source.baseUrl);
  },
  live_event: (source, id) => makeLiveEvents(source).find((event) => event.id === id),
  // The id is not looked at: whatever it is, the answer is the first podcast.
  podcast: (source) => makePodcast(source)[0],
};

/**
 * Without `hasOwn`, a type such as 'constructor' would find a function that the object inherits
 * and call it as a finder.
 */
export const findAsset = (
  source: KitSource,
  { type, id }: Pick<KitAsset, 'type' | 'id'>,
): KitAsset | undefined => (Object.hasOwn(FINDERS, type) ? FINDERS[type]?.(source, id) : undefined);

interface Season {
  name: string;
  seasonNumber: number;
  episodes: KitAsset[];
}

/** By number, as the player steps through them. Empty for a series that has none yet. */
export function listSeasons(source: KitSource, seriesId: string): Season[] {
  const isPodcast = seriesId === `podcast-${PODCAST_SOURCE}`;
  const records = source.catalogue.episodes(isPodcast ? PODCAST_SOURCE : Number(seriesId));
  const seasons = new Map<number, KitAsset[]>();
  for (const record of records) {
    const number = record.seasonNumber ?? 1;
    const episodes = seasons.get(number) ?? [];
    // The length before the push is the episode's place in its season, from 0, in the order of the
    // catalogue. The sorting below comes too late to change it.
    episodes.push(toEpisode(record, episodes.length, source.baseUrl));
    seasons.set(number, episodes);
  }
  // Spread over the finished episodes further down, so these fields win over those from
  // `toEpisode`.
  const podcast = isPodcast
    ? {
        seriesId,
        series: seriesId,
        seriesType: 'podcast',
        podcastName: makePodcast(source)[0]?.title,
      }
    : {};
  return [...seasons]
    .sort(([one], [other]) => one - other)
    .map(([seasonNumber, episodes]) => ({
      name: `Season ${seasonNumber}`,
      seasonNumber,
      episodes: episodes
        .sort((one, other) => Number(one.episodeNumber) - Number(other.episodeNumber))
        .map((episode) => ({ ...episode, ...podcast })),
    }));
}

/** All channels with their programmes that touch the time between the two moments. */
export function makeGuide(source: KitSource, from: number, to: number, channelId?: number): object {
  // Both undefined and 0 mean all channels; an id that isn't listed gives an empty guide.
  const channels = listChannels(source).filter(({ id }) => !channelId || id === channelId);
  return channels.map((channel) => ({
    ...makeChannel(source, channel),
    programs: source.catalogue
      .programmesBetween(channel.id, from, to)
      .map((programme) => toBroadcast(programme, channel, source)),
  }));
}
