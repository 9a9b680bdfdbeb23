import { HOUR, MINUTE } from '@/base/time/units';
import { ProgramModel, RecordingModel, VODModel } from '@/models/items';
import type { MovieRecord, ProgramDetail, RecordingRecord } from '@/models/records/catalogue';

// Items for tests; ids tell the kind.

export const makeProgramme = (detail: Partial<ProgramDetail> = {}, startsIn = -30 * MINUTE) => {
  const start = Date.now() + startsIn;
  return new ProgramModel({
    id: 100,
    programId: 1,
    name: 'News',
    channelId: 7,
    channelname: 'One',
    start,
    end: start + HOUR,
    ...detail,
  });
};

export const makeArchived = (detail: Partial<ProgramDetail> = {}) =>
  makeProgramme({ id: 90, ...detail }, -3 * HOUR);

export const makeFilm = (id = 1001) => new VODModel({ id, duration: 5400 } as MovieRecord);

export const makeRecording = (startTime = Date.now() - 3 * HOUR, scheduleId = 80) =>
  new RecordingModel({
    id: 5,
    startTime,
    endTime: startTime + HOUR,
    schedule: { scheduleId },
  } as RecordingRecord);
