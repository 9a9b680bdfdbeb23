import '@/platform/testing';
import { inTimeZone } from '@/models/testing/timeZone';
import { Device } from '../device';
import {
  addLeadingZero,
  formTimeString,
  getDayAndMonth,
  getDayDotMonthDotYear,
  getHoursAndMinutes,
  getTimeStringFromSeconds,
  zeroPad,
} from './digits';
import { HOUR, MINUTE } from './units';
import {
  formatDay,
  formatDayOfMonth,
  formatMonth,
  getDurationString,
  toLocaleDateString,
} from './words';

const TIME = Date.UTC(2024, 2, 5, 8, 5);

afterEach(() => {
  Device.isAndroid = false;
});

test.each([
  ['UTC', '08:05', '05.03.', '05.03.2024'],
  ['Europe/Bratislava', '09:05', '05.03.', '05.03.2024'],
  ['Pacific/Honolulu', '22:05', '04.03.', '04.03.2024'],
])('digits follow the local time of %s', (zone, ...texts) => {
  const formats = [getHoursAndMinutes, getDayAndMonth, getDayDotMonthDotYear];
  expect(inTimeZone(zone, () => formats.map((format) => format(TIME)))).toEqual(texts);
});

test('Android shows the same text whatever the locale and the options', () => {
  Device.isAndroid = true;
  const date = inTimeZone('Europe/Bratislava', () =>
    toLocaleDateString(TIME, 'en', { year: 'numeric' }),
  );
  expect(date).toBe('5. 3. 2024, 09:05');
});

test('elsewhere the locale decides, Czech under both of its codes', () => {
  const options = { year: 'numeric', month: 'long', day: 'numeric' } as const;
  expect(toLocaleDateString(TIME, 'cz', options)).toBe('5. března 2024');
  expect(toLocaleDateString(TIME, 'cs', options)).toBe('5. března 2024');
  expect(toLocaleDateString(TIME, 'sk', options)).toBe('5. marca 2024');
  expect(toLocaleDateString('no date', 'sk')).toBe('');
});

test('names are cut on demand', () => {
  expect([formatDay(1), formatDay(1, 2), formatDay(7)]).toEqual(['DATE.MONDAY', 'DA', '']);
  expect(formatMonth(11)).toBe('MONTH.DECEMBER');
  expect(formatDayOfMonth('2024-03-05T12:00:00')).toBe('5. MON');
});

test.each([
  { seconds: 65, text: '01:05', withHours: '00:01:05' },
  { seconds: 3725.9, text: '01:02:05', withHours: '01:02:05' },
  { seconds: 90_000, text: '01:00:00', withHours: '01:00:00' },
])('$seconds seconds read $text', ({ seconds, text, withHours }) => {
  expect(getTimeStringFromSeconds(seconds)).toBe(text);
  expect(getTimeStringFromSeconds(seconds, true)).toBe(withHours);
});

test('lengths of a stream count on where a clock starts again', () => {
  expect(formTimeString(75 * MINUTE, false, false)).toBe('75:00');
  expect(formTimeString(25 * HOUR, true, false)).toBe('25:00:00');
});

test.each([
  { seconds: 0, text: undefined },
  { seconds: 20, text: '1 COMMON.MIN' },
  { seconds: 3600, text: '1 COMMON.H 0 COMMON.MIN' },
  { seconds: 5400, text: '1 COMMON.H 30 COMMON.MIN' },
])('$seconds seconds are told as $text', ({ seconds, text }) => {
  expect(getDurationString(seconds, true)).toBe(text);
});

test('numbers take two digits', () => {
  expect([zeroPad(7), zeroPad(12), zeroPad(123)]).toEqual(['07', '12', '123']);
  expect([addLeadingZero(5), addLeadingZero(123)]).toEqual(['05', '23']);
});
