import i18next from 'i18next';
import { locale } from '@/platform/locale';

/**
 * The app's texts, added at start-up from the middleware. Keys are flat, and whole titles pass
 * through as well ("Alien: Covenant"), so nothing inside a key has a meaning of its own.
 */
export const appI18n = i18next.createInstance({
  lng: 'en',
  fallbackLng: 'en',
  ns: ['common'],
  defaultNS: 'common',
  keySeparator: false,
  nsSeparator: false,
  interpolation: { escapeValue: false, formatSeparator: ',' },
  resources: {},
  initAsync: false,
});

appI18n.on('languageChanged', locale.announce);
void appI18n.init();
