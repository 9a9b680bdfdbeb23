import type { ContinueWatchingType } from '../records/catalogue';
import { ContinueWatchingModel } from './continueWatchingModel';
import { ITEM_TYPES } from './kinds';

type OriginalType = 'vod' | 'recording' | 'tv';

const ORIGINAL_TYPES: Partial<Record<ContinueWatchingType, OriginalType>> = {
  PVR: ITEM_TYPES.RECORDING,
  ARCHIVE: ITEM_TYPES.TV,
};

/**
 * An unfinished title as the rails of a page show it: a kind of its own, with the progress that the
 * back end keeps. A copy, for the model itself is shared.
 */
export class ContinueWatchingItem extends ContinueWatchingModel {
  override readonly modelType = ITEM_TYPES.CONTINUE_WATCHING;
  /** The kind of what the entry plays. */
  readonly originalModelType: OriginalType;

  constructor({ data, locale }: ContinueWatchingModel) {
    const id = data.type === 'PVR' ? data.scheduleId : data.id;
    super({ ...data, scheduleId: id }, locale);
    this.originalModelType = ORIGINAL_TYPES[data.type] ?? ITEM_TYPES.VOD;
  }

  override getProgressPercent(): number {
    return this.data.completedInPercentage;
  }
}
