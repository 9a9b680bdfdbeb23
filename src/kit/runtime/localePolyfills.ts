/**
 * What phones lack for choosing word forms. Each one needs those before it. The modules are loaded
 * within the first call, and not later, since the first text may need them.
 */
export async function importLocalePolyfills(): Promise<void> {
  // Browsers have all of it, and their bundle is spared the weight.
  if (process.env.EXPO_OS === 'web') return;
  require('@formatjs/intl-getcanonicallocales/polyfill.js');
  require('@formatjs/intl-locale/polyfill.js');
  require('@formatjs/intl-pluralrules/polyfill.js');
  require('@formatjs/intl-pluralrules/locale-data/en.js');
  require('@formatjs/intl-pluralrules/locale-data/es.js');
}
