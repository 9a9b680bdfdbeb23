/**
 * Records as the middleware sends them. Field names are the wire's own, odd spellings included.
 * A field marked `?` is left out when unset; only the fields typed with `null` may be null.
 * Records are never changed: what the screens add goes on copies.
 */

/** An id as the middleware sends it, or as text, such as from an address. */
export type Id = number | string;

/** Milliseconds since 1970. */
export type Ms = number;

/** Date-time text with a zone. */
export type Iso = string;

type RecordLocale = 'sk' | 'cs' | 'en';

interface LocalizedText {
  locale: RecordLocale;
  value: string;
}

interface LocalizedName {
  locale: RecordLocale;
  name: string;
}

export interface ImageRecord {
  type: 'PREVIEW' | 'POSTER';
  path: string;
}

interface GenreRecord {
  id: number;
  genreTransList: LocalizedName[];
}

export interface CategoryRecord {
  id: number;
  type?: string;
  categoryTransList: LocalizedName[];
  genreList: GenreRecord[];
}

/** A package of titles; `platform` is the own catalogue or a partner ("VOYO", "CANALPLUS"). */
export interface PackageRecord {
  id: number;
  platform: string;
  imageUrl?: string;
  packageTransDtoList: LocalizedName[];
}

// Television

export interface ChannelRecord {
  channelId: number;
  name: string;
  logoUrl?: string;
  hasArchive: boolean;
}

/** "live" marks a live broadcast. */
export type ScheduleFlags = Record<string, boolean>;

export interface ScheduleProgram {
  programId: number;
  title: string;
  originalTitle?: string;
  episodeTitle?: string;
  description?: string;
  images?: string[];
  programFlag?: { series?: boolean };
  programCategory?: { desc: string };
  programValue: {
    parentalRating?: string;
    seriesId?: number;
    episodeId?: number;
    /** Adults only. */
    ao?: boolean;
    creationYear?: number;
  };
  programRole: {
    actors: { fullName: string }[];
    directors: { fullName: string }[];
  };
}

/** The channel inside a schedule record: its number is `id` here, not `channelId`. */
export interface ScheduleChannel {
  id: number;
  name?: string;
  /** "VOD": the channel plays titles of the catalogue. */
  type?: string;
  logoUrl?: string;
}

/** One showing of a programme in the guide, a detail answer or a search. */
export interface ScheduleRecord {
  scheduleId: number;
  startTimeUTC: Iso;
  endTimeUTC: Iso;
  /** Read when `startTimeUTC` is missing. */
  startTime?: Iso | Ms;
  /** Read when `endTimeUTC` is missing. */
  endTime?: Iso | Ms;
  scheduleFlag?: ScheduleFlags;
  channel: ScheduleChannel;
  program: ScheduleProgram;
}

/** Until when a programme can be recorded, by platform; null: not recordable there. */
export interface RecordingEnabledUntil {
  go: Ms | null;
  iptv: Ms | null;
}

/** The flat form of a showing, as the channel list sends it; `id` is the schedule id. */
export interface ProgramDetail {
  id: number;
  programId: number;
  name: string;
  originalTitle?: string;
  episodeTitle?: string;
  episodeId?: number;
  seriesId?: number;
  start: Ms;
  end: Ms;
  live?: boolean;
  scheduleFlag?: ScheduleFlags;
  programFlag?: { series?: boolean };
  /** Read before `programFlag`. */
  series?: boolean;
  parentalRating?: string;
  /** Read before `parentalRating`. */
  parentalRatingStr?: string;
  ao?: boolean;
  adult?: boolean;
  category?: string;
  longDescription?: string;
  creationYear?: number;
  images?: string[];
  actors?: string[];
  directors?: string[];
  channelId: number;
  channelname: string;
  channelType?: string;
  channelLogoUrl?: string;
  recordingEnabledUntil?: RecordingEnabledUntil;
  /** Null reads as "archive closed"; left out when unknown. */
  archiveFrom?: Ms | null;
  archiveTo?: Ms | null;
  hasArchive?: boolean;
  seekingForbidden?: boolean;
  thumbnailsEnabled?: boolean;
}

