import type { InitOptions } from 'i18next';
import { VEBO_EN_TRANSLATIONS } from './english';
import { lastSegment } from './messageFormat';

export const VEBO_I18N_CONFIG = {
  fallbackLng: 'en',
  debug: false,
  ns: ['vebo'],
  defaultNS: 'vebo',
  nsSeparator: ':',
  keySeparator: '.',
  pluralSeparator: '-',
  interpolation: { escapeValue: false, formatSeparator: ',' },
  react: { useSuspense: false },
  // A caller's own default stands before the name of the key.
  parseMissingKeyHandler: (key: string, given?: string) => given ?? lastSegment(key),
} satisfies InitOptions;

export const i18nVeboDefault = {
  ...VEBO_I18N_CONFIG,
  resources: { en: { vebo: VEBO_EN_TRANSLATIONS } },
} satisfies InitOptions;

/** For callers that put their own options together. */
export const veboTranslations = { en: VEBO_EN_TRANSLATIONS, defaultConfig: VEBO_I18N_CONFIG };
