/*
 * Flattens a nested schedule record into the detail that programme models read. The arguments add
 * what the record does not tell, and they rank differently: a logo passed in wins over the
 * record's, while a channel name passed in only fills a gap. Times become milliseconds, or NaN
 * when the record has none. Each call makes a new object, but flags and images are still shared
 * with the record.
 */
import type {
  ChannelRecord,
  ProgramDetail,
  RecordingEnabledUntil,
  ScheduleChannel,
  ScheduleRecord,
} from '../records/catalogue';
import { getFullName } from './recordParts';

/**
 * One object serves each call that names no recording window, so it is frozen: a write to it would
 * otherwise show in all those details.
 */
const NOT_RECORDABLE: RecordingEnabledUntil = Object.freeze({ go: null, iptv: null });

/**
 * An empty logo address counts as missing, so the next choice is tried; the result is a string in
 * any case.
 */
export const extractChannelLogoUrl = (
  scheduleChannel?: Pick<ScheduleChannel, 'logoUrl'>,
  fallbackChannel?: Pick<ChannelRecord, 'logoUrl'>,
): string => scheduleChannel?.logoUrl || fallbackChannel?.logoUrl || '';

/**
 * The flat form of a schedule record. It fails when the record lacks its programme, the programme's
 * values or roles, or its channel; callers with lists leave such a programme out.
 */
export function v2ScheduleToV1ProgramDetail(
  schedule: ScheduleRecord,
  fallbackChannel?: Partial<ChannelRecord>,
  channelName = '',
  channelLogoUrl = '',
  archiveFrom?: number | null,
  archiveTo?: number | null,
  recordingEnabledUntil: RecordingEnabledUntil = NOT_RECORDABLE,
  hasArchive: boolean = fallbackChannel?.hasArchive ?? false,
  seekingForbidden?: boolean,
  _unused1?: unknown,
  _unused2?: unknown,
  thumbnailsEnabled?: boolean,
): ProgramDetail {
  const { program, channel, scheduleFlag } = schedule;
  // A missing programme fails right here; missing values, roles or channel fail further down,
  // where their fields are read.
  const { programValue, programRole } = program;
  const detail: ProgramDetail = {
    id: schedule.scheduleId,
    programId: program.programId,
    name: program.title,
    originalTitle: program.originalTitle,
    episodeTitle: program.episodeTitle,
    episodeId: programValue.episodeId,
    seriesId: programValue.seriesId,
    start: new Date(schedule.startTimeUTC || schedule.startTime || Number.NaN).getTime(),
    end: new Date(schedule.endTimeUTC || schedule.endTime || Number.NaN).getTime(),
    live: scheduleFlag ? scheduleFlag.live : false,
    scheduleFlag,
    programFlag: program.programFlag ?? {},
    parentalRating: programValue.parentalRating,
    ao: programValue.ao,
    category: program.programCategory?.desc,
    longDescription: program.description,
    creationYear: programValue.creationYear,
    images: program.images,
    actors: programRole.actors.map(getFullName),
    directors: programRole.directors.map(getFullName),
    channelId: channel.id,
    channelname: channel.name || channelName,
    channelType: channel.type,
    channelLogoUrl: channelLogoUrl || extractChannelLogoUrl(channel, fallbackChannel),
    recordingEnabledUntil,
    hasArchive,
    seekingForbidden,
    thumbnailsEnabled,
  };
  // Present but empty means "archive closed", so the keys stay out while nothing is known.
  if (archiveFrom !== undefined) detail.archiveFrom = archiveFrom;
  // Tested apart from the start, so a detail may hold just one end of the window. Null passes the
  // test and is stored.
  if (archiveTo !== undefined) detail.archiveTo = archiveTo;
  return detail;
}
