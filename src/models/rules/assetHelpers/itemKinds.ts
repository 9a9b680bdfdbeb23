/*
 * Tells what kind an item is and where the present moment lies in its broadcast. The kind checks
 * compare `modelType`, and the time checks build on them, so titles on demand never count as
 * started or ended. All times are milliseconds, measured against the device's clock through
 * `getCurrentTime`.
 */
import { SECOND } from '@/base/time/units';
import { getProgressPercentage as getPercentage } from '@/base/values';
import { ITEM_TYPES } from '../../items/kinds';

interface KindedItem {
  modelType?: string;
}

/** Programmes and recordings have times, the other kinds need none. */
export interface TimedItem extends KindedItem {
  getStartTime?(): number | undefined;
  getEndTime?(): number | undefined;
}

export const getCurrentTime = (): number => Date.now();

export const isLiveTv = (item: KindedItem): boolean => item.modelType === ITEM_TYPES.TV;
export const isVod = (item: KindedItem): boolean => item.modelType === ITEM_TYPES.VOD;
export const isSeries = (item: KindedItem): boolean => item.modelType === ITEM_TYPES.SERIES;
export const isSeason = (item: KindedItem): boolean => item.modelType === ITEM_TYPES.SEASON;
export const isEpisode = (item: KindedItem): boolean => item.modelType === ITEM_TYPES.EPISODE;
export const isRecording = (item: KindedItem): boolean => item.modelType === ITEM_TYPES.RECORDING;
export const isRecordingSeries = (item: KindedItem): boolean =>
  item.modelType === ITEM_TYPES.RECORDING_SERIES;
export const isTvLikeType = (item: KindedItem): boolean => isLiveTv(item) || isRecording(item);

/**
 * NaN makes each comparison false: without a start an item has not started, without an end it has
 * not ended. A default of 0 would make both true.
 */
const getTime = (time: number | undefined): number => time ?? Number.NaN;

export const itemHasStarted = (item: TimedItem): boolean =>
  isTvLikeType(item) && getCurrentTime() >= getTime(item.getStartTime?.());

export const itemHasEnded = (item: TimedItem): boolean =>
  isTvLikeType(item) && getCurrentTime() >= getTime(item.getEndTime?.());

/**
 * The start counts as playing, the end no longer does. An item with a start but no end plays on
 * indefinitely.
 */
export const itemIsPlaying = (item: TimedItem): boolean =>
  itemHasStarted(item) && !itemHasEnded(item);

/**
 * An ended recording is no archive; this holds for programmes alone.
 */
export const isArchive = (item: TimedItem): boolean => isLiveTv(item) && itemHasEnded(item);

/**
 * Rounds up, so 1,200 ms left give 2. The result is not held at zero after the end and is NaN
 * without one, so check `itemIsPlaying` first.
 */
export const getRemainingSeconds = (item: TimedItem): number =>
  Math.ceil((getTime(item.getEndTime?.()) - getCurrentTime()) / SECOND);

/** Whole percent of the broadcast that has passed. */
export function getProgressPercentage(item: TimedItem): number {
  const start = getTime(item.getStartTime?.());
  return getPercentage(getCurrentTime() - start, getTime(item.getEndTime?.()) - start);
}
