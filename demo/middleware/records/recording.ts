/*
 * Joins a stored recording with its programme and that programme's channel into the record that is
 * sent. If either is unknown there is no record, and listRecordings drops the item. The status is
 * worked out by statusOf for the time passed in as now.
 */
import type { Catalogue, RecordingSeed } from '../../data/types.ts';
import { statusOf } from '../../state/recordings.ts';
import { type Form, toIso } from './form.ts';
import { toProgramRecord } from './programme.ts';
import type { RecordingRecord } from './types.ts';

/** Undefined when the programme is no longer known. */
export function toRecordingRecord(
  recording: RecordingSeed,
  catalogue: Catalogue,
  now: number,
  form: Form,
): RecordingRecord | undefined {
  const programme = catalogue.programme(recording.scheduleId);
  const channel = programme && catalogue.channel(programme.channelId);
  if (!programme || !channel) return undefined;
  // Times come in two forms: milliseconds at the top, ISO text within schedule. With
  // withoutSchedule only the nested part is missing; title, channel and times remain.
  return {
    id: recording.id,
    programId: recording.programId,
    platform: recording.platform,
    type: recording.type,
    status: statusOf(recording, catalogue, now),
    title: programme.title[form.locale],
    description: programme.description[form.locale],
    channelId: channel.id,
    channelName: channel.name,
    channelLogo: form.baseUrl + channel.logo,
    startTime: programme.start,
    endTime: programme.end,
    validTo: recording.validTo,
    thumbnailsEnabled: channel.thumbnails,
    schedule: recording.withoutSchedule
      ? undefined
      : {
          scheduleId: programme.scheduleId,
          startTime: toIso(programme.start),
          scheduleFlag: programme.live ? { live: true } : undefined,
          program: toProgramRecord(programme, form),
        },
  };
}
