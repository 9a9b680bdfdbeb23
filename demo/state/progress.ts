import type { Catalogue, ContinueWatchingSeed } from '../data/types.ts';
import { notFound } from '../server/answer.ts';
import type { Viewer } from './viewer.ts';

/** What was played: a film or episode, or a programme (also as a recording). */
export type Played = { filmId: number } | { scheduleId: number };

export interface Position {
  stopTimeInMillis: number;
  completedInPercentage: number;
}

const MAX_ENTRIES = 1_000;

export function saveProgress(
  viewer: Viewer,
  played: Played,
  position: Position,
  catalogue: Catalogue,
  now: number,
): void {
  const entry = describe(viewer, played, catalogue);
  const others = viewer.progress.filter((one) => !isOf(one, played));
  viewer.progress = [{ ...entry, ...position, created: now }, ...others].slice(0, MAX_ENTRIES);
  viewer.progressChanged = true;
}

/** Watched to the end: nothing to continue. */
export function removeProgress(viewer: Viewer, played: Played, catalogue: Catalogue): void {
  describe(viewer, played, catalogue);
  viewer.progress = viewer.progress.filter((one) => !isOf(one, played));
  viewer.progressChanged = true;
}

export function findProgress(viewer: Viewer, played: Played): ContinueWatchingSeed | undefined {
  return viewer.progress.find((one) => isOf(one, played));
}

/** A programme on air is still watched live, so it is kept out of the list until it has ended. */
export function listProgress(
  viewer: Viewer,
  catalogue: Catalogue,
  now: number,
): ContinueWatchingSeed[] {
  return viewer.progress.filter(({ type, id, scheduleId }) => {
    if (type === 'VOD') return true;
    const programme = catalogue.programme(scheduleId ?? id);
    return programme !== undefined && programme.end <= now;
  });
}

function isOf(entry: ContinueWatchingSeed, played: Played): boolean {
  if ('filmId' in played) return entry.type === 'VOD' && entry.id === played.filmId;
  return entry.type !== 'VOD' && (entry.scheduleId ?? entry.id) === played.scheduleId;
}

function describe(
  viewer: Viewer,
  played: Played,
  catalogue: Catalogue,
): Pick<ContinueWatchingSeed, 'type' | 'id' | 'scheduleId'> {
  if ('filmId' in played) {
    if (!catalogue.film(played.filmId)) throw notFound(`film ${played.filmId}`);
    return { type: 'VOD', id: played.filmId };
  }
  const { scheduleId } = played;
  const programme = catalogue.programme(scheduleId);
  if (!programme) throw notFound(`programme ${scheduleId}`);
  const copies = viewer.recordings.filter(({ programId }) => programId === programme.programId);
  // The copy for the apps is the one that was played here.
  const recording = copies.find(({ platform }) => platform === 'go') ?? copies[0];
  return recording
    ? { type: 'PVR', id: recording.id, scheduleId }
    : { type: 'ARCHIVE', id: scheduleId, scheduleId };
}
