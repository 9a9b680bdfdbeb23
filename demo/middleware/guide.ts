/*
 * Builds the programme guide as ready JSON and describes single programmes. listProgrammes parses
 * the filter, has createFinder make a function that gives a channel's matching programmes, chooses
 * and pages the channels, and fills a row for each. The rows are then written as buffers and
 * joined, so the constant pieces and the closing text must fit together to form valid JSON.
 * describeProgramme goes without the finder and returns a plain object.
 */
import type { Channel, Programme } from '../data/types.ts';
import { type Answer, badRequest, notFound } from '../server/answer.ts';
import { cutPage, readPaging } from '../server/query.ts';
import { RECORDING_PLATFORMS } from '../state/recordings.ts';
import { type Call, type Endpoints, orderedChannels } from './call.ts';
import { channelsOf, pickChannels, readList } from './channels.ts';
import { boundOf, namedValues } from './filter/match.ts';
import { type GuideCondition, meetsGuideFilter, readGuideFilter } from './guideFilter.ts';
import { toChannelRecord, toRights, toScheduleRecord } from './records/programme.ts';
import { toRecordingRecord } from './records/recording.ts';

/** More would be an answer of tens of megabytes; a client asks for less by naming a window or a page. */
const MAX_PROGRAMMES = 30_000;

export const GUIDE_ENDPOINTS: Endpoints = { 'GET /v2/television/detail': describeProgramme };

interface Row {
  channel: Channel;
  programmes: Programme[];
}

export function listProgrammes(call: Call): Answer {
  const { backend, request } = call;
  const { query } = request;
  const conditions = readGuideFilter(query.text('filter') ?? '', backend.catalogue);
  const paging = readPaging(query);
  const list = readList(call);
  const named = namedValues(conditions, 'channel.id');
  const find = createFinder(call, conditions);
  // With a list or named channels, a channel without matching programmes stays and gets an empty
  // row. With neither, only channels that have a match are kept and counted.
  const channels =
    list || named
      ? chooseChannels(call, list, named)
      : orderedChannels(call).filter((channel) => find(channel).length > 0);
  // Rows are filled after the page is cut, so the limit on programmes applies to the page, while
  // totalCount below still counts all chosen channels.
  const rows = fillRows(cutPage(channels, paging), find);
  const parts = rows.flatMap((row, index) => [
    index === 0 ? ROWS_START : COMMA,
    ...writeRow(call, row),
  ]);
  // The opening text normally comes with the first row, so a page without rows adds it here. With
  // no channels the body is {"success":true,"items":[],"totalCount":0}.
  const end = `${rows.length === 0 ? ROWS_START : ''}],"totalCount":${channels.length}}`;
  return {
    status: 200,
    headers: { 'content-type': 'application/json' },
    body: Buffer.concat([...parts, Buffer.from(end)]),
  };
}

const ROWS_START = Buffer.from('{"success":true,"items":[');
const COMMA = Buffer.from(',');
const ROW_END = Buffer.from(']}');

/** A page holds hundreds of programmes: each is written once, then the ready parts are joined. */
function writeRow({ backend, form }: Call, { channel, programmes }: Row): Buffer[] {
  // The record depends on the locale and base URL too; without them in the key, a client could get
  // a part written for another language.
  const key = `${form.locale} ${form.baseUrl} `;
  const start = Buffer.from(
    `{"channel":${JSON.stringify(toChannelRecord(channel, form))},"programs":[`,
  );
  const parts = programmes.flatMap((programme, index) => {
    const part = backend.programmeParts.get(key + programme.scheduleId, () =>
      JSON.stringify(toScheduleRecord(programme, channel, form)),
    );
    return index === 0 ? [part] : [COMMA, part];
  });
  return [start, ...parts, ROW_END];
}

function chooseChannels(
  call: Call,
  list: ReturnType<typeof readList>,
  named: number[] | undefined,
): readonly Channel[] {
  // The result follows the order of the named ids, limited to channels of the list.
  const listed = channelsOf(call, list ?? 'ALL');
  return named ? pickChannels(call, named).filter((channel) => listed.includes(channel)) : listed;
}

type Finder = (channel: Channel) => Programme[];

