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

// The middleware calls Czech by a code that no browser knows.
appI18n.on('languageChanged', (language) => locale.announce(language === 'cz' ? 'cs' : language));
void appI18n.init();
