import type { Ms } from "./records";

/** Language codes of the middleware. */
export type LanguageCode = "SK" | "CZ" | "EN";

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

/** The middleware's configuration of the app. */
export interface TolvaConfig extends MiddlewareAnswer {
	/** Another version than the stored one: the texts are downloaded again. */
	stringModifications: { language: LanguageCode; version: string }[];
	behavioralLogsModuleUrl: string;
	pushBehavioralLogsEveryXSeconds: number;
	adsBlocksCdnBaseUrl?: string;
	/** Depth of the archive. */
	archiveSchedulesValidInMillis: Ms;
	/** Age limits offered; "-1" means none. */
	allRatings: { rating: string; name: string }[];
	rating: string;
	/** The text "null" means none, here and in the next. */
	orderingServiceUrl?: string;
	subscriptionPortalUrl?: string;
	nativeConsentsEnabled: boolean;
	/** Links that tell whether a partner's app is installed. */
	thirdPartyAppIds?: { canalplus?: string };
	/** Present and false: the packages are offered as a filter. */
	hideVod?: boolean;
	hideChannelListTypeAll?: boolean;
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

export interface SubscribedPackage {
	platform: string;
	items: { id: number }[];
}

export interface MySubscriptions extends MiddlewareAnswer {
	subscriberType: string;
	packages: SubscribedPackage[];
}
