/*
 * Checks what is offered after an item: findNextEpisode on small series built here, and
 * findNextItem on an api made of two mocks.
 */
import '@/platform/testing';
import { HOUR, MINUTE } from '@/base/time/units';
import { SeriesModel } from '@/models/items';
import { makeMovie, makeSeries } from '@/models/testing/records';
import { makeArchived, makeFilm, makeProgramme } from '../testing';
import { findNextEpisode, findNextItem } from './nextItem';

/**
 * The season id is ten times its number, as in makeSeriesOf; findNextEpisode needs the two to
 * agree to find the current season.
 */
const episode = (id: number, season: number, episodeNumber?: number) =>
  makeMovie({ id, serieId: 1, serieSeasonId: season * 10, seasonNumber: season, episodeNumber });

const makeSeriesOf = (...episodes: ReturnType<typeof episode>[]) => {
  const numbers = [...new Set(episodes.map(({ seasonNumber = 0 }) => seasonNumber))];
  const seasons = numbers.map((seasonNumber) => ({
    id: seasonNumber * 10,
    seasonNumber,
    titles: [],
  }));
  return new SeriesModel(makeSeries({ seasons }), episodes);
};

describe('next episode', () => {
  // Listed as back ends do, in no order.
  const series = makeSeriesOf(
    episode(23, 2, 3),
    episode(21, 2, 1),
    episode(22, 2, 2),
    episode(32, 3, 2),
    episode(31, 3, 1),
    episode(11, 1, 1),
  );
  const all = series.seasons.flatMap(({ episodes }) => episodes);

  // 23 ends season 2 and leads to 31, although 32 is listed before it. After 32 there is no season
  // 4, so nothing follows.
  test.each([
    [21, 22],
    [23, 31],
    [11, 21],
    [32, undefined],
  ])('after %i comes %j', (id, next) => {
    const item = all.find((one) => one.getId() === id);
    expect(item && findNextEpisode(series, item)?.getId()).toBe(next);
  });

  test('one without a number comes first; the only season is the current one', () => {
    // The second episode has no number, counts as 0 and so sorts before number 1, which has id 2.
    const odd = makeSeriesOf(episode(2, 1, 1), episode(1, 1));
    const [, first] = odd.seasons[0]?.episodes ?? [];
    expect(first && findNextEpisode(odd, first)?.getId()).toBe(2);
    // The only season is taken without comparing ids, but the film is not among its episodes.
    expect(findNextEpisode(odd, makeFilm())).toBeUndefined();
  });
});

test('after an archived programme comes the next on its channel, from its end on', async () => {
  const item = makeArchived();
  // Starts a minute too early and is passed over; the one at exactly -2 hours is accepted.
  const overlapping = makeProgramme({ id: 1 }, -2 * HOUR - MINUTE);
  const next = makeProgramme({ id: 2 }, -2 * HOUR);
  const api = {
    fetchShowTimes: jest.fn(async () => [item, overlapping, next]),
    fetchSeries: jest.fn(async () => Promise.reject(new Error())),
  };
  expect((await findNextItem(item, false, api))?.getId()).toBe(2);
  // Neither a film nor live television asks for a series.
  expect(await findNextItem(makeFilm(), false, api)).toBeUndefined();
  expect(await findNextItem(makeProgramme(), false, api)).toBeUndefined();
  // A failed request would also end in undefined, so only the call count shows that none was made.
  expect(api.fetchSeries).not.toHaveBeenCalled();
});
