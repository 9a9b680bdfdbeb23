/*
 * Checks films, series with their seasons, and continue-watching entries through the getters that
 * screens call. Records come from makers, and each test changes only the fields that it is about,
 * so an expected value that is not set in the test comes from the maker. The tests share no state
 * that they change, so their order does not matter.
 */
import type { CategoryRecord, ContinueWatchingRecord } from '../records/catalogue';
import { makeMovie, makeSeries } from '../testing/records';
import { ContinueWatchingModel } from './continueWatchingModel';
import { SeriesModel } from './seriesModel';
import { VODModel } from './vodModel';

const CATEGORY: CategoryRecord = {
  id: 1,
  categoryTransList: [{ locale: 'cs', name: 'Filmy' }],
  genreList: [{ id: 2, genreTransList: [{ locale: 'cs', name: 'Drama' }] }],
};

describe('film', () => {
  it("speaks the viewer's language where it can", () => {
    expect(new VODModel(makeMovie(), 'cz').getTitle()).toBe('Přístav');
    expect(new VODModel(makeMovie(), 'en').getTitle()).toBe('Harbour');
    // The original title is no substitute for a missing translation: the answer is ''.
    expect(new VODModel({ id: 1, titleOriginal: 'Harbour' } as never).getTitle()).toBe('');
    const film = new VODModel(makeMovie({ categories: [CATEGORY] }), 'cs');
    // One category record feeds both answers: its own translation gives the category, its nested
    // list gives the genre.
    expect([film.getCategory(), film.getMetaData().getGenreString()]).toEqual(['Filmy', 'Drama']);
  });

  it('has the picture that was asked for or none', () => {
    const film = new VODModel(
      makeMovie({ images: [{ type: 'POSTER', path: 'https://i.test/p.jpg' }] }),
    );
    // A call without a kind does not fall back to the poster, though that is the only picture
    // here.
    expect(film.getImageUrl()).toBeUndefined();
    expect(film.getImageUrl('POSTER')).toBe('https://i.test/p.jpg?h=507');
  });

  it('tells people, stars, progress and licence', () => {
    const film = new VODModel(
      makeMovie({
        director: { commaDelimitedFullNames: 'Bo Ray' },
        actors: { commaDelimitedFullNames: 'Ana Doe, Eva Lee' },
        csfdRating: 0,
        licenceTo: '2024-03-05T20:00:00.000Z',
      }),
    );
    // Directors come before actors. The list of names is split at the commas without trimming, so
    // the second actor keeps its leading space.
    expect(film.getMetaData().getPeople()).toEqual([
      { personType: 'director', name: 'Bo Ray' },
      { personType: 'actor', name: 'Ana Doe' },
      { personType: 'actor', name: ' Eva Lee' },
    ]);
    // A rating of 0 is a real answer and must not turn into undefined.
    expect(film.getMetaData().getFiveStarRating()).toBe(0);
    // 2,700,000 ms are 45 minutes, which is half of a film of 90 minutes.
    expect(film.getProgressPercent(2_700_000)).toBe(50);
    // Months count from 0 in Date.UTC, so 2 is March. toEqual treats an undefined property like an
    // absent one.
    expect(film.getLicense()).toEqual({ from: undefined, to: Date.UTC(2024, 2, 5, 20) });
  });
});

