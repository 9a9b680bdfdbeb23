/*
 * Describes the recording of one broadcast. Its series and profile may be null or absent; the
 * other members are required, and a status outside the known ones, such as 'planned', is refused.
 */
import * as t from 'io-ts';
import { RECORDING_STATUS_GUARD } from './enumGuards';
import { createGuard, makeCreate, makeTest, nullable } from './guardKit';

export const RecordingGuard = createGuard('Recording', {
  status: RECORDING_STATUS_GUARD,
  id: t.string,
  startTime: t.number,
  endTime: t.number,
  assetId: t.string,
  channelId: t.string,
  seriesId: nullable(t.string),
  expirationTime: t.number,
  profileId: nullable(t.string),
});

export const createRecording = makeCreate(RecordingGuard, 'Recording');
export const isRecording = makeTest(RecordingGuard);
