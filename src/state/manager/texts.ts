import type { i18n } from 'i18next';
import { type DeviceStorage, STORAGE_KEYS } from '@/base/storage';
import { appI18n } from '@/base/translations';
import type { Api } from '@/data/api';
import { mergeDeviceConfig } from './deviceConfig';
import type { Strings, StringVersion } from './types';

const NAMESPACE = 'common';

interface StoredTexts {
  strings?: Strings;
  stringsLanguage?: string;
}

/** An entry that names no language counts as missing. */
const findVersion = (versions: readonly (StringVersion | null)[], language: string) =>
  versions.find((entry) => String(entry?.language).toLowerCase() === language.toLowerCase())
    ?.version;

/** The app's texts: from the device while the middleware has no newer ones. */
export class Texts {
  private readonly api: Api;
  private readonly storage: DeviceStorage;

  constructor(api: Api, storage: DeviceStorage) {
    this.api = api;
    this.storage = storage;
  }

  async shouldUpdate(versions: readonly StringVersion[], language: string): Promise<boolean> {
    const { valid, data } = await this.storage.getItem<StringVersion[]>(
      STORAGE_KEYS.STRING_MODIFICATIONS,
    );
    if (!valid || !Array.isArray(data)) return true;
    const version = findVersion(versions, language);
    return version === undefined || version !== findVersion(data, language);
  }

  /** `asked`: what `fetchMissing` gave, where it was called already. */
  async initialize(
    language: string,
    versions: StringVersion[],
    asked?: Promise<Strings | undefined>,
  ): Promise<Strings | undefined> {
    const mustUpdate = await this.shouldUpdate(versions, language);
    const strings = await this.load(language, mustUpdate, asked);
    // Only now: had the download failed, the next start would take the old texts for the new ones.
    if (mustUpdate) {
      await this.storage.setItem(STORAGE_KEYS.STRING_MODIFICATIONS, { data: versions });
    }
    if (strings) await this.use(language, strings, appI18n);
    return strings;
  }

  async load(
    language: string,
    mustUpdate = false,
    asked?: Promise<Strings | undefined>,
  ): Promise<Strings> {
    const known = mustUpdate ? undefined : await this.readStored(language);
    if (known) return known;
    const strings = (await asked) ?? (await this.api.fetchStrings(language));
    const data: StoredTexts = { strings, stringsLanguage: language };
    await this.storage.setItem(STORAGE_KEYS.TRANSLATIONS, { data, valid: true });
    await mergeDeviceConfig(this.storage, { language });
    return strings;
  }

  async fetchMissing(language: string): Promise<Strings | undefined> {
    return (await this.readStored(language)) ? undefined : this.api.fetchStrings(language);
  }

  async readStored(language: string): Promise<Strings | undefined> {
    const { valid, data } = await this.storage.getItem<StoredTexts>(STORAGE_KEYS.TRANSLATIONS);
    return valid && data?.stringsLanguage === language ? data.strings : undefined;
  }

  /** Without a request. Tells whether there were any. */
  async useStored(language: string): Promise<boolean> {
    const strings = await this.readStored(language);
    if (strings) await this.use(language, strings, appI18n);
    return strings !== undefined;
  }

  async use(language: string, strings: Strings, instance: i18n): Promise<void> {
    instance.addResources(language, NAMESPACE, strings);
    await instance.changeLanguage(language);
    this.api.setConnectorLocale(language);
  }
}
