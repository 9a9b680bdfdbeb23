import type { Iso, MovieRecord, PackageRecord, SeriesRecord } from './catalogue';
import type { ListAnswer, MiddlewareAnswer } from './home';

export interface MoviesParams {
  filter?: string;
  sorting?: string;
  offset?: number;
  limit?: number;
  getTotalCount?: boolean;
  list?: string;
}

export interface MovieAnswer extends MiddlewareAnswer {
  movie: MovieRecord;
}

export interface SeriesAnswer extends MiddlewareAnswer {
  serie: SeriesRecord;
}

export type PackagesAnswer = ListAnswer<PackageRecord>;

/** Whether a partner's title may be watched, and what to offer if not. The texts are text keys. */
export interface Entitlements extends MiddlewareAnswer {
  entitled: boolean;
  action: 'DEEPLINK' | 'UPSELL_MESSAGE';
  commonTextString: string;
  boldTextString: string;
}

export interface SmallscreenDeeplink extends MiddlewareAnswer {
  deeplinkUrl: string;
  thirdPartyAppId?: string;
}

export interface Playouts extends MiddlewareAnswer {
  /** Another value or none: no valid subscription. */
  type?: 'TRIAL' | 'TASTING' | 'FULL';
  consent: boolean;
  logoUrl?: string;
  /** Text key. */
  packageDescriptionString: string;
  playoutsActualCount: number | null;
  playoutsMaxCount: number | null;
  renewalDate: Iso | null;
}