/** "go": for the apps; "iptv": on the set-top box. */
export type RecordingPlatform = 'go' | 'iptv';

export type RecordingType = 'SIMPLE' | 'SERIES';

export type RecordingStatus = 'planned' | 'done' | 'archived';

/** One for each recording and platform; `programId` joins the two. */
export interface RecordingRecord {
  id: number;
  programId: number;
  platform: RecordingPlatform;
  type: RecordingType;
  status: RecordingStatus;
  title: string;
  description?: string;
  channelId: number;
  channelName: string;
  channelLogo?: string;
  startTime: Ms;
  endTime: Ms;
  validTo?: Ms;
  thumbnailsEnabled?: boolean;
  schedule?: {
    scheduleId: number;
    startTime: Iso;
    scheduleFlag?: ScheduleFlags;
    program: ScheduleProgram;
  };
}

/** VOD: film or episode; PVR: recording; ARCHIVE: past programme. */
export type ContinueWatchingType = 'VOD' | 'PVR' | 'ARCHIVE';

export interface ContinueWatchingRecord {
  type: ContinueWatchingType;
  id: number;
  /** Set for PVR and ARCHIVE. */
  scheduleId?: number;
  stopTimeInMillis: number;
  completedInPercentage: number;
  created?: Iso;
  title?: string;
  titles?: LocalizedText[];
  episodeId?: number;
  episodeTitle?: string;
  description?: string;
  descriptions?: LocalizedText[];
  startTimeUTC?: Iso;
  endTimeUTC?: Iso;
  /** Seconds. */
  duration?: number;
  imageUrl?: string;
  channelName?: string;
  channelLogoUrl?: string;
  category?: string;
  categories?: CategoryRecord[];
  parentalRating?: string;
  releaseYear?: number;
  productionCountries?: string;
  csfdRating?: number;
  pckg?: PackageRecord;
}

/** Favourites or channel order of one device; may name channels that no longer exist. */
export interface ChannelMap {
  id: number;
  name: string;
  order: number[];
  /** App devices: the `deviceId` of their token. */
  deviceGoId?: number;
  /** Set for a set-top box. */
  iptvDevice?: object;
  /** App devices; `dsid` is the one they sent when they opened their session. */
  ottDevice?: { dsid: string; category: DeviceCategory };
}

export type DeviceCategory = 'STB' | 'SMART_TV' | 'MOBILE_TABLET' | 'WEB_BROWSER' | 'OTHER';

// On demand

/** A film, or an episode of a series. */
export interface MovieRecord {
  id: number;
  titles: LocalizedText[];
  titleOriginal?: string;
  descriptions?: LocalizedText[];
  categories?: CategoryRecord[];
  images?: ImageRecord[];
  /** Seconds. */
  duration: number;
  trailer?: string | boolean;
  pckg?: PackageRecord;
  parentalRating?: string;
  adult?: boolean;
  licenceFrom?: Iso;
  licenceTo?: Iso;
  labels?: string[];
  releaseYear?: number;
  /** Percentage. */
  csfdRating?: number;
  quality?: string;
  productionCountries?: string;
  thumbnailsEnabled?: boolean;
  actors?: { commaDelimitedFullNames: string };
  director?: { commaDelimitedFullNames: string };
  dubbedLanguage?: string[];
  subtitles?: string[];
  /** This and the next three: episodes only. */
  serieId?: number;
  serieSeasonId?: number;
  seasonNumber?: number;
  episodeNumber?: number;
}

export interface SeasonRecord {
  id: number;
  seasonNumber?: number;
  titles: LocalizedText[];
  titleOriginal?: string;
  descriptions?: LocalizedText[];
  images?: ImageRecord[];
  releaseYear?: number;
}

/** The episodes are movie records, joined by `serieSeasonId`. */
export interface SeriesRecord {
  id: number;
  titles: LocalizedText[];
  titleOriginal?: string;
  descriptions?: LocalizedText[];
  images?: ImageRecord[];
  categories?: CategoryRecord[];
  parentalRating?: string;
  adult?: boolean;
  csfdRating?: number;
  releaseYear?: number;
  pckg?: PackageRecord;
  trailer?: string | boolean;
  seasons?: SeasonRecord[];
}
