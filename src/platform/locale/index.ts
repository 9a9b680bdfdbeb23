import { getLocales } from 'expo-localization';
import type { LocaleService } from './types';

export const locale: LocaleService = {
  getPreferred: () => getLocales()[0].languageTag,
  announce: () => {},
};
