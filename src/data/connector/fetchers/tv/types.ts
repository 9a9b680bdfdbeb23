/*
 * Shapes of the lists that callers get for the guide, for recordings and for titles watched in
 * part, with models in place of the raw records.
 */
import type { ContinueWatchingModel } from '@/models/items/continueWatchingModel';
import type { ProgramModel } from '@/models/items/programModel';
import type { RecordingModel } from '@/models/items/recordingModel';
import type { RecordingSeriesModel } from '@/models/items/recordingSeriesModel';
import type { ChannelRecord } from '../../types/records';
import type { RecordingStorage } from '../../types/television';

/** One channel of the guide. */
export interface EpgItem<Program = ProgramModel> {
  channel: ChannelRecord;
  /**
   * Empty for a channel with nothing on; the channel itself stays in the page.
   */
  programs: Program[];
}

export interface EpgResult<Program = ProgramModel> {
  items: EpgItem<Program>[];
  /** Number of channels before paging. */
  totalCount?: number;
  /**
   * Typed as `unknown`, so a reader has to check its form before using it.
   */
  cacheControl?: unknown;
}

export interface FetchedRecordings {
  go?: RecordingStorage;
  iptv?: RecordingStorage;
  totalCount?: number;
  /**
   * `modelType` tells the two apart: 'recordingSeries' has episodes, 'recording' is a single one.
   */
  items: (RecordingModel | RecordingSeriesModel)[];
}

export interface ContinueWatchingList {
  items: ContinueWatchingModel[];
}
