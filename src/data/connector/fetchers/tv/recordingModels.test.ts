/*
 * Checks the order and the grouping that come out when merged recordings are passed through
 * `groupSeries`. The `recording` helper builds records that differ in platform, programme and
 * series, and the result is reduced to ids so that positions can be compared.
 */
import { groupRecordingsByPlatform } from '@/models/items';
import type { RecordingPlatform, RecordingRecord } from '@/models/records/catalogue';
import { groupSeries } from './recordingModels';

interface Recorded {
  id: number;
  programId: number;
  platform: RecordingPlatform;
  seriesId?: number;
  series?: boolean;
}

/**
 * `series` is true by default, so a record without `seriesId` has the flag but no id, and must
 * still stand alone.
 */
function recording({
  id,
  programId,
  platform,
  seriesId,
  series = true,
}: Recorded): RecordingRecord {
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
  // Recordings 1 and 5 share programme 10 and become one entry. Recording 4 joins series 7 at the
  // place of recording 2, ahead of 3, which has the series id but not the flag. Recordings 6 and 7
  // are one episode on two platforms.
  const merged = groupRecordingsByPlatform([
    recording({ id: 1, programId: 10, platform: 'iptv' }),
    recording({ id: 2, programId: 20, platform: 'go', seriesId: 7 }),
    recording({ id: 3, programId: 30, platform: 'go', seriesId: 7, series: false }),
    recording({ id: 4, programId: 40, platform: 'iptv', seriesId: 7 }),
    recording({ id: 5, programId: 10, platform: 'go' }),
    recording({ id: 6, programId: 50, platform: 'go', seriesId: 8 }),
    recording({ id: 7, programId: 50, platform: 'iptv', seriesId: 8 }),
  ]);
  const models = groupSeries(merged, 'sk');
  expect(
    models.map((model) =>
      model.modelType === 'recordingSeries'
        ? { episodes: model.getEpisodes().map(({ ids }) => ids) }
        : { programId: model.getProgramId(), ids: model.ids },
    ),
  ).toEqual([
    { programId: 10, ids: { go: 5, iptv: 1 } },
    { episodes: [{ go: 2 }, { iptv: 4 }] },
    { programId: 30, ids: { go: 3 } },
    { episodes: [{ go: 6, iptv: 7 }] },
  ]);
});
