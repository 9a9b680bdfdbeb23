import '@/platform/testing';
import { ProgramModel } from '../../items/programModel';
import { RecordingModel } from '../../items/recordingModel';
import { END, makeDetail, makeRecording, START } from '../../testing/records';
import { getFirstEpisode } from './firstEpisode';
import {
  getPlatformsStorageString,
  getRecordingIdsString,
  getRecordingIdsStringByStorage,
  getRecordingStatus,
  getStandardLanguageCode,
  getTranslatedPackageName,
  itemCanBePlayed,
} from './recordings';

beforeEach(() => {
  jest.useFakeTimers({ now: START });
});
afterEach(() => {
  jest.useRealTimers();
});

describe('an item can be played', () => {
  const recordedOn = (platform: 'go' | 'iptv', status: 'done' | 'planned') =>
    Object.assign(new RecordingModel(makeRecording()), {
      recordings: [new RecordingModel(makeRecording({ platform, status }))],
    });
  it.each([
    ['a programme on air', new ProgramModel(makeDetail()), true],
    ['a coming programme', new ProgramModel(makeDetail({ start: START + 1 })), false],
    ['a coming recording', new RecordingModel(makeRecording({ startTime: START + 1 })), false],
    ['a recording by itself', new RecordingModel(makeRecording()), true],
    ['a recording of the apps', recordedOn('go', 'done'), true],
    [
      'a finished one that is still to come by the clock of the device',
      Object.assign(recordedOn('go', 'done'), { getStartTime: () => START + 1 }),
      true,
    ],
    ['a finished one of the set-top box', recordedOn('iptv', 'done'), false],
    ['one that the set-top box still makes', recordedOn('iptv', 'planned'), true],
    ['a series recording', { modelType: 'recordingSeries' }, false],
    ['a film', { modelType: 'vod' }, true],
  ])('%s: %#', (_name, item, canBePlayed) => {
    expect(itemCanBePlayed(item)).toBe(canBePlayed);
  });
});

test('platforms and ids become the texts of recording requests', () => {
  const both = { go: 2, iptv: 1 };
  expect(getPlatformsStorageString({ go: true, iptv: true })).toBe('iptv,go');
  expect(getPlatformsStorageString({})).toBe('iptv,go');
  expect(getPlatformsStorageString({ go: true })).toBe('go');
  expect(getRecordingIdsString(both)).toBe('2,1');
  expect(getRecordingIdsString({ iptv: 1 })).toBe('1');
  expect(getRecordingIdsStringByStorage(both, {})).toBe('2,1');
  expect(getRecordingIdsStringByStorage(both, { iptv: true })).toBe('1');
  expect(getRecordingIdsStringByStorage({ go: 2 }, { iptv: true })).toBe('');
});

test('status, package and first episode', () => {
  const program = new ProgramModel(makeDetail({ end: END }), 'sk', undefined, [makeRecording()]);
  expect(getRecordingStatus(program)).toBe('done');
  expect(getRecordingStatus(new ProgramModel(makeDetail()))).toBe('notRecorded');

  const pckg = { packageTransDtoList: [{ locale: 'cs' as const, name: 'Filmy' }] };
  expect(getTranslatedPackageName({ data: { pckg } }, 'cz')).toBe('Filmy');
  expect(getTranslatedPackageName({ data: {} }, 'cz')).toBe('');
  expect(['ces', 'sk', 'constructor'].map(getStandardLanguageCode)).toEqual([
    'cs',
    'sk',
    'constructor',
  ]);

  const [second, first] = [{ data: { episodeNumber: 2 } }, { data: { episodeNumber: 1 } }];
  expect(getFirstEpisode([second, first])).toBe(first);
  expect(getFirstEpisode([second])).toBeUndefined();
});
