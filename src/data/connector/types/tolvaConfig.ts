export interface StringModification {
	/** "SK", "CZ" or "EN". */
	language: string;
	version: string;
}

/** The middleware's configuration for the app ("/v2/home/config"). Kept whole; the app reads these fields. */
export interface TolvaConfig {
	stringModifications?: StringModification[];
	behavioralLogsModuleUrl?: string;
	pushBehavioralLogsEveryXSeconds?: number;
	adsBlocksCdnBaseUrl?: string;
	archiveSchedulesValidInMillis?: number;
	allRatings?: { rating: string; name: string }[];
	rating?: string;
	/** The text "null" means none. */
	orderingServiceUrl?: string;
	subscriptionPortalUrl?: string;
	nativeConsentsEnabled?: boolean;
	thirdPartyAppIds?: { canalplus?: string };
	/** Present and false: content pages offer the packages as filter. */
	hideVod?: boolean;
	hideChannelListTypeAll?: boolean;
}
