import { DAY } from '@/base/time/units';
import type { Playouts } from '@/models/records/onDemand';
import { getBadgeRing, getTrialDaysLeft } from './badgeParameters';

const NOW = Date.parse('2026-03-01T12:00:00Z');

test.each([
  ['half a day', 0.5, 1],
  ['exactly three days', 3, 4],
  ['longer than a trial lasts', 20, 14],
  ['over since an hour', -1 / 24, 0],
  ['over for long', -30, 0],
])('trial that has %s left', (_name, days, expected) => {
  const end = new Date(NOW + days * DAY).toISOString();
  expect(getTrialDaysLeft(end, NOW)).toBe(expected);
});

test('without a date nothing is left of a trial', () => {
  expect([null, undefined, 'soon'].map((date) => getTrialDaysLeft(date, NOW))).toEqual([0, 0, 0]);
});

const tasting = (used: number | null, allowed: number | null) =>
  ({ type: 'TASTING', playoutsActualCount: used, playoutsMaxCount: allowed }) as Playouts;

test.each([
  [tasting(2, 5), 0.6],
  [tasting(0, 5), 1],
  [tasting(5, 5), 0],
  [tasting(7, 5), 0],
  [tasting(2, 0), undefined],
  [tasting(null, 5), undefined],
  [{ type: 'FULL' } as Playouts, 1],
  [{ type: 'TRIAL' } as Playouts, 0.5],
  [{} as Playouts, undefined],
])('share left of %j', (playouts, share) => {
  expect(getBadgeRing(playouts, 7)?.share).toBe(share);
});
