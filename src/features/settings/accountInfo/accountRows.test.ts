/*
 * Checks which rows the account and subscription helpers make, in which order, and that parts
 * without a value leave no row.
 */
import { getAccountInfo, getSubscriptionRows } from './accountRows';

/**
 * Titles are compared as keys because no translations are loaded.
 */
const PLAN = 'SUBSCRIPTION.OPTION_RATEPLAN';
const ADDON = 'SUBSCRIPTION.OPTION_ADDON';
const RENEWS = 'SUBSCRIPTION.OPTION_RENEWS';

// The empty package list and the empty add-on must vanish. The late time 23:30Z must not move the
// date: the day stays the 5th in each time zone.
test.each([
  [
    'several of each',
    { plans: ['Basic', 'Plus'], packages: [], addons: ['A', '', 'B'], paidTo: '2026-03-05T23:30Z' },
    [
      [PLAN, 'Basic, Plus'],
      [ADDON, 'A'],
      [ADDON, 'B'],
      [RENEWS, '05.03.2026'],
    ],
  ],
  ['a plan alone', { plans: ['Basic'] }, [[PLAN, 'Basic']]],
  ['an unreadable date', { paidTo: 'soon' }, []],
])('a subscription with %s', (_name, subscription, expected) => {
  const rows = getSubscriptionRows(subscription);
  expect(rows.map(({ title, description }) => [title, description])).toEqual(expected);
});

test('an account without an e-mail address has no row for one', () => {
  expect(getAccountInfo({ login: 'viewer', accountId: '7' }).map((row) => row.description)).toEqual(
    ['viewer', '7'],
  );
});
