import * as dayShows from './material/dayShows.ts';
import * as factual from './material/factual.ts';
import * as stories from './material/stories.ts';
import type { ShowText } from './material/types.ts';
import type { Rating, Words } from './types.ts';
import { words } from './words.ts';

export interface GenreTraits {
  category: Words;
  /** Shortest and longest showing in minutes. */
  minutes: readonly [number, number];
  shows: readonly ShowText[];
  isSeries?: boolean;
  isLive?: boolean;
  hasCast?: boolean;
  rating?: Rating;
}

export const documentary = words(['Documentary', 'Dokument', 'Dokument']);

export const GENRES = {
  breakfast: {
    category: words(['Morning show', 'Ranné vysielanie', 'Ranní vysílání']),
    minutes: [30, 120],
    shows: dayShows.breakfast,
    isLive: true,
  },
  bulletins: {
    category: words(['News', 'Spravodajstvo', 'Zpravodajství']),
    minutes: [15, 40],
    shows: dayShows.bulletins,
    isLive: true,
  },
  talk: {
    category: words(['Talk', 'Publicistika', 'Publicistika']),
    minutes: [25, 70],
    shows: dayShows.talk,
  },
  cooking: {
    category: words(['Cooking', 'Varenie', 'Vaření']),
    minutes: [20, 50],
    shows: dayShows.cooking,
  },
  home: {
    category: words(['Home and garden', 'Dom a záhrada', 'Dům a zahrada']),
    minutes: [25, 60],
    shows: dayShows.home,
  },
  quiz: { category: words(['Quiz', 'Súťaž', 'Soutěž']), minutes: [25, 60], shows: dayShows.quiz },
  entertainment: {
    category: words(['Entertainment', 'Zábava', 'Zábava']),
    minutes: [45, 110],
    shows: dayShows.entertainment,
    rating: 'P12',
  },
  music: { category: words(['Music', 'Hudba', 'Hudba']), minutes: [25, 90], shows: dayShows.music },
  nature: { category: documentary, minutes: [30, 70], shows: factual.nature, rating: 'P7' },
  history: { category: documentary, minutes: [30, 70], shows: factual.history, rating: 'P12' },
  travel: {
    category: words(['Travel', 'Cestovanie', 'Cestování']),
    minutes: [25, 60],
    shows: factual.travel,
    rating: 'P7',
  },
  science: {
    category: words(['Science', 'Veda', 'Věda']),
    minutes: [25, 60],
    shows: factual.science,
    rating: 'P7',
  },
  sportLive: {
    category: words(['Sport', 'Šport', 'Sport']),
    minutes: [60, 150],
    shows: factual.sportLive,
    isLive: true,
  },
  sportMagazine: {
    category: words(['Sport', 'Šport', 'Sport']),
    minutes: [20, 55],
    shows: factual.sportMagazine,
  },
  drama: {
    category: words(['Drama series', 'Dramatický seriál', 'Dramatický seriál']),
    minutes: [35, 70],
    shows: stories.drama,
    isSeries: true,
    hasCast: true,
    rating: 'P12',
  },
  crime: {
    category: words(['Crime series', 'Kriminálny seriál', 'Kriminální seriál']),
    minutes: [40, 75],
    shows: stories.crime,
    isSeries: true,
    hasCast: true,
    rating: 'P15',
  },
  comedy: {
    category: words(['Comedy series', 'Komediálny seriál', 'Komediální seriál']),
    minutes: [20, 45],
    shows: stories.comedy,
    isSeries: true,
    hasCast: true,
    rating: 'P12',
  },
  cartoons: {
    category: words(['Cartoon', 'Animovaný seriál', 'Animovaný seriál']),
    minutes: [10, 60],
    shows: stories.cartoons,
    isSeries: true,
    rating: 'P7',
  },
  childrensShows: {
    category: words(['For children', 'Pre deti', 'Pro děti']),
    minutes: [15, 60],
    shows: stories.childrensShows,
    rating: 'P7',
  },
  adult: {
    category: words(['For adults', 'Pre dospelých', 'Pro dospělé']),
    minutes: [30, 80],
    shows: stories.adult,
    hasCast: true,
    rating: 'P18',
  },
  shorts: {
    category: words(['Short film', 'Krátky film', 'Krátký film']),
    minutes: [3, 5],
    shows: stories.shorts,
    hasCast: true,
  },
} satisfies Record<string, GenreTraits>;

export type Genre = keyof typeof GENRES | 'film' | 'special';

export function genreMinutes(genre: Exclude<Genre, 'special'>): readonly [number, number] {
  return genre === 'film' ? [95, 130] : GENRES[genre].minutes;
}
