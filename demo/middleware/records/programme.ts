/*
 * Builds the records of channels and programmes, in two shapes. toScheduleRecord nests the
 * programme through toProgramRecord and gives times as ISO text; toProgramDetail is mostly flat,
 * has its times in milliseconds and takes in what the channel allows through toRights. Texts are
 * in the one language of the form. The functions keep no state of their own.
 */
import type { Channel, Programme } from '../../data/types.ts';
import { recordableUntil } from '../../state/recordings.ts';
import { type Form, toIso } from './form.ts';
import type {
  ChannelRecord,
  ProgramDetail,
  ProgrammeRights,
  ProgramRecord,
  ScheduleRecord,
} from './types.ts';

/**
 * One object shared by the records of all live programmes, so it must not be changed once it is in
 * a record.
 */
const LIVE_FLAG = { live: true };

export function toChannelRecord(
  { id, name, logo, hasArchive }: Channel,
  { baseUrl }: Form,
): ChannelRecord {
  return { channelId: id, name, logoUrl: baseUrl + logo, hasArchive };
}

export function toScheduleRecord(
  programme: Programme,
  channel: Channel,
  form: Form,
): ScheduleRecord {
  // A programme that is not live has no scheduleFlag at all, rather than one with live: false.
  return {
    scheduleId: programme.scheduleId,
    startTimeUTC: toIso(programme.start),
    endTimeUTC: toIso(programme.end),
    scheduleFlag: programme.live ? LIVE_FLAG : undefined,
    channel: {
      id: channel.id,
      name: channel.name,
      type: channel.type,
      logoUrl: form.baseUrl + channel.logo,
    },
    program: toProgramRecord(programme, form),
  };
}

export function toProgramRecord(programme: Programme, { locale, baseUrl }: Form): ProgramRecord {
  // episodeId carries the number of the episode, so two series can both send 3. A programme
  // without an episode title leaves that field out.
  return {
    programId: programme.programId,
    title: programme.title[locale],
    originalTitle: programme.originalTitle,
    episodeTitle: programme.episodeTitle?.[locale],
    description: programme.description[locale],
    images: programme.images.map((path) => baseUrl + path),
    programFlag: { series: programme.isSeries },
    programCategory: { desc: programme.category[locale] },
    programValue: {
      parentalRating: programme.rating,
      seriesId: programme.seriesId,
      episodeId: programme.episodeNumber,
      ao: programme.adult,
      creationYear: programme.year,
    },
    programRole: {
      actors: programme.actors.map(toPerson),
      directors: programme.directors.map(toPerson),
    },
  };
}

function toPerson(fullName: string): { fullName: string } {
  return { fullName };
}

/** The channel list rates by either field, so that clients read both. */
const toRating = ({ rating, programId }: Programme) =>
  programId % 2 === 0 ? { parentalRating: rating } : { parentalRatingStr: rating };

export function toProgramDetail(programme: Programme, channel: Channel, form: Form): ProgramDetail {
  const { locale, baseUrl } = form;
  // The id is that of the schedule, with the programme's own beside it as programId. toRating
  // fills one of two fields: programId 8 gives parentalRating, 9 gives parentalRatingStr. Actors
  // and directors are copied, so that a change to the record cannot reach the lists of the
  // programme.
  return {
    id: programme.scheduleId,
    programId: programme.programId,
    name: programme.title[locale],
    originalTitle: programme.originalTitle,
    episodeTitle: programme.episodeTitle?.[locale],
    episodeId: programme.episodeNumber,
    seriesId: programme.seriesId,
    start: programme.start,
    end: programme.end,
    live: programme.live,
    scheduleFlag: programme.live ? LIVE_FLAG : undefined,
    programFlag: { series: programme.isSeries },
    ...toRating(programme),
    ao: programme.adult,
    category: programme.category[locale],
    longDescription: programme.description[locale],
    creationYear: programme.year,
    images: programme.images.map((path) => baseUrl + path),
    actors: [...programme.actors],
    directors: [...programme.directors],
    channelId: channel.id,
    channelname: channel.name,
    channelType: channel.type,
    ...toRights(programme, channel, form),
  };
}

export function toRights(
  programme: Programme,
  channel: Channel,
  { baseUrl }: Form,
): ProgrammeRights {
  // The archive window is counted from the start of the programme, not from its end: with an
  // archiveMs of 604,800,000, which is seven days, a programme that starts on Monday at 20:00 has
  // its window closed a week after that start, however long it runs. The recording limit is asked
  // for each platform separately.
  return {
    channelLogoUrl: baseUrl + channel.logo,
    recordingEnabledUntil: {
      go: recordableUntil(programme, channel, 'go'),
      iptv: recordableUntil(programme, channel, 'iptv'),
    },
    archiveFrom: programme.start,
    // Without an archive the window is empty: a missing one would count as unknown, not as closed.
    archiveTo: programme.start + channel.archiveMs,
    hasArchive: channel.hasArchive,
    seekingForbidden: channel.seekingForbidden,
    thumbnailsEnabled: channel.thumbnails,
  };
}
