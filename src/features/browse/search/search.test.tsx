/*
 * Checks the grouping of results and the search hook, the latter on a fake clock. The hook runs
 * against a spied request whose promises stay open until a test settles them by number, so answers
 * can come late or out of order. Tests type, move the clock by the 150 ms pause, settle an answer
 * and then read the hook's result.
 */
import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { SearchResult } from '@/data/connector/fetchers/searchFetch';
import { ConnectorError } from '@/models/failures/connectorError';
import { ProgramModel, RecordingModel } from '@/models/items';
import { makeDetail, makeProgram, makeRecording } from '@/models/testing/records';
import { RecordingsContext } from '@/state/contexts';
import { createRecordingsStore } from '@/state/contexts/recordings';
import { appManager } from '@/state/manager';
import { createAppStore } from '@/state/store';
import { groupSearchToSeries } from './groupSearchToSeries';
import { useSearch } from './useSearch';

// Programmes 1, 3 and 6 share series 9 and become one item with id 1 at the front. Programme 5 is
// alone in series 8 and stays a plain one, as do 2 and 4, which have no series.
test('episodes of one series are one item in the place of the first', () => {
  const program = (id: number, seriesId?: number) =>
    new ProgramModel(makeDetail({ id, seriesId, episodeId: id, episodeTitle: 'Low Tide' }), 'cs');
  // The grouping reads a recording's series id from deep inside its schedule, so the whole chain
  // has to be built here.
  const recording = (id: number, seriesId: number) => {
    const programValue = { seriesId };
    const program = makeProgram({ programValue });
    const schedule = { scheduleId: id, startTime: '', program };
    return new RecordingModel(makeRecording({ id, programId: id, schedule }), {}, 'cs');
  };
  const { programs, recordings } = groupSearchToSeries({
    programs: [program(1, 9), program(2), program(3, 9), program(4), program(5, 8), program(6, 9)],
    recordings: [recording(1, 9), recording(2, 8), recording(3, 9)],
  });

  expect(programs.map((item) => [item.modelType, item.getId()])).toEqual([
    ['tvSeries', 1],
    ['tv', 2],
    ['tv', 4],
    ['tv', 5],
  ]);
  expect(programs[0]).toMatchObject({
    locale: 'cs',
    episodes: { length: 3 },
    data: { id: 1, episodeId: undefined, episodeTitle: undefined },
  });
  // Recordings 1 and 3 fold into a series; 2 is the sole one of series 8.
  expect(recordings.map((item) => item.modelType)).toEqual(['recordingSeries', 'recording']);
  expect(recordings[0]).toMatchObject({ data: { id: 1 }, episodes: { length: 2 } });
});

