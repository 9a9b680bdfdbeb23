/*
 * Builds one entry of the continue-watching list from its stored form. The type decides where the
 * details come from: a film for VOD, otherwise a programme with its channel. If one of these is
 * unknown the helper returns undefined, and so does the whole; otherwise the stored position and
 * the details are merged into one flat record.
 */
import type { Catalogue, ContinueWatchingSeed } from '../../data/types.ts';
import { toMovieRecord } from './film.ts';
import { type Form, toIso } from './form.ts';
import type { ContinueWatchingRecord } from './types.ts';

/** Undefined when the item is no longer known. */
export function toContinueWatchingRecord(
  entry: ContinueWatchingSeed,
  catalogue: Catalogue,
  form: Form,
): ContinueWatchingRecord | undefined {
  const { type, id, scheduleId, stopTimeInMillis, completedInPercentage } = entry;
  // An entry without a scheduleId uses its id in that place: id 7 alone looks up programme 7.
  const details =
    type === 'VOD'
      ? describeFilm(id, catalogue, form)
      : describeProgramme(scheduleId ?? id, catalogue, form);
  if (!details) return undefined;
  const position = { stopTimeInMillis, completedInPercentage, created: toIso(entry.created) };
  const record = { type, id, scheduleId, ...position, ...details };
  return entry.withoutImage ? { ...record, imageUrl: undefined } : record;
}

function describeFilm(
  id: number,
  catalogue: Catalogue,
  form: Form,
): Partial<ContinueWatchingRecord> | undefined {
  const film = catalogue.film(id);
  if (!film) return undefined;
  // The whole movie record is built so that texts, categories and addresses have the same form as
  // in the film answers; only the fields below are taken from it.
  const movie = toMovieRecord(film, form);
  // The first PREVIEW image is used, and a film with posters only has none. Its path already
  // starts with the base URL, so it must not be added again.
  return {
    titles: movie.titles,
    descriptions: movie.descriptions,
    duration: movie.duration,
    imageUrl: movie.images?.find(({ type }) => type === 'PREVIEW')?.path,
    categories: movie.categories,
    parentalRating: movie.parentalRating,
    releaseYear: movie.releaseYear,
    productionCountries: movie.productionCountries,
    csfdRating: movie.csfdRating,
    pckg: movie.pckg,
  };
}

function describeProgramme(
  scheduleId: number,
  catalogue: Catalogue,
  { locale, baseUrl }: Form,
): Partial<ContinueWatchingRecord> | undefined {
  const programme = catalogue.programme(scheduleId);
  const channel = programme && catalogue.channel(programme.channelId);
  if (!programme || !channel) return undefined;
  // The first picture without "VERT" in its path, or undefined if there is none; imageUrl is then
  // left out.
  const picture = programme.images.find((path) => !path.includes('VERT'));
  // Texts are in the one language of the form, unlike those of a film. The duration is in seconds:
  // 2,700,000 ms give 2700.
  return {
    title: programme.title[locale],
    episodeId: programme.episodeNumber,
    episodeTitle: programme.episodeTitle?.[locale],
    description: programme.description[locale],
    startTimeUTC: toIso(programme.start),
    endTimeUTC: toIso(programme.end),
    duration: (programme.end - programme.start) / 1000,
    imageUrl: picture && baseUrl + picture,
    channelName: channel.name,
    channelLogoUrl: baseUrl + channel.logo,
    category: programme.category[locale],
    parentalRating: programme.rating,
    releaseYear: programme.year,
  };
}
