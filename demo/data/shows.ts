import { documentary, GENRES, type Genre, type GenreTraits } from './genres.ts';
import { filmTexts } from './material/films.ts';
import type { FilmGenre } from './material/types.ts';
import { actorsFor, directorsFor } from './people.ts';
import { hash } from './random.ts';
import type { Rating, Words } from './types.ts';
import { sameWords, words } from './words.ts';

/** What a channel can put into its schedule. */
export interface Show {
  title: Words;
  originalTitle?: string;
  description: Words;
  category: Words;
  genre: Genre;
  /** Set for series with numbered episodes. */
  seriesId?: number;
  live: boolean;
  rating?: Rating;
  adult: boolean;
  year: number;
  actors: readonly string[];
  directors: readonly string[];
}

const FILM_CATEGORIES: Readonly<Record<FilmGenre, Words>> = {
  drama: words(['Drama', 'Dráma', 'Drama']),
  comedy: words(['Comedy', 'Komédia', 'Komedie']),
  thriller: words(['Thriller', 'Triler', 'Thriller']),
  adventure: words(['Adventure film', 'Dobrodružný film', 'Dobrodružný film']),
  family: words(['Family film', 'Rodinný film', 'Rodinný film']),
  romance: words(['Romantic film', 'Romantický film', 'Romantický film']),
  scifi: words(['Science fiction', 'Sci-fi', 'Sci-fi']),
  nature: documentary,
  history: documentary,
  culture: documentary,
  football: documentary,
  mountains: documentary,
};

/** Films that television channels show too: long enough, for a general audience, and not the ones that a search must find only on demand. */
const TELEVISION_FILMS = filmTexts.filter(
  ({ title, minutes }) =>
    minutes >= 83 &&
    !['Harbour Lights', 'The Velvet Room', 'Lighthouse: "Last" Light'].includes(title[0]),
);

const FIRST_SERIES_ID = 510;

function createShows(): Show[] {
  const shows: Show[] = [];
  for (const [genre, traits] of Object.entries(GENRES) as [keyof typeof GENRES, GenreTraits][]) {
    traits.shows.forEach(([title, description], index) => {
      const number = shows.length;
      shows.push({
        title: words(title),
        description: words(description),
        category: traits.category,
        genre,
        live: traits.isLive ?? false,
        adult: genre === 'adult',
        year: 2012 + (hash(number) % 13),
        actors: traits.hasCast ? actorsFor(number, 4) : [],
        directors: traits.hasCast ? directorsFor(number, 1) : [],
        ...(traits.rating && { rating: traits.rating }),
        ...(traits.isSeries && { seriesId: FIRST_SERIES_ID + number }),
        ...(genre === 'adult' && index === 0 && { seriesId: 508 }),
      });
    });
  }
  for (const film of TELEVISION_FILMS) {
    const number = shows.length;
    shows.push({
      title: words(film.title),
      originalTitle: film.title[0],
      description: words(film.description),
      category: FILM_CATEGORIES[film.genre],
      genre: 'film',
      live: false,
      adult: false,
      rating: film.genre === 'family' ? 'P7' : film.genre === 'thriller' ? 'P15' : 'P12',
      year: film.year,
      actors: actorsFor(number, 5),
      directors: directorsFor(number, 1),
    });
  }
  return shows;
}

export const HARBOUR: Show = {
  title: sameWords('Harbour'),
  description: words([
    'In a port where everyone knows everyone, a customs officer opens a container that is not on any list.',
    'V prístave, kde každý pozná každého, otvorí colníčka kontajner, ktorý nie je na žiadnom zozname.',
    'V přístavu, kde každý zná každého, otevře celnice kontejner, který není na žádném seznamu.',
  ]),
  category: words(['Drama series', 'Dramatický seriál', 'Dramatický seriál']),
  genre: 'special',
  seriesId: 501,
  live: false,
  rating: 'P12',
  adult: false,
  year: 2023,
  actors: actorsFor(5010, 5),
  directors: directorsFor(5010, 1),
};

const special = (show: Pick<Show, 'title' | 'description' | 'category'> & Partial<Show>): Show => ({
  genre: 'special',
  live: false,
  adult: false,
  year: 2024,
  actors: [],
  directors: [],
  ...show,
});

export const NEWS = special({
  title: sameWords('News'),
  description: words([
    'The latest from home and abroad, every full hour.',
    'Najnovšie správy z domova i zo sveta, každú celú hodinu.',
    'Nejnovější zprávy z domova i ze světa, každou celou hodinu.',
  ]),
  category: GENRES.bulletins.category,
  live: true,
});

export const HARBOUR_CITIES = special({
  title: words(['Harbour Cities of the North', 'Prístavné mestá severu', 'Přístavní města severu']),
  originalTitle: 'Harbour Cities of the North',
  description: words([
    'Cranes, seagulls and the best fish soup. Six towns that live with their backs to the land.',
    'Žeriavy, čajky a najlepšia rybacia polievka. Šesť miest, ktoré žijú chrbtom k pevnine.',
    'Jeřáby, racci a nejlepší rybí polévka. Šest měst, která žijí zády k pevnině.',
  ]),
  category: GENRES.travel.category,
  rating: 'P7',
});

export const BIG_QUESTION = special({
  title: sameWords('The "Big" Question: Salt & Sand'),
  description: words([
    'A desert, an old salt caravan and a woman who asks one question in every oasis.',
    'Púšť, stará soľná karavána a žena, ktorá sa v každej oáze pýta tú istú otázku.',
    'Poušť, stará solná karavana a žena, která se v každé oáze ptá na totéž.',
  ]),
  category: FILM_CATEGORIES.adventure,
  rating: 'P12',
  year: 2018,
  actors: actorsFor(4018, 5),
  directors: directorsFor(4018, 1),
});

export const BIG_MATCH = special({
  title: words(['Afternoon of Champions', 'Popoludnie šampiónov', 'Odpoledne šampionů']),
  description: words([
    'Four and a half hours of live sport: two football matches, a sprint final and a studio full of guests.',
    'Štyri a pol hodiny športu naživo: dva futbalové zápasy, finále šprintu a štúdio plné hostí.',
    'Čtyři a půl hodiny sportu živě: dva fotbalové zápasy, finále sprintu a studio plné hostů.',
  ]),
  category: GENRES.sportLive.category,
  live: true,
});

export const SHOWS: readonly Show[] = [
  ...createShows(),
  HARBOUR,
  NEWS,
  HARBOUR_CITIES,
  BIG_QUESTION,
  BIG_MATCH,
];

const byGenre = new Map<Genre, Show[]>();
for (const show of SHOWS) byGenre.set(show.genre, [...(byGenre.get(show.genre) ?? []), show]);

export function showsOf(genre: Genre): readonly Show[] {
  return byGenre.get(genre) ?? [];
}
