/*
 * Checks how time tags in row addresses become local times and how the language is added. A fixed
 * "now" is passed in, so the results do not depend on the clock.
 */
import { getNextPrimeHour } from '@/models/cms/primeTime';
import { addLanguageParam, replaceTags } from './playlistUrl';

const STARTS = '<today_time@05:50,11:50,17:50,19:50,23:50>';
const ENDS = '<today_time@06:10,12:10,18:10,20:10,00:10>';

/**
 * Months count from 0, so 2 is March. On its last day, a step to tomorrow must also change the
 * month.
 */
const at = (hour: number, minute = 0) => new Date(2024, 2, 31, hour, minute);

// The next hour is strictly later: 6 gives 12, not 6. From 20 on it is 0, the coming midnight.
test.each([
  [0, 6],
  [5, 6],
  [6, 12],
  [19, 20],
  [20, 0],
  [23, 0],
])('after %i o’clock the next prime-time hour is %i', (hour, next) => {
  expect(getNextPrimeHour(hour)).toBe(next);
});

// Both tags are expanded separately but must pick matching entries. At 21 that is 23:50 and 00:10,
// and the latter needs the date of 1 April, or the window would end before it begins.
test.each([
  ['in the evening', at(19), '2024-03-31T19:50:00.000', '2024-03-31T20:10:00.000'],
  ['right after midnight', at(0, 30), '2024-03-31T05:50:00.000', '2024-03-31T06:10:00.000'],
  ['over the end of the month', at(21), '2024-03-31T23:50:00.000', '2024-04-01T00:10:00.000'],
])('%s a window begins before it ends', (_when, now, from, to) => {
  const url = `epg?filter=startTime=ge=${STARTS};startTime=le=${ENDS}`;
  expect(replaceTags(url, now)).toBe(`epg?filter=startTime=ge=${from};startTime=le=${to}`);
});

// At 13 both 06:00 and 12:00 are over, so the tag has no usable time and stays as it was.
test.each([
  ['PRIMETIME', at(12), '2024-03-31T18:00:00.000'],
  ['PRIMETIME', at(22), '2024-04-01T00:00:00.000'],
  [
    'YESTERDAY_PRIMETIME,PRIMETIME,YESTERDAY_PRIMETIME',
    at(12),
    '2024-03-30T20:00:00.000,2024-03-31T18:00:00.000,2024-03-30T20:00:00.000',
  ],
  [
    '<yesterday_time@20:00>;<yesterday_time@22:30>',
    at(0, 5),
    '2024-03-30T20:00:00.000;2024-03-30T22:30:00.000',
  ],
  ['<today_time@06:00,12:00>', at(13), '<today_time@06:00,12:00>'],
  ['<today_time@soon>', at(13), '<today_time@soon>'],
])('%s', (tag, now, expanded) => {
  expect(replaceTags(tag, now)).toBe(expanded);
});

// A second question mark makes the address irregular, and it is returned without a language.
test.each([
  ['a/b', 'a/b?lang=SK'],
  ['a/b?list=LIVE', 'a/b?list=LIVE&lang=SK'],
  ['a/b?lang=CZ&list=LIVE', 'a/b?lang=CZ&list=LIVE'],
  ['a/b?list=LIVE?limit=1', 'a/b?list=LIVE?limit=1'],
])('language of %s', (url, expected) => {
  expect(addLanguageParam(url, 'SK')).toBe(expected);
});
