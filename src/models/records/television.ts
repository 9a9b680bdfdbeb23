import type {
  ChannelMap,
  ChannelRecord,
  ContinueWatchingRecord,
  Id,
  Iso,
  Ms,
  ProgramDetail,
  RecordingEnabledUntil,
  RecordingRecord,
  RecordingType,
  ScheduleRecord,
} from './catalogue';
import type { ListAnswer, MiddlewareAnswer } from './home';

/** In requests either case is accepted; the fetchers write what the endpoint wants. */
export type ChannelListName = 'all' | 'live' | 'favorites' | 'ALL' | 'LIVE' | 'FAVORITES';

export interface ChannelsBriefParams {
  list: ChannelListName;
}

export type ChannelsBriefResult = ListAnswer<ChannelRecord>;

export interface ChannelsParams {
  list: ChannelListName;
  queryScope?: string;
  offset?: number;
  /** 0 or missing: the whole list. */
  limit?: number;
  from?: Ms;
}

export interface ChannelItem {
  channel: ChannelRecord;
  live?: ProgramDetail;
  next?: ProgramDetail;
}

export type ChannelsResult = ListAnswer<ChannelItem>;

export interface ChannelMapsAnswer extends MiddlewareAnswer {
  data: ChannelMap[];
}

export interface SetChannelMapParams {
  /** Empty list or text: no channels. */
  order?: Id[] | string;
  /** Of an app device. */
  deviceGoId?: Id;
  /** Of a set-top box. */
  id?: Id;
  toDefault?: boolean | string;
}

export interface EpgParams {
  list?: ChannelListName;
  /** Ids joined by ",". */
  channelIds?: string;
  from?: Ms;
  to?: Ms;
  /** Paging counts channels, not programmes. */
  offset?: number;
  limit?: number;
}

/** One channel of a guide answer as the middleware sends it. */
export interface EpgRow {
  channel: ChannelRecord;
  programs: ScheduleRecord[];
}

export interface EpgAnswer extends ListAnswer<EpgRow> {
  cacheControl?: unknown;
}

export interface ProgramDetailParams {
  scheduleId?: Id;
  /** Asks for the programme on air. */
  channelId?: Id;
}

export interface ProgramDetailAnswer extends MiddlewareAnswer {
  schedule?: ScheduleRecord;
  channelname: string;
  channelLogoUrl: string;
  archiveFrom?: Ms | null;
  archiveTo?: Ms | null;
  recordingEnabledUntil: RecordingEnabledUntil;
  hasArchive: boolean;
  seekingForbidden: boolean;
  thumbnailsEnabled: boolean;
  /** Of both platforms. */
  recordings: RecordingRecord[];
}

export type StreamService = 'LIVE' | 'ARCHIVE' | 'DVR' | 'VOD';

/** The play request of one item. Its keys become the query in the record's own order. */
export interface StreamOptions {
  service: StreamService;
  /** Channel, schedule, recording or film, by service. */
  id?: Id;
  name?: string;
  devtype?: string;
  prof?: string;
  ecid?: string;
  drm?: string;
  trailer?: boolean;
  startTime?: Ms;
}

export interface StreamUrlResult extends MiddlewareAnswer {
  url: string;
  /** Seconds that can be gone back. */
  timeshift: number;
  continueWatchingInfo: { stopTimeInMillis: Ms } | null;
  /** True: the player asks for the ad schedule. */
  seekingForbidden: boolean;
}

export interface AdBlock {
  adStartTimeUTC: Iso;
  adEndTimeUTC: Iso;
  /** From when the block may be skipped. */
  adSkipTimeUTC?: Iso;
}

export interface AdSkippingResponse extends MiddlewareAnswer {
  adSkipPolicy: 'NOT_SKIPPABLE' | 'PARTIAL_SKIPPABLE' | 'FULLY_SKIPPABLE';
  adBlocks?: AdBlock[];
  gracePeriodInSeconds?: number;
}

export interface RecordingsParams {
  /** "iptv", "go" or both joined by ",". */
  platform: string;
  planned?: boolean | string;
  limit?: number;
  offset?: number;
}

/** Recording time of one platform, in minutes. */
export interface RecordingStorage {
  /** The time that is used already. */
  recordingTimeToUsed: number;
  recordingTimeTotal: number;
}

export interface RecordingsAnswer extends ListAnswer<RecordingRecord> {
  go?: RecordingStorage;
  iptv?: RecordingStorage;
}

export interface AddRecordingParams {
  scheduleId: Id;
  channelID: Id;
  type: RecordingType;
  /** Platforms joined by ",". */
  storage: string;
}

/** Result of one platform; a failed one also has the fields of an error record. */
export interface PlatformResult {
  success?: boolean | string;
  errorCode?: string;
  errorMessage?: string;
}

export interface AddRecordingAnswer extends MiddlewareAnswer {
  go?: PlatformResult;
  iptv?: PlatformResult;
}

export interface DeleteRecordingParams {
  /** Ids joined by ",", both platforms mixed. */
  recordingIds: string;
  storage?: string;
}

export interface SeriesRecordingParams {
  seriesId: Id;
  storage?: string;
}

export type ContinueWatchingAnswer = Partial<ListAnswer<ContinueWatchingRecord>>;
