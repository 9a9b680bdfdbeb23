import '@/platform/testing';
import { RecordingModel, RecordingSeriesModel } from '@/models/items';
import { makeProgram, makeRecording } from '@/models/testing/records';
import { getSubtitle } from './recordingTexts';

const local = (hours: number, minutes: number) => new Date(2018, 2, 5, hours, minutes).getTime();

const makeSeries = (changes: Parameters<typeof makeProgram>[0]) =>
  new RecordingSeriesModel([
    makeRecording({ schedule: { scheduleId: 1, startTime: '', program: makeProgram(changes) } }),
  ]);

test('a recording tells when and where, a series what it is', () => {
  const recording = makeRecording({
    startTime: local(9, 5),
    endTime: local(10, 0),
    channelName: 'Sport 2',
  });
  // Without texts, the name of a day is its key.
  expect(getSubtitle(new RecordingModel(recording))).toBe('DA, 05.03. | 09:05 - 10:00 | Sport 2');
  expect(getSubtitle(makeSeries({}))).toBe('Drama | 12+');
  expect(getSubtitle(makeSeries({ programValue: {} as never }))).toBe('Drama');
  expect(getSubtitle(new RecordingSeriesModel())).toBe('');
});
