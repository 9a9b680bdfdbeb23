import type { CastingType, SeekType } from './constants';
import type { EventHub } from './eventHub';
import type {
  AdBreakInfo,
  AdInfo,
  PlayerErrorRecord,
  PlayerEventHandler,
  PlayerEventName,
  PlayerSource,
  PlayerThumbnail,
  PlayerTrack,
  SeekingRestrictions,
  SeekOptions,
  SourceMetadata,
  SourceTimelineEvent,
  TimeRange,
} from './types';

/** What the native view is given to tell the caller what the player does. */
export interface PlayerListeners {
  events?: PlayerEventTarget;
}

export interface PlayerEventTarget {
  addEventListener<Name extends PlayerEventName>(
    name: Name,
    handler: PlayerEventHandler<Name>,
  ): void;
  removeEventListener<Name extends PlayerEventName>(
    name: Name,
    handler: PlayerEventHandler<Name>,
  ): void;
}

/** The player as screens, controls and ad managers see it. All times are milliseconds. */
export interface PlayerInstance extends PlayerEventTarget {
  /** The stream itself is live, wherever in its window the viewer is. */
  readonly live: boolean;
  /** A recording or archive stream of a programme that is still on air. */
  readonly growing: boolean;
  readonly paused: boolean;
  /** When the device paused it last, and not the caller: for a call, or as the app was left. */
  readonly pausedByDeviceAt: number | null;
  readonly playing: boolean;
  readonly seeking: boolean;
  /** The picture waits for data; "waiting" and "canplay" tell of changes. */
  readonly buffering: boolean;
  /** Why playback has ended; null again once `play` or a load tries anew. */
  readonly failure: PlayerErrorRecord | null;
  /**
   * The picture stands still because no data comes. The player asks on by itself, and fails when
   * that takes too long.
   */
  readonly isWaitingForNetwork: boolean;
  readonly currentTime: number;
  readonly duration: number;
  readonly seekableRange: TimeRange;
  /** Live streams only; ends at the live edge. */
  readonly timeshiftRange: TimeRange | undefined;
  readonly bufferedRanges: TimeRange[];
  readonly isMetadataLoaded: boolean;
  readonly hasLoadedMetadata: boolean;
  /** Chapters, credits and ads in stream time; absent when the source has no timeline. */
  readonly timeline: SourceTimelineEvent[] | undefined;
  readonly adBreaks: number[];
  readonly currentAd: AdInfo | null;
  readonly currentAdBreak: AdBreakInfo | null;
  readonly canSkipAd: boolean;
  /** The first entry turns subtitles off. */
  readonly textTracks: PlayerTrack[];
  readonly audioTracks: PlayerTrack[];
  readonly videoTracks: PlayerTrack[];
  /** What is being shown, chosen by the viewer or by the engine. */
  readonly selectedVideoTrack: PlayerTrack | undefined;

  source: PlayerSource | null;
  startPosition: number;
  startPositionType: SeekType;
  continueInBackground: boolean;
  textTrack: PlayerTrack | null;
  audioTrack: PlayerTrack | null;
  /** Null: the engine chooses the quality. */
  videoTrack: PlayerTrack | null;
  volume: number;
  /** Silences the stream and leaves the volume as it is. */
  muted: boolean;
  seekingRestrictions: SeekingRestrictions | undefined;
  trackRestrictions: { maxBitrate?: number };
  /** How much of the lower edge something covers, in pixels: browsers show subtitles above it. */
  textInset: number;
  /** `restartBuffer`: how much has to be there before playback goes on after a stall. */
  performanceTweaks: { restartBuffer?: number };

  readonly events: Pick<EventHub, 'triggerEvent'>;
  readonly logger: { warn: (message: string, ...details: unknown[]) => void };
  readonly listeners: PlayerListeners;

  /** Builds the engine into the mounted view. */
  initializePlayer(): void;
  load(): Promise<void>;
  unload(): Promise<void>;
  /** Frees the engine. `initializePlayer` makes the player usable again. */
  destroy(): Promise<void>;
  /** After a failure: again, from where a film stopped or at the live edge. */
  play(): void;
  pause(): void;
  seek(time: number, type?: SeekType, options?: SeekOptions): void;
  forward(time: number): void;
  backward(time: number): void;
  skipAd(): void;
  /** Answers for positions outside the window too; nothing without a wall clock in the stream. */
  getUTCTimestamp(streamTime: number): Date | undefined;
  getStreamTime(time: number, type: SeekType): number;
  getMetadata(): SourceMetadata;
  /** Also for a programme on air that is watched from its beginning: the end of what was sent. */
  isOnLiveEdge(streamTime?: number): boolean;
  getThumbnails(positions: number[]): Promise<(PlayerThumbnail | null)[]>;
  castToDevice(type: CastingType): void;
}

export interface PlayerOptions {
  autoPlay?: boolean;
  startPosition?: number;
  startPositionType?: SeekType;
  source?: PlayerSource | null;
  continueInBackground?: boolean;
  performanceTweaks?: { restartBuffer?: number };
  [extra: string]: unknown;
}
