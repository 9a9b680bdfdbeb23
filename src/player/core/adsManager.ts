import type { SeekType } from './constants';
import type { PlayerInstance } from './playerInstance';
import type {
  AdBreakInfo,
  AdInfo,
  PlayerSource,
  SeekOptions,
  SourceMetadata,
  SourceTimelineEvent,
} from './types';

/** A seek as the viewer asked for it, and what the player has made of it so far. */
export interface SsaiSeekRequest {
  time: number;
  type: SeekType;
  /** Stream times; without them the player's position counts. */
  from?: number;
  currentTime?: number;
  options?: SeekOptions;
  /** The player's own restrictions held the seek back. */
  seekingRestricted?: boolean;
  unskippableAdvertisement?: boolean;
  forcedAdvertisement?: boolean;
}

/** Empty: the seek goes where it was meant to go. */
export interface SsaiSeekAdjustment {
  currentTime?: number;
  forcedAdvertisement?: boolean;
  unskippableAdvertisement?: boolean;
  adBreakOffset?: number;
}

/** What ad managers use of the player. */
export type AdsPlayer = Pick<
  PlayerInstance,
  | 'addEventListener'
  | 'currentTime'
  | 'events'
  | 'getStreamTime'
  | 'getUTCTimestamp'
  | 'growing'
  | 'live'
  | 'logger'
  | 'muted'
  | 'removeEventListener'
  | 'seek'
  | 'seeking'
  | 'seekingRestrictions'
  | 'source'
  | 'timeshiftRange'
>;

/** Serves the ads of one stream. The player makes one for each load that needs it. */
export abstract class AdsManager {
  protected readonly player: AdsPlayer;

  constructor(player: AdsPlayer) {
    this.player = player;
  }

  abstract canLoad(source: PlayerSource, metadata?: SourceMetadata): boolean;
  /** Resolves with the source to play in place of the given one. */
  abstract load(source: PlayerSource, metadata?: SourceMetadata): Promise<PlayerSource>;
  abstract unload(): void;
  abstract setMetadata(metadata: SourceMetadata): void;
  abstract seek(request: SsaiSeekRequest): SsaiSeekAdjustment;
  /** While true, the seek to the start position waits. */
  abstract shouldPostponeInitialSeek(): boolean;
  abstract skipAd(): void;
  abstract getContentTime(streamTime: number): number;
  abstract getMediaTime(contentTime: number): number;
  abstract get currentAd(): AdInfo | null;
  abstract get currentAdBreak(): AdBreakInfo | null;
  abstract get adBreaks(): number[];
  abstract get canSkipAd(): boolean;
  abstract get timelineEvents(): SourceTimelineEvent[];
}