describe('searching', () => {
  const makeResult = (id: number): SearchResult => ({
    programs: [new ProgramModel(makeDetail({ id }))],
    movies: [],
    recordings: [],
  });

  function open(text: string, scope: 'ALL' | 'CAST' = 'ALL') {
    // Filled in the order of asking: `answers[1]` settles the second request, whether or not the
    // first has been answered.
    const answers: { resolve(result: SearchResult): void; reject(error: unknown): void }[] = [];
    const ask = jest
      .spyOn(appManager.api, 'fetchSearch')
      .mockImplementation(
        () => new Promise((resolve, reject) => answers.push({ resolve, reject })),
      );
    const log = jest
      .spyOn(appManager.connector.events.blogs, 'logEvent')
      .mockReturnValue(undefined);
    // A recordings store made for the test lets it change the list as a recording or a deletion
    // would.
    const recordings = createRecordingsStore(createAppStore());
    const hook = renderHook(({ typed }: { typed: string }) => useSearch(typed, scope), {
      initialProps: { typed: text },
      wrapper: ({ children }: { children: ReactNode }) => (
        <RecordingsContext value={recordings}>{children}</RecordingsContext>
      ),
    });
    return {
      recordings,
      ask,
      answers,
      result: hook.result,
      type: async (typed: string) => hook.rerender({ typed }),
      // The async form lets promise callbacks run between timers, and `act` applies the state
      // updates they cause before the test goes on.
      wait: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
      getEvents: () => log.mock.calls.map(([{ subtype }]) => subtype),
    };
  }

  // Has to come before the hook is rendered, or its pause would run on the real clock.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  test('waits for three letters and a pause, and drops answers to an earlier text', async () => {
    // Two letters are too few: no timer starts, and the empty search equals the empty outcome, so
    // nothing counts as loading.
    const { ask, answers, result, type, wait, getEvents } = open('ha');
    await wait(1000);
    expect(result.current.isLoading).toBe(false);
    await type('har');
    // One millisecond short of the pause. The next text clears the timer, so "har" is not asked
    // for.
    await wait(149);
    await type('harb');
    // Loading begins with the typing, before any request goes out, because the text already
    // differs from the search that ended last.
    expect(result.current.isLoading).toBe(true);
    await wait(150);
    expect(ask.mock.calls).toEqual([[{ query: '"*harb*"', scope: 'ALL' }]]);

    // The second request leaves while the first is still open. The late answer to "harb" must then
    // change nothing, and the hook goes on loading.
    await type('harbour ');
    await wait(150);
    await act(async () => answers[0]?.resolve(makeResult(1)));
    expect(result.current).toMatchObject({ isLoading: true, results: undefined });
    await act(async () => answers[1]?.resolve(makeResult(2)));
    expect(result.current.results?.programs[0]?.getId()).toBe(2);
    // Two searches began but one success is logged: a dropped answer returns before its log entry.
    expect(getEvents()).toEqual(['searchInit', 'searchInit', 'searchOk']);

    // Falling below the minimum length clears the results at once, without waiting for the pause.
    await type('ha');
    expect(result.current).toMatchObject({ isLoading: false, results: undefined });
  });

  test('a failure is told, keeps what was found, and only the newest one counts', async () => {
    const { ask, answers, result, type, wait } = open('Ana "Doe"', 'CAST');
    await wait(150);
    // Quotes within the text are escaped, and a search by cast goes without the asterisks that the
    // other scope gets.
    expect(ask.mock.calls).toEqual([[{ query: '"Ana \\"Doe\\""', scope: 'CAST' }]]);
    await act(async () => answers[0]?.resolve(makeResult(1)));

    const failure = new ConnectorError({ localizedMessage: 'The search rests.' });
    // Two searches overlap from here: "Bo Rays" replaces "Bo Ray" before that one is answered, so
    // the failure of `answers[1]` must not show.
    await type('Bo Ray');
    await wait(150);
    await type('Bo Rays');
    await wait(150);
    await act(async () => answers[1]?.reject(failure));
    expect(result.current).toMatchObject({ isLoading: true, failure: undefined });
    await act(async () => answers[2]?.reject(failure));
    expect(result.current).toMatchObject({ isLoading: false, failure: 'The search rests.' });
    // Still the item found for the first text, since a failure carries the earlier results over.
    expect(result.current.results?.programs[0]?.getId()).toBe(1);

    // A retry counts up the attempt, which makes the same text a new search. It therefore waits
    // for the pause like typed text.
    await act(async () => result.current.retry());
    await wait(150);
    await act(async () => answers[3]?.resolve(makeResult(4)));
    expect(result.current).toMatchObject({ isLoading: false, failure: undefined });
    expect(result.current.results?.programs[0]?.getId()).toBe(4);
  });

  test('asks again once the viewer has recorded or deleted something', async () => {
    const { ask, answers, recordings, result, wait } = open('harbour');
    await wait(150);
    await act(async () => answers[0]?.resolve(makeResult(1)));
    // The list arriving for the first time is a load, not a change by the viewer, so the search
    // must not run twice.
    await act(async () => recordings.setState({ isLoaded: true, recordingIds: [1, 2] }));
    await wait(150);
    expect(ask).toHaveBeenCalledTimes(1);

    // With a list already known, a different one starts the search anew. The old results stay
    // until the new answer is there.
    await act(async () => recordings.setState({ recordingIds: [2] }));
    await wait(150);
    expect(result.current.results?.programs[0]?.getId()).toBe(1);
    await act(async () => answers[1]?.resolve(makeResult(2)));
    expect(result.current.results?.programs[0]?.getId()).toBe(2);
  });
});
