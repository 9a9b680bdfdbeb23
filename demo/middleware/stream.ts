/*
 * Turns a request to play something into the address of a stream. `openStream` picks an opener by
 * service; the opener finds the title, runs the checks that apply to it and returns a `Stream`, or
 * throws a refusal. Only then are the saved progress and the mark added. Since the first failing
 * check decides which refusal the client sees, the order of checks within an opener is part of its
 * behaviour.
 */
import type { Channel, Film, Programme } from '../data/types.ts';
import { TRAILER_SECONDS } from '../media/index.ts';
import { badRequest, notFound, Refused } from '../server/answer.ts';
import { makeStreamMark } from '../server/streamMark.ts';
import { register } from '../state/devices.ts';
import { findProgress, type Played } from '../state/progress.ts';
import { type Call, type Endpoints, requireUser } from './call.ts';
import { toUsedDevice } from './session/signIn.ts';

export const STREAM_ENDPOINTS: Endpoints = { 'GET /v2/television/stream-url': openStream };

interface Stream {
  /** Kind and id as they stand in the address. */
  path: string;
  /**
   * Programmes give their length in seconds, from times in milliseconds: 5,400,000 ms become 5400.
   */
  timeshift: number;
  seekingForbidden: boolean;
  /**
   * Key under which progress is looked up. Live channels and trailers leave it out, and their
   * `continueWatchingInfo` is then null.
   */
  played?: Played;
  /**
   * Set for recordings only; it goes into the mark of the stream.
   */
  scheduleId?: number;
}

function openStream(call: Call): object {
  const { query } = call.request;
  const service = query.requiredChoice('service', ['LIVE', 'ARCHIVE', 'DVR', 'VOD']);
  const id = query.id('id');
  // The player itself goes to the asked moment; the address is the same for all.
  if (Number.isNaN(Number(query.text('startTime') ?? 0)))
    throw badRequest('"startTime" must be a number');
  // `requiredChoice` lists the same four names as the keys of `OPENERS`, so a new service has to
  // be added in both places. The table stands further down, which works because it is read only
  // when a request comes in.
  const stream = OPENERS[service](call, id);
  const progress = stream.played && findProgress(call.viewer, stream.played);
  const mark = makeStreamMark(call.now, stream.scheduleId);
  return {
    url: `${call.form.baseUrl}/streams/${stream.path}/${mark}/master.m3u8`,
    timeshift: stream.timeshift,
    continueWatchingInfo: progress ? { stopTimeInMillis: progress.stopTimeInMillis } : null,
    seekingForbidden: stream.seekingForbidden,
  };
}

const OPENERS = { LIVE: openChannel, ARCHIVE: openProgramme, DVR: openRecording, VOD: openFilm };

function openChannel(call: Call, id: number): Stream {
  const channel = call.backend.catalogue.channel(id);
  if (!channel) throw notFound(`channel ${id}`);
  // Other channels are open to guests as far as sign-in goes: `checkDevice` lets them through, and
  // the package check still follows.
  if (channel.membersOnly) requireUser(call);
  checkDevice(call);
  checkPackage(call, channel.packageId);
  return {
    path: `live/${id}`,
    timeshift: channel.liveWindow,
    seekingForbidden: channel.seekingForbidden,
  };
}

function openProgramme(call: Call, id: number): Stream {
  requireUser(call);
  checkDevice(call);
  const { programme, channel } = findBroadcast(call, id);
  checkPackage(call, channel.packageId);
  if (channel.archiveIsDummy)
    throw new Refused('DUMMY_SCHEDULE', `Programme ${id} stands for on-demand titles`);
  // The window is counted from the start of the programme, not its end. With an `archiveMs` of
  // 86,400,000, a programme that began at 20:00 can be opened until just before 20:00 the next
  // day, and from its first moment, even while it is still running.
  const closes = programme.start + channel.archiveMs;
  if (!channel.hasArchive || programme.start > call.now || closes <= call.now) {
    throw new Refused('NOT_AVAILABLE', `Programme ${id} is not in the archive`);
  }
  return {
    path: `archive/${id}`,
    timeshift: (programme.end - programme.start) / 1000,
    seekingForbidden: channel.seekingForbidden,
    played: { scheduleId: id },
  };
}

function openRecording(call: Call, id: number): Stream {
  requireUser(call);
  checkDevice(call);
  // Searched among the viewer's own recordings, so the id of somebody else's is answered as not
  // found.
  const recording = call.viewer.recordings.find((one) => one.id === id);
  if (!recording) throw notFound(`recording ${id}`);
  const { scheduleId } = recording;
  // The archive window and the package play no part for a recording; its programme must only have
  // begun. Progress is kept under the schedule id, as in `openProgramme`, so archive and recording
  // of one broadcast share it.
  const { programme } = findBroadcast(call, scheduleId);
  if (programme.start > call.now)
    throw new Refused('NOT_AVAILABLE', `Recording ${id} has not begun`);
  return {
    path: `recording/${id}`,
    timeshift: (programme.end - programme.start) / 1000,
    seekingForbidden: false,
    played: { scheduleId },
    scheduleId,
  };
}

function openFilm(call: Call, id: number): Stream {
  const film = call.backend.catalogue.film(id);
  if (!film) throw notFound(`film ${id}`);
  // Ahead of all other checks, so a trailer plays without a sign-in and even for a film that
  // carries a `refusal`.
  if (call.request.query.flag('trailer')) return openTrailer(film);
  if (film.refusal) throw new Refused(film.refusal, `Film ${id} always refuses to play`);
  requireUser(call);
  checkDevice(call);
  // A film without a package passes undefined, which `checkPackage` takes as nothing to demand.
  checkPackage(call, film.package?.id);
  return {
    path: `film/${id}`,
    timeshift: film.duration,
    seekingForbidden: false,
    played: { filmId: id },
  };
}

/** Free for everybody: it is there to sell the film. */
function openTrailer({ id, trailer }: Film): Stream {
  if (!trailer) throw notFound(`trailer of film ${id}`);
  return { path: `trailer/${id}`, timeshift: TRAILER_SECONDS, seekingForbidden: false };
}

function findBroadcast(
  { backend }: Call,
  scheduleId: number,
): { programme: Programme; channel: Channel } {
  const programme = backend.catalogue.programme(scheduleId);
  const channel = programme && backend.catalogue.channel(programme.channelId);
  if (!programme || !channel) throw notFound(`programme ${scheduleId}`);
  return { programme, channel };
}

/** A device that has lost its place takes a free one by playing. */
function checkDevice({ viewer, session }: Call): void {
  // `register` does more than ask: it takes a place for the device where it can, and a false
  // result means there was none. Guests are passed before it, so they never take one.
  if (viewer.isGuest || register(viewer, toUsedDevice(session))) return;
  const code = viewer.seed.benefit ? 'BENEFIT_DEVICE_MAX_LIMIT' : 'DEVICE_MAX_LIMIT';
  throw new Refused(code, 'The account has no free place for this device');
}

function checkPackage({ viewer }: Call, packageId: number | undefined): void {
  if (packageId === undefined || viewer.seed.packages.includes(packageId)) return;
  const code = viewer.seed.benefit ? 'BENEFIT_NO_PACKAGE' : 'NO_PACKAGE';
  throw new Refused(code, `Package ${packageId} is needed`);
}
