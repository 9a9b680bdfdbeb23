import { languageToLocale, localeToLanguage } from './locales';

test('knows three languages in both directions', () => {
  expect(['CZ', 'CS', 'SK', 'EN', 'cz', 'DE'].map(languageToLocale)).toEqual([
    'cs',
    'cs',
    'sk',
    'en',
    'sk',
    'sk',
  ]);
  expect(['cz', 'cs', 'sk', 'en', 'CZ'].map(localeToLanguage)).toEqual([
    'CZ',
    'CZ',
    'SK',
    'EN',
    'SK',
  ]);
});
