const LOCALES: ReadonlyMap<string, string> = new Map([
  ['CZ', 'cs'],
  ['CS', 'cs'],
  ['SK', 'sk'],
  ['EN', 'en'],
]);

const LANGUAGES: ReadonlyMap<string, string> = new Map([
  ['cz', 'CZ'],
  ['cs', 'CZ'],
  ['sk', 'SK'],
  ['en', 'EN'],
]);

/** Language code of the middleware (upper case) to a locale. */
export const languageToLocale = (language: string) => LOCALES.get(language) ?? 'sk';

/** Locale (lower case) to the language code of the middleware. */
export const localeToLanguage = (locale: string) => LANGUAGES.get(locale) ?? 'SK';
