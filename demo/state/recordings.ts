/*
 * Adds and deletes a viewer's recordings and keeps the storage count in step. Adding checks the
 * wish, collects the programmes, skips those already held and tests the storage before it changes
 * the viewer, so a refusal leaves the viewer as it was. Both ways of deleting end in remove(),
 * which gives the minutes back, notes the deleted ids and drops the matching progress. Used
 * storage is the seed's figure plus storageChange.
 */
import { MINUTE } from '../data/durations.ts';
import type {
  Catalogue,
  Channel,
  Programme,
  RecordingPlatform,
  RecordingSeed,
} from '../data/types.ts';
import { notFound, Refused } from '../server/answer.ts';
import type { Viewer } from './viewer.ts';

export type RecordingStatus = 'planned' | 'done' | 'archived';
export type RecordingType = RecordingSeed['type'];

export const RECORDING_PLATFORMS: readonly RecordingPlatform[] = ['go', 'iptv'];

/** New recordings are numbered above those of the seed. */
const FIRST_NEW_ID = 900_001;

export function statusOf(
  recording: RecordingSeed,
  catalogue: Catalogue,
  now: number,
): RecordingStatus {
  if (recording.archived) return 'archived';
  const programme = catalogue.programme(recording.scheduleId);
  // A programme that ends exactly now is done, and so is a recording whose programme the catalogue
  // does not find.
  return programme && programme.end > now ? 'planned' : 'done';
}

export function hasPlatform(viewer: Viewer, platform: RecordingPlatform): boolean {
  return viewer.seed.storage[platform] !== undefined;
}

/** Minutes. */
export function storageOf(
  viewer: Viewer,
  platform: RecordingPlatform,
): { used: number; total: number } | undefined {
  // The change is kept apart from the seed and may be negative: 100 used in the seed and a change
  // of -120 read as 0, not -20.
  const seed = viewer.seed.storage[platform];
  return (
    seed && { used: Math.max(0, seed.used + viewer.storageChange[platform]), total: seed.total }
  );
}

/** The last moment to record it, null where it cannot be recorded. */
export function recordableUntil(
  programme: Programme,
  channel: Channel,
  platform: RecordingPlatform,
): number | null {
  if (!channel.recordable[platform]) return null;
  // The later of the two counts: a programme from 20:00 to 21:00 with an archive of 24 hours can
  // be recorded until 20:00 the next day, with an archive of 0 until 21:00.
  return Math.max(programme.end, programme.start + channel.archiveMs);
}

interface Wish {
  viewer: Viewer;
  programme: Programme;
  channel: Channel;
  type: RecordingType;
  platform: RecordingPlatform;
}

/** Records one programme, or with SERIES also all coming episodes on the channel. Refuses what is not possible. */
export function addRecording(wish: Wish, catalogue: Catalogue, now: number): void {
  const { viewer, programme, channel, type, platform } = wish;
  checkRecordable(wish, now);
  const programmes = [programme];
  if (type === 'SERIES') programmes.push(...findComingEpisodes(programme, catalogue, now));

  const added: RecordingSeed[] = [];
  // Keyed by programId, so another showing of a held programme is skipped. The loop adds to the
  // map as it goes, so two showings of one coming episode give one recording. The other platform
  // may hold its own copy.
  const held = new Map(
    viewer.recordings.filter((one) => one.platform === platform).map((one) => [one.programId, one]),
  );
  // Without recordings the maximum is 900,000 and the first id 900,001; with 900,005 as the
  // highest id, the next is 900,006.
  let nextId = Math.max(FIRST_NEW_ID - 1, ...viewer.recordings.map(({ id }) => id)) + 1;
  for (const { programId, scheduleId } of programmes) {
    if (held.has(programId)) continue;
    const recording: RecordingSeed = { id: nextId, platform, type, scheduleId, programId };
    held.set(programId, recording);
    added.push(recording);
    nextId += 1;
  }

  const minutes = countMinutes(added, catalogue);
  const storage = storageOf(viewer, platform);
  // Filling the storage exactly is allowed: with 90 of 100 minutes used, 10 more fit and 11 are
  // refused. A series is refused as a whole, not cut to what fits.
  if (storage && storage.used + minutes > storage.total) {
    throw new Refused('STORAGE_FULL', `The storage of ${platform} is full on ${channel.name}`);
  }
  viewer.storageChange[platform] += minutes;
  // If the chosen programme was already held as a single recording, it now becomes part of the
  // series. Other episodes held before keep their type.
  viewer.recordings = [...added, ...viewer.recordings].map((recording) =>
    type === 'SERIES' &&
    recording.platform === platform &&
    recording.programId === programme.programId
      ? { ...recording, type }
      : recording,
  );
  viewer.recordingsChanged = true;
}

/**
 * The order of the checks decides which refusal the client gets when several apply.
 */
