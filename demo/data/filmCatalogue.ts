import { type FilmGenre, type FilmText } from './material/types.ts'
import { filmTexts, heroes, places } from './material/films.ts'
import { actorsFor, directorsFor } from './people.ts'
import { hash, pick } from './random.ts'
import type { CatalogueSize, Film, FilmCategory, Package, Rating } from './types.ts'
import { sameWords, words } from './words.ts'

export const PACKAGES: readonly Package[] = [
  { id: 101, platform: 'cinema', name: sameWords('Cinema M'), image: '/images/package/101.png' },
  { id: 102, platform: 'cinema_plus', name: sameWords('Cinema L'), image: '/images/package/102.png' },
  { id: 201, platform: 'VOYO', name: sameWords('VOYO'), image: '/images/package/201.png' },
  { id: 301, platform: 'CANALPLUS', name: sameWords('Canal+'), image: '/images/package/301.png' },
]

const genre = (id: number, en: string, sk: string, cs: string) => ({ id, name: words([en, sk, cs]) })

export const FILM_CATEGORIES: readonly FilmCategory[] = [
  {
    id: 1,
    type: 'MOVIE',
    name: words(['Films', 'Filmy', 'Filmy']),
    genres: [
      genre(11, 'Drama', 'Dráma', 'Drama'),
      genre(12, 'Comedy', 'Komédia', 'Komedie'),
      genre(13, 'Thriller', 'Triler', 'Thriller'),
      genre(14, 'Adventure', 'Dobrodružný', 'Dobrodružný'),
      genre(15, 'Family', 'Rodinný', 'Rodinný'),
      genre(16, 'Romance', 'Romantický', 'Romantický'),
      genre(17, 'Science fiction', 'Sci-fi', 'Sci-fi'),
    ],
  },
  {
    id: 2,
    type: 'DOCUMENTARY',
    name: words(['Documentaries', 'Dokumenty', 'Dokumenty']),
    genres: [genre(21, 'Nature', 'Príroda', 'Příroda'), genre(22, 'History', 'História', 'Historie'), genre(23, 'Culture', 'Kultúra', 'Kultura')],
  },
  {
    id: 3,
    type: 'SPORT',
    name: words(['Sport', 'Šport', 'Sport']),
    genres: [genre(31, 'Football', 'Futbal', 'Fotbal'), genre(32, 'Mountains and running', 'Hory a beh', 'Hory a běh')],
  },
]

const GENRE_IDS: Readonly<Record<FilmGenre, number>> = {
  drama: 11, comedy: 12, thriller: 13, adventure: 14, family: 15, romance: 16, scifi: 17, nature: 21, history: 22, culture: 23, football: 31, mountains: 32,
}

/** The category with this one genre, as a record of a title names it. */
export function categoriesOf(filmGenre: FilmGenre): FilmCategory[] {
  const id = GENRE_IDS[filmGenre]
  return FILM_CATEGORIES.filter((category) => category.id === Math.floor(id / 10)).map((category) => ({
    ...category,
    genres: category.genres.filter((own) => own.id === id),
  }))
}

export function packageOf(id: number): Package | undefined {
  return PACKAGES.find((own) => own.id === id)
}

export function imagesOf(id: number): Film['images'] {
  return [
    { type: 'PREVIEW', path: `/images/film/${id}-preview.png` },
    { type: 'POSTER', path: `/images/film/${id}-poster.png` },
  ]
}

const RATINGS: Readonly<Partial<Record<FilmGenre, Rating>>> = { family: 'P7', nature: 'P7', culture: 'P7', football: 'P7', mountains: 'P7', thriller: 'P15' }

const FIRST_FILM = 1001
const REFUSALS = ['DEVICE_MAX_LIMIT', 'BENEFIT_DEVICE_MAX_LIMIT', 'NO_PACKAGE', 'BENEFIT_NO_PACKAGE', 'NO_LOGGED', 'DUMMY_SCHEDULE']
const FIRST_REFUSING = 1091

export function makeFilm(id: number, text: FilmText): Film {
  const ownPackage = packageOf(id % 3 === 0 ? 102 : 101)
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
  }
}

/** Takes away fields that a record would otherwise have. */
function without<Key extends keyof Film>(film: Film, ...keys: Key[]): Film {
  const copy = { ...film }
  for (const key of keys) delete copy[key]
  return copy
}

/** The films that show how the client deals with unusual records. */
const SPECIAL_FILMS: Readonly<Record<number, (film: Film) => Film>> = {
  1001: (film) => ({ ...film, package: packageOf(101), trailer: true }),
  1002: (film) => ({ ...film, package: packageOf(101) }),
  1003: (film) => ({ ...film, package: packageOf(101) }),
  1005: (film) => ({ ...film, adult: true, rating: 'P18' }),
  1006: (film) => ({ ...film, rating: 'P18', package: packageOf(101) }),
  1007: (film) => without(film, 'rating'),
  1008: (film) => ({ ...film, package: packageOf(102) }),
  1009: (film) => without(film, 'package'),
  1010: (film) => ({ ...film, title: { sk: film.title.sk ?? '' } }),
  1012: (film) => ({ ...film, images: film.images.filter((image) => image.type === 'POSTER') }),
  1013: (film) => ({ ...film, images: film.images.map((image) => ({ ...image, path: `/images/missing/film-1013-${image.type.toLowerCase()}.png` })) }),
  1014: (film) => ({ ...film, csfdRating: 0, licenceFrom: '2019-01-01T00:00:00.000Z', licenceTo: '2021-06-30T21:59:59.000Z' }),
  1015: (film) => ({ ...film, labels: ['NEW', 'EXCLUSIVE'], directors: directorsFor(1015, 2), actors: actorsFor(1015, 9) }),
}

