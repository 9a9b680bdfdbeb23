import type { Unsubscribe } from '../listeners';

// Named as Google's client names them, with its values. Times are seconds.

export const CastState = {
  NO_DEVICES_AVAILABLE: 'noDevicesAvailable',
  NOT_CONNECTED: 'notConnected',
  CONNECTING: 'connecting',
  CONNECTED: 'connected',
} as const;
export type CastState = (typeof CastState)[keyof typeof CastState];

export const MediaPlayerState = {
  BUFFERING: 'buffering',
  IDLE: 'idle',
  LOADING: 'loading',
  PAUSED: 'paused',
  PLAYING: 'playing',
} as const;
export type MediaPlayerState = (typeof MediaPlayerState)[keyof typeof MediaPlayerState];

export interface CastDevice {
  deviceId: string;
  /** As its owner calls it. */
  friendlyName: string;
  modelName: string;
}

export interface CastMediaMetadata {
  /** Decides which of the texts a receiver shows. */
  type?: 'movie';
  title?: string;
  subtitle?: string | null;
  images?: { url: string }[];
}

export interface CastMediaInfo {
  contentId?: string;
  contentUrl: string;
  contentType?: string;
  streamType?: 'buffered' | 'live';
  metadata?: CastMediaMetadata;
  customData?: { logo?: string };
}

export interface CastMediaStatus {
  playerState: MediaPlayerState | null;
  /** Why it is idle. */
  idleReason?: 'cancelled' | 'error' | 'finished' | 'interrupted' | null;
  /** 0 to 1. */
  volume: number;
  streamPosition: number;
  liveSeekableRange?: { startTime: number; endTime: number } | null;
  mediaInfo?: CastMediaInfo | null;
}

export interface CastLoadRequest {
  mediaInfo: CastMediaInfo;
  startTime?: number;
  /** For the receiver alone; the media's own data is told to every phone in the home. */
  customData?: object;
}

export interface RemoteMediaClient {
  loadMedia(request: CastLoadRequest): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  seek(target: { position: number }): Promise<void>;
  setStreamVolume(volume: number): Promise<void>;
}

interface CastSessionManager {
  /** False when the receiver is gone. */
  startSession(deviceId: string): Promise<boolean>;
  endCurrentSession(): Promise<void>;
}

/** Everything known of the receivers around; a new record whenever any of it changes. */
export interface CastSnapshot {
  castState: CastState | null;
  devices: readonly CastDevice[];
  /** From the start of a session to its end, also while the network is gone for a moment. */
  isConnected: boolean;
  castDevice: CastDevice | null;
  mediaStatus: CastMediaStatus | null;
}

export interface GoogleCastClient {
  getSnapshot(): CastSnapshot;
  subscribe(listener: () => void): Unsubscribe;
  /**
   * What the receiver plays at this moment, or played when the session ended; nothing if it has been
   * given nothing.
   */
  getLastStatus(): CastMediaStatus | null;
  getSessionManager(): CastSessionManager;
  getRemoteMediaClient(): RemoteMediaClient;
}
