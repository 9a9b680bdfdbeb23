import { MINUTE } from '@/base/time/units';
import { languageToLocale } from '@/base/translations/locales';
import type {
  CategoriesAnswer,
  LanguageListEntry,
  LanguagePreferences,
  MiddlewareAnswer,
  MySubscriptions,
} from '@/models/records/home';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import { SharedRequests } from '../utils/sharedRequests';
import { MiddlewareFetcher } from './middlewareFetcher';

/** The start and the first pages need them in several places. A purchase brings a new token. */
const SUBSCRIPTIONS_SERVE_FOR = MINUTE;

/** Configuration, texts, languages, categories and subscriptions. */
export class HomeFetch extends MiddlewareFetcher {
  private readonly shared = new SharedRequests();

  async getConfig(language: string = this.session.getLanguageString()): Promise<TolvaConfig> {
    const config = await this.get<TolvaConfig>('/v2/home/config', { language });
    this.session.userConfig = config;
    this.session.setAdsOrigin(config.adsBlocksCdnBaseUrl);
    return config;
  }

  landingPage(): Promise<MiddlewareAnswer> {
    return this.get('/home/landing-page');
  }

  promo(full = false): Promise<MiddlewareAnswer> {
    return this.get('/v2/home/promo', { full });
  }

  getCategories(language?: string): Promise<CategoriesAnswer> {
    return this.get('/home/categories', { language });
  }

  /** Texts by their key; a later entry wins. */
  async getStrings(culture: string): Promise<Record<string, string>> {
    const { data } = await this.get<{ data: { id: string; value: string }[] }>('/home/getStrings', {
      culture,
    });
    // Makes own keys of every id, "__proto__" included.
    return Object.fromEntries(data.map(({ id, value }) => [id, value]));
  }

  /** Requests that start from now on use the new language, whatever comes of this one. */
  setLanguage(preferences: LanguagePreferences): Promise<MiddlewareAnswer> {
    this.session.locale = languageToLocale(preferences.applicationLanguage);
    return this.post('/home/language-settings', undefined, preferences);
  }

  async getLanguage(): Promise<LanguagePreferences | undefined> {
    const answer = await this.get<{ languageSettings?: LanguagePreferences }>(
      '/home/language-settings',
    );
    return answer.languageSettings;
  }

  async getSubtitleLanguages(): Promise<LanguageListEntry[] | undefined> {
    const answer = await this.get<{ subtitlesLanguages?: LanguageListEntry[] }>(
      '/home/subtitles-languages',
    );
    return answer.subtitlesLanguages;
  }

  async getAudioLanguages(): Promise<LanguageListEntry[] | undefined> {
    const answer = await this.get<{ audioLanguages?: LanguageListEntry[] }>(
      '/home/audio-languages',
    );
    return answer.audioLanguages;
  }

  getMySubscriptions(): Promise<MySubscriptions> {
    // A token refresh can announce other packages: an answer on its way to the old token is too old then.
    const { identity, token } = this.session;
    return this.shared.run(
      `${identity} ${token.accessToken}`,
      () => this.get<MySubscriptions>('/home/my-subscriptions'),
      SUBSCRIPTIONS_SERVE_FOR,
    );
  }
}
