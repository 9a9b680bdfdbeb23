/*
 * Checks the texts shown for items: broadcast titles, the line under the title, descriptions,
 * genres and the fact list. Records from the shared makers are mostly wrapped in the real models,
 * so a change in a model can fail these tests as well. Expected texts hold keys such as
 * `COMMON.MIN` where the viewer would see a translation. Expectations with a time of day run in a
 * fixed time zone, or they would depend on the machine.
 */
import { HOUR } from '@/base/time/units';
import '@/platform/testing';
import { Device } from '@/base/device';
import { v2ScheduleToV1ProgramDetail } from '../../items/programDetail';
import { ProgramModel } from '../../items/programModel';
import { RecordingModel } from '../../items/recordingModel';
import { RecordingSeriesModel } from '../../items/recordingSeriesModel';
import { SeriesModel } from '../../items/seriesModel';
import { VODModel } from '../../items/vodModel';
import type { CategoryRecord } from '../../records/catalogue';
import {
  makeDetail,
  makeMovie,
  makeRecording,
  makeSchedule,
  makeSeries,
  START,
} from '../../testing/records';
import { inTimeZone } from '../../testing/timeZone';
import { getAssetGenre } from './assetRecord';
import { getAssetSubtitle } from './assetSubtitle';
import { getInfoListItems } from './infoList';
import { getAssetDescription, getAssetTitle } from './titles';
import { getTvTitle, TitleLengthEnum } from './tvTitle';

// `Device` is shared by all the tests and one of them switches it to a tablet, so the phone
// settings are put back before each.
beforeEach(() => {
  Object.assign(Device, { isAndroid: true, isTabletOrWeb: false, isWeb: false });
});

/**
 * The names exist under `cs` only, yet a viewer's locale of `cz` has to find them too.
 */
const CATEGORY: CategoryRecord = {
  id: 1,
  categoryTransList: [],
  genreList: [
    { id: 2, genreTransList: [{ locale: 'cs', name: 'Drama' }] },
    { id: 3, genreTransList: [{ locale: 'cs', name: 'Krimi' }] },
  ],
};
const EPISODE = { episodeId: 5, episodeTitle: 'Low Tide' };
/**
 * In early March this zone is one hour ahead of UTC, so 20:00 UTC is expected as 21:00.
 */
const inBratislava = <Result>(run: () => Result) => inTimeZone('Europe/Bratislava', run);

describe('television titles', () => {
  const program = new ProgramModel(makeDetail(EPISODE));
  const recording = new RecordingModel(makeRecording());
  const date = '5. 3. 2024, 21:00';
  // Without a form the number follows the title in brackets, and the long form adds the episode's
  // title. The short episode form leaves out the programme's title: with no episode only the date
  // remains, and with no episode title a numbered label steps in. Plain objects are accepted as
  // well as models, and an empty one gives an empty text.
  it.each([
    ['no form', program, undefined, 'Harbour (5)'],
    ['long', program, TitleLengthEnum.LONG, 'Harbour (5): Low Tide'],
    ['long without an episode', new ProgramModel(makeDetail()), TitleLengthEnum.LONG, 'Harbour'],
    ['episode', program, TitleLengthEnum.SHORT_EPISODE, `5. Low Tide - ${date}`],
    ['episode of a recording', recording, TitleLengthEnum.SHORT_EPISODE, `5. Low Tide - ${date}`],
    [
      'episode without a number',
      new ProgramModel(makeDetail()),
      TitleLengthEnum.SHORT_EPISODE,
      date,
    ],
    [
      'episode without a title',
      { data: { episodeId: 5 } },
      TitleLengthEnum.SHORT_EPISODE,
      'COMMON.EPISODE_LONG 5',
    ],
    ['date', recording, TitleLengthEnum.SHORT_DATE, date],
    ['nothing', {}, undefined, ''],
  ])('%s', (_name, item, form, title) => {
    expect(inBratislava(() => getTvTitle(item, form))).toBe(title);
  });
});

describe('the line under the title', () => {
  it('of a programme puts the channel beside or below the time', () => {
    const program = new ProgramModel(makeDetail({ parentalRatingStr: 'P12' }));
    const time = 'DA., 05.03. | 21:00 - 22:30';
    expect(inBratislava(() => getAssetSubtitle(program))).toBe(`${time}\nOne | 12+`);
    // The same programme on a tablet: the line break before the channel becomes a separator, and
    // nothing else changes.
    Device.isTabletOrWeb = true;
    expect(inBratislava(() => getAssetSubtitle(program))).toBe(`${time} | One | 12+`);
  });

  it('of a recording shows its local day', () => {
    // Months count from 0, so this is 23:30 UTC on 29 February 2024. In Bratislava it is already
    // 00:30 on 1 March, which fails if the day is taken from UTC.
    const startTime = Date.UTC(2024, 1, 29, 23, 30);
    const recording = new RecordingModel(makeRecording({ startTime, endTime: startTime + HOUR }));
    expect(inBratislava(() => getAssetSubtitle(recording))).toBe(
      'DA., 01.03. | 00:30 - 01:30\nOne',
    );
  });

  // A film shows its duration where a series shows its number of seasons. The rating `P12` appears
  // as `12+`, and parts that are missing leave no stray separator.
  it('of titles on demand', () => {
    const film = makeMovie({ productionCountries: 'SK', releaseYear: 2020, parentalRating: 'P12' });
    expect(getAssetSubtitle(new VODModel(film))).toBe('SK, 2020 | 90 COMMON.MIN | 12+');
    const series = new SeriesModel(makeSeries({ releaseYear: 2020, parentalRating: 'P12' }));
    expect(getAssetSubtitle(series)).toBe('2020 | 2 COMMON.SEASONS | 12+');
    expect(getAssetSubtitle(series.seasons[0] ?? {})).toBe('12+');
  });

  it('of a series recording, in lists and elsewhere', () => {
    // The second recording needs another `programId` to stand for a different episode, which makes
    // the count 2.
    const series = new RecordingSeriesModel([makeRecording(), makeRecording({ programId: 2 })]);
    // The second argument asks for the form used in lists, channel and number of episodes; without
    // it the line tells the time of the broadcast.
    expect(getAssetSubtitle(series, true)).toBe('One | 2 COMMON.EPISODES');
    expect(inBratislava(() => getAssetSubtitle(series))).toBe('DA., 05.03. | 21:00');
    expect(getAssetSubtitle(new RecordingSeriesModel())).toBe('');
  });
});

