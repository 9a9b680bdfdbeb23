/*
 * Plays whole sessions through `Player` with a real `NativePlayer`, a real store and fake drivers,
 * while the controls are replaced by a stub that keeps its props. A test opens a session with
 * `open`, changes it with `show`, and lets time pass with `settle` or `move`. It acts either on
 * the driver, as the platform would, or on the operations in `mockShown`, as the controls would.
 * Results are read from the drivers, the store and the spies. Timers are fake throughout, so
 * nothing moves unless a test advances the time or moves a driver itself.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { HOUR } from '@/base/time/units';
import type { ItemModel } from '@/models/items';
import type { StreamService } from '@/models/records/television';
import { fakes } from '@/platform/testing';
import { ErrorCodes, type PlayerInstance, SeekType } from '@/player/core';
import type { FakeDriver } from '@/player/core/drivers/fake/fakeDriver';
import { makeError } from '@/player/core/playerErrors';
import { appManager } from '@/state/manager';
import { createAppStore, StoreContext, useStore } from '@/state/store';
import { ConfirmationModalContext } from '@/ui';
import type { PlayerSession } from '../session/types';
import { makeArchived, makeFilm, makeProgramme } from '../testing';
import { Player } from './Player';
import type { PlayerOperations } from './usePlayerData';

/**
 * In order of creation, so `mockDrivers[1]` belongs to the second stream that was loaded.
 */
const mockDrivers: FakeDriver[] = [];

jest.mock('expo-video', () => ({ VideoView: () => null }));
jest.mock('./engine', () => {
  const { NativePlayer } = jest.requireActual('@/player/core');
  const { FakeDriver: Driver } = jest.requireActual('@/player/core/drivers/fake/fakeDriver');
  const createDriver = (_: unknown, report: FakeDriver['report']) => {
    const driver = new Driver((url: string) => {
      if (url === 'missing') throw new Error('Not there');
      const live = url.includes('live');
      const seekable = { start: 0, end: live ? 120_000 : 600_000 };
      // Places the end of the live window at the present: position 0 lies 120,000 ms ago, and
      // position 120,000 is now.
      const zeroInstant = live ? Date.now() - seekable.end : undefined;
      return { live, seekable, duration: seekable.end, zeroInstant };
    }, report);
    mockDrivers.push(driver);
    return driver;
  };
  return { ENGINE: new NativePlayer('test', { createDriver }) };
});
/**
 * Holds the props of the latest drawing of the controls. Read it anew after each step, since the
 * operations in `data` may be replaced when the player is drawn again.
 */
const mockShown: { playerInstance?: PlayerInstance | null; data?: PlayerOperations } = {};
// What is drawn over the picture has tests of its own.
jest.mock('../overlay/PlayerUI', () => ({
  PlayerUI: (props: object) => {
    Object.assign(mockShown, props);
    return null;
  },
}));

beforeEach(() => {
  mockDrivers.length = 0;
  jest.useFakeTimers();
  const api = appManager.getApi();
  // By default these lookups fail; a test that needs an answer sets its own.
  jest.spyOn(api, 'fetchEpg').mockRejectedValue(new Error());
  jest.spyOn(api, 'fetchProgramDetail').mockRejectedValue(new Error());
  jest.spyOn(api, 'fetchChannels').mockRejectedValue(new Error());
});
afterEach(() => jest.useRealTimers());

function makeSession(number: number, item: ItemModel, streamType: StreamService): PlayerSession {
  // The fake driver looks for `live` in the url, so the stream type alone decides which kind it
  // plays: `LIVE` and 1 give `live 1`, `VOD` and 1 give `vod 1`.
  const streamUrl = `${streamType.toLowerCase()} ${number}`;
  const streamData = { url: streamUrl, seekingForbidden: false } as never;
  const position = { startTime: 0, startPositionType: SeekType.TIMESHIFT, maxTimeshift: 0 };
  const stream = { streamUrl, streamType, streamData, ...position };
  return { number, item, playerData: { item }, stream };
}

/**
 * Stands in for the app's dialogs: whatever is put into the slot is drawn beside the children, so
 * that a test can find and press its buttons. `whenFree` resolves at once, as no other dialog is
 * ever in the way.
 */
