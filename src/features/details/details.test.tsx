/*
 * Draws DetailsPanel inside a navigator with two pages, over a fake back end and a fake clock, and
 * checks what the viewer sees when answers arrive, fail or come late. Requests for a programme by
 * its schedule id wait in a shared list until a test settles them by position, while the question
 * of what is on air is answered from a queue of prepared results. The helpers draw an item, settle
 * a request or move the clock inside act, so the page has caught up before the next check. Before
 * each test the list is emptied and the store made anew, and the choice between a first and a
 * repeated draw depends on that.
 */
import '@/platform/testing';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DAY, HOUR, MINUTE, SECOND } from '@/base/time/units';
import {
  type ItemModel,
  ProgramModel,
  RecordingModel,
  RecordingSeriesModel,
  SeriesModel,
  VODModel,
} from '@/models/items';
import type { MovieRecord } from '@/models/records/catalogue';
import {
  END,
  makeDetail,
  makeMovie,
  makeProgram,
  makeRecording,
  makeSeries,
  START,
} from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { AppErrorHandlerContext } from '@/state/contexts/appErrorHandler';
import type { AppManager, UserData } from '@/state/manager';
import { type AppStore, createAppStore, StoreContext } from '@/state/store';
import { ConfirmationModalContext } from '@/ui';
import { DetailsPanel } from './DetailsPanel';

/**
 * One request that still waits for its answer; the test holds both ways to settle it.
 */
interface Asked {
  scheduleId: unknown;
  resolve: (program?: ProgramModel) => void;
  reject: (error: Error) => void;
}

/**
 * In the order of asking, so index 0 is the first request of a test. Tests also take its length as
 * the number of requests made so far.
 */
const asked: Asked[] = [];
/** What the back end says is on air. */
const findOnAir = jest.fn<Promise<ProgramModel | undefined>, []>(async () => undefined);
/**
 * A call without a schedule id asks what is on air and goes to findOnAir. A call with one stays
 * pending until the test settles it, which lets answers arrive in another order than their
 * requests.
 */
const api = {
  fetchProgramDetail: jest.fn(({ scheduleId }) =>
    scheduleId === undefined
      ? findOnAir()
      : new Promise((resolve, reject) => {
          asked.push({ scheduleId, resolve, reject });
        }),
  ),
  fetchAllRecordings: jest.fn(),
  fetchMovie: jest.fn(),
  corvaneConnector: { vod: { getPlayouts: jest.fn() } },
};
const setError = jest.fn();
const onClose = jest.fn();
const setProtectedContent = jest.fn();
const modal = {
  setModalContent: jest.fn(),
  setErrorModal: jest.fn(),
  whenFree: async () => {},
  setProtectedContent,
};

/**
 * The id doubles as the schedule id that is asked for, and the name carries it too, so a text on
 * the page tells which programme is drawn.
 */
const program = (id: number, changes: Parameters<typeof makeDetail>[0] = {}) =>
  new ProgramModel(makeDetail({ id, name: `Programme ${id}`, ...changes }));

const Stack = createNativeStackNavigator();
let store: AppStore;
/**
 * Page reads this while it renders, so it has to be set before anything is drawn.
 */
let shown: ItemModel;
const Page = () => <DetailsPanel item={shown} onClose={onClose} />;

/**
 * The Details route holds nothing but a text, so counting "Opened" counts the pages that were
 * pushed.
 */
