import type { ITimelineEventPlayed } from '../core/constants';
import type { AdBreakInfo, AdInfo, SourceTimelineEvent } from '../core/types';

/** One ad in the stream. Its times are stream times unless they say "Utc". */
export interface SsaiAdvertisement extends SourceTimelineEvent {
  type: 'advertisement';
  /** When set, the ad counts as ending here. */
  earlyEnd?: number;
  startUtc?: number;
  endUtc?: number;
  skipOffsetUtc?: number;
  played: ITimelineEventPlayed;
  /** Seen past its skip point before, so it may be skipped at once. */
  canSkip: boolean;
  /** A seek back may leave from inside this ad. */
  canRestart?: boolean;
  /** Reported neither as started nor with progress. */
  dataIncomplete?: boolean;
  adBreak: AdBreakInfo;
  ad: AdInfo;
}

export const AdTrackingEventName = {
  IMPRESSION: 'impression',
  START: 'start',
  /** For ad managers only; never raised as an event. */
  PROGRESS: 'progress',
  FIRST_QUARTILE: 'firstQuartile',
  MIDPOINT: 'midpoint',
  THIRD_QUARTILE: 'thirdQuartile',
  COMPLETE: 'complete',
  REWIND: 'rewind',
  SKIP: 'skip',
  PAUSE: 'pause',
  RESUME: 'resume',
  MUTE: 'mute',
  UNMUTE: 'unmute',
} as const;
export type AdTrackingEventName = (typeof AdTrackingEventName)[keyof typeof AdTrackingEventName];

export const endOf = (ad: SsaiAdvertisement): number => ad.earlyEnd ?? ad.end;

export const findAdAt = (ads: SsaiAdvertisement[], time: number): SsaiAdvertisement | undefined =>
  ads.find((ad) => ad.start <= time && time < endOf(ad));
