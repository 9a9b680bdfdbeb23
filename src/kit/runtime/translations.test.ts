/*
 * Starts the translations once through `initApp`, with an application's own texts, and checks what
 * `t` then writes. The tests share that one i18next instance, so their order counts: the language
 * starts as German and is switched to English midway. Later tests scan the source files for keys
 * without a text, and write each of the kit's English texts without values.
 */
import { globSync, readFileSync } from 'node:fs';
import i18next from 'i18next';
import { fakes } from '@/platform/testing';
import { VEBO_EN_TRANSLATIONS } from '../texts/english';
import { kitText } from '../texts/kitText';
import { initApp } from './initApp';
import { FocusedSectionId, TvDrawer } from './runtimeGlobals';

/**
 * Can be taken before the start, since i18next binds its methods to the instance.
 */
const { t } = i18next;
/**
 * Set before the start, so that warnings during it are noticed too.
 */
const warn = jest.spyOn(console, 'warn');

beforeAll(async () => {
  // As on phones.
  Reflect.deleteProperty(Intl, 'PluralRules');
  // Both are removed before `initApp`, which loads the polyfills that have to fill the gap.
  Reflect.deleteProperty(Intl, 'Locale');
  // The kit's texts can be read in English even before i18next has started.
  expect(kitText('common.close')).toBe('Close');
  // Listens before the start, since `initApp` returns while the language is still being looked
  // for.
  const started = new Promise((resolve) => i18next.on('initialized', resolve));
  // Cut at the hyphen, this gives 'de', for which the application brings texts. Its null entry for
  // 'fr' is dropped before i18next sees it.
  fakes.locale.preferred = 'de-AT';
  initApp({
    i18nOptions: {
      ns: ['shop'],
      resources: {
        de: { vebo: { common: { close: 'Schließen' } }, shop: { basket: 'Korb' } },
        en: { vebo: { common: { back: 'Return' } } },
        fr: null as never,
      },
    },
  });
  await started;
});

test("an application's translations lie over those of the kit", () => {
  expect(i18next.language).toBe('de');
  // The merge joins lists, with the kit's entries first.
  expect(i18next.options.ns).toEqual(['vebo', 'shop']);
  // In order: the application's German, its English laid over the kit's, the kit's English where
  // neither has the text, and a text from the application's own namespace.
  expect([t('common.close'), t('common.back'), t('auth.signIn.title'), t('shop:basket')]).toEqual([
    'Schließen',
    'Return',
    'Sign in',
    'Korb',
  ]);
  // English in place of a missing text is English throughout, numbers and word forms included.
  expect(t('error.F02.title', { storageFree: 0.1 })).toBe('Less than 10% cloud storage left');
  expect([kitText('common.close'), kitText('error.D00.title')]).toEqual([
    'Schließen',
    'No internet connection',
  ]);
});

test('a second start clears the registers and leaves the translations alone', async () => {
  FocusedSectionId.set('rail');
  TvDrawer.set(0, 'ref', 1, 'home');
  // Spied on only after the first start, so any call recorded here would come from the second one.
  const init = jest.spyOn(i18next, 'init');
  initApp();
  expect([FocusedSectionId.get(), TvDrawer.get().menuItemRefs, init.mock.calls]).toEqual([
    0,
    [],
    [],
  ]);
});

test('the language is remembered', async () => {
  // The change fires `languageChanged`, and the listener that `initLocale` added writes the code
  // to the store.
  await i18next.changeLanguage('en');
  expect(fakes.keyValueStore.records.get('user-language')).toBe('en');
});

