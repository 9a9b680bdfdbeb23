/** What every parsed middleware answer carries. */
export interface MiddlewareAnswer {
  success?: boolean | string;
  /** HTTP status, added by the request pipeline. */
  status?: number;
  /** From the answer header "x-consentid", where it is sent. */
  consentId?: string;
}

export interface ListAnswer<Item> extends MiddlewareAnswer {
  items: Item[];
  /** Number of items before paging. */
  totalCount?: number;
}

export interface LanguagePreferences {
  applicationLanguage: string;
  /** `name` of an entry of the audio languages. */
  preferredAudioLanguage?: string;
  /** `name` of an entry of the subtitle languages. */
  preferredSubtitlesLanguage?: string;
}

export interface LanguageListEntry {
  name: string;
  /** Track language codes; "--" among them means subtitles off. */
  playerValues: string[];
}

export interface EpgCategory {
  id: number;
  name: string;
  adult: boolean;
  channels: { channelId: number }[];
}

export interface CategoriesAnswer extends MiddlewareAnswer {
  categories: EpgCategory[];
}

interface SubscribedPackage {
  platform: string;
  items: { id: number }[];
}

export interface MySubscriptions extends MiddlewareAnswer {
  subscriberType: string;
  packages: SubscribedPackage[];
}
