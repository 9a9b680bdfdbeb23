/** The middleware's configuration for the app ("/v2/home/config"). Kept whole; the app reads these fields. */
export interface TolvaConfig {
  /** Another version than the stored one: the texts are downloaded again. Languages are "SK", "CZ", "EN". */
  stringModifications: { language: string; version: string }[];
  behavioralLogsModuleUrl: string;
  pushBehavioralLogsEveryXSeconds: number;
  adsBlocksCdnBaseUrl?: string;
  /** Depth of the archive. */
  archiveSchedulesValidInMillis: number;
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