// With 0 hours the hour part goes but its blanks stay, and the unlisted period 'w' leaves nothing
// after the slash. Values go in unescaped, as the title with `<b>` shows. A key without a text
// comes back as its last part, so 'auth.signIn.noSuchKey' gives 'noSuchKey'.
test.each<[key: string, values: Record<string, unknown>, text: string]>([
  ['asset.duration', { hours: 2, minutes: 5 }, '2 h 5 m'],
  ['asset.duration', { hours: 0, minutes: 45 }, '  45 m'],
  ['downloads.manage.delete.title', { count: 0 }, 'Select items to delete.'],
  ['downloads.manage.delete.title', { count: 3 }, 'Delete 3 items.'],
  ['recordings.delete.success', { count: 1 }, 'Recording deleted'],
  ['svod.freeTrial', { monthCount: 0 }, ''],
  ['svod.freeTrial', { monthCount: 1 }, 'Free 1 month'],
  ['svod.manage.nextBillingDate', { freeTrial: true }, 'Ending on:'],
  ['svod.manage.nextBillingDate', {}, 'Next billing date:'],
  [
    'vod.add.buy.label',
    { assetTitle: '<b>Us & them</b>', quality: 'hd' },
    'Buy <b>Us & them</b> in HD',
  ],
  ['vod.add.pricePerPeriod', { amount: 5, currency: '€', period: 'm' }, '5 €/month'],
  ['vod.add.pricePerPeriod', { amount: 5, currency: '€', period: 'w' }, '5 €/'],
  ['error.F02.title', { storageFree: 0.1 }, 'Less than 10% cloud storage left'],
  // Without its values.
  ['error.F02.title', {}, 'Less than  cloud storage left'],
  ['asset.series.numberOfSeasons', { number: null }, ' Seasons'],
  ['player.bingeWatch', {}, 'Next episode in '],
  // Sentences as keys, with values in double braces.
  ['cleeng.Ooops. Something went wrong.', {}, 'Ooops. Something went wrong.'],
  ['cleeng.failed-payment-page.title', {}, 'Oops! Something went wrong'],
  // Without a text.
  ['auth.signIn.noSuchKey', {}, 'noSuchKey'],
  ['error.constructor', {}, 'constructor'],
  ['error.E10.title', {}, 'title'],
  ['error.E10', {}, 'E10'],
])('%s with %j', (key, values, text) => {
  expect(t(key, values)).toBe(text);
});

test('the terms of a payment name its price', () => {
  const values = { readablePrice: '€5', readablePeriod: ' a month' };
  expect(t('cleeng.legal-notes.trial.period-month', values)).toContain('charged €5 a month or');
  // Without values the text still has to appear, with its numbered tags intact.
  expect(t('cleeng.legal-notes.period-month')).toContain('<3>your account</3>');
});

test('each key that the code names has a text', () => {
  // It stands first in `t()`, or begins with one of the groups.
  const groups = Object.keys(VEBO_EN_TRANSLATIONS).join('|');
  // Finds a quoted key right after `t(` if it starts with small letters and a dot, or anywhere if
  // it starts with a group's name and a dot. A key may hold no blanks, so sentences used as keys
  // are passed over.
  const named = new RegExp(`(?:\\bt\\(\\s*'(?=[a-z]+\\.)|'(?=(?:${groups})\\.))([^\\s']+)'`, 'g');
  const unknown = globSync('src/**/*.{ts,tsx}')
    .filter((file) => !/\.test\.|^src\/kit\/texts/.test(file))
    .flatMap((file) =>
      [...readFileSync(file, 'utf8').matchAll(named)]
        .filter(([, key = '']) => !i18next.exists(key))
        .map(([, key]) => `${key} in ${file}`),
    );
  expect(unknown).toEqual([]);
});

test('each text can be written, whatever is missing', () => {
  const keys: string[] = [];
  // Turns the nested texts into dotted keys: a `title` inside `signIn` inside `auth` becomes
  // 'auth.signIn.title'.
  const collect = (texts: object, path: string) => {
    for (const [name, text] of Object.entries(texts)) {
      if (typeof text === 'string') keys.push(path + name);
      else collect(text, `${path}${name}.`);
    }
  };
  collect(VEBO_EN_TRANSLATIONS, '');
  const written = keys.map((key) => t(key));
  // A brace left over means a text that was not formatted; 'undefined' or 'NaN' means that a
  // missing value got into it.
  expect(written.filter((text) => /[{}]|undefined|NaN/.test(text))).toEqual([]);
  expect(warn).not.toHaveBeenCalled();
});

test('a text with a slip in it is shown as it is written', () => {
  // Keeps one warning out of the output. This test stands after the one that wants no warnings,
  // where such a call would count.
  warn.mockImplementationOnce(() => {});
  // The closing braces are missing, so the text can't be parsed and has to come back unchanged,
  // even with a count given.
  i18next.addResource('en', 'vebo', 'broken', 'Only {count, plural, one {one}');
  expect(t('broken', { count: 1 })).toBe('Only {count, plural, one {one}');
});