/** What a channel has of the programmes that the filter wants. */
function createFinder({ backend, now }: Call, conditions: readonly GuideCondition[]): Finder {
  const { catalogue } = backend;
  // Undefined means that the filter names no scheduleId. An empty array means that none of the
  // named ones exists, and then no channel has programmes.
  const schedules = namedValues(conditions, 'scheduleId')?.flatMap(
    (id) => catalogue.programme(id) ?? [],
  );
  // The ids may come in any order, but a row should run by start time.
  schedules?.sort((one, other) => one.start - other.start);

  const days = catalogue.guideDays(now);
  const guideStart = catalogue.startOfDay(days.first);
  // The start of the day after the last one, so that the last day is covered in full.
  const guideEnd = catalogue.startOfDay(days.last + 1);
  // The tighter of the bounds on start and end forms the window, never wider than the guide. With
  // a guide from 0 to 100, startTime>=30;endTime<=60 searches from 30 to 60.
  const from = Math.max(
    boundOf(conditions, 'endTime', 'least', guideStart),
    boundOf(conditions, 'startTime', 'least', guideStart),
  );
  const to = Math.min(
    boundOf(conditions, 'startTime', 'most', guideEnd),
    boundOf(conditions, 'endTime', 'most', guideEnd),
  );

  return (channel) => {
    const inWindow = schedules
      ? schedules.filter(({ channelId }) => channelId === channel.id)
      : catalogue.programmesBetween(channel.id, from, to, now);
    // The window only narrows the search. Each programme still has to meet all conditions, also
    // those found by scheduleId, which skip the window.
    return inWindow.filter((programme) => meetsGuideFilter(programme, conditions));
  };
}

function fillRows(channels: readonly Channel[], find: Finder): Row[] {
  let count = 0;
  return channels.map((channel) => {
    const programmes = find(channel);
    // The count runs across the rows, so the request is refused at the first channel that takes it
    // past the limit, before the rest are searched. Exactly 30,000 still pass.
    count += programmes.length;
    if (count > MAX_PROGRAMMES)
      throw badRequest(`More than ${MAX_PROGRAMMES} programmes match: name a window or a limit`);
    return { channel, programmes };
  });
}

function describeProgramme(call: Call): object {
  const { backend, request, viewer, now, form } = call;
  const { catalogue } = backend;
  const scheduleId = request.query.optionalId('scheduleId');
  const asked = request.query.optionalId('channelId');
  if (scheduleId === undefined && asked === undefined)
    throw badRequest('"scheduleId" or "channelId" is missing');

  // A scheduleId takes precedence over a channelId. The fallback 0 only satisfies the types, since
  // one of the two is known to be present.
  const programme =
    scheduleId === undefined
      ? catalogue.onAir(asked ?? 0, now).live
      : catalogue.programme(scheduleId);
  if (!programme && scheduleId !== undefined) throw notFound(`programme ${scheduleId}`);
  const channel = catalogue.channel(programme?.channelId ?? asked ?? 0);
  if (!channel) throw notFound(`channel ${asked}`);
  // Reached only when a channel was asked for without a scheduleId, as an unknown scheduleId has
  // been refused above.
  if (!programme) return describeQuietChannel(channel, form.baseUrl);

  // Compared by programId, not scheduleId, so recordings of other showings with the same programId
  // are listed too, grouped in the order of RECORDING_PLATFORMS.
  const recordings = viewer.recordings.filter(({ programId }) => programId === programme.programId);
  return {
    schedule: toScheduleRecord(programme, channel, form),
    channelname: channel.name,
    ...toRights(programme, channel, form),
    recordings: RECORDING_PLATFORMS.flatMap((platform) =>
      recordings
        .filter((recording) => recording.platform === platform)
        .flatMap((recording) => toRecordingRecord(recording, catalogue, now, form) ?? []),
    ),
  };
}

/** Nothing is on air: an answer without `schedule`, not a refusal. */
function describeQuietChannel(channel: Channel, baseUrl: string): object {
  return {
    channelname: channel.name,
    channelLogoUrl: baseUrl + channel.logo,
    recordingEnabledUntil: { go: null, iptv: null },
    hasArchive: channel.hasArchive,
    seekingForbidden: channel.seekingForbidden,
    thumbnailsEnabled: channel.thumbnails,
    recordings: [],
  };
}
