/*
 * Builds a snapshot of a viewer's state for reading. The lists of maps, recordings, progress and
 * devices become new objects with chosen fields, while consents, profile and the other settings
 * are handed on as the viewer's own values.
 */
import type { Catalogue } from '../data/types.ts';
import { statusOf } from './recordings.ts';
import type { Viewer } from './viewer.ts';

/** What tests of a client read: all that a viewer can change. */
export function describeViewer(viewer: Viewer, catalogue: Catalogue, now: number): object {
  // A set-top box map is described by its own id alone; other maps also give their device as
  // deviceGoId.
  return {
    channelMaps: viewer.channelMaps.map(({ id, name, deviceId, category, order }) =>
      category === 'STB' ? { id, name, order } : { id, name, deviceGoId: deviceId, order },
    ),
    recordings: viewer.recordings.map((recording) => {
      // The status is worked out for the given time, so the same recording can read planned now
      // and done later.
      const { id, platform, programId, scheduleId, type } = recording;
      return {
        id,
        platform,
        programId,
        scheduleId,
        type,
        status: statusOf(recording, catalogue, now),
      };
    }),
    continueWatching: viewer.progress.map(
      ({ type, id, scheduleId, stopTimeInMillis, completedInPercentage }) => ({
        type,
        id,
        ...(scheduleId === undefined ? {} : { scheduleId }),
        stopTimeInMillis,
        completedInPercentage,
      }),
    ),
    parentalLocking: viewer.parentalLocking,
    consents: viewer.consents,
    devices: viewer.devices.map(({ id, name, category }) =>
      category ? { id, name, category } : { id, name },
    ),
    profile: viewer.profile,
    languageSettings: viewer.languageSettings,
    readNotices: viewer.readNotices,
  };
}
