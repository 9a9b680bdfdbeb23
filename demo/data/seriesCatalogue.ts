import { makeFilm } from './filmCatalogue.ts';
import { categoriesOf, imagesOf, packageOf } from './filmCategories.ts';
import { episodeTitles } from './material/episodeTitles.ts';
import * as factual from './material/factual.ts';
import * as stories from './material/stories.ts';
import type { FilmGenre, ShowText } from './material/types.ts';
import { hash, pick } from './random.ts';
import type { CatalogueSize, Film, Season, Series } from './types.ts';
import { words } from './words.ts';

const FIRST_SERIES = 701;
const SERIES_WITH_TRAILER = 701;
const SERIES_COUNT: Record<CatalogueSize, number> = { tiny: 8, default: 8, large: 40 };
const LONG_SEASON: Record<CatalogueSize, number> = { tiny: 300, default: 300, large: 1500 };

const of = (genre: FilmGenre, shows: readonly ShowText[]) => shows.map((text) => ({ genre, text }));
const GROUPS = [
  of('drama', stories.drama),
  of('thriller', stories.crime),
  of('comedy', stories.comedy),
  of('nature', factual.nature),
] as const;
const REST = [
  ...of('family', stories.cartoons),
  ...of('history', factual.history),
  ...of('culture', factual.travel),
];
/** Drama, crime, comedy and nature in turn. */
const TEXTS = [
  ...Array.from({ length: 9 }, (_, row) =>
    GROUPS.flatMap((group) => group.slice(row, row + 1)),
  ).flat(),
  ...REST,
];

interface SeasonPlan {
  /** Missing for series without a list of seasons. */
  season?: number;
  episodes: readonly number[];
  numbered: boolean;
}

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => from + index);

/** Seasons and episodes in the order in which the lists name them. */
function plansOf(serieId: number, size: CatalogueSize): SeasonPlan[] {
  const season = (number: number, episodes: readonly number[]): SeasonPlan => ({
    season: number,
    episodes,
    numbered: true,
  });
  switch (serieId) {
    case 701:
      return [season(1, range(1, 8)), season(3, [3, 1, 2]), season(2, [3, 1, 2])];
    case 702:
      return [season(1, range(2, 9))];
    case 703:
      return [season(1, range(1, LONG_SEASON[size]))];
    case 704:
      return [{ episodes: range(1, 6), numbered: true }];
    case 705:
      return [
        { season: 1, episodes: range(1, 6), numbered: false },
        { season: 2, episodes: range(1, 4), numbered: false },
      ];
    default:
      return range(1, 1 + (hash(serieId) % 4)).map((number) =>
        season(number, range(1, 6 + (hash(serieId, number) % 7))),
      );
  }
}

function textOf(serieId: number) {
  return pick(TEXTS, serieId - FIRST_SERIES);
}

const seasonIdOf = (serieId: number, season: number) => serieId * 100 + season;

function makeSeason(serieId: number, season: number, numbered: boolean): Season {
  const [title, description] = textOf(serieId).text;
  return {
    id: seasonIdOf(serieId, season),
    title: numbered
      ? words([
          `${title[0]} – season ${season}`,
          `${title[1]} – ${season}. séria`,
          `${title[2]} – ${season}. série`,
        ])
      : words(title),
    description: words(description),
    images: imagesOf(serieId),
    year: 2016 + (hash(serieId) % 5) + season,
    ...(numbered && { seasonNumber: season }),
  };
}

function makeEpisode(serieId: number, plan: SeasonPlan, number: number): Film {
  const { genre, text } = textOf(serieId);
  const season = plan.season ?? 1;
  const id = serieId * 1_000_000 + season * 10_000 + number;
  const film = makeFilm(id, {
    title: pick(episodeTitles, number + season * 5 + serieId),
    description: text[1],
    genre,
    year: 2016 + (hash(serieId) % 5) + season,
    countries: 'CZ, SK',
    minutes: 24 + (hash(serieId) % 28),
  });
  return {
    ...film,
    package: packageOfSeries(serieId),
    trailer: isOpening(serieId, season, number),
    serieId,
    ...(plan.season !== undefined && { seasonId: seasonIdOf(serieId, plan.season) }),
    ...(plan.numbered && plan.season !== undefined && { seasonNumber: plan.season }),
    ...(plan.numbered && { episodeNumber: number }),
  };
}

/** The stream of a series' trailer is asked of the episode that opens the series. */
const isOpening = (serieId: number, season: number, number: number) =>
  serieId === SERIES_WITH_TRAILER && season === 1 && number === 1;

const packageOfSeries = (serieId: number) => packageOf(serieId % 3 === 0 ? 102 : 101);

export function createSeries(size: CatalogueSize): Series[] {
  return range(FIRST_SERIES, FIRST_SERIES + SERIES_COUNT[size] - 1).map((id) => {
    const { genre, text } = textOf(id);
    const seasons = plansOf(id, size).flatMap((plan) =>
      plan.season === undefined ? [] : [makeSeason(id, plan.season, plan.numbered)],
    );
    return {
      id,
      title: words(text[0]),
      originalTitle: text[0][0],
      description: words(text[1]),
      categories: categoriesOf(genre),
      images: imagesOf(id),
      rating:
        genre === 'thriller' ? 'P15' : genre === 'family' || genre === 'nature' ? 'P7' : 'P12',
      adult: false,
      csfdRating: 60 + (hash(id, 3) % 35),
      year: 2017 + (hash(id) % 5),
      package: packageOfSeries(id),
      ...(id === SERIES_WITH_TRAILER && { trailer: true }),
      ...(seasons.length > 0 && { seasons }),
    };
  });
}

export function createEpisodes(serieId: number, size: CatalogueSize): Film[] {
  return plansOf(serieId, size).flatMap((plan) =>
    plan.episodes.map((number) => makeEpisode(serieId, plan, number)),
  );
}
