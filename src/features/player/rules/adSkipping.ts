import { inTime } from '@/base/time/inTime';
import { SECOND } from '@/base/time/units';
import type { Api } from '@/data/api';
import type { ItemModel } from '@/models/items';
import type { AdBlock, AdSkippingResponse, StreamUrlResult } from '@/models/records/television';
import {
  AdvertisementSeek,
  AdvertisementSelection,
  ISourceTimelineEventType,
  ITimelineEventPlayed,
  SeekingRestriction,
  type SeekingRestrictions,
  SeekType,
  type SourceTimelineEvent,
} from '@/player/core';

/** While its service is down, a request is repeated for 20 seconds. */
const LONGEST_WAIT = 5 * SECOND;

export const AdSkipPolicy = {
  NOT_SKIPPABLE: 'NOT_SKIPPABLE',
  PARTIAL_SKIPPABLE: 'PARTIAL_SKIPPABLE',
  SKIPPABLE: 'FULLY_SKIPPABLE',
} as const;

/** What may be skipped in one programme. */
export interface AdPlan {
  events: SourceTimelineEvent[];
  adSkipPolicy?: AdSkippingResponse['adSkipPolicy'];
  gracePeriodInSeconds?: number;
  /** Nobody knows where the ads are, so none may be jumped over. */
  disableForwardSeeking: boolean;
}

export const NO_ADS: AdPlan = { events: [], disableForwardSeeking: false };

interface Broadcast {
  start?: number;
  end?: number;
}

/** Programmes have times of their own; everything else is never on air. */
const broadcastOf = (item: ItemModel): Broadcast =>
  'detail' in item.getMetaData() ? (item.getMetaData() as { detail: Broadcast }).detail : {};

function isLive(item: ItemModel, now = Date.now()): boolean {
  const { start = Number.NaN, end = Number.NaN } = broadcastOf(item);
  return start <= now && now <= end;
}

const inWholeSeconds = (moment: number) => Math.floor(moment / SECOND) * SECOND;

/** For a programme on air moments, for an archived one positions from its beginning. */
function toEvent(block: AdBlock, item: ItemModel): SourceTimelineEvent {
  const programmeStart = isLive(item) ? undefined : (broadcastOf(item).start ?? 0);
  const convert = (time: string) => {
    const moment = new Date(time).getTime();
    return programmeStart === undefined
      ? moment
      : inWholeSeconds(moment) - inWholeSeconds(programmeStart);
  };
  return {
    type: ISourceTimelineEventType.ADVERTISEMENT,
    start: convert(block.adStartTimeUTC),
    end: convert(block.adEndTimeUTC),
    skipOffset: convert(block.adSkipTimeUTC ?? block.adEndTimeUTC),
    seekType: SeekType.UTC,
  };
}

/** Asks only for streams that forbid seeking. Never fails. */
export async function fetchAds(
  item: ItemModel,
  { seekingForbidden }: Pick<StreamUrlResult, 'seekingForbidden'>,
  api: Pick<Api, 'fetchAdSkipping'>,
): Promise<AdPlan> {
  const id = item.getId();
  if (!seekingForbidden || id === undefined) return NO_ADS;
  const asked = api.fetchAdSkipping(id).catch(() => undefined);
  const answer = await inTime(asked, LONGEST_WAIT);
  if (!answer?.success) return { events: [], disableForwardSeeking: true };
  return {
    events: (answer.adBlocks ?? []).map((block) => toEvent(block, item)),
    adSkipPolicy: answer.adSkipPolicy,
    gracePeriodInSeconds: answer.gracePeriodInSeconds || undefined,
    disableForwardSeeking: !answer.adBlocks,
  };
}

const { NO_FORWARD, UNRESTRICTED } = SeekingRestriction;

const COMMON: SeekingRestrictions = {
  advertisementSkippablePersists: false,
  advertisementFilter: ITimelineEventPlayed.PLAYED,
  advertisementSeek: AdvertisementSeek.UNRESTRICTED,
  advertisementSnapback: false,
};

/** What holds from the beginning. Fields that the player has already stay as they are. */
export function restrictByPlan(
  { adSkipPolicy, disableForwardSeeking }: AdPlan,
  known: SeekingRestrictions = {},
): SeekingRestrictions {
  const isUnskippable = adSkipPolicy === AdSkipPolicy.NOT_SKIPPABLE;
  return {
    ...COMMON,
    skippableSeek: disableForwardSeeking || isUnskippable ? NO_FORWARD : UNRESTRICTED,
    unskippableSeek: NO_FORWARD,
    advertisementSelection: isUnskippable
      ? AdvertisementSelection.ALL
      : AdvertisementSelection.LAST,
    ...known,
    contentSeek: disableForwardSeeking ? NO_FORWARD : UNRESTRICTED,
  };
}

/** While the viewer may seek freely at the start of playback. */
export const DURING_GRACE_PERIOD: SeekingRestrictions = {
  ...COMMON,
  contentSeek: UNRESTRICTED,
  skippableSeek: UNRESTRICTED,
  unskippableSeek: UNRESTRICTED,
  advertisementSelection: AdvertisementSelection.NONE,
};

export const afterGracePeriod = (isOnAir: boolean): SeekingRestrictions => ({
  ...COMMON,
  contentSeek: UNRESTRICTED,
  skippableSeek: UNRESTRICTED,
  unskippableSeek: NO_FORWARD,
  advertisementSelection: isOnAir ? AdvertisementSelection.ALL : AdvertisementSelection.LAST,
});