const draw = () => (
  <StoreContext value={store}>
    <ConfirmationModalContext value={modal}>
      <AppErrorHandlerContext value={{ setError }}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="TvGuide">{() => <Page />}</Stack.Screen>
            <Stack.Screen name="Details">{() => <Text>Opened</Text>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </AppErrorHandlerContext>
    </ConfirmationModalContext>
  </StoreContext>
);
/**
 * Once a programme has been asked for, the mounted page gets the new item, as when the viewer
 * moves on to another one; before that a new page is mounted. After an unmount it may therefore be
 * called only while asked is empty.
 */
function show(item: ItemModel) {
  shown = item;
  if (asked.length > 0) screen.rerender(draw());
  else render(draw());
}
/**
 * Left without a programme, it resolves with undefined, an answer that holds nothing. An index
 * that nobody has asked for passes silently, so a missing request shows only in the checks that
 * follow.
 */
const answer = (index: number, found?: ProgramModel) =>
  act(async () => asked[index]?.resolve(found));
/**
 * Moves timers and Date.now() together and lets promises settle in between; with 0 it serves only
 * to settle what is already due.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  // One minute into the showing, so a programme with the usual times is on air unless a test sets
  // another clock.
  jest.useFakeTimers({ now: START + MINUTE });
  // Forgets the calls but keeps the implementations: what one test sets with mockResolvedValue
  // still answers in the next.
  jest.clearAllMocks();
  asked.length = 0;
  const appManager = { getApi: () => api } as unknown as AppManager;
  store = createAppStore({ appManager, userData: { packages: [] } as unknown as UserData });
});
afterEach(() => jest.useRealTimers());

// Request 0 is for the first programme and 1 for the second. The answer to 1 is drawn, and the
// late failure of 0 neither replaces it nor reports an error.
test('only the answer about what is shown counts, and a failed refresh keeps it', async () => {
  show(program(1));
  await screen.findByText('Programme 1');
  show(program(2));
  await answer(1, program(2, { name: 'Second, as it is now' }));
  await act(async () => asked[0]?.reject(new Error('too late')));
  screen.getByText('Second, as it is now');
  expect(setError).not.toHaveBeenCalled();

  // Stops exactly five seconds after the end, when the programme is asked for once more as request
  // 2.
  await wait(END + 5 * SECOND - Date.now());
  expect(asked.map(({ scheduleId }) => scheduleId)).toEqual([1, 2, 2]);
  await act(async () => asked[2]?.reject(new Error('rests')));
  screen.getByText('Second, as it is now');
  // With an earlier answer on the page, a failure is reported as told by the page itself, and the
  // details stay open.
  expect(setError.mock.lastCall?.[0]).toMatchObject({ isToldByPage: true });
  expect(onClose).not.toHaveBeenCalled();
});

const recordable = { recordingEnabledUntil: { go: END, iptv: null } };
const makeRecorded = () =>
  new ProgramModel(makeDetail({ id: 1 }), 'sk', undefined, [makeRecording({ status: 'planned' })]);
/**
 * Calls the callback of the dialog that was opened last, so the recording button has to be pressed
 * first. It can be called again for a second change in the same dialog.
 */
const tellOfChange = () =>
  act(() => modal.setModalContent.mock.lastCall?.[0].props.children.props.onRecordStateChanged());

// Request 1 follows the change and fails, so the button still offers to record. Request 2 comes
// within ten seconds and brings the recording; after that a whole minute adds no request, which
// leaves the count at 3.
test('what the viewer has recorded is asked for until it shows', async () => {
  show(program(1, recordable));
  await answer(0, program(1, recordable));
  fireEvent.press(screen.getByTestId('recording_button'));
  tellOfChange();
  await act(async () => asked[1]?.reject(new Error('rests')));
  screen.getByText('RECORDINGS.TO_RECORD');
  await wait(10 * SECOND);
  await answer(2, makeRecorded());
  screen.getByText('RECORDINGS.BTN_CANCEL_RECORDING');
  await wait(MINUTE);
  expect(asked).toHaveLength(3);
});

// Each change sends its own request, 1 and then 2. The answer to 1 already holds a recording, but
// it was asked for before the second change, so the button must not follow it.
test('an answer that was asked for before the last change does not count', async () => {
  show(program(1, recordable));
  await answer(0, program(1, recordable));
  fireEvent.press(screen.getByTestId('recording_button'));
  tellOfChange();
  tellOfChange();
  await answer(1, makeRecorded());
  screen.getByText('RECORDINGS.TO_RECORD');
  await answer(2, program(1, recordable));
  screen.getByText('RECORDINGS.TO_RECORD');
});

// An empty answer becomes an error in fetchDetails. As nothing has been fetched to fall back on,
// the error is not left to the page, and the page closes once.
test('without a first answer the details close, also when it holds no programme', async () => {
  show(program(1));
  await answer(0, undefined);
  expect(setError.mock.lastCall?.[0]).toMatchObject({ screenId: 'detail', isToldByPage: false });
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('play and restart come and go with the programme, without a request', async () => {
  // A minute before the start: the wait of a minute and a second further down crosses it, and the
  // buttons change though no second request was made.
  jest.setSystemTime(START - MINUTE);
  show(program(1));
  const isPlayable = () => !screen.getByTestId('play_button').props.accessibilityState?.disabled;
  expect(isPlayable()).toBe(false);
  await answer(0, program(1));
  expect([isPlayable(), screen.queryByTestId('restart_button')]).toEqual([false, null]);
  await wait(MINUTE + SECOND);
  expect(isPlayable()).toBe(true);
  fireEvent.press(screen.getByTestId('restart_button'));
  await wait(0);
  expect(store.getState().playerData).toMatchObject({ shouldRewindToStart: true });
  act(() => store.getState().setPlayerData(null));
  // Closing the player asks again.
  expect(asked).toHaveLength(2);
  await answer(1, program(1));
  // One second past the end the programme can no longer be played, yet the count stays at 2,
  // because the refresh waits until five seconds after the end.
  await wait(END - Date.now() + SECOND);
  expect([isPlayable(), screen.queryByTestId('restart_button')]).toEqual([false, null]);
  expect(asked).toHaveLength(2);
  // The archive opens with the end, and only now tells so.
  await wait(4 * SECOND);
  await answer(2, program(1, { archiveFrom: END, archiveTo: END + DAY, hasArchive: true }));
  expect(isPlayable()).toBe(true);
});

// The clock starts six seconds after the end, so by the device's time the programme is over and
// only the answers of findOnAir keep it live. It is asked at 0, 5, 15 and 35 seconds.
test('what only the back end calls on air is over when the back end says so', async () => {
  jest.setSystemTime(END + 6 * SECOND);
  // Used up in this order: on air, a failure, on air, then another programme. The failure must not
  // end the live state; only the fourth answer does.
  findOnAir.mockResolvedValueOnce(program(1)).mockRejectedValueOnce(new Error('rests'));
  findOnAir.mockResolvedValueOnce(program(1)).mockResolvedValueOnce(program(2));
  show(program(1));
  await answer(0, program(1));
  const isLive = () => screen.queryByTestId('restart_button') !== null;
  // After 5, 10 and 20 seconds.
  await wait(34 * SECOND);
  expect([isLive(), findOnAir.mock.calls.length]).toEqual([true, 3]);
  await wait(SECOND);
  expect([isLive(), findOnAir.mock.calls.length]).toEqual([false, 4]);
  // Once the programme is over, its details are asked for again within five seconds, which makes
  // the second entry.
  await wait(5 * SECOND);
  expect(asked).toHaveLength(2);
});

// Both clocks lie outside the showing, two hours past its end or a day before, so the live state
// can come only from the back end. The item that reaches the player must then carry
// forceUsingChannelId.
test.each([
  ['ahead', END + 2 * HOUR],
  ['behind', START + MINUTE - DAY],
])('what is on air plays live on a device whose clock is %s', async (_name, now) => {
  jest.setSystemTime(now);
  findOnAir.mockResolvedValueOnce(program(1));
  show(program(1));
  await answer(0, program(1));
  fireEvent.press(screen.getByTestId('play_button'));
  await wait(0);
  expect(store.getState().playerData?.item).toMatchObject({ forceUsingChannelId: true });
  screen.getByTestId('restart_button');
});

// Without a schedule there is no id to ask with, so the page is built from the recording itself.
// Its ids have to reach the dialog unchanged, since they name what is to be deleted.
test('a recording that names no showing is shown as it is, to be deleted', async () => {
  const record = makeRecording({ title: 'Without a showing', schedule: undefined });
  show(new RecordingModel(record, { go: 4 }));
  await wait(0);
  expect(asked).toEqual([]);
  screen.getByText('Without a showing');
  fireEvent.press(screen.getByTestId('recording_button'));
  const dialog = modal.setModalContent.mock.lastCall?.[0].props.children.props;
  expect([dialog.page, dialog.item.recordings[0].ids]).toEqual(['deleteRecordings', { go: 4 }]);
});

// Only the series recording with series id 9 may match: the single recording has 9 as its own id,
// and the other series has id 8. Episode 5 was not among those opened, so its title proves that
// the fetched item is drawn.
test('a series recording shows while any of its episodes is left, also one that was not opened with it', async () => {
  const episode = (id: number, seriesId = 9) =>
    makeRecording({
      id,
      title: `Found by ${id}`,
      programId: id,
      startTime: START + id * MINUTE,
      schedule: {
        scheduleId: id,
        startTime: '',
        program: makeProgram({ programValue: { seriesId } }),
      },
    });
  api.fetchAllRecordings.mockResolvedValueOnce({
    items: [
      new RecordingModel(makeRecording({ id: 9 })),
      new RecordingSeriesModel([episode(4, 8)]),
      new RecordingSeriesModel([episode(5)]),
    ],
  });
  show(new RecordingSeriesModel([episode(1), episode(2)]));
  await wait(0);
  screen.getByText('Found by 5');
  // A filter on planned would leave out some of the episodes, and the series might seem gone while
  // others remain.
  expect(api.fetchAllRecordings.mock.lastCall?.[0]).not.toHaveProperty('planned');
  expect(onClose).not.toHaveBeenCalled();
  screen.unmount();

  // An empty list means that the series is gone: the page closes, and no error is reported.
  api.fetchAllRecordings.mockResolvedValueOnce({ items: [] });
  show(new RecordingSeriesModel([episode(1)]));
  await wait(0);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(setError).not.toHaveBeenCalled();
});

test('a locked episode asks for the PIN, to open it and to play it', async () => {
  store.getState().setParentalLockConfig({
    ...store.getState().parentalLockConfig,
    enabled: true,
    rating: 15,
    unlocked: false,
  });
  // Each title equals its rating, so labels tell the two rows apart: with the limit at 15, P12 is
  // open and P18 locked.
  const records = ['P12', 'P18'].map((parentalRating, index) =>
    makeMovie({
      id: index + 1,
      serieSeasonId: 91,
      episodeNumber: index + 1,
      titles: [{ locale: 'sk', value: parentalRating }],
      parentalRating,
    }),
  );
  const [season] = new SeriesModel(makeSeries(), records).seasons;
  show(season as ItemModel);
  await wait(SECOND);
  // The time stamp belongs to the press event and not to the fake clock, so a test can place two
  // presses 100 ms apart. Hidden elements are included because the page stays mounted beneath the
  // one it opened.
  const pressAt = (timeStamp: number, title = 'P12') =>
    fireEvent.press(screen.getByLabelText(title, { includeHiddenElements: true }), {
      timeStamp,
    });
  pressAt(1, 'P18');
  expect(setProtectedContent).toHaveBeenCalledTimes(1);
  // The pattern finds the icons of both rows. The locked one raises the count of PIN requests from
  // 1 to 2, and the open one reaches the player.
  const icons = screen.getAllByLabelText(/^Play: P1/);
  for (const icon of icons) fireEvent.press(icon);
  await wait(0);
  expect(setProtectedContent).toHaveBeenCalledTimes(2);
  expect(store.getState().playerData?.item.getTitle()).toBe('P12');

  // A double press opens one page. A busy device takes its second one late, for a row of the next list.
  const opened = () => screen.queryAllByText('Opened', { includeHiddenElements: true });
  pressAt(SECOND);
  pressAt(SECOND + 100);
  expect(opened()).toHaveLength(1);
  screen.unmount();
  show(season as ItemModel);
  await wait(SECOND);
  // This page is newly mounted, but the press comes 100 ms after the one that opened the last
  // page, so it must not open another. At 2000 ms a press counts again.
  pressAt(SECOND + 100);
  expect(opened()).toHaveLength(0);
  pressAt(2 * SECOND);
  expect(opened()).toHaveLength(1);
});

// Every button is pressed while the lock is closed, and each press has to ask for the PIN exactly
// once. Nothing may reach the player, which the last check confirms for all items together.
test('whatever is pressed asks for the PIN once the lock has closed again', async () => {
  const { parentalLockConfig } = store.getState();
  store.setState({
    userData: { packages: [1] },
    parentalLockConfig: { ...parentalLockConfig, rating: 15, unlocked: false },
  });
  api.corvaneConnector.vod.getPlayouts.mockResolvedValue({});
  const makeFilm = (pckg: object) =>
    new VODModel(
      makeMovie({ pckg: pckg as MovieRecord['pckg'], parentalRating: 'P18', trailer: true }),
      'sk',
    );
  // Its episode has no rating of its own.
  const [season] = new SeriesModel(makeSeries({ parentalRating: 'P18' }), [
    makeMovie({ serieSeasonId: 91, episodeNumber: 1 }),
  ]).seasons;
  // The programme stands last because it alone fills asked; after it, show would try to draw again
  // on a page that is already unmounted.
  const items: [ItemModel, string[]][] = [
    [makeFilm({ id: 1 }), ['play_button', 'trailer_button']],
    [makeFilm({ id: 1, platform: 'VOYO' }), ['play_button']],
    [season as ItemModel, ['play_button']],
    [program(1, { parentalRating: 'P18' }), ['play_button', 'restart_button']],
  ];
  for (const [item, buttons] of items) {
    api.fetchMovie.mockResolvedValue(item);
    show(item);
    await wait(SECOND);
    if (asked.length > 0) await answer(0, item as ProgramModel);
    for (const button of buttons) {
      // Cleared before each press, so that the count of 1 belongs to this button alone.
      setProtectedContent.mockClear();
      fireEvent.press(screen.getByTestId(button));
      await wait(0);
      expect(setProtectedContent).toHaveBeenCalledTimes(1);
    }
    screen.unmount();
  }
  expect(store.getState().playerData).toBeUndefined();
});

// The partner needs 20 seconds. After 2 the film is there under the plain name of the platform,
// and after 22 the partner's description has taken its place.
test('a film does not wait for its slow partner, whose last word stands when it fails', async () => {
  const { getPlayouts } = api.corvaneConnector.vod;
  const pckg = { id: 1, platform: 'VOYO' } as MovieRecord['pckg'];
  const film = new VODModel(makeMovie({ pckg }), 'sk');
  api.fetchMovie.mockResolvedValue(film);
  getPlayouts.mockReturnValueOnce(
    new Promise((resolve) =>
      setTimeout(() => resolve({ packageDescriptionString: 'Taste' }), 20 * SECOND),
    ),
  );
  show(film);
  await wait(2 * SECOND);
  screen.getByLabelText('VOYO');
  await wait(20 * SECOND);
  screen.getByLabelText('Taste');

  // Coming back to the foreground asks the partner a second time. That call fails, and the
  // description from the first answer has to remain.
  getPlayouts.mockRejectedValueOnce(new Error('rests'));
  await act(async () => {
    fakes.appState.set('background');
    fakes.appState.set('active');
  });
  expect(getPlayouts).toHaveBeenCalledTimes(2);
  screen.getByLabelText('Taste');
});