test("descriptions and genres come in the viewer's language", () => {
  const descriptions = [{ locale: 'cs' as const, value: 'Loď zmizela.' }];
  const film = new VODModel(makeMovie({ descriptions, categories: [CATEGORY] }), 'cs');
  expect(getAssetDescription(film, 'cz')).toBe('Loď zmizela.');
  // No English entry exists, so the film falls back to its subtitle, which gives the Czech text. A
  // series has no such fallback and stays empty, as the next check shows.
  expect(getAssetDescription(film, 'en')).toBe('Loď zmizela.');
  expect(getAssetDescription(new SeriesModel(makeSeries({ descriptions })), 'en')).toBe('');
  // An object without `modelType` is read as a bare record.
  expect(getAssetDescription({ descriptions } as object, 'cs')).toBe('Loď zmizela.');
  expect(getAssetGenre(film, 'cz')).toBe('Drama, Krimi');
  // A category without a genre list must give an empty text, not an exception.
  expect(getAssetGenre(new VODModel(makeMovie({ categories: [{}] as never })), 'cs')).toBe('');
  expect(getAssetTitle(new ProgramModel(makeDetail({ ...EPISODE, start: START })))).toBe(
    'Harbour (5)',
  );
});

describe('the fact list', () => {
  // Flattens each row to its label followed by its values, which keeps the expectations short.
  // Links get lost here, so they are checked separately.
  const getRows = (...[item, locale]: Parameters<typeof getInfoListItems>) =>
    getInfoListItems(item, locale).map(({ label, values }) => [
      label,
      ...values.map(({ value }) => value),
    ]);
  const BROADCAST_ROWS = [
    ['COMMON.TITLE_ORIGINAL', 'The Harbour'],
    ['COMMON.INFO', 'Drama | 2021 | 90 COMMON.MIN'],
    ['COMMON.DIRECTOR', 'Bo Ray'],
    ['COMMON.ACTORS', 'Ana Doe'],
  ];

  // The three items describe the same broadcast, so one expectation serves them all. The last case
  // also proves that a programme rebuilt from a series recording keeps its channel times, people
  // and category.
  it.each([
    ['a programme', new ProgramModel(v2ScheduleToV1ProgramDetail(makeSchedule()))],
    ['a recording', new RecordingModel(makeRecording())],
    ['a series recording', new RecordingSeriesModel([makeRecording()])],
  ])('of %s', (_name, item) => {
    expect(getRows(item, 'sk')).toEqual(BROADCAST_ROWS);
  });

  it('of a film', () => {
    const film = makeMovie({
      categories: [CATEGORY],
      productionCountries: 'SK',
      releaseYear: 2020,
      dubbedLanguage: ['sk', 'cs'],
      subtitles: ['sk'],
      director: { commaDelimitedFullNames: 'Bo Ray, Eva Lee' },
      licenceTo: '2024-03-05T12:00:00.000Z',
    });
    // The zone matters for the licence alone, whose end at 12:00 UTC is shown as 13:00.
    const rows = inBratislava(() => getRows(new VODModel(film), 'cz'));
    expect(rows).toEqual([
      ['COMMON.TITLE_ORIGINAL', 'Harbour'],
      ['COMMON.GENRE', 'Drama, Krimi'],
      ['COMMON.INFO', 'SK, 2020 | 90 COMMON.MIN'],
      ['COMMON.AUDIO', 'SK, CS'],
      ['COMMON.SUBTITLES', 'sk'],
      ['COMMON.DIRECTOR', 'Bo Ray', ' Eva Lee'],
      ['COMMON.LICENCE', 'COMMON.AVAILABLE_FOR_RENT_UNTIL: 5. 3. 2024, 13:00'],
    ]);
    // This film names no actors, so the last two rows are the director and the licence; the first
    // of them is taken.
    const [director] = getInfoListItems(new VODModel(film), 'cs').slice(-2);
    expect(director?.values[0]?.link).toEqual({ route: 'Search', params: { queryScope: 'CAST' } });
  });

  it('of a season holds little, of an empty series recording nothing', () => {
    const season = { id: 91, titles: [], titleOriginal: 'One' };
    // The episode belongs to the season through the id 91 and has subtitles. They must not turn up
    // among the season's facts, which come from the season's own record.
    const series = new SeriesModel(makeSeries({ seasons: [season] }), [
      makeMovie({ serieSeasonId: 91, subtitles: ['sk'] }),
    ]);
    expect(getRows(series.seasons[0] ?? {}, 'sk')).toEqual([['COMMON.TITLE_ORIGINAL', 'One']]);
    // No recording means no schedule, hence no programme to take rows from.
    expect(getRows(new RecordingSeriesModel(), 'sk')).toEqual([]);
  });
});
