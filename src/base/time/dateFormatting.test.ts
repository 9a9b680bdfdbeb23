import '@/platform/testing';
import { inTimeZone } from '@/models/testing/timeZone';
import { Device } from '../device';
import { getDayAndMonth, getDayDotMonthDotYear, getHoursAndMinutes } from './digits';
import { formatDay, formatMonth, toLocaleDateString } from './localizedDates';
import { episodesGrammarTranslationKeys, getGrammarCountString } from './plurals';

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
});

test.each([
  [0, ''],
  [1, '1 COMMON.EPISODE'],
  [3, '3 COMMON.EPISODES'],
  [4, '4 COMMON.EPISODES_GRAMMAR'],
  [22, '22 COMMON.EPISODES_GRAMMAR'],
])('%d takes its word form', (count, text) => {
  expect(getGrammarCountString(count, episodesGrammarTranslationKeys)).toBe(text);
});