function Dialogs({ children }: { children: ReactNode }) {
  const [shown, setModalContent] = useState<ReactNode>(null);
  // Kept in state so that the context value stays the same object between renders.
  const [slot] = useState(() => ({ setModalContent, whenFree: async () => {} }));
  return (
    <ConfirmationModalContext value={slot as never}>
      {children}
      {shown}
    </ConfirmationModalContext>
  );
}

/** As in the app, a choice comes back to the player through the store. */
const StoredPlayer = ({ playerData, ...props }: ComponentProps<typeof Player>) => (
  <Player {...props} playerData={useStore((state) => state.playerData) ?? playerData} />
);

function open(first: PlayerSession) {
  const store = createAppStore({ playerData: first.playerData });
  // Only records what is asked for. It reports success but brings no new session; a test does that
  // itself with `show`.
  const getStreamData = jest.fn(async () => true);
  const onClose = jest.fn();
  const draw = (session: PlayerSession, isHeld = false) => (
    <StoreContext value={store}>
      <Dialogs>
        <StoredPlayer
          session={session}
          playerData={session.playerData}
          isMiniPlayer={false}
          isCovered={false}
          isLoading={false}
          isHeld={isHeld}
          isConnected
          getStreamData={getStreamData}
          onClose={onClose}
          onStandingChange={() => {}}
        />
      </Dialogs>
    </StoreContext>
  );
  const view = render(draw(first));
  // Runs promises and timers that are already due, but moves the clock by 0 ms, so a new picture
  // has no time to advance.
  const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(0)));
  const show = async (session: PlayerSession, isHeld?: boolean) => {
    // The choice reaches the store before its session is drawn, as when a stream is still on the
    // way. In between, the player treats the old session as outgoing.
    act(() => store.getState().setPlayerData(session.playerData));
    view.rerender(draw(session, isHeld));
    await settle();
  };
  // Long enough for the fake driver to report progress, which is what settles a new picture.
  const move = () => act(async () => void (await jest.advanceTimersByTimeAsync(300)));
  return { store, view, settle, show, move, getStreamData, onClose };
}

/**
 * Gives the drivers themselves rather than their number, so that a test can tell which of them are
 * left.
 */
const alive = () => mockDrivers.filter(({ isDestroyed }) => !isDestroyed);

test('the old picture stands until the new one moves; there are never three', async () => {
  const screen = open(makeSession(1, makeProgramme(), 'LIVE'));
  await screen.settle();
  await screen.move();
  await screen.show(makeSession(2, makeProgramme({ id: 2 }), 'LIVE'));
  // Stream 2 has not moved when stream 3 arrives. The stage keeps the settled slot 1 and puts 3 in
  // the place of 2, so drivers 1 and 3 remain.
  await screen.show(makeSession(3, makeProgramme({ id: 3 }), 'LIVE'));
  const [first, , third] = mockDrivers;
  expect(alive()).toEqual([first, third]);
  // The old picture is still there but paused: `Player` pauses a player in the cleanup of its
  // effect once another one is attached.
  expect([first?.isPlaying, third?.isPlaying]).toEqual([false, true]);
  await screen.move();
  expect(alive()).toEqual([third]);
  screen.view.unmount();
  await screen.settle();
  expect(alive()).toEqual([]);
});

test('a stream that fails at once takes the old picture away, and is reported', async () => {
  const log = jest.spyOn(appManager.connector.events.blogs, 'logEvent').mockReturnValue();
  const screen = open(makeSession(1, makeProgramme(), 'LIVE'));
  await screen.settle();
  await screen.move();
  const missing = makeSession(2, makeFilm(), 'VOD');
  // The fake driver throws for this url as soon as it is asked to load it.
  missing.stream.streamUrl = 'missing';
  await screen.show(missing);
  // A failure settles the new slot just as movement does, so the old driver goes and the failed
  // one stays to show its message.
  expect(alive()).toEqual([mockDrivers[1]]);
  expect(log).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith(expect.objectContaining({ type: 'error', subtype: 'player' }));
});

