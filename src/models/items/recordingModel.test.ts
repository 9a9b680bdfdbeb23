/*
 * Checks the path from raw recording records to models: joining the records of one programme
 * across platforms, then the answers of a single recording and of a series. The expectations lean
 * on the defaults of the shared record builders, such as series id 9 and episode 5. Status and
 * remaining time get explicit instants, so the clock has no part in the results.
 */
import type { RecordingRecord } from '../records/catalogue';
import { END, makeProgram, makeRecording, START } from '../testing/records';
import { groupRecordingsByPlatform } from './groupRecordingsByPlatform';
import { RecordingModel } from './recordingModel';
import { RecordingSeriesModel } from './recordingSeriesModel';

describe('joining the records of both platforms', () => {
  it("keeps the order of first appearance and shows the apps' record", () => {
    const iptv = makeRecording({ id: 1, programId: 7, platform: 'iptv' });
    const single = makeRecording({ id: 2, programId: 9 });
    const go = makeRecording({ id: 3, programId: 7 });
    // Records 3 and 1 share programme 7, so they form one entry at the place of the first,
    // although the value shown is the later `go` record.
    expect(groupRecordingsByPlatform([iptv, single, go])).toEqual([
      { value: go, ids: { go: 3, iptv: 1 } },
      { value: single, ids: { go: 2 } },
    ]);
  });

  it('gives an empty entry for a platform that it does not know', () => {
    const record = { ...makeRecording(), platform: 'tape' } as unknown as RecordingRecord;
    const [entry] = groupRecordingsByPlatform([record]);
    // The entry stays in the list without a value, and `toRecordingModels` hands such entries on,
    // so the model has to cope with them.
    expect(entry).toEqual({ value: undefined, ids: {} });
    expect(new RecordingModel(entry?.value, entry?.ids).getTitle()).toBe('');
  });
});

describe('recording', () => {
  it('tells its status by its times and its plan by its record', () => {
    const recording = new RecordingModel(makeRecording({ status: 'planned' }));
    // Both ends belong to the recording; only an instant outside them changes the status.
    const times = [START - 1, START, END, END + 1];
    expect(times.map((now) => recording.getRecordingStatus(now))).toEqual([
      'scheduled',
      'recorded',
      'recorded',
      'archived',
    ]);
    expect(recording.isPlanned()).toBe(true);
    // One millisecond before the end rounds down to 0, not to undefined, as the recording still
    // runs.
    expect(recording.getMetaData().getRemainingTime(END - 1)).toBe(0);
  });

  it('has a series only when it was made as part of one', () => {
    expect(new RecordingModel(makeRecording()).getSeriesId()).toBe(9);
    expect(new RecordingModel(makeRecording({ type: 'SIMPLE' })).getSeriesId()).toBeUndefined();
  });

  it('is titled by its episode', () => {
    // With an empty episode title, the title falls back to the translated word and the episode
    // number.
    const schedule = { scheduleId: 700, startTime: '', program: makeProgram({ episodeTitle: '' }) };
    expect(new RecordingModel(makeRecording()).getTitle()).toBe('5. Low Tide');
    const untitled = new RecordingModel(makeRecording({ schedule }));
    expect(untitled.getTitle(undefined, { Episode: 'Part' })).toBe('Part 5');
  });

  it.each([
    ['an empty record', undefined],
    ['no schedule', makeRecording({ schedule: undefined })],
    [
      'a schedule without its programme',
      makeRecording({ schedule: { scheduleId: 1 } as RecordingRecord['schedule'] }),
    ],
  ])('answers with %s', (_name, record) => {
    const recording = new RecordingModel(record);
    expect(recording.getTitle()).toBe('');
    expect(recording.getImageUrl()).toBeUndefined();
    // Falsy rather than false: without a schedule the model answers false itself, but without the
    // programme the answer comes from the missing rating or flag.
    expect(recording.isBlocked(12)).toBeFalsy();
    expect(recording.isAdult()).toBeFalsy();
    expect(recording.getSeriesId()).toBeUndefined();
    expect(recording.getMetaData().getPeople()).toEqual([]);
    expect(recording.getMetaData().getAirDateString()).toBeUndefined();
  });
});

test('a series is planned or recorded when one of its recordings is', () => {
  // Different programme ids keep the two records from being joined into one episode.
  const series = new RecordingSeriesModel([
    makeRecording({ programId: 1, title: 'First' }),
    makeRecording({ programId: 2, status: 'planned' }),
  ]);
  expect(series.isPlanned()).toBe(true);
  expect(series.isSomeRecorded()).toBe(true);
  expect(series.getTitle()).toBe('First');
  expect(series.metadata.metaData.detail.title).toBe('First');
  const empty = new RecordingSeriesModel();
  expect(empty.isPlanned()).toBe(false);
  expect(empty.getId()).toBe('');
  expect(empty.isBlocked(18)).toBe(false);
  expect(empty.isAdult()).toBe(false);
});