function checkRecordable({ viewer, programme, channel, type, platform }: Wish, now: number): void {
  if (viewer.seed.benefit)
    throw new Refused('RECORDING_NOT_IN_PACKAGE', 'The package has no recording');
  if (!hasPlatform(viewer, platform))
    throw new Refused('RECORDING_NOT_POSSIBLE', `The account has no ${platform}`);
  const until = recordableUntil(programme, channel, platform);
  if (until === null || until <= now) {
    throw new Refused(
      'RECORDING_NOT_POSSIBLE',
      `Programme ${programme.scheduleId} cannot be recorded on ${platform}`,
    );
  }
  if (platform === 'iptv' && channel.iptvRecordingRefusal) {
    throw new Refused('RECORDING_NOT_POSSIBLE', `${channel.name} forbids recording on iptv`, {
      words: channel.iptvRecordingRefusal,
    });
  }
  // Without this check, findComingEpisodes would compare undefined with undefined and pick
  // programmes that belong to no series.
  if (type === 'SERIES' && programme.seriesId === undefined) {
    throw new Refused(
      'RECORDING_NOT_POSSIBLE',
      `Programme ${programme.scheduleId} belongs to no series`,
    );
  }
}

function findComingEpisodes(
  { channelId, seriesId }: Programme,
  catalogue: Catalogue,
  now: number,
): Programme[] {
  // The window ends at the start of day last + 1, so the guide's last day is covered whole. The
  // filter on start leaves out an episode already running.
  const { last } = catalogue.guideDays(now);
  return catalogue
    .programmesBetween(channelId, now, catalogue.startOfDay(last + 1), now)
    .filter((programme) => programme.seriesId === seriesId && programme.start > now);
}

function countMinutes(recordings: readonly RecordingSeed[], catalogue: Catalogue): number {
  const lengths = recordings.map(({ scheduleId }) => {
    const programme = catalogue.programme(scheduleId);
    return programme ? (programme.end - programme.start) / MINUTE : 0;
  });
  // Rounded once, on the sum: two programmes of 10.5 minutes count as 21, not 22. One that the
  // catalogue does not find counts as 0.
  return Math.round(lengths.reduce((sum, length) => sum + length, 0));
}

export function deleteRecordings(
  viewer: Viewer,
  ids: readonly number[],
  platforms: readonly RecordingPlatform[],
  catalogue: Catalogue,
): void {
  // The ids are checked before the removal, so one unknown id leaves the others in place. An id
  // deleted earlier passes, so a repeated request succeeds.
  for (const id of ids) {
    const known =
      viewer.recordings.some((recording) => recording.id === id) ||
      viewer.deleted.has(`recording ${id}`);
    if (!known) throw notFound(`recording ${id}`);
  }
  remove(viewer, catalogue, ({ id, platform }) => ids.includes(id) && platforms.includes(platform));
}

/** The whole series, or only what is still planned of it. */
export function deleteSeries(
  viewer: Viewer,
  seriesId: number,
  platforms: readonly RecordingPlatform[],
  catalogue: Catalogue,
  plannedBefore?: number,
): void {
  const mark = `series ${seriesId}`;
  const ofSeries = viewer.recordings.filter(
    ({ scheduleId }) => catalogue.programme(scheduleId)?.seriesId === seriesId,
  );
  // A series with no recordings left is accepted if it was deleted before, as with single
  // recordings.
  if (ofSeries.length === 0 && !viewer.deleted.has(mark)) throw notFound(`recorded ${mark}`);
  viewer.deleted.add(mark);
  // When plannedBefore is given, it serves statusOf as the current time: recordings whose
  // programme ends after it go, done and archived ones stay.
  const chosen = new Set(ofSeries);
  remove(
    viewer,
    catalogue,
    (recording) =>
      chosen.has(recording) &&
      platforms.includes(recording.platform) &&
      (plannedBefore === undefined || statusOf(recording, catalogue, plannedBefore) === 'planned'),
  );
}

function remove(
  viewer: Viewer,
  catalogue: Catalogue,
  isRemoved: (recording: RecordingSeed) => boolean,
): void {
  const removed = viewer.recordings.filter(isRemoved);
  if (removed.length === 0) return;
  for (const platform of RECORDING_PLATFORMS) {
    const onPlatform = removed.filter((recording) => recording.platform === platform);
    viewer.storageChange[platform] -= countMinutes(onPlatform, catalogue);
  }
  for (const { id } of removed) viewer.deleted.add(`recording ${id}`);
  const gone = new Set(removed.map(({ id }) => id));
  viewer.recordings = viewer.recordings.filter(({ id }) => !gone.has(id));
  viewer.recordingsChanged = true;
  // Progress of type PVR carries the id of its recording. The type must be compared too, since a
  // film may have the same number.
  const kept = viewer.progress.filter(({ type, id }) => type !== 'PVR' || !gone.has(id));
  if (kept.length < viewer.progress.length) {
    viewer.progress = kept;
    viewer.progressChanged = true;
  }
}
