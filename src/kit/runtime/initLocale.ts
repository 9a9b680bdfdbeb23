import i18next, { type InitOptions } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { keyValueStore } from '@/platform/keyValueStore';
import { ASYNC_STORAGE_KEYS } from '../constants/storageKeys';
import { messageFormat } from '../texts/messageFormat';
import { languageDetector } from './languageDetector';
import { importLocalePolyfills } from './localePolyfills';
import { omitUndefinedOrNull } from './omitUndefinedOrNull';

function rememberLanguage(language: string): void {
  const entry = [ASYNC_STORAGE_KEYS.ASYNC_STORAGE_KEY_USER_LANGUAGE, language] as const;
  // The next change writes again.
  keyValueStore.setMany([entry]).catch(() => {});
}

/** Starts the kit's translations. The language is found a moment later. */
export function initLocale(options: InitOptions): void {
  importLocalePolyfills().catch((error) => {
    console.warn('Word forms may be wrong: what the device lacks could not be loaded', error);
  });
  const spoken = { ...options, resources: omitUndefinedOrNull(options.resources ?? {}) };
  // Before the start, so that the first language is heard as well.
  i18next.on('languageChanged', rememberLanguage);
  void i18next.use(languageDetector(spoken)).use(messageFormat).use(initReactI18next).init(spoken);
}