test('the next programme takes over a live stream with advertisements of its own', async () => {
  const first = makeSession(1, makeProgramme(), 'LIVE');
  first.stream.streamData.seekingForbidden = true;
  const next = makeProgramme({ id: 2 }, HOUR / 2);
  const ads = jest.spyOn(appManager.getApi(), 'fetchAdSkipping').mockImplementation(async (id) => {
    // Programme 2 gets a block at its own start and the other one a block at the epoch, so the two
    // answers can be told apart.
    const adStartTimeUTC = new Date(id === 2 ? next.getStartTime() : 0).toISOString();
    const adBlocks = [{ adStartTimeUTC, adEndTimeUTC: adStartTimeUTC }];
    return { success: true, adSkipPolicy: 'NOT_SKIPPABLE', adBlocks } as never;
  });
  const screen = open(first);
  await screen.settle();
  // The session number stays 1 while the item changes. The player is therefore kept and only its
  // session replaced, which is why there is still one driver below.
  await screen.show({ ...first, item: next, playerData: { item: next } });
  // Once for each programme, although both use the same stream.
  expect(ads).toHaveBeenCalledTimes(2);
  expect(mockDrivers).toHaveLength(1);
  expect(mockShown.playerInstance?.getMetadata()).toMatchObject({
    programStart: next.getStartTime(),
    timeline: [expect.objectContaining({ start: expect.any(Number) })],
  });

  // Another stream of that programme waits for its advertisements.
  ads.mockReturnValue(new Promise(() => {}));
  const archive = makeSession(2, next, 'ARCHIVE');
  archive.stream.streamData.seekingForbidden = true;
  await screen.show(archive);
  // The player still holds session 1, whose item has become `next`. As the viewer's choice is that
  // same item, the old picture doesn't count as outgoing and `isLoading` stays false.
  expect(mockShown).toMatchObject({ isLoading: false, session: { number: 1, item: next } });
});

test('what is held plays on where it was, and keeps the screen on only while it plays', async () => {
  const film = makeSession(1, makeFilm(), 'VOD');
  const screen = open(film);
  await screen.settle();
  await screen.move();
  expect(fakes.keepAwake.isActive).toBe(true);
  // Being held runs an effect that pauses the player and returns `resume` as its cleanup; the next
  // `show` with false runs that cleanup. The session is the same object both times, so no second
  // driver is made.
  await screen.show(film, true);
  expect(mockDrivers[0]?.isPlaying).toBe(false);
  expect(fakes.keepAwake.isActive).toBe(false);
  await screen.show(film, false);
  expect(mockDrivers[0]?.isPlaying).toBe(true);
  expect(mockDrivers).toHaveLength(1);
});

test('a film ends the player, a live channel without archive goes on after a pause', async () => {
  const screen = open(makeSession(1, makeFilm(), 'VOD'));
  await screen.settle();
  // The fake film is 600,000 ms long, so this is its very end.
  await act(async () => mockDrivers[0]?.moveTo(600_000));
  expect(screen.onClose).toHaveBeenCalledTimes(1);

  await screen.show(makeSession(2, makeProgramme(), 'LIVE'));
  await screen.move();
  act(() => fakes.appState.set('background'));
  expect(mockDrivers[1]?.isPlaying).toBe(false);
  act(() => fakes.appState.set('active'));
  expect(mockDrivers[1]?.isPlaying).toBe(true);
  // Coming back to the foreground plays the same stream on, without asking for a new one.
  expect(screen.getStreamData).not.toHaveBeenCalled();
});

test('when what follows an archived programme can not be looked up, the viewer may try again', async () => {
  const item = makeArchived();
  const screen = open(makeSession(1, item, 'ARCHIVE'));
  await screen.settle();
  // The programme ends while `fetchEpg` still rejects, as set up before each test, so the player
  // can't tell what follows.
  await act(async () => mockDrivers[0]?.moveTo(600_000));
  await screen.settle();
  expect(screen.onClose).not.toHaveBeenCalled();

  // Begins exactly where the first programme ends, which makes it the one that follows.
  const next = makeArchived({ id: 91, start: item.getEndTime() });
  const row = { channel: { channelId: 7, hasArchive: true }, programs: [item, next] };
  const fetchEpg = jest.spyOn(appManager.getApi(), 'fetchEpg');
  // From here on the lookup succeeds, so the retry can find the next programme.
  fetchEpg.mockResolvedValue({ totalCount: 1, items: [row] } as never);
  fireEvent.press(screen.view.getByText('COMMON.RETRY'));
  await screen.settle();
  expect(screen.view.queryByText('COMMON.RETRY')).toBeNull();
  expect(screen.store.getState().playerData).toEqual({ item: next, shouldRewindToStart: true });
});

