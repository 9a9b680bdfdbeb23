import type { FilmGenre } from './material/types.ts';
import type { Film, FilmCategory, Package } from './types.ts';
import { sameWords, words } from './words.ts';

export const PACKAGES: readonly Package[] = [
  { id: 101, platform: 'cinema', name: sameWords('Cinema M'), image: '/images/package/101.png' },
  {
    id: 102,
    platform: 'cinema_plus',
    name: sameWords('Cinema L'),
    image: '/images/package/102.png',
  },
  { id: 201, platform: 'VOYO', name: sameWords('VOYO'), image: '/images/package/201.png' },
  { id: 301, platform: 'CANALPLUS', name: sameWords('Canal+'), image: '/images/package/301.png' },
];

const genre = (id: number, en: string, sk: string, cs: string) => ({
  id,
  name: words([en, sk, cs]),
});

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
    genres: [
      genre(21, 'Nature', 'Príroda', 'Příroda'),
      genre(22, 'History', 'História', 'Historie'),
      genre(23, 'Culture', 'Kultúra', 'Kultura'),
    ],
  },
  {
    id: 3,
    type: 'SPORT',
    name: words(['Sport', 'Šport', 'Sport']),
    genres: [
      genre(31, 'Football', 'Futbal', 'Fotbal'),
      genre(32, 'Mountains and running', 'Hory a beh', 'Hory a běh'),
    ],
  },
];

const GENRE_IDS: Readonly<Record<FilmGenre, number>> = {
  drama: 11,
  comedy: 12,
  thriller: 13,
  adventure: 14,
  family: 15,
  romance: 16,
  scifi: 17,
  nature: 21,
  history: 22,
  culture: 23,
  football: 31,
  mountains: 32,
};

/** The category with this one genre, as a record of a title names it. */
export function categoriesOf(filmGenre: FilmGenre): FilmCategory[] {
  const id = GENRE_IDS[filmGenre];
  return FILM_CATEGORIES.filter((category) => category.id === Math.floor(id / 10)).map(
    (category) => ({
      ...category,
      genres: category.genres.filter((own) => own.id === id),
    }),
  );
}

export function packageOf(id: number): Package | undefined {
  return PACKAGES.find((own) => own.id === id);
}

export function imagesOf(id: number): Film['images'] {
  return [
    { type: 'PREVIEW', path: `/images/film/${id}-preview.png` },
    { type: 'POSTER', path: `/images/film/${id}-poster.png` },
  ];
}
