import { groupRecordingsByPlatform } from '@/models/items/groupRecordingsByPlatform';
import type { RecordingPlatform, RecordingRecord } from '@/models/records/catalogue';
import { groupSeries } from './recordingModels';

function recording(
  id: number,
  programId: number,
  platform: RecordingPlatform,
  seriesId?: number,
  series = true,
): RecordingRecord {
  const program = {
    programId,
    title: `Programme ${programId}`,
    programFlag: { series },
    programValue: { seriesId },
    programRole: { actors: [], directors: [] },
  };
  return {
    id,
    programId,
    platform,
    type: 'SIMPLE',
    status: 'done',
    title: program.title,
    channelId: 1,
    channelName: 'One',
    startTime: 0,
    endTime: 1,
    schedule: { scheduleId: programId, startTime: '2024-03-05T20:00:00.000Z', program },
  };
}

test('a series stands where its first episode stood, everything else keeps its place', () => {
  const merged = groupRecordingsByPlatform([
    recording(1, 10, 'iptv'),
    recording(2, 20, 'go', 7),
    recording(3, 30, 'go', 7, false),
    recording(4, 40, 'iptv', 7),
    recording(5, 10, 'go'),
    recording(6, 50, 'go', 8),
  ]);
  const models = groupSeries(merged, 'sk');
  expect(
    models.map((model) =>
      model.modelType === 'recordingSeries'
        ? model.getEpisodes().map((episode) => episode.getProgramId())
        : [model.getProgramId(), model.ids],
    ),
  ).toEqual([[10, { go: 5, iptv: 1 }], [20, 40], [30, { go: 3 }], [50]]);
});
