/*
 * Lists, adds and deletes a viewer's recordings on the platforms go and iptv. The handlers check
 * the request and leave the changes to the functions of state/recordings.ts. readPlatforms turns
 * the platform parameter into known values for all of them. The endpoints that change something
 * call requireUser first, and two of those are GET requests all the same.
 */
import type { RecordingPlatform } from '../data/types.ts';
import { badRequest, notFound, Refused } from '../server/answer.ts';
import { cutPage, type Query, readPaging } from '../server/query.ts';
import { describeRefusalFields } from '../server/refusal.ts';
import {
  addRecording,
  deleteRecordings,
  deleteSeries,
  hasPlatform,
  RECORDING_PLATFORMS,
  statusOf,
  storageOf,
} from '../state/recordings.ts';
import { type Call, type Endpoints, ownForm, requireUser } from './call.ts';
import { toRecordingRecord } from './records/recording.ts';

export const RECORDING_ENDPOINTS: Endpoints = {
  'GET /v2/television/recordings': listRecordings,
  'GET /television/addProgramRecording': record,
  'GET /television/deleteRecording': deleteRecording,
  'POST /television/stopSeriesRecording': (call) => {
    requireUser(call);
    const { backend, request, viewer, now } = call;
    const platforms = readPlatforms(request.query, 'storage');
    // Passes the time as last argument, which the call of the same function in deleteRecording
    // leaves out; keep the two calls apart.
    deleteSeries(viewer, request.query.id('seriesId'), platforms, backend.catalogue, now);
    return undefined;
  },
};

/** "go", "iptv" or both in any order. */
function readPlatforms(query: Query, key: string): RecordingPlatform[] {
  // Names are not trimmed, so "go, iptv" with a space is refused. A repeated name stays in the
  // result twice.
  const names = query.required(key).split(',');
  return names.map((name) => {
    const platform = RECORDING_PLATFORMS.find((known) => known === name);
    if (!platform) throw badRequest(`"${key}" must be go, iptv or both`);
    return platform;
  });
}

function listRecordings({ backend, request, viewer, now, form }: Call): object {
  const { catalogue } = backend;
  const platforms = readPlatforms(request.query, 'platform');
  const planned = request.query.flag('planned');
  // Without the flag every status passes. With planned=true only planned recordings stay, with
  // planned=false only those of another status.
  const found = viewer.recordings.filter(
    (recording) =>
      platforms.includes(recording.platform) &&
      (planned === undefined || (statusOf(recording, catalogue, now) === 'planned') === planned),
  );
  const items = cutPage(found, readPaging(request.query));
  // Makes pairs for Object.fromEntries: 300 of 600 minutes on go become a field go with
  // recordingTimeToUsed 300 and recordingTimeTotal 600. A platform without storage adds no field.
  const storage = platforms.flatMap((platform) => {
    const minutes = storageOf(viewer, platform);
    return minutes
      ? [[platform, { recordingTimeToUsed: minutes.used, recordingTimeTotal: minutes.total }]]
      : [];
  });
  // totalCount is taken before the page is cut and before recordings of unknown programmes drop
  // out, so a page can hold fewer items than its size.
  return {
    items: items.flatMap((recording) => toRecordingRecord(recording, catalogue, now, form) ?? []),
    totalCount: found.length,
    ...Object.fromEntries(storage),
  };
}

/** Each platform succeeds or is refused on its own; the call as a whole succeeds. */
function record(call: Call): object {
  requireUser(call);
  const { backend, request, viewer, now } = call;
  const { catalogue } = backend;
  const scheduleId = request.query.id('scheduleId');
  const type = request.query.requiredChoice('type', ['SIMPLE', 'SERIES']);
  const asked = readPlatforms(request.query, 'storage');
  const programme = catalogue.programme(scheduleId);
  const channel = catalogue.channel(request.query.id('channelID'));
  if (!programme) throw notFound(`programme ${scheduleId}`);
  // An unknown channel leaves channel undefined and fails the same test, so below this line
  // channel is set.
  if (channel?.id !== programme.channelId)
    throw badRequest(`Programme ${scheduleId} is on another channel`);

  // Clients name both platforms when the viewer has not chosen, whatever the account has.
  const held = asked.filter((platform) => hasPlatform(viewer, platform));
  const results: Partial<Record<RecordingPlatform, object>> = {};
  // If the viewer has none of the platforms asked for, all of them are tried anyway, so that the
  // answer has an entry for each instead of being empty.
  for (const platform of held.length > 0 ? held : asked) {
    try {
      addRecording({ viewer, programme, channel, type, platform }, catalogue, now);
      results[platform] = { success: true };
    } catch (error) {
      // Only a refusal becomes the result of its platform. Any other error leaves the loop and
      // fails the whole call.
      if (!(error instanceof Refused)) throw error;
      const { locale, baseUrl } = ownForm(call);
      results[platform] = describeRefusalFields(error, backend.documents(baseUrl, locale), locale);
    }
  }
  return results;
}

function deleteRecording(call: Call): undefined {
  requireUser(call);
  const { backend, request, viewer } = call;
  const { query } = request;
  const seriesId = query.optionalId('seriesId');
  // A seriesId takes precedence, and recordingIds is then not looked at. storage is required in
  // this branch, while below a missing one means all RECORDING_PLATFORMS.
  if (seriesId !== undefined) {
    deleteSeries(viewer, seriesId, readPlatforms(query, 'storage'), backend.catalogue);
    return;
  }
  const platforms = query.text('storage') ? readPlatforms(query, 'storage') : RECORDING_PLATFORMS;
  const ids = query.ids('recordingIds');
  if (ids.length === 0) throw badRequest('"recordingIds" is empty');
  deleteRecordings(viewer, ids, platforms, backend.catalogue);
}
