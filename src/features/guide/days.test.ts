/*
 * Checks the guide's list of days across changes of the clock, and the label of today.
 */
import '@/platform/testing';
import { inTimeZone } from '@/models/testing/timeZone';
import { describeInOneLine, listDays } from './days';

test.each([
  ['forward', '2024-03-30T23:30:00+01:00', [28, 29, 30, 31, 1]],
  ['back', '2024-10-26T23:30:00+02:00', [24, 25, 26, 27, 28]],
])('each day is offered once when the clocks go %s', (_, time, dates) => {
  inTimeZone('Europe/Bratislava', () => {
    const days = listDays(new Date(time), 2);
    // Two days back, today and ten ahead. Adding 24 hours to 23:30 on 30 March would land at 00:30
    // on 1 April and skip the 31st.
    expect(days).toHaveLength(13);
    expect(days.slice(0, 5).map((day) => day.getDate())).toEqual(dates);
    expect(new Set(days.map((day) => day.getHours()))).toEqual(new Set([23]));
  });
});

test('only today is called so', () => {
  const [yesterday, today] = listDays(new Date(2024, 2, 5, 12), 1);
  const labels = [yesterday, today].map((day) => describeInOneLine(day as Date, today as Date));
  expect(labels).toEqual(['DA., 4.3.', 'DA., COMMON.TODAY']);
});
