/*
 * Checks the plain functions behind the recordings tabs without rendering anything: which items a
 * tab lists, how the used share is computed, and what a mass deletion sends, reports and leaves
 * behind. The deletion tests pass in mocked requests and set the fake network, so they can tell a
 * refusal by the back end, after which the work goes on, from a lost connection, which ends it.
 */
import { ConnectorError } from '@/models/failures/connectorError';
import { createNoNetworkError } from '@/models/failures/failureKinds';
import { RecordingModel, RecordingSeriesModel } from '@/models/items';
import type { RecordingRecord } from '@/models/records/catalogue';
import { makeRecording } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { type Deletable, deleteRecordings, findListed } from './deleteRecordings';
import { getTabItems, getUsedShare, type RecordingsType } from './tabItems';

/**
 * The recording's own id doubles as its programme id and its `go` id, so one number is enough to
 * recognise it in an expectation.
 */
const make = (id: number, changes: Partial<RecordingRecord> = {}) =>
  new RecordingModel(makeRecording({ id, programId: id, ...changes }), { go: id });

// The series mixes a planned, an archived and two finished episodes on different platforms, so
// each finished tab may keep just one of its four.
test('a tab lists the recordings that fit, and changes none of those it got', () => {
  const series = RecordingSeriesModel.fromEpisodes(
    [
      make(1, { status: 'planned' }),
      make(2),
      make(3, { platform: 'iptv' }),
      make(4, { status: 'archived' }),
    ],
    'sk',
  );
  const planned = [make(9, { status: 'planned' })];
  // A series becomes an inner array of episode ids and a single recording a bare number, so the
  // expectation also shows which items stayed grouped.
  const getIds = (type: RecordingsType) =>
    getTabItems(type, [series, make(5, { platform: 'iptv' }), make(6)], planned).map((item) =>
      item.modelType === 'recordingSeries'
        ? item.getEpisodes().map(({ data }) => data.id)
        : item.data.id,
    );
  expect(getIds('MY_RECORDINGS')).toEqual([[2], 6]);
  expect(getIds('IPTV_RECORDINGS')).toEqual([[3], 5]);
  expect(getIds('PLANNED_RECORDINGS')).toEqual([9]);
  // Filtering has to work on a copy: the same series object serves the other tabs, so it must
  // still hold all four episodes after three calls.
  expect(series.getEpisodes()).toHaveLength(4);
});

// Multiplying before dividing matters for the second row: 57 * 100 / 100 is exactly 57, while 57 /
// 100 * 100 gives 56.99999999999999, and the free share would then round up to 44 instead of 43.
// Use beyond the total is capped at 100, and a total of 0 counts as full only if something is
// used.
test.each([
  [{ recordingTimeToUsed: 423, recordingTimeTotal: 1000 }, 42.3],
  // Nothing is left of the division: the free share is rounded up.
  [{ recordingTimeToUsed: 57, recordingTimeTotal: 100 }, 57],
  [{ recordingTimeToUsed: 12, recordingTimeTotal: 10 }, 100],
  [{ recordingTimeToUsed: 5, recordingTimeTotal: 0 }, 100],
  [{ recordingTimeToUsed: 0, recordingTimeTotal: 0 }, undefined],
  [{}, undefined],
])('storage %j: %p %% is used', (storage, share) => {
  expect(getUsedShare(storage)).toBe(share);
});

describe('deleting many', () => {
  // With groups of 100 this makes two full requests and a last one of 50. Ids equal the index, so
  // slices of this array serve as expected leftovers.
  const single = Array.from(
    { length: 250 },
    (_, index): Deletable => ({ id: `${index}`, title: `${index}` }),
  );
  const refusal = new ConnectorError({ errorCode: 'NO' });
  const makeRequests = () => ({
    deleteRecording: jest.fn(async (_params: { recordingIds: string }) => ({}) as never),
    stopSeriesRecording: jest.fn(async (_params: object) => ({}) as never),
  });
  const onProgress = jest.fn();
  beforeEach(() => {
    onProgress.mockClear();
    // Set anew before each test, because one of them switches the network off.
    fakes.network.setConnection('wifi');
  });

  test('goes on after a group that is refused, which is left', async () => {
    const requests = makeRequests();
    requests.deleteRecording.mockRejectedValueOnce(refusal);
    const result = await deleteRecordings(requests, [], single, onProgress);
    expect(result).toEqual({ left: single.slice(0, 100), error: refusal });
    const groups = requests.deleteRecording.mock.calls.map(
      ([{ recordingIds }]) => recordingIds.split(',').length,
    );
    expect(groups).toEqual([100, 100, 50]);
    // Progress counts recordings that were dealt with, refused ones included, so it reaches 250
    // although 100 are left.
    expect(onProgress).toHaveBeenLastCalledWith(250);
  });

  test('ends where the network does', async () => {
    const requests = makeRequests();
    const error = createNoNetworkError();
    // The first group succeeds and the second loses the network. Everything from index 100 on is
    // left, including the third group, which is never sent.
    requests.deleteRecording.mockResolvedValueOnce({} as never).mockRejectedValueOnce(error);
    const result = await deleteRecordings(requests, [], single, onProgress);
    expect(result).toEqual({ left: single.slice(100), error });
    expect(requests.deleteRecording).toHaveBeenCalledTimes(2);

    // Known to be gone, it is not waited for.
    fakes.network.setConnection('none');
    // The check before the request throws now, so all 250 are left and the call count stays at 2.
    const next = await deleteRecordings(requests, [], single, onProgress);
    expect(next).toMatchObject({ left: single, error: { errorCode: error.errorCode } });
    expect(requests.deleteRecording).toHaveBeenCalledTimes(2);
  });

  test('a series that goes on keeps its episodes', async () => {
    const requests = makeRequests();
    const [a, b, c] = single as [Deletable, Deletable, Deletable];
    // Rejects one call only, the first, which belongs to series 7. Its episode is left and must
    // not reach the delete request, while the episode of series 8 goes out together with the
    // single recording as '1,2'.
    requests.stopSeriesRecording.mockRejectedValueOnce(refusal);
    const series = [
      { seriesId: 7, episodes: [a] },
      { seriesId: 8, episodes: [b] },
    ];
    const result = await deleteRecordings(requests, series, [c], onProgress);
    expect(result.left).toEqual([a]);
    expect(requests.deleteRecording).toHaveBeenCalledWith({ recordingIds: '1,2' });
  });

  test('what is no longer listed is not left, and half of a recording is', () => {
    // An id may join two platform ids. '1' is not listed any more and drops out, '2,12' shrinks to
    // its surviving half '12', and '3,13' is still there whole. '4' is listed but was never left,
    // so it does not appear.
    const left = ['1', '2,12', '3,13'].map((id) => ({ id, title: `Episode ${id}` }));
    expect(findListed(left, ['12', '3,13', '4'])).toEqual([
      { id: '12', title: 'Episode 2,12' },
      { id: '3,13', title: 'Episode 3,13' },
    ]);
  });
});