test('the programme before comes from the archive, also by a clock that is behind', async () => {
  const item = makeProgramme({}, HOUR);
  const before = makeProgramme({ id: 99, hasArchive: true }, 0);
  const row = { channel: { channelId: 7, hasArchive: true }, programs: [before, item] };
  const answer = { totalCount: 1, items: [row] };
  jest.spyOn(appManager.getApi(), 'fetchEpg').mockResolvedValue(answer as never);
  const screen = open(makeSession(1, item, 'LIVE'));
  await screen.settle();
  // Were the operation absent, the optional call would do nothing and the store would still hold
  // `item`, so the last check would fail.
  act(() => mockShown.data?.playPreviousItem?.());
  await screen.settle();
  expect(screen.store.getState().playerData).toEqual({ item: before, shouldRewindToStart: true });
});

test('only an archived programme that is over leads to the next one, by whatever clock', async () => {
  const item = makeArchived();
  const next = makeProgramme({ id: 91, start: item.getEndTime(), end: item.getEndTime() + HOUR });
  const row = { channel: { channelId: 7, hasArchive: true }, programs: [item, next] };
  const answer = { totalCount: 1, items: [row] };
  jest.spyOn(appManager.getApi(), 'fetchEpg').mockResolvedValue(answer as never);
  const screen = open(makeSession(1, item, 'ARCHIVE'));
  await screen.settle();
  const [driver] = mockDrivers;
  if (!driver) throw new Error('No engine');
  // While the stream is growing, the programme counts as still running and there is no next one to
  // go to. The object is replaced as a whole, and `move` gives the driver time to report it.
  driver.stream = { ...driver.stream, growing: true };
  await screen.move();
  expect(mockShown.data?.playNextItem).toBeUndefined();
  driver.stream = { ...driver.stream, growing: false };
  // By this clock the programme has only just begun. That the next one is offered all the same
  // shows that the stream decides, not the time of day.
  jest.setSystemTime(item.getStartTime());
  await screen.move();
  act(() => mockShown.data?.playNextItem?.());
  await screen.settle();
  expect(screen.store.getState().playerData).toEqual({ item: next, shouldRewindToStart: true });
});

test('who goes back from the end, or pauses there, is not taken on to what follows', async () => {
  const item = makeArchived();
  const next = makeArchived({ id: 91, start: item.getEndTime() });
  jest.spyOn(appManager.getApi(), 'fetchShowTimes').mockResolvedValue([next]);
  const screen = open(makeSession(1, item, 'ARCHIVE'));
  await screen.settle();
  // 3 seconds before the end of 600,000 ms, where the offer of the next programme is already up.
  await act(async () => mockDrivers[0]?.moveTo(597_000));
  expect(mockShown.data?.modalType).toBe('bingeWatching');
  act(() => mockShown.playerInstance?.pause());
  // A pause takes the offer away, and playing on near the end brings it back.
  expect(mockShown.data?.modalType).toBeNull();
  act(() => mockShown.playerInstance?.play());
  await screen.move();
  expect(mockShown.data?.modalType).toBe('bingeWatching');
  // Half way through the programme the end is far off again, so the offer goes.
  act(() => mockShown.playerInstance?.seek(300_000));
  await screen.settle();
  expect(mockShown.data?.modalType).toBeNull();

  // Whoever presses play at the end itself wants to go on, not to begin anew.
  await act(async () => mockDrivers[0]?.moveTo(600_000));
  act(() => mockShown.data?.playOn());
  await screen.settle();
  // The finished driver hasn't been started again; the store moves to programme 91 instead.
  expect(mockDrivers[0]?.isPlaying).toBe(false);
  expect(screen.store.getState().playerData?.item.getId()).toBe(91);
});

