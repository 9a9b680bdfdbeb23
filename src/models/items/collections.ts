import type { ChannelRecord } from '../records/catalogue';
import type { RecordingStorage } from '../records/television';
import type { ContinueWatchingModel } from './continueWatchingModel';
import type { ProgramModel } from './programModel';
import type { RecordingModel } from './recordingModel';
import type { RecordingSeriesModel } from './recordingSeriesModel';

/** One channel of the guide. */
export interface EpgItem<Program = ProgramModel> {
  channel: ChannelRecord;
  programs: Program[];
}

export interface EpgResult<Program = ProgramModel> {
  items: EpgItem<Program>[];
  /** Number of channels before paging. */
  totalCount?: number;
  cacheControl?: unknown;
}

export interface FetchedRecordings {
  go?: RecordingStorage;
  iptv?: RecordingStorage;
  totalCount?: number;
  items: (RecordingModel | RecordingSeriesModel)[];
}

export interface ContinueWatchingList {
  items: ContinueWatchingModel[];
}
