/*
 * Drives the progress reporter with made-up positions under a fixed clock and compares the events
 * it hands to its send callback, flattened to short texts. The first test is one long story whose
 * steps depend on the mark and the time of sending left by earlier ones.
 */
import '@/platform/testing';
import { MINUTE } from '@/base/time/units';
import { makeFilm, makeRecording } from '../testing';
import { createProgressReporter } from './progressReporter';

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-05T20:00:00Z') }));
afterEach(() => jest.useRealTimers());

const film = makeFilm();
const DURATION = 100 * MINUTE;

function open() {
  const sent: string[] = [];
  const reporter = createProgressReporter(({ eventType, eventParams }) => {
    const { completedInPercentage, movieId, scheduleId } = eventParams;
    // Watched events carry no percentage, and the filter drops the gap.
    sent.push([eventType, movieId ?? scheduleId, completedInPercentage].filter(Boolean).join(' '));
  });
  const playTo = (position: number) => reporter.onProgress(film, { position, duration: DURATION });
  return { reporter, sent, playTo };
}

test('a film from its beginning to its end', () => {
  const { reporter, sent, playTo } = open();
  // The first three lie within 60 ms of the beginning and give one watched event; 61 ms is still 0
  // percent and sends nothing.
  for (const position of [0, 30, 60, 61, MINUTE]) playTo(position);
  jest.advanceTimersByTime(MINUTE);
  playTo(2 * MINUTE);
  // Exactly one minute after the last report is too early; one millisecond more lets it through.
  jest.advanceTimersByTime(1);
  playTo(2 * MINUTE + 1);
  expect(sent).toEqual([
    'WATCHED_MOVIE 1001',
    'CONTINUE_WATCHING_VOD 1001 1',
    'CONTINUE_WATCHING_VOD 1001 2',
  ]);
  reporter.onVideoSeek();
  playTo(50 * MINUTE);
  // 99 percent no longer counts as the middle, so nothing goes out.
  playTo(99 * MINUTE);
  // Reports come every quarter of a second, so the last 60 ms are mostly missed.
  reporter.onEnded(film);
  reporter.onEnded(film);
  expect(sent.slice(3)).toEqual(['CONTINUE_WATCHING_VOD 1001 50', 'WATCHED_MOVIE 1001']);
  reporter.onPause(film, { position: 40 * MINUTE, duration: DURATION });
  expect(sent).toHaveLength(5);

  // The next one in the same player has a mark of its own.
  reporter.onEnded(makeFilm(1002));
  expect(sent[5]).toBe('WATCHED_MOVIE 1002');
});

test.each([
  [{ position: 15 * MINUTE, duration: 60 * MINUTE }, ['CONTINUE_WATCHING_SCHEDULE 80 25']],
  [{ position: 15 * MINUTE, duration: -1 }, []],
  [{ position: 0, duration: 60 * MINUTE }, []],
  [{ position: 60 * MINUTE, duration: 60 * MINUTE }, []],
])('a pause at %j', (times, expected) => {
  const { reporter, sent } = open();
  reporter.onPause(makeRecording(), times);
  expect(sent).toEqual(expected);
});
