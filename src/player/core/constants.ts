import { TIMELINE_EVENT_TYPE } from '@/kit/constants/timelineEvents';

/** How a time is counted. */
export const SeekType = {
  /** Stream time: the scale of `currentTime`. */
  CURRENT_TIME: 'currentTime',
  /** Offset, at most 0, from the live edge; on other streams a position from the beginning. */
  TIMESHIFT: 'timeshift',
  /** Epoch milliseconds. */
  UTC: 'utc',
  /** Position in the content, the inserted ads taken out. */
  CONTENT_TIME: 'contentTime',
} as const;
export type SeekType = (typeof SeekType)[keyof typeof SeekType];

export const SeekingRestriction = {
  NO_FORWARD: 'noForward',
  UNRESTRICTED: 'unrestricted',
} as const;
export type SeekingRestriction = (typeof SeekingRestriction)[keyof typeof SeekingRestriction];

/** Whether a seek may end inside an ad. */
export const AdvertisementSeek = {
  STRICT: 'strict',
  /** Only past the point from which the ad may be skipped. */
  SKIPPABLE: 'skippable',
  UNRESTRICTED: 'unrestricted',
} as const;
export type AdvertisementSeek = (typeof AdvertisementSeek)[keyof typeof AdvertisementSeek];

/** Which of the ads that a seek passes over has to be watched. */
export const AdvertisementSelection = { ALL: 'all', LAST: 'last', NONE: 'none' } as const;
export type AdvertisementSelection =
  (typeof AdvertisementSelection)[keyof typeof AdvertisementSelection];

export const CASTING_TYPE = { AIRPLAY: 'airplay' } as const;
export type CastingType = (typeof CASTING_TYPE)[keyof typeof CASTING_TYPE];

export const MIME_TYPE = {
  DASH: 'application/dash+xml',
  HLS: 'application/vnd.apple.mpegurl',
  MP4_VIDEO: 'video/mp4',
} as const;

export const ErrorCodes = {
  NO_SUPPORTED_FORMAT_FOUND: '500',
  MEDIA_LOAD_FAILED: '510',
  GENERAL_FAILURE: 'A00',
  GENERAL_FATAL_ERROR: 'A05',
  DEVICE_UNSUPPORTED: 'C00',
  NETWORK_FAILURE: 'D00',
  NETWORK_SLOW: 'D01',
  PLAYER_FAILURE: 'F00',
  PLAYER_UNKNOWN_CHANNEL: 'F05',
  PLAYER_WIFI_REQUIRED: 'F08',
  PLAYER_SOURCE_UNAVAILABLE: 'F09',
  DOWNLOAD_FAILURE: 'G00',
  DOWNLOAD_UNFINISHED: 'G01',
  DOWNLOAD_NO_SPACE: 'G02',
  DOWNLOAD_EXPIRED: 'G03',
} as const;
export type ErrorCode = (typeof ErrorCodes)[keyof typeof ErrorCodes];

export const ISourceTimelineEventType = {
  CHAPTER: 'chapter',
  ...TIMELINE_EVENT_TYPE,
  ADVERTISEMENT: 'advertisement',
} as const;
export type ISourceTimelineEventType =
  (typeof ISourceTimelineEventType)[keyof typeof ISourceTimelineEventType];

export const TrackKind = {
  Undefined: 'undefined',
  /** The entry that turns subtitles off. */
  Empty: 'empty',
  Main: 'main',
  Alternative: 'alternative',
  Captions: 'captions',
  Subtitles: 'subtitles',
  Translation: 'translation',
  Descriptions: 'descriptions',
  Metadata: 'metadata',
  Chapters: 'chapters',
  Thumbnails: 'thumbnails',
  Commentary: 'commentary',
  Variant: 'variant',
} as const;
export type TrackKind = (typeof TrackKind)[keyof typeof TrackKind];

export const TrackType = { Video: 'video', Audio: 'audio', Text: 'text' } as const;
export type TrackType = (typeof TrackType)[keyof typeof TrackType];

/** Played state of an ad; also the filter that says which ads still have to be watched. */
export const ITimelineEventPlayed = {
  UNPLAYED: 'unplayed',
  PLAYING_UNSKIPPABLE: 'unskippable',
  PLAYING_SKIPPABLE: 'skippable',
  SKIPPED: 'skipped',
  PLAYED: 'played',
} as const;
export type ITimelineEventPlayed = (typeof ITimelineEventPlayed)[keyof typeof ITimelineEventPlayed];
