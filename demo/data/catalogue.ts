/*
 * Joins channels, schedule, films, series and accounts into the one object the demo service reads.
 * Calendar, schedule and account functions are spread into it, so their names share one namespace
 * and a later spread would replace an earlier member of the same name. Lists are indexed by id
 * once, while episodes are made on first request and then kept.
 */
import { createAccounts } from './accounts.ts';
import { createCalendar } from './calendar.ts';
import { createCategories, createChannels } from './channels.ts';
import { createFilms } from './filmCatalogue.ts';
import { FILM_CATEGORIES, PACKAGES } from './filmCategories.ts';
import { PARTNER_FILMS } from './partnerFilms.ts';
import { createSchedule } from './schedule.ts';
import { createEpisodes, createSeries } from './seriesCatalogue.ts';
import type { Catalogue, CatalogueOptions, Film } from './types.ts';
import { containsText, plain } from './words.ts';

/** The number of an episode holds the number of its series in front of this many digits. */
const EPISODE_DIGITS = 1_000_000;

/** The whole data of the demo service. Quick to create: schedules and episodes are worked out when they are asked for. */
export function createCatalogue({ size, seed, zone }: CatalogueOptions): Catalogue {
  const calendar = createCalendar(zone);
  const channels = createChannels(size);
  const channelsById = new Map(channels.map((channel) => [channel.id, channel]));
  const schedule = createSchedule(size, seed, calendar, channels);
  schedule.prepare(Date.now());
  const films = createFilms(size);
  const filmsById = new Map([...films, ...PARTNER_FILMS].map((film) => [film.id, film]));
  const series = createSeries(size);
  const seriesById = new Map(series.map((serie) => [serie.id, serie]));
  const episodesBySeries = new Map<number, Film[]>();

  // An unknown series returns early and is not remembered, so the cache can't outgrow the list of
  // series.
  function episodes(serieId: number): readonly Film[] {
    if (!seriesById.has(serieId)) return [];
    let found = episodesBySeries.get(serieId);
    if (!found) {
      found = createEpisodes(serieId, size);
      episodesBySeries.set(serieId, found);
    }
    return found;
  }

  // Tries the films first, then reads the id as an episode's: 703000012 leads to series 703. An id
  // that fits neither ends in an empty list and gives undefined.
  const film = (id: number) =>
    filmsById.get(id) ??
    episodes(Math.floor(id / EPISODE_DIGITS)).find((episode) => episode.id === id);
  const searchable = [...films, ...PARTNER_FILMS];

  return {
    size,
    zone,
    channels,
    channel: (id) => channelsById.get(id),
    categories: createCategories(size, channels),
    ...calendar,
    ...schedule,
    packages: PACKAGES,
    filmCategories: FILM_CATEGORIES,
    films,
    series,
    episodes,
    film,
    serie: (id) => seriesById.get(id),
    partnerFilms: (partner) => PARTNER_FILMS.filter((own) => own.partner === partner),
    // The text is normalised once, before the loop. Partner films are searched too, episodes are
    // not.
    searchFilms(text) {
      const wanted = plain(text);
      return searchable.filter((own) => containsText(own.title, own.originalTitle, wanted));
    },
    searchFilmsByPerson: (name) =>
      searchable.filter((own) => own.actors.includes(name) || own.directors.includes(name)),
    ...createAccounts({ size, calendar, schedule, film }),
  };
}
