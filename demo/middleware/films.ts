/*
 * Answers requests for films, series, packages and recommendations from the catalogue. The two
 * filtered lists parse the filter, test each title with isMet and cut the page last, so their
 * totalCount covers all matches. For films, findFilms first decides whether to look among the
 * films or among the episodes of certain series. Values that a condition is tested against come
 * from valuesOf, which recommend also uses to compare genres.
 */
import type { Film, Series } from '../data/types.ts';
import { badRequest, notFound } from '../server/answer.ts';
import { cutPage, readPaging, readPathId } from '../server/query.ts';
import type { Call, Endpoints } from './call.ts';
import { meets, namedValues } from './filter/match.ts';
import { type Condition, type Names, parseFilter } from './filter/parse.ts';
import { toMovieRecord, toPackageRecord, toSeriesRecord } from './records/film.ts';

/**
 * The literal keys give FilmCondition its names, so a name added here also needs a case in
 * valuesOf.
 */
const NAMES = {
  serieId: 'number',
  seasonId: 'number',
  'categories.id': 'number',
  'categories.genres.id': 'number',
} as const satisfies Names<string>;

type FilmCondition = Condition<keyof typeof NAMES>;

const RECOMMENDED = 20;

/** The operator's own films and series. Partners' titles have paths of their own. */
export const FILM_ENDPOINTS: Endpoints = {
  'GET /vod/movies': listFilms,
  'GET /vod/movies/recommended': recommend,
  'GET /vod/movies/{id}': (call) => {
    const film = call.backend.catalogue.film(readPathId(call.values.id));
    // A partner's film counts as not found here even though the catalogue holds it.
    if (!film || film.partner) throw notFound(`film ${call.values.id}`);
    return { movie: toMovieRecord(film, call.form) };
  },
  'GET /vod/series': listSeries,
  'GET /vod/series/{id}': (call) => {
    const serie = call.backend.catalogue.serie(readPathId(call.values.id));
    if (!serie) throw notFound(`series ${call.values.id}`);
    return { serie: toSeriesRecord(serie, call.form) };
  },
  'GET /vod/packages': ({ backend, form }) => {
    const items = backend.catalogue.packages.map((one) => toPackageRecord(one, form));
    return { items, totalCount: items.length };
  },
};

function readFilter({ request, backend }: Call): FilmCondition[] {
  // No name above is of the kind "time", so this reader of local times only completes the call of
  // parseFilter.
  return parseFilter(request.query.text('filter') ?? '', NAMES, (time) =>
    backend.catalogue.localTime(time),
  );
}

function listFilms(call: Call): object {
  const { request, form } = call;
  const conditions = readFilter(call);
  const found = findFilms(call, conditions).filter((film) => isMet(film, conditions));
  // An empty text gets the default as well, because of "||".
  const sorting = request.query.text('sorting') || 'publishDate:DESC';
  if (!/^publishDate:(ASC|DESC)$/.test(sorting))
    throw badRequest('"sorting" must be publishDate:ASC or publishDate:DESC');
  // No dates are compared: the order found stands for DESC and ASC turns it round. Reversing in
  // place does not touch the catalogue, as filter made a new array.
  if (sorting.endsWith('ASC')) found.reverse();
  const items = cutPage(found, readPaging(request.query)).map((film) => toMovieRecord(film, form));
  return { items, totalCount: found.length };
}

/** Films, or episodes when the filter names a series or a season. */
function findFilms({ backend }: Call, conditions: readonly FilmCondition[]): readonly Film[] {
  const { catalogue } = backend;
  // This only picks where to look, and isMet still applies all conditions. For
  // serieId==3;seasonId==31 the episodes of series 3 are collected here, and isMet then keeps
  // those of season 31.
  const series = namedValues(conditions, 'serieId');
  if (series) return series.flatMap((id) => catalogue.episodes(id));
  const seasons = namedValues(conditions, 'seasonId');
  if (!seasons) return catalogue.films;
  // One named season brings in all episodes of its series; isMet drops those of the other seasons.
  return catalogue.series
    .filter((one) => one.seasons?.some(({ id }) => seasons.includes(id)))
    .flatMap(({ id }) => catalogue.episodes(id));
}

/**
 * Conditions are tested one by one, so different genres of a title may meet different conditions.
 * A title without the value has an empty list and fails, and an empty filter keeps every title.
 */
function isMet(title: Film | Series, conditions: readonly FilmCondition[]): boolean {
  // A title has several categories and genres: one that fits is enough.
  return conditions.every((condition) =>
    valuesOf(title, condition.name).some((value) => meets(value, condition)),
  );
}

function valuesOf(title: Film | Series, name: keyof typeof NAMES): number[] {
  switch (name) {
    case 'serieId':
      return 'serieId' in title && title.serieId !== undefined ? [title.serieId] : [];
    case 'seasonId':
      return 'seasonId' in title && title.seasonId !== undefined ? [title.seasonId] : [];
    case 'categories.id':
      return title.categories.map(({ id }) => id);
    case 'categories.genres.id':
      return title.categories.flatMap(({ genres }) => genres.map(({ id }) => id));
  }
}

function listSeries(call: Call): object {
  const { backend, request, form } = call;
  const conditions = readFilter(call);
  const found = backend.catalogue.series.filter((serie) => isMet(serie, conditions));
  const items = cutPage(found, readPaging(request.query)).map((serie) =>
    toSeriesRecord(serie, form),
  );
  return { items, totalCount: found.length };
}

/** Films of the same genres first. */
function recommend({ backend, request, form }: Call): object {
  const { catalogue } = backend;
  const id = request.query.optionalId('movieId');
  const film = id === undefined ? undefined : catalogue.film(id);
  if (id !== undefined && !film) throw notFound(`film ${id}`);
  // Without a movieId the set is empty, no film is alike, and the catalogue's order remains.
  const genres = new Set(film ? valuesOf(film, 'categories.genres.id') : []);
  const isAlike = (one: Film) =>
    valuesOf(one, 'categories.genres.id').some((genre) => genres.has(genre));
  const others = catalogue.films.filter((one) => one.id !== id && !one.adult);
  // Two passes instead of a sort keep the catalogue's order within each group.
  const sorted = [...others.filter(isAlike), ...others.filter((one) => !isAlike(one))];
  const items = sorted.slice(0, RECOMMENDED).map((one) => toMovieRecord(one, form));
  // Counts the films sent, 20 at most, not all candidates.
  return { items, totalCount: items.length };
}
