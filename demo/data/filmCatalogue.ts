import { categoriesOf, imagesOf, packageOf } from './filmCategories.ts';
import { filmTexts, heroes, places } from './material/films.ts';
import type { FilmGenre, FilmText } from './material/types.ts';
import { actorsFor, directorsFor } from './people.ts';
import { hash, pick } from './random.ts';
import type { CatalogueSize, Film, Rating, Words } from './types.ts';
import { words } from './words.ts';

const RATINGS: Readonly<Partial<Record<FilmGenre, Rating>>> = {
  family: 'P7',
  nature: 'P7',
  culture: 'P7',
  football: 'P7',
  mountains: 'P7',
  thriller: 'P15',
};

const FIRST_FILM = 1001;
const REFUSALS = [
  'DEVICE_MAX_LIMIT',
  'BENEFIT_DEVICE_MAX_LIMIT',
  'NO_PACKAGE',
  'BENEFIT_NO_PACKAGE',
  'NO_LOGGED',
  'DUMMY_SCHEDULE',
];
const FIRST_REFUSING = 1091;

export function makeFilm(id: number, text: FilmText): Film {
  const ownPackage = packageOf(id % 3 === 0 ? 102 : 101);
  return {
    id,
    title: words(text.title),
    originalTitle: text.title[0],
    description: words(text.description),
    categories: categoriesOf(text.genre),
    images: imagesOf(id),
    rating: RATINGS[text.genre] ?? 'P12',
    adult: false,
    csfdRating: 55 + (hash(id, 3) % 40),
    year: text.year,
    ...(ownPackage && { package: ownPackage }),
    duration: text.minutes * 60,
    trailer: id % 4 !== 0,
    licenceFrom: '2023-01-01T00:00:00.000Z',
    licenceTo: '2035-12-31T22:59:59.000Z',
    quality: id % 5 === 0 ? 'UHD' : 'HD',
    countries: text.countries,
    thumbnails: true,
    actors: actorsFor(id, 4),
    directors: directorsFor(id, 1),
    dubbed: ['sk', 'en'],
    subtitles: ['sk', 'en'],
  };
}

/** Takes away fields that a record would otherwise have. */
function without<Key extends keyof Film>(film: Film, ...keys: Key[]): Film {
  const copy = { ...film };
  for (const key of keys) delete copy[key];
  return copy;
}

const LINK = '<p><a href="https://www.tavelo.example/films/1004">www.tavelo.example</a></p>';

/** Editors may write tags into a description. */
const withMarkup = ({ en, sk, cs }: Words): Words => {
  const mark = (text: string) => `<p><b>${text}</b></p>${LINK}`;
  return { en: mark(en), sk: mark(sk), cs: mark(cs) };
};

/** The films that show how the client deals with unusual records. */
const SPECIAL_FILMS: Readonly<Record<number, (film: Film) => Film>> = {
  1001: (film) => ({ ...film, trailer: true }),
  1002: (film) => ({ ...film, subtitles: [] }),
  1003: (film) => ({ ...film, dubbed: ['sk'] }),
  1004: (film) => ({ ...film, description: withMarkup(film.description) }),
  1005: (film) => ({ ...film, adult: true, rating: 'P18' }),
  1006: (film) => ({ ...film, rating: 'P18' }),
  1007: (film) => without(film, 'rating'),
  1008: (film) => ({ ...film, package: packageOf(102) }),
  1009: (film) => without(film, 'package'),
  1010: (film) => ({ ...film, title: { sk: film.title.sk ?? '' } }),
  1012: (film) => ({ ...film, images: film.images.filter((image) => image.type === 'POSTER') }),
  1013: (film) => ({
    ...film,
    images: film.images.map((image) => ({
      ...image,
      path: `/images/missing/film-1013-${image.type.toLowerCase()}.png`,
    })),
  }),
  1014: (film) => ({
    ...film,
    csfdRating: 0,
    licenceFrom: '2019-01-01T00:00:00.000Z',
    licenceTo: '2021-06-30T21:59:59.000Z',
  }),
  1015: (film) => ({
    ...film,
    labels: ['NEW', 'EXCLUSIVE'],
    directors: directorsFor(1015, 2),
    surround: true,
    actors: actorsFor(1015, 9),
  }),
};

const LAST_SPECIAL = 1015;

/** Locked, without a title or without a picture. */
const LOOKS_ODD = new Set([1005, 1006, 1010, 1012, 1013, 1014]);

const FILM_COUNT: Record<CatalogueSize, number> = { tiny: 60, default: 60, large: 600 };

/** Titles for a catalogue larger than what is written by hand. */
function furtherText(index: number): FilmText {
  const hero = pick(heroes, index);
  const [en, local] = pick(places, Math.floor(index / heroes.length) + index * 3);
  const [heroEn, heroSk, heroCs] = hero.title;
  return {
    ...hero,
    title: [`${heroEn} ${en}`, `${heroSk} ${local}`, `${heroCs} ${local}`],
    year: 1996 + (hash(index, 5) % 29),
    countries: pick(['CZ', 'SK', 'CZ, SK', 'AT', 'PL', 'DE', 'FR, CZ', 'DK'], hash(index, 6)),
    minutes: 78 + (hash(index, 7) % 52),
  };
}

export function createFilms(size: CatalogueSize): Film[] {
  const handWritten = filmTexts.length - REFUSALS.length;
  const ordinary: Film[] = [];
  const odd: Film[] = [];
  const refusing: Film[] = [];
  // Small catalogues leave a gap between the last ordinary film and those that refuse to play.
  const lastId =
    size === 'large' ? FIRST_FILM + FILM_COUNT.large - 1 : FIRST_REFUSING + REFUSALS.length - 1;
  for (let id = FIRST_FILM; id <= lastId; id++) {
    const index = id - FIRST_FILM;
    const refusal = REFUSALS[id - FIRST_REFUSING];
    if (refusal) {
      refusing.push({
        ...makeFilm(id, pick(filmTexts, handWritten + id - FIRST_REFUSING)),
        package: packageOf(101),
        refusal,
      });
    } else if (index < handWritten) {
      const film = makeFilm(id, pick(filmTexts, index));
      // One thing at a time: an odd record is not locked by its package as well.
      if (id <= LAST_SPECIAL) film.package = packageOf(101);
      const shown = SPECIAL_FILMS[id]?.(film) ?? film;
      if (LOOKS_ODD.has(id)) odd.push(shown);
      else ordinary.push(shown);
    } else if (size === 'large') {
      ordinary.push(
        makeFilm(
          id,
          furtherText(
            id < FIRST_REFUSING ? index - handWritten : index - handWritten - REFUSALS.length,
          ),
        ),
      );
    }
  }
  // What a viewer sees first should be in good order.
  return [...ordinary, ...odd, ...refusing];
}
