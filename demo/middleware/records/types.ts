/** The records in the form in which they are sent. Fields without a value are left out. */

import type { DeviceCategory, Language } from '../../data/types.ts';

/**
 * Milliseconds since the start of 1970, as Date takes them. It is a plain alias of number, so the
 * compiler does not notice when a duration or a time in seconds is put in its place.
 */
type Ms = number;
/**
 * Where toIso makes it, UTC with milliseconds: 0 gives "1970-01-01T00:00:00.000Z". The licence
 * times of a film are copied as they are stored.
 */
type Iso = string;

export interface ChannelRecord {
  channelId: number;
  name: string;
  logoUrl?: string;
  hasArchive: boolean;
}

/**
 * Title, episode title and description are plain texts in one language, where a TitleRecord has
 * lists with a text for each language.
 */
export interface ProgramRecord {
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
    ao?: boolean;
    creationYear?: number;
  };
  programRole: { actors: { fullName: string }[]; directors: { fullName: string }[] };
}

export interface ScheduleRecord {
  scheduleId: number;
  startTimeUTC: Iso;
  endTimeUTC: Iso;
  scheduleFlag?: Record<string, boolean>;
  channel: { id: number; name?: string; type?: string; logoUrl?: string };
  program: ProgramRecord;
}

/** What the channel of a programme allows, beside the programme itself. */
export interface ProgrammeRights {
  channelLogoUrl?: string;
  /**
   * Both keys are required, so a platform without a time is sent as null; undefined would vanish
   * from the JSON.
   */
  recordingEnabledUntil: { go: Ms | null; iptv: Ms | null };
  archiveFrom?: Ms;
  archiveTo?: Ms;
  hasArchive: boolean;
  seekingForbidden: boolean;
  thumbnailsEnabled: boolean;
}

export interface ProgramDetail extends ProgrammeRights {
  /**
   * Holds the scheduleId of the programme, not its programId.
   */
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
  scheduleFlag?: Record<string, boolean>;
  programFlag?: { series?: boolean };
  /**
   * toRating sets either this field or parentalRatingStr, so a reader has to look at both.
   */
  parentalRating?: string;
  parentalRatingStr?: string;
  ao?: boolean;
  category?: string;
  longDescription?: string;
  creationYear?: number;
  images?: string[];
  actors?: string[];
  directors?: string[];
  channelId: number;
  /**
   * The key is sent as it is spelled, with a small n, unlike channelName in RecordingRecord;
   * renaming it changes the answer.
   */
  channelname: string;
  channelType?: string;
}

export interface RecordingRecord {
  id: number;
  programId: number;
  platform: 'go' | 'iptv';
  type: 'SIMPLE' | 'SERIES';
  status: 'planned' | 'done' | 'archived';
  title: string;
  description?: string;
  channelId: number;
  channelName: string;
  channelLogo?: string;
  /**
   * In milliseconds, while the startTime within schedule is ISO text for the same moment.
   */
  startTime: Ms;
  endTime: Ms;
  validTo?: Ms;
  thumbnailsEnabled?: boolean;
  schedule?: { scheduleId: number; startTime: Iso; scheduleFlag?: object; program: ProgramRecord };
}

/**
 * Serves both kinds of entry, hence the many optional fields. A film fills titles, descriptions
 * and categories; a programme fills title, description and category, with its channel and its
 * times.
 */
export interface ContinueWatchingRecord {
  type: 'VOD' | 'PVR' | 'ARCHIVE';
  id: number;
  scheduleId?: number;
  stopTimeInMillis: number;
  completedInPercentage: number;
  created?: Iso;
  title?: string;
  titles?: Text[];
  episodeId?: number;
  episodeTitle?: string;
  description?: string;
  descriptions?: Text[];
  startTimeUTC?: Iso;
  endTimeUTC?: Iso;
  /**
   * For a programme this is in seconds, while stopTimeInMillis is in milliseconds: a stop at
   * 600,000 with a duration of 3600 is ten minutes into an hour.
   */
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

/**
 * The fields that toTitle fills for films and series alike; a field added here as required has to
 * be added there too.
 */
interface TitleRecord {
  id: number;
  titles: Text[];
  titleOriginal?: string;
  descriptions?: Text[];
  categories?: CategoryRecord[];
  images?: ImageRecord[];
  parentalRating?: string;
  adult?: boolean;
  csfdRating?: number;
  releaseYear?: number;
  pckg?: PackageRecord;
}

export interface MovieRecord extends TitleRecord {
  duration: number;
  trailer?: boolean;
  licenceFrom?: Iso;
  licenceTo?: Iso;
  labels?: readonly string[];
  quality?: string;
  productionCountries?: string;
  thumbnailsEnabled?: boolean;
  /**
   * One text with the names joined by commas, left out when there are no names.
   */
  actors?: { commaDelimitedFullNames: string };
  director?: { commaDelimitedFullNames: string };
  dubbedLanguage?: readonly string[];
  subtitles?: readonly string[];
  serieId?: number;
  serieSeasonId?: number;
  seasonNumber?: number;
  episodeNumber?: number;
}

export interface SeriesRecord extends TitleRecord {
  trailer?: boolean;
  seasons?: SeasonRecord[];
}

export interface SeasonRecord {
  id: number;
  seasonNumber?: number;
  titles: Text[];
  descriptions?: Text[];
  images?: ImageRecord[];
  releaseYear?: number;
}

/**
 * toTexts makes one only for a language that has a text, so a list can lack a language or be
 * empty.
 */
export interface Text {
  locale: Language;
  value: string;
}

/**
 * Unlike Text, toNames makes one for every locale, so these lists have the same length throughout.
 */
export interface Name {
  locale: Language;
  name: string;
}

export interface ImageRecord {
  type: 'PREVIEW' | 'POSTER';
  /**
   * toImages uses this type on both sides: the path is relative to the base URL when it goes in
   * and a full address when it comes out.
   */
  path: string;
}

export interface CategoryRecord {
  id: number;
  type?: string;
  categoryTransList: Name[];
  genreList: { id: number; genreTransList: Name[] }[];
}

export interface PackageRecord {
  id: number;
  platform: string;
  imageUrl?: string;
  packageTransDtoList: Name[];
}

export interface ChannelMapRecord {
  id: number;
  name: string;
  /**
   * Being readonly, a stored list can be handed on without a copy; whoever wants to sort it has to
   * copy it first.
   */
  order: readonly number[];
  deviceGoId?: number;
  iptvDevice?: object;
  ottDevice?: { dsid: string; category: DeviceCategory };
}
