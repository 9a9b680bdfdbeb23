import type { LocaleService } from './types';

export const locale: LocaleService = {
  getPreferred: () => navigator.languages[0] ?? navigator.language,
  announce(language) {
    document.documentElement.lang = language;
  },
};
