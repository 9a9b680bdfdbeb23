import type { Asset } from '../guards/asset';
import type { BlockItem } from '../guards/blockItem';
import type { Episode } from '../guards/episode';
import type { User } from '../guards/user';
import type { Translate } from '../utilities/timeTexts';

export interface UserDataClient {
  fetchUser: () => Promise<User | null>;
  /** `pin` as the viewer typed it. */
  validatePin: (pin: string) => Promise<{ isPinCodeValid: boolean }>;
}

export interface SeasonOfEpisodes {
  name: string;
  episodes: Episode[];
}

export interface ContinueWatchingItem {
  id: string;
  /** The series that an episode belongs to. */
  series?: string | null;
  /** In seconds, as `duration` is. */
  continueWatchingOffset?: number | null;
  continueWatchingLastTime?: number | null;
  duration?: number | null;
}

/** What the player needs of a stream; an application may add to it. */
export interface PreparedStream {
  url: string;
  mimeType?: string;
  drm?: unknown;
  [detail: string]: unknown;
}

export interface ContentDataClient {
  fetchEpisodes: (seriesId: string, t: Translate) => Promise<SeasonOfEpisodes[]>;
  fetchAsset: (asset: Pick<Asset, 'id' | 'type'>) => Promise<Asset>;
  fetchContinueWatchingPlaylist: () => Promise<ContinueWatchingItem[]>;
  prepareStream: (asset: Asset, assetId: string, isCasting: boolean) => Promise<PreparedStream>;
}

export interface PurchaseDataClient {
  fetchIsAssetPurchased: (
    asset: Asset,
    editionId?: string | null,
  ) => Promise<{ isPurchased: boolean }>;
}

export interface EntitlementsClient {
  checkForBlocker: (asset: Asset) => Promise<{ blocker?: BlockItem | null }>;
}
