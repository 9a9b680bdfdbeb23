import type { ContinueWatchingModel } from '@/models/items/continueWatchingModel';
import type { ProgramModel } from '@/models/items/programModel';
import type { RecordingModel } from '@/models/items/recordingModel';
import type { RecordingSeriesModel } from '@/models/items/recordingSeriesModel';
import type { ChannelRecord } from '../../types/records';
import type { RecordingStorage } from '../../types/television';

export interface EpgItem {
  channel: ChannelRecord;
  programs: ProgramModel[];
}

export interface EpgResult {
  items: EpgItem[];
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