const FILM_COUNT: Record<CatalogueSize, number> = { tiny: 60, default: 60, large: 600 }

/** Titles for a catalogue larger than what is written by hand. */
function furtherText(index: number): FilmText {
  const hero = pick(heroes, index)
  const [en, local] = pick(places, Math.floor(index / heroes.length) + index * 3)
  const [heroEn, heroSk, heroCs] = hero.title
  return {
    ...hero,
    title: [`${heroEn} ${en}`, `${heroSk} ${local}`, `${heroCs} ${local}`],
    year: 1996 + (hash(index, 5) % 29),
    countries: pick(['CZ', 'SK', 'CZ, SK', 'AT', 'PL', 'DE', 'FR, CZ', 'DK'], hash(index, 6)),
    minutes: 78 + (hash(index, 7) % 52),
  }
}

export function createFilms(size: CatalogueSize): Film[] {
  const handWritten = filmTexts.length - REFUSALS.length
  const ordinary: Film[] = []
  const special: Film[] = []
  const refusing: Film[] = []
  // Small catalogues leave a gap between the last ordinary film and those that refuse to play.
  const lastId = size === 'large' ? FIRST_FILM + FILM_COUNT.large - 1 : FIRST_REFUSING + REFUSALS.length - 1
  for (let id = FIRST_FILM; id <= lastId; id++) {
    const index = id - FIRST_FILM
    const refusal = REFUSALS[id - FIRST_REFUSING]
    if (refusal) {
      refusing.push({ ...makeFilm(id, pick(filmTexts, handWritten + id - FIRST_REFUSING)), package: packageOf(101), refusal })
    } else if (index < handWritten) {
      const film = makeFilm(id, pick(filmTexts, index))
      const change = SPECIAL_FILMS[id]
      if (change) special.push(change(film))
      else ordinary.push(film)
    } else if (size === 'large') {
      ordinary.push(makeFilm(id, furtherText(id < FIRST_REFUSING ? index - handWritten : index - handWritten - REFUSALS.length)))
    }
  }
  // What a viewer sees first should be in good order.
  return [...ordinary, ...special, ...refusing]
}

const partnerFilm = (id: number, partner: 'VOYO' | 'CANALPLUS', text: FilmText, partnerAppId?: string): Film => ({
  ...makeFilm(id, text),
  package: packageOf(partner === 'VOYO' ? 201 : 301),
  partner,
  ...(partnerAppId && { partnerAppId }),
})

export const PARTNER_FILMS: readonly Film[] = [
  partnerFilm(2001, 'VOYO', {
    title: ['The Lake House Rules', 'Pravidlá domu pri jazere', 'Pravidla domu u jezera'], genre: 'thriller', year: 2024, countries: 'CZ', minutes: 104,
    description: ['Six friends, one weekend and a list of rules on the fridge. The last one says: never open the boathouse.', 'Šesť priateľov, jeden víkend a zoznam pravidiel na chladničke. Posledné znie: nikdy neotvárajte lodenicu.', 'Šest přátel, jeden víkend a seznam pravidel na lednici. Poslední zní: nikdy neotvírejte loděnici.'],
  }, 'sk.voyo'),
  partnerFilm(2002, 'VOYO', {
    title: ['Champagne for the Caretaker', 'Šampanské pre správcu', 'Šampaňské pro správce'], genre: 'comedy', year: 2023, countries: 'SK', minutes: 96,
    description: ['The owner of a luxury hotel swaps places with the caretaker. Only one of them wants to swap back.', 'Majiteľ luxusného hotela si vymení miesto so správcom. Späť chce len jeden z nich.', 'Majitel luxusního hotelu si vymění místo se správcem. Zpátky chce jen jeden z nich.'],
  }, 'xx.unknown.app'),
  partnerFilm(2003, 'VOYO', {
    title: ['Five Minutes After the Wedding', 'Päť minút po svadbe', 'Pět minut po svatbě'], genre: 'romance', year: 2024, countries: 'CZ, SK', minutes: 99,
    description: ['They said yes. Then a letter arrived that should have come the day before.', 'Povedali si áno. Potom prišiel list, ktorý mal doraziť o deň skôr.', 'Řekli si ano. Pak přišel dopis, který měl dorazit o den dřív.'],
  }),
  partnerFilm(3001, 'CANALPLUS', {
    title: ['The Iron Orchard', 'Železný sad', 'Železný sad'], genre: 'drama', year: 2024, countries: 'PL, FR', minutes: 128,
    description: ['A steel town loses its furnace. A mother of four plants the first tree in its place.', 'Oceliarske mesto príde o svoju pec. Matka štyroch detí na jej mieste zasadí prvý strom.', 'Ocelářské město přijde o svou pec. Matka čtyř dětí na jejím místě zasadí první strom.'],
  }, 'com.canalplus.demo'),
  partnerFilm(3002, 'CANALPLUS', {
    title: ['Midnight Derby', 'Polnočné derby', 'Půlnoční derby'], genre: 'football', year: 2023, countries: 'PL', minutes: 88,
    description: ['Two clubs, one stadium and a blackout in the eighty-ninth minute.', 'Dva kluby, jeden štadión a výpadok prúdu v osemdesiatej deviatej minúte.', 'Dva kluby, jeden stadion a výpadek proudu v osmdesáté deváté minutě.'],
  }),
]
