/*
 * Renders the selection hook with a series of two episodes and a single recording, replays presses
 * and checks when the series counts as chosen whole. That takes a press with the series key,
 * permission to stop series, and both episodes still ticked.
 */
import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { RecordingModel, RecordingSeriesModel } from '@/models/items';
import { makeRecording } from '@/models/testing/records';
import { getSeriesKey } from '../list/recordingRows';
import { type Selection, useSelection } from './useSelection';

const getId = ({ ids }: RecordingModel) => String(ids.go);
const episodes = [1, 2].map((id) => new RecordingModel(makeRecording({ id }), { go: id }));
const series = RecordingSeriesModel.fromEpisodes(episodes, 'sk');
const single = new RecordingModel(makeRecording({ id: 3 }), { go: 3 });
const key = getSeriesKey(series);

type Press = Parameters<Selection['choose']>;

test.each<[string, boolean, Press[], boolean]>([
  ['what is planned: ticked as a series', true, [[['1', '2'], true, key]], true],
  [
    'what is planned: ticked one by one',
    true,
    [
      [['1'], true],
      [['2'], true],
    ],
    false,
  ],
  [
    'what is planned: one unticked again',
    true,
    [
      [['1', '2'], true, key],
      [['2'], false],
    ],
    false,
  ],
  ['what was recorded', false, [[['1', '2'], true, key]], false],
])('%s: stops %p', (_name, canStopSeries, presses, isStopped) => {
  const { result } = renderHook(() => useSelection([series, single], getId, canStopSeries));
  // One `act` per press: `choose` builds on the set of its own render, so `result.current` has to
  // be read afresh each time.
  for (const press of presses) act(() => result.current.choose(...press));
  expect(result.current.isWholeSeries(series)).toBe(isStopped);
  // The single recording is never pressed, so at most 2 of 3 are chosen and `toggleAll` selects
  // all instead of clearing.
  expect(result.current.isAllChosen).toBe(false);
  act(() => result.current.toggleAll());
  expect(result.current.count).toBe(3);
});
