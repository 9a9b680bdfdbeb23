/*
 * Checks which settings documents AppSettingsGuard lets through. The first test takes away one top
 * section at a time; the second puts a single value under a single key of `features` in an
 * otherwise empty document, so a refusal there can only come from that value.
 */
import { CORVANE_SERVICE_PROVIDERS } from '../constants/primetime';
import { AppSettingsGuard } from './appSettings';
import { makeTest } from './guardKit';

const isSettings = makeTest(AppSettingsGuard);
const SECTIONS = { application: {}, api: {}, features: {}, theming: {} };

test.each(Object.keys(SECTIONS))('a document needs its section %s', (name) => {
  // The untouched document must pass first, or the two refusals below would prove nothing about
  // the section that was taken out.
  expect(isSettings(SECTIONS)).toBe(true);
  expect(isSettings({ ...SECTIONS, [name]: undefined })).toBe(false);
  expect(isSettings({ ...SECTIONS, [name]: null })).toBe(false);
});

// Each row gives a feature key, the values that must pass and the values that must be refused.
test.each<[string, unknown[], unknown[]]>([
  ['pip', [{}, { enabled: false }], [null, { enabled: 'yes' }]],
  ['episode_selector', [null, 'tabs'], [5]],
  ['welcomeScreens', [[], { screens: [{ startsAt: null }] }], [[{}], null]],
  ['mediaPipelineAnalysis', [[], { config: { location: null } }], [['a']]],
  ['contentRatings', [{ thresholds: [6, 12] }], [{}]],
  [
    'pinProtection',
    [{ scope: { ageControl: 30 } }, { scope: {} }],
    [{ scope: { ageControl: '' } }],
  ],
  [
    'adobePrimetime',
    [{ baseUrl: CORVANE_SERVICE_PROVIDERS.BASE_SP_URL_STAGING }],
    [{ baseUrl: 'https://elsewhere.example/' }],
  ],
  [
    'subscriptionsProvider',
    [
      { name: 'cleeng', settings: { environment: 'sandbox' } },
      { name: 'placeholder_for_future_providers', settings: { dummySetting: 1 } },
    ],
    [{ name: 'cleeng' }, { name: 'placeholder_for_future_providers', settings: {} }, { name: 'x' }],
  ],
  ['inAppPurchases', [{ disabledPlatforms: ['firetv'] }], [{ disabledPlatforms: ['tizen'] }]],
  ['ratings', [{ system: '5stars', rateableAssets: ['movie'] }], [{ system: 5 }]],
  ['pinType', ['a key that no guard names'], []],
])('feature %s', (key, accepted, refused) => {
  const fits = (value: unknown) => isSettings({ ...SECTIONS, features: { [key]: value } });
  // Filtering leaves the values that went wrong, so a failing row prints them and not just a
  // boolean.
  expect(accepted.filter((value) => !fits(value))).toEqual([]);
  expect(refused.filter(fits)).toEqual([]);
});
