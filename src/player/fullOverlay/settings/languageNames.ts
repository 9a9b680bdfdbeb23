/*
 * Loads the table of language names for the viewer's language and registers it with i18next, where
 * labels look names up. `loadLanguageNames` picks the table and shares one promise per language,
 * so repeated calls cost little. A failed load is logged and forgotten, which lets a later call
 * try again.
 */
import i18next from 'i18next';
import { logError } from '@/kit/runtime/log';

/**
 * The i18next namespace of the names. Whoever looks one up has to pass it, with a key such as
 * `languages.cs`.
 */
export const LANGUAGE_NAMES = 'translatedLanguages';
const FALLBACK = 'en';

/**
 * The table is registered under this same `languages` key, which is why lookups begin with it.
 */
interface Names {
  languages: Record<string, string>;
}

/** One is loaded at a time: together they are as large as a page. */
const TABLES: Record<string, () => Promise<Names>> = {
  br: () => import('@cospired/i18n-iso-languages/langs/br.json'),
  cs: () => import('@cospired/i18n-iso-languages/langs/cs.json'),
  da: () => import('@cospired/i18n-iso-languages/langs/da.json'),
  de: () => import('@cospired/i18n-iso-languages/langs/de.json'),
  en: () => import('@cospired/i18n-iso-languages/langs/en.json'),
  es: () => import('@cospired/i18n-iso-languages/langs/es.json'),
  fi: () => import('@cospired/i18n-iso-languages/langs/fi.json'),
  fr: () => import('@cospired/i18n-iso-languages/langs/fr.json'),
  he: () => import('@cospired/i18n-iso-languages/langs/he.json'),
  hu: () => import('@cospired/i18n-iso-languages/langs/hu.json'),
  id: () => import('@cospired/i18n-iso-languages/langs/id.json'),
  is: () => import('@cospired/i18n-iso-languages/langs/is.json'),
  it: () => import('@cospired/i18n-iso-languages/langs/it.json'),
  ja: () => import('@cospired/i18n-iso-languages/langs/ja.json'),
  lt: () => import('@cospired/i18n-iso-languages/langs/lt.json'),
  lv: () => import('@cospired/i18n-iso-languages/langs/lv.json'),
  ms: () => import('@cospired/i18n-iso-languages/langs/ms.json'),
  nl: () => import('@cospired/i18n-iso-languages/langs/nl.json'),
  no: () => import('@cospired/i18n-iso-languages/langs/no.json'),
  pl: () => import('@cospired/i18n-iso-languages/langs/pl.json'),
  pt: () => import('@cospired/i18n-iso-languages/langs/pt.json'),
  ro: () => import('@cospired/i18n-iso-languages/langs/ro.json'),
  ru: () => import('@cospired/i18n-iso-languages/langs/ru.json'),
  sk: () => import('@cospired/i18n-iso-languages/langs/sk.json'),
  sv: () => import('@cospired/i18n-iso-languages/langs/sv.json'),
  th: () => import('@cospired/i18n-iso-languages/langs/th.json'),
  vi: () => import('@cospired/i18n-iso-languages/langs/vi.json'),
  zh: () => import('@cospired/i18n-iso-languages/langs/zh.json'),
};

/**
 * Holds loads under way as well as finished ones. A language is absent until first asked for, or
 * after a failure.
 */
const loading = new Map<string, Promise<void>>();

async function load(language: string): Promise<void> {
  try {
    const { languages } = (await TABLES[language]?.()) ?? {};
    i18next.addResourceBundle(language, LANGUAGE_NAMES, { languages });
  } catch (error) {
    // This runs after an await, hence after the caller has stored the promise; otherwise the
    // failed load would stay in the map. As the error ends here, the promise resolves even on
    // failure.
    loading.delete(language);
    logError('The names of languages could not be loaded', error);
  }
}

/** Brings the names of all languages in that of the viewer; until then their codes stand in. */
export function loadLanguageNames(): Promise<void> {
  // Only the part before the first hyphen counts: 'pt-BR' gives 'pt'. A missing language gives an
  // empty string, which no table has, so English is loaded.
  const [spoken = ''] = (i18next.language ?? '').split('-');
  const language = Object.hasOwn(TABLES, spoken) ? spoken : FALLBACK;
  const known = loading.get(language) ?? load(language);
  loading.set(language, known);
  return known;
}
