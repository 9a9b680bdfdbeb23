import type {
  AdvertisementSeek,
  AdvertisementSelection,
  ErrorCode,
  ISourceTimelineEventType,
  ITimelineEventPlayed,
  SeekingRestriction,
  SeekType,
  TrackKind,
  TrackType,
} from './constants';

/** Times are milliseconds. */
export interface TimeRange {
  start: number;
  end: number;
}

export interface SourceTimelineEvent {
  type: ISourceTimelineEventType;
  start: number;
  end: number;
  /** From when an ad may be skipped, on the same scale as `start`. */
  skipOffset?: number;
  /** Scale of the three times; stream time without it. */
  seekType?: SeekType;
  name?: string;
  clickLink?: string;
}

export interface SourceMetadata {
  title?: string;
  description?: string;
  /** The programme's window, epoch milliseconds. */
  programStart?: number;
  programEnd?: number;
  timeline?: SourceTimelineEvent[];
}

/** Settings of one protection system; the engine takes the first that the device has. */
export interface DrmDescriptor {
  type: 'widevine' | 'playready' | 'fairplay' | 'clearkey';
  licenseServer: string;
  headers?: Record<string, string>;
  certificateUrl?: string;
  contentId?: string;
}

export interface PlayerSource {
  url: string;
  /** Without it the engine finds the format out. */
  mimeType?: string;
  drm?: DrmDescriptor | DrmDescriptor[];
  posters?: { url: string }[] | null;
  metadata?: SourceMetadata;
  timeline?: SourceTimelineEvent[];
  ssai?: { type: string; sessionUrl?: string; adsParams?: Record<string, unknown> };
}

export interface PlayerTrack {
  /** The same in each stream that offers the track. */
  id: string;
  label: string;
  /** The label again; the lists of the player's settings look for it here. */
  name?: string;
  /** "sk", "pt-BR" */
  language: string;
  kind: TrackKind;
  type: TrackType;
  selected: boolean;
  channels?: number;
  width?: number;
  height?: number;
  /** Bits per second. */
  bitrate?: number;
}

/** A picture of a position, usually one tile of a larger image. */
export interface PlayerThumbnail extends TimeRange {
  url?: string;
  width?: number;
  height?: number;
  imageWidth?: number;
  imageHeight?: number;
  /** Where the tile lies in the image. */
  x?: number;
  y?: number;
}

export interface SeekingRestrictions {
  contentSeek?: SeekingRestriction;
  skippableSeek?: SeekingRestriction;
  unskippableSeek?: SeekingRestriction;
  advertisementSeek?: AdvertisementSeek;
  advertisementFilter?: ITimelineEventPlayed;
  advertisementSelection?: AdvertisementSelection;
  advertisementSnapback?: boolean;
  advertisementSkippablePersists?: boolean;
}

export interface SeekOptions {
  /** The seek returns the viewer after an ad, or skips one. */
  advertisementSnapback?: boolean;
  /** The seek to the start position. */
  startupPosition?: boolean;
  suppressAdvertisements?: boolean;
}

export interface AdBreakInfo {
  adBreakIndex: number;
  adBreakOffset: number;
  totalAds: number;
}

export interface AdInfo {
  adBreakIndex: number;
  adPosition: number;
  title: string;
  description: string;
  duration: number;
  skipOffset?: number;
  clickLink?: string;
  inStreamAdvertisement: boolean;
  canRestart?: boolean;
  /** The ad draws controls of its own. */
  embeddedUi?: boolean;
}

export interface PlayerErrorRecord {
  errorCode: ErrorCode;
  errorMessage: string;
  message: string;
  /** What the engine says, for logs. */
  errorString: string;
  localizedMessage?: string;
}

export interface SeekedEvent {
  from: number;
  currentTime: number;
  forcedAdvertisement?: boolean;
  unskippableAdvertisement?: boolean;
  seekingRestricted?: boolean;
  adBreakOffset?: number;
}

export interface PlayerEvents {
  loadedmetadata: undefined;
  timeupdate: { currentTime: number };
  play: undefined;
  pause: undefined;
  playing: undefined;
  paused: undefined;
  waiting: undefined;
  buffering: { buffering: boolean };
  canplay: undefined;
  seeking: { time: number };
  seeked: SeekedEvent;
  seekingoutofdvr: { time: number; seekableRange: TimeRange };
  durationchange: undefined;
  ended: undefined;
  /** With `PASSING_FAILURE` as its `errorString` the player goes on by itself. */
  error: PlayerErrorRecord & { error: PlayerErrorRecord };
  /** `failure` or `isWaitingForNetwork` of the player has changed. */
  troublechange: undefined;
  bitratechange: { bitrate?: number };
  volumechange: undefined;
  mutedchanged: undefined;
  addtexttrack: undefined;
  audiotrackchanged: undefined;
  texttrackchanged: undefined;
  videotrackchanged: undefined;
  castingstarted: undefined;
  castingended: undefined;
  adbreaksrescheduled: { loadedAdBreaksOffsets: number[] };
  adbreakstarted: AdBreakInfo;
  adstarted: AdInfo;
  adtracking: { trackingEvent: string; adBreak: AdBreakInfo; ad: AdInfo };
  adskippable: undefined;
  adbreakended: undefined;
}

export type PlayerEventName = keyof PlayerEvents;
export type PlayerEventHandler<Name extends PlayerEventName> = (event: PlayerEvents[Name]) => void;
