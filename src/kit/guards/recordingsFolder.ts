/*
 * Describes a group of recordings, which it holds by their ids and not as records. The list of ids
 * must be present, and the status is drawn from the same set as that of a single recording.
 */
import * as t from 'io-ts';
import { RECORDING_STATUS_GUARD } from './enumGuards';
import { createGuard, makeCreate, makeTest, nullable } from './guardKit';

export const RecordingsFolderGuard = createGuard('RecordingsFolder', {
  recordingIds: t.array(t.string),
  still: nullable(t.string),
  title: t.string,
  id: t.string,
  status: RECORDING_STATUS_GUARD,
  totalDuration: nullable(t.number),
  profileId: nullable(t.string),
  channelLogo: nullable(t.string),
});

export const createRecordingsFolder = makeCreate(RecordingsFolderGuard, 'RecordingsFolder');
export const isRecordingFolder = makeTest(RecordingsFolderGuard);
