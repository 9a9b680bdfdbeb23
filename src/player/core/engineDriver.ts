import type { CastingType } from './constants';
import type {
  DrmDescriptor,
  PlayerErrorRecord,
  PlayerThumbnail,
  PlayerTrack,
  TimeRange,
} from './types';

/** What the engine knows once it has read the stream's description, before any picture. */
export interface StreamOutline {
  live: boolean;
  /** Wall-clock moment of stream time 0, epoch milliseconds. */
  zeroInstant?: number;
}

export interface StreamState extends StreamOutline {
  /** Not live, but still getting longer. */
  growing: boolean;
  duration: number;
  seekable: TimeRange;
}

export interface LoadRequest {
  url: string;
  mimeType?: string;
  drm?: DrmDescriptor[];
  continueInBackground: boolean;
  /**
   * Where to begin, so that nothing is fetched for another place first; nothing leaves it to the
   * engine. An engine that can't ask is moved afterwards.
   */
  chooseStart: (outline: StreamOutline) => number | undefined;
}

export interface EngineTracks {
  text: PlayerTrack[];
  audio: PlayerTrack[];
  video: PlayerTrack[];
}

export type EngineEvent =
  | { type: 'timeupdate' | 'playing' | 'paused' | 'waiting' | 'canplay' | 'seeked' | 'ended' }
  | { type: 'durationchange' | 'tracks' | 'volume' | 'muted' }
  | { type: 'casting'; active: boolean }
  /** Data doesn't come. The engine plays what it has; `retry` makes it ask again. */
  | { type: 'interrupted'; error: PlayerErrorRecord }
  /** After "interrupted": data comes again. */
  | { type: 'resumed' }
  /** A fatal error ends playback; after any other the engine goes on by itself. */
  | { type: 'error'; error: PlayerErrorRecord; fatal: boolean };

export type EngineReport = (event: EngineEvent) => void;

/**
 * One video engine drawing into one mounted view. It plays what it is told and reports what
 * happens; all rules about positions, ads and tracks are the player's. Times are milliseconds.
 */
export interface EngineDriver {
  readonly position: number;
  readonly stream: StreamState;
  readonly buffered: TimeRange[];
  readonly tracks: EngineTracks;
  volume: number;
  muted: boolean;

  /** Resolves when the first picture can be shown; playback waits for `play`. Rejects with an `EngineError`. */
  load(request: LoadRequest): Promise<void>;
  retry(): void;
  unload(): Promise<void>;
  destroy(): Promise<void>;
  play(): void;
  pause(): void;
  /** Each seek is answered by one "seeked", unless another seek or an unload comes first. */
  seek(position: number): void;
  selectText(track: PlayerTrack | null): void;
  selectAudio(track: PlayerTrack): void;
  selectVideo(track: PlayerTrack | null): void;
  setMaxBitrate(bitrate: number | undefined): void;
  setRestartBuffer(duration: number): void;
  /** Missing where the platform itself draws the subtitles. */
  setTextInset?(height: number): void;
  getThumbnail(position: number): Promise<PlayerThumbnail | null>;
  /** False when the platform can't open its list of devices from here. */
  castToDevice(type: CastingType): boolean;
}

export const NO_STREAM: StreamState = {
  live: false,
  growing: false,
  duration: 0,
  seekable: { start: 0, end: 0 },
};

export const NO_TRACKS: EngineTracks = { text: [], audio: [], video: [] };