test('who chooses something else in the last seconds gets it, whatever the old picture does', async () => {
  const item = makeArchived();
  const next = makeArchived({ id: 91, start: item.getEndTime() });
  const api = appManager.getApi();
  jest.spyOn(api, 'fetchShowTimes').mockResolvedValue([next]);
  // A placeholder until the promise below is made. Its executor runs at once, so `answer` is the
  // real resolver before anyone calls it.
  let answer = (_: ItemModel) => {};
  const onAir = new Promise<ItemModel>((resolve) => {
    answer = resolve;
  });
  jest.spyOn(api, 'fetchProgramDetail').mockReturnValue(onAir as never);
  const screen = open(makeSession(1, item, 'ARCHIVE'));
  await screen.settle();
  await act(async () => mockDrivers[0]?.moveTo(597_000));
  expect(mockShown.data?.modalType).toBe('bingeWatching');
  // Not awaited, since it can't finish before `answer` is called.
  act(() => void mockShown.data?.switchToLive());
  expect(mockShown.data?.modalType).toBeNull();
  await act(async () => mockDrivers[0]?.moveTo(598_000));
  // The old programme reaches its end while the switch is still waiting. Neither the offer nor
  // programme 91 may get in before the viewer's own choice.
  await act(async () => mockDrivers[0]?.moveTo(600_000));
  expect(mockShown.data).toMatchObject({ modalType: null, isMoving: true });
  answer(makeProgramme());
  await screen.settle();
  // 100 is the id of the programme handed to `answer`; 91 would mean that the end of the old
  // picture had won.
  expect(screen.store.getState().playerData?.item.getId()).toBe(100);
  expect(mockShown.data?.modalType).toBeNull();
});

test('who looks at other channels, or finds nothing there, is led on only afterwards', async () => {
  const item = makeArchived();
  const next = makeArchived({ id: 91, start: item.getEndTime() });
  jest.spyOn(appManager.getApi(), 'fetchShowTimes').mockResolvedValue([next]);
  const screen = open(makeSession(1, item, 'ARCHIVE'));
  await screen.settle();
  act(() => mockShown.data?.setModalType('miniEpg'));
  // The end comes while the list of channels is open, so the offer has to wait until that is
  // closed.
  await act(async () => mockDrivers[0]?.moveTo(600_000));
  expect(mockShown.data?.modalType).toBe('miniEpg');
  act(() => mockShown.data?.setModalType(null));
  expect(mockShown.data?.modalType).toBe('bingeWatching');

  // The lookup of the programme on air rejects here, as set up before each test. The failed switch
  // has to clear `isMoving` and bring the offer back.
  await act(async () => expect(mockShown.data?.switchToLive()).rejects.toThrow());
  expect(mockShown.data).toMatchObject({ modalType: 'bingeWatching', isMoving: false });
  act(() => mockShown.data?.setBarHeld(true));
  expect(mockShown.data?.modalType).toBeNull();
  // The seek happens while the bar is held. On release the position is 300,000 of 600,000, so the
  // offer does not return.
  act(() => mockShown.playerInstance?.seek(300_000));
  act(() => mockShown.data?.setBarHeld(false));
  await screen.settle();
  expect(mockShown.data?.modalType).toBeNull();
});

test('a void address leaves the viewer the place that they were on the way to', async () => {
  const screen = open(makeSession(1, makeFilm(), 'VOD'));
  await screen.settle();
  await screen.move();
  const error = makeError(ErrorCodes.PLAYER_SOURCE_UNAVAILABLE, 'Engine error 1001');
  act(() => {
    // The seek and the failure fall into one `act`, so the error arrives while the viewer is still
    // on the way to 300,000.
    mockShown.playerInstance?.seek(300_000);
    mockDrivers[0]?.report({ type: 'error', error, fatal: true });
  });
  act(() => mockShown.data?.resume());
  // The new stream is asked for at the target of the seek, not at the place where the picture
  // stood when the error came.
  expect(screen.getStreamData).toHaveBeenCalledWith(300_000, 'VOD', SeekType.CURRENT_TIME);
});