describe('series', () => {
  // Seasons are mixed on purpose, and only two of the episodes bring a number, so both sorting and
  // numbering have something to do. Episode 5 must stay out of the first season.
  const episodes = [
    makeMovie({ id: 1, serieSeasonId: 91, productionCountries: 'SK' }),
    makeMovie({ id: 2, serieSeasonId: 92, episodeNumber: 3 }),
    makeMovie({ id: 3, serieSeasonId: 91, episodeNumber: 12 }),
    makeMovie({ id: 4, serieSeasonId: 91 }),
    makeMovie({ id: 5, serieSeasonId: 99 }),
  ];

  it('sorts its episodes into seasons and numbers them', () => {
    const [first, second] = new SeriesModel(makeSeries(), episodes).getSeasons();
    const numbered = first?.episodes.map((episode) => ({
      id: episode.getId(),
      number: episode.getEpisodeNumber(),
    }));
    // An episode without a number takes its place within the season: id 4 stands third and gets 3,
    // even though 12 comes before it.
    expect(numbered).toEqual([
      { id: 1, number: 1 },
      { id: 3, number: 12 },
      { id: 4, number: 3 },
    ]);
    const getNumberText = (season: typeof first, index: number) =>
      season?.episodes[index]?.getMetaData().getSeasonAndEpisodeString();
    // Both numbers are padded to two digits. The second season shows as S10, so its number is not
    // its position in the list.
    expect([getNumberText(first, 1), getNumberText(second, 0)]).toEqual(['S01 E12', 'S10 E03']);
    expect(first?.getTitle('SERIES - SEASON')).toBe('Prístavy - Prvá');
    expect(first?.getImageUrl()).toBe('https://i.test/series.jpg?w=220');
    expect(first?.getMetaData().getCountryString()).toBe('SK');
  });

  it('answers without episodes, and without seasons', () => {
    const series = new SeriesModel(makeSeries());
    // A season without episodes is kept and counts '0'.
    expect(series.seasons[0]?.getMetaData().getNumberOfEpisodesString()).toBe('0');
    expect(series.getMetaData().getPeople()).toEqual([]);
    expect(series.getMetaData().getAvailableAudio()).toBeUndefined();
    // Without seasons the episodes have nowhere to go, and the list is empty rather than
    // undefined.
    expect(new SeriesModel(makeSeries({ seasons: undefined }), episodes).seasons).toEqual([]);
  });
});

describe('continue watching', () => {
  // The changes are spread last, so they win over the fields that are filled in here.
  const make = (changes: Partial<ContinueWatchingRecord>) =>
    new ContinueWatchingModel({
      type: 'VOD',
      id: 5,
      stopTimeInMillis: 1,
      completedInPercentage: 1,
      ...changes,
    });

  // The last row uses a type outside the union, hence the cast below, and pins the two different
  // fallbacks.
  it.each([
    ['VOD', 'vod', 'vod'],
    ['PVR', 'recording', 'recording'],
    ['ARCHIVE', 'tv', 'tv'],
    ['OTHER', 'vod', ''],
  ])('%s plays as %s', (type, videoType, className) => {
    const entry = make({ type: type as ContinueWatchingRecord['type'] });
    expect([entry.getVideoType(), entry.getMetaData().getClassName()]).toEqual([
      videoType,
      className,
    ]);
  });

  // The first two rows go by the length, the last two by the times; one time alone is not enough
  // and gives 0.
  it.each([
    [{ duration: 89 }, 1],
    [{ duration: 5400 }, 90],
    [{ startTimeUTC: '2024-03-05T20:00:00Z', endTimeUTC: '2024-03-05T20:45:30Z' }, 45.5],
    [{ startTimeUTC: '2024-03-05T20:00:00Z' }, 0],
  ])('%j lasts %d minutes', (changes, minutes) => {
    expect(make(changes).getMetaData().getMinutesDuration()).toBe(minutes);
  });

  it('prefers the schedule id, and its one title over the translated ones', () => {
    const titles = [{ locale: 'sk' as const, value: 'Prístav' }];
    expect(make({ scheduleId: 9 }).getId()).toBe(9);
    expect(make({ titles }).getTitle()).toBe('Prístav');
    expect(make({ titles, title: 'Harbour' }).getTitle()).toBe('Harbour');
    expect(make({}).getTitle()).toBe('');
    // Percentages become stars in half steps: 73 is 3.65 stars and goes to 3.5, while 75 is 3.75
    // and goes to 4.
    const stars = [0, 73, 75].map((csfdRating) =>
      make({ csfdRating }).metaData.getFiveStarRating(),
    );
    expect(stars).toEqual([0, 3.5, 4]);
  });
});
