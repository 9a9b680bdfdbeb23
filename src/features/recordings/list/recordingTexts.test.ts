/*
 * Checks the two texts of a recording row against real models built from test records. No
 * translations are loaded, so translated texts appear as their keys. The title test covers the
 * parental lock, and the subtitle test covers both shapes: time and channel for a recording, genre
 * and rating for a series.
 */
import '@/platform/testing';
import { APP_CONSTANTS } from '@/base/constants';
import { RecordingModel, RecordingSeriesModel } from '@/models/items';
import { makeProgram, makeRecording } from '@/models/testing/records';
import { getRowTitle, getSubtitle } from './recordingTexts';

/**
 * Months count from 0, so 2 is March. The date is built in local time so that 9:05 reads as 09:05
 * in whatever zone the test runs.
 */
const local = (hours: number, minutes: number) => new Date(2018, 2, 5, hours, minutes).getTime();

const makeSeries = (changes: Parameters<typeof makeProgram>[0]) =>
  new RecordingSeriesModel([
    makeRecording({ schedule: { scheduleId: 1, startTime: '', program: makeProgram(changes) } }),
  ]);

test('neither a row nor a message names an adult recording before the PIN was entered', () => {
  // The ao flag is what makes the lock apply to this programme.
  const program = makeProgram({ programValue: { ao: true } as never });
  const schedule = { scheduleId: 1, startTime: '', program };
  const recording = new RecordingModel(makeRecording({ schedule }));
  const lock = { ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS };
  expect(getRowTitle(recording, lock, 'TITLE')).toBe('RECORDINGS.LOCKED');
  expect(getRowTitle(recording, { ...lock, unlocked: true }, 'TITLE')).toBe('Harbour');
  // Such a record tells nothing of its programme but the title.
  const bare = new RecordingModel(makeRecording({ schedule: undefined }));
  // The lock is still closed here, yet the title is expected, as there is no programme to judge
  // by.
  expect(getRowTitle(bare, lock, 'TITLE')).toBe('Harbour');
});

test('a recording tells when and where, a series what it is', () => {
  const recording = makeRecording({
    startTime: local(9, 5),
    endTime: local(10, 0),
    channelName: 'Sport 2',
  });
  // Without texts, the name of a day is its key.
  expect(getSubtitle(new RecordingModel(recording))).toBe('DA, 05.03. | 09:05 - 10:00 | Sport 2');
  expect(getSubtitle(makeSeries({}))).toBe('Drama | 12+');
  // With an empty programValue the rating is gone, and no separator may be left behind.
  expect(getSubtitle(makeSeries({ programValue: {} as never }))).toBe('Drama');
  expect(getSubtitle(new RecordingSeriesModel())).toBe('');
});
