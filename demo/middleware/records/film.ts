/*
 * Turns films, series and packages of the catalogue into the records that are sent. toMovieRecord
 * and toSeriesRecord take their common fields from toTitle and add their own. Texts go out in all
 * the languages they exist in, so only the base URL of the form is used, to make full addresses of
 * stored image paths.
 */
import type { Film, FilmCategory, Package, Series } from '../../data/types.ts';
import { type Form, toNames, toTexts } from './form.ts';
import type {
  CategoryRecord,
  ImageRecord,
  MovieRecord,
  PackageRecord,
  SeriesRecord,
} from './types.ts';

export function toMovieRecord(film: Film, form: Form): MovieRecord {
  // A trailer of false becomes undefined, so the field is either true or left out; toSeriesRecord
  // passes the value on as it is.
  return {
    ...toTitle(film, form),
    duration: film.duration,
    trailer: film.trailer || undefined,
    licenceFrom: film.licenceFrom,
    licenceTo: film.licenceTo,
    labels: film.labels,
    quality: film.quality,
    productionCountries: film.countries,
    thumbnailsEnabled: film.thumbnails,
    actors: toPeople(film.actors),
    director: toPeople(film.directors),
    dubbedLanguage: film.dubbed,
    subtitles: film.subtitles,
    serieId: film.serieId,
    serieSeasonId: film.seasonId,
    seasonNumber: film.seasonNumber,
    episodeNumber: film.episodeNumber,
  };
}

export function toSeriesRecord(series: Series, form: Form): SeriesRecord {
  // A series without a list of seasons gets no such field, while an empty list stays an empty
  // list.
  return {
    ...toTitle(series, form),
    trailer: series.trailer,
    seasons: series.seasons?.map((season) => ({
      id: season.id,
      seasonNumber: season.seasonNumber,
      titles: toTexts(season.title),
      descriptions: toTexts(season.description),
      images: toImages(season.images, form),
      releaseYear: season.year,
    })),
  };
}

function toTitle(title: Film | Series, form: Form) {
  // For a title without a package, && hands on undefined; toPackageRecord would fail on taking it
  // apart.
  return {
    id: title.id,
    titles: toTexts(title.title),
    titleOriginal: title.originalTitle,
    descriptions: toTexts(title.description),
    categories: title.categories.map(toCategoryRecord),
    images: toImages(title.images, form),
    parentalRating: title.rating,
    adult: title.adult,
    csfdRating: title.csfdRating,
    releaseYear: title.year,
    pckg: title.package && toPackageRecord(title.package, form),
  };
}

function toPeople(names: readonly string[]): { commaDelimitedFullNames: string } | undefined {
  // The names are joined without a space: "Ann Lee" and "Bo Ray" give "Ann Lee,Bo Ray". Without
  // names the whole object is left out rather than sent with an empty text.
  return names.length > 0 ? { commaDelimitedFullNames: names.join(',') } : undefined;
}

function toImages(images: readonly ImageRecord[], { baseUrl }: Form): ImageRecord[] {
  // Makes new objects, since the images belong to the catalogue: writing the address into them
  // would put the base URL in front again at the next call.
  return images.map(({ type, path }) => ({ type, path: baseUrl + path }));
}

function toCategoryRecord({ id, type, name, genres }: FilmCategory): CategoryRecord {
  return {
    id,
    type,
    categoryTransList: toNames(name),
    genreList: genres.map((genre) => ({ id: genre.id, genreTransList: toNames(genre.name) })),
  };
}

export function toPackageRecord(
  { id, platform, name, image }: Package,
  { baseUrl }: Form,
): PackageRecord {
  return { id, platform, imageUrl: baseUrl + image, packageTransDtoList: toNames(name) };
}
