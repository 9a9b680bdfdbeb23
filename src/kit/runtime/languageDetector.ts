import type { InitOptions, LanguageDetectorAsyncModule } from 'i18next';
import { keyValueStore } from '@/platform/keyValueStore';
import { locale } from '@/platform/locale';
import { ASYNC_STORAGE_KEYS } from '../constants/storageKeys';
import { isPlatformWeb } from './flags';

async function readStoredLanguage(): Promise<string | null | undefined> {
  try {
    const [stored] = await keyValueStore.getMany([
      ASYNC_STORAGE_KEYS.ASYNC_STORAGE_KEY_USER_LANGUAGE,
    ]);
    return stored;
  } catch {
    // The device's language is a good guess for a store that can't be read.
    return undefined;
  }
}

/** Finds the language to start with: of the address, as last chosen, of the device, or the fallback. */
export function languageDetector({
  resources = {},
  fallbackLng,
}: Pick<InitOptions, 'resources' | 'fallbackLng'>): LanguageDetectorAsyncModule {
  const accept = (code: string | null | undefined) =>
    code && Object.hasOwn(resources, code) ? code : undefined;

  const findLanguage = async () =>
    (isPlatformWeb && typeof location !== 'undefined'
      ? accept(location.pathname.split('/')[1])
      : undefined) ??
    accept(await readStoredLanguage()) ??
    accept(locale.getPreferred().split(/[-_]/)[0]);

  return {
    type: 'languageDetector',
    async: true,
    callbackApi: true,
    init: () => {},
    async detect(callback: (language: string) => void) {
      const fallback = Array.isArray(fallbackLng) ? fallbackLng[0] : fallbackLng;
      const language = (await findLanguage()) ?? fallback;
      if (!language) throw new Error('Please set at least one fallback language.');
      callback(language);
    },
  } as LanguageDetectorAsyncModule;
}
