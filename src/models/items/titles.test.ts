/*
 * Runs `formatTitle` over a table in which each row changes a few fields of one base episode and
 * names the expected title. A separate test covers the non-series case and a call without
 * translations.
 */
import { formatTitle, TITLE_FORMATS, type TitleFormat } from './titles';

/**
 * Months count from zero, so 2 gives the 3 in '5. 3. 2024'. The local-time constructor keeps the
 * expected 9:05 independent of the machine's time zone.
 */
const start = new Date(2024, 2, 5, 9, 5).getTime();
const episode = { name: 'News', episodeId: 5, episodeTitle: 'Flood', start };
const {
  TITLE_NUMBERING_EPISODE,
  NUMBERING_EPISODE,
  NUMBERING_ONLY,
  EPISODE,
  START_DATE_ONLY,
  START_TIME_ONLY,
} = TITLE_FORMATS;

/**
 * Covers two kinds of absence, undefined and empty text; both must lead to the fallback.
 */
const MISSING = { number: { episodeId: undefined }, title: { episodeTitle: '' } };

test.each<[TitleFormat, object, string]>([
  [TITLE_NUMBERING_EPISODE, {}, 'News (5): Flood'],
  [TITLE_NUMBERING_EPISODE, MISSING.title, 'News (5)'],
  [TITLE_NUMBERING_EPISODE, MISSING.number, 'News: Flood'],
  [TITLE_NUMBERING_EPISODE, { ...MISSING.number, ...MISSING.title }, 'News'],
  [TITLE_FORMATS.TITLE_NUMBERING, {}, 'News (5)'],
  [TITLE_FORMATS.TITLE_NUMBERING, MISSING.number, 'News: Flood'],
  [NUMBERING_EPISODE, {}, '5. Flood'],
  [NUMBERING_EPISODE, MISSING.title, 'Episode 5'],
  [NUMBERING_EPISODE, MISSING.number, 'Flood'],
  [NUMBERING_EPISODE, { ...MISSING.number, ...MISSING.title }, '5. 3. 2024, 9:05'],
  [NUMBERING_ONLY, MISSING.number, '5. 3. 2024, 9:05'],
  [EPISODE, MISSING.title, 'News'],
  [START_DATE_ONLY, {}, '5. 3. 2024'],
  [START_TIME_ONLY, { start: new Date(2024, 11, 24, 21, 30).getTime() }, '24. 12. 2024, 21:30'],
  [TITLE_FORMATS.SERIES_SEASON, {}, 'News'],
  [EPISODE, { start: undefined }, 'News'],
])('%s of %j reads %s', (format, change, title) => {
  // The change is spread last, so an explicit undefined overwrites the base value.
  expect(formatTitle({ ...episode, ...change }, format, { Episode: 'Episode' })).toBe(title);
});

test('shows only the name when the programme is no series, and no number without the word for it', () => {
  expect(formatTitle(episode, TITLE_NUMBERING_EPISODE, {}, false)).toBe('News');
  expect(formatTitle(episode, NUMBERING_ONLY)).toBe('5. 3. 2024, 9:05');
});
