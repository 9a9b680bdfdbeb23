/*
 * Renders the overlay's header, controls, volume buttons and footer, and runs its status and alert
 * hooks, mostly against a player from makePlayer whose fake driver the tests steer. A test moves
 * the driver, reports an event or fires a press, then reads back test IDs, label texts, callback
 * counts or hook results. What happens before the render matters: several cases bring the player
 * into a state first, to show that a part picks it up without having seen the event. Time is faked
 * for each test, so clocks and timeouts move only when told to.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { SECOND } from '@/base/time/units';
import { ProgramModel, VODModel } from '@/models/items';
import { makeDetail, makeMovie, START } from '@/models/testing/records';
import { fakes } from '@/platform/testing';
import { ErrorCodes, type PlayerTrack, TrackKind, type TrackType } from '@/player/core';
import type { FakeStream } from '@/player/core/drivers/fake/fakeDriver';
import { EngineError } from '@/player/core/playerErrors';
import { createAppStore, StoreContext } from '@/state/store';
import { PlayerControls } from './controls/PlayerControls';
import { VolumeControls } from './controls/VolumeControls';
import { PlayerFooter } from './footer/PlayerFooter';
import { PlayerHeader } from './header/PlayerHeader';
import { usePlayerStatus } from './playerStatus';
import { makePlayer } from './testing';
import type { PlayerControlsProps, PlayerFooterProps } from './types';
import { useAlert } from './useAlert';

beforeEach(() => {
  // Date and timers both start from this fixed moment, so whatever compares a programme's times
  // with now gives the same result on each run.
  jest.useFakeTimers({ now: START + 20 * SECOND });
});
afterEach(() => {
  // Runs while the fake timers are still in place, and inside act because a timer may set state.
  // Only the timers already pending run, so one that sets itself again can't loop for ever.
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

const ignore = () => {};
/**
 * The id doubles as label and language, so tracks with different ids also differ in language.
 */
const makeTrack = (id: string, type: TrackType): PlayerTrack => ({
  id,
  type,
  label: id,
  language: id,
  kind: TrackKind.Main,
  selected: false,
});
/**
 * Fields given here are spread last and win over those of makeDetail.
 */
const program = (detail: object = {}) => new ProgramModel({ ...makeDetail(), ...detail });
const film = new VODModel(makeMovie());
/**
 * Gives an empty array where nothing matches, so absence can be tested too. The ids come in the
 * order of the tree, so comparing them also checks the order of the buttons.
 */
const idsOf = (pattern: RegExp) =>
  screen.queryAllByTestId(pattern).map(({ props }) => props.testID);

describe('header', () => {
  // Milliseconds. Against the end at 100_000, position 85_000 is 15 seconds behind and still
  // counts as live, while 75_000 is 25 seconds behind and brings the live_tv button.
  const LIVE = { live: true, seekable: { start: 0, end: 100_000 } };
  // A count of 1 gives the sk track alone, 2 gives sk and cs.
  const sound = (count: number) => ['sk', 'cs'].slice(0, count).map((id) => makeTrack(id, 'audio'));

  // The icons are the expected buttons from left to right, without their _button ending and
  // without the back button. Rows leave out stream or position where the default will do; as const
  // keeps each row's own shape, so the test can ask for them with in.
  test.each([
    { name: 'live', streamType: 'LIVE', item: program(), stream: LIVE, icons: 'detail player_epg' },
    {
      name: 'live, from an engine that keeps its distance',
      streamType: 'LIVE',
      item: program(),
      stream: LIVE,
      position: 85_000,
      icons: 'detail player_epg',
    },
    {
      name: 'one step back from an engine that is ahead',
      streamType: 'LIVE',
      item: program(),
      stream: LIVE,
      position: 75_000,
      icons: 'live_tv detail player_epg',
    },
    {
      name: 'archive',
      streamType: 'ARCHIVE',
      item: program(),
      icons: 'live_tv detail player_epg',
    },
    {
      name: 'archive on air whose ads must be watched',
      streamType: 'ARCHIVE',
      item: program({ seekingForbidden: true }),
      stream: { growing: true },
      icons: 'detail player_epg',
    },
    {
      name: 'the same after its end, by a clock that is behind',
      streamType: 'ARCHIVE',
      item: program({ seekingForbidden: true }),
      icons: 'live_tv detail player_epg',
    },
    {
      name: 'film with two sound tracks',
      streamType: 'VOD',
      item: film,
      stream: { tracks: { audio: sound(2), text: [], video: [] } },
      icons: 'detail subtitles',
    },
    {
      name: 'film with subtitles in one language',
      streamType: 'VOD',
      item: film,
      stream: { tracks: { audio: sound(1), text: [makeTrack('sk', 'text')], video: [] } },
      icons: 'detail subtitles',
    },
    {
      name: 'film with no choice',
      streamType: 'VOD',
      item: film,
      stream: { tracks: { audio: sound(1), text: [], video: [] } },
      icons: 'detail',
    },
  ] as const)('$name: $icons', async ({ streamType, item, icons, ...rest }) => {
    const { player, driver } = await makePlayer('stream' in rest ? (rest.stream as object) : {});
    // Moved before the render, so the header has to read the position it finds and can't wait for
    // a change.
    if ('position' in rest) driver.moveTo(rest.position ?? 0);
    const part = { playerInstance: player, streamType, item };
    render(<PlayerHeader {...part} title="Title" onBack={ignore} />);
    const shown = idsOf(/_button$/).filter((id) => id !== 'back_button');
    expect(shown.map((id) => id.replace('_button', '')).join(' ')).toBe(icons);
  });

  test('in front of playback: a title and the present way back, by arrow and by key', () => {
    const onBack = jest.fn();
    render(<PlayerHeader title="Film" onBack={ignore} />);
    // The handler is swapped after the first render. Were the back key still bound to the first
    // one, the key press below would go to ignore and the count would stop at 1.
    screen.rerender(<PlayerHeader title="Film" onBack={onBack} />);
    expect(idsOf(/_button$/)).toEqual(['back_button']);
    fireEvent.press(screen.getByTestId('back_button'));
    act(() => fakes.backKey.press());
    expect(onBack).toHaveBeenCalledTimes(2);
  });
});

describe('controls', () => {
  // The least that the controls need; each test spreads its own changes over it.
  const props: PlayerControlsProps = {
    playerInstance: null,
    streamType: 'ARCHIVE',
    isPaused: false,
    onPlay: ignore,
    onPause: ignore,
    hasArchive: true,
    showActivityIndicator: false,
    isModalBinge: false,
    onSeekBackward: ignore,
    onSeekForward: ignore,
    showAlertForSeekingForbiden: ignore,
    volume: 0.5,
    setVolume: ignore,
  };

  test('while a stream loads, other programmes wait and steps still reach the overlay', () => {
    const press = { onPreviousPress: jest.fn(), onSeekBackward: jest.fn() };
    const pressBoth = () => {
      fireEvent.press(screen.getByTestId('previous_asset'));
      fireEvent.press(screen.getByTestId('-30sec_button'));
    };
    render(<PlayerControls {...props} {...press} showActivityIndicator />);
    // Neither button is drawn while the activity indicator shows.
    expect(idsOf(/^(play|pause)_button$/)).toEqual([]);
    pressBoth();
    expect(press.onPreviousPress).not.toHaveBeenCalled();
    // With isModalBinge the way to the previous item opens although the stream still loads. The
    // step back got through in both rounds, hence 2 calls against 1.
    screen.rerender(<PlayerControls {...props} {...press} showActivityIndicator isModalBinge />);
    pressBoth();
    expect(press.onPreviousPress).toHaveBeenCalledTimes(1);
    expect(press.onSeekBackward).toHaveBeenCalledTimes(2);
    screen.rerender(<PlayerControls {...props} hasArchive={false} />);
    expect(idsOf(/_asset$/)).toEqual([]);
  });

  test('a seek that was led back to an ad is explained, unless the grace period runs', async () => {
    const { player } = await makePlayer();
    // A store of its own, so the grace period set below doesn't leak into other tests.
    const store = createAppStore();
    const explain = jest.fn();
    render(
      <StoreContext value={store}>
        <PlayerControls {...props} playerInstance={player} showAlertForSeekingForbiden={explain} />
      </StoreContext>,
    );
    // Stands for a plain seek from 0 to 1 unless the result adds fields that tell of a
    // restriction.
    const seeked = (result: object) =>
      act(() => player.events.triggerEvent('seeked', { from: 0, currentTime: 1, ...result }));
    seeked({});
    expect(explain).not.toHaveBeenCalled();
    seeked({ adBreakOffset: 60 });
    seeked({ seekingRestricted: true });
    // Either field is enough by itself: one call for adBreakOffset, one for seekingRestricted.
    expect(explain).toHaveBeenCalledTimes(2);
    act(() => store.getState().setIsGracePeriod(true));
    seeked({ adBreakOffset: 60 });
    // Still 2: the same event that was explained before is passed over during the grace period.
    expect(explain).toHaveBeenCalledTimes(2);
  });

  test('volume goes in tenths, all the way to silence and back', () => {
    // Starts between two tenths. The buttons change this variable and not any state, so each press
    // needs a new draw before the next one can build on it.
    let volume = 0.45;
    const draw = () => (
      <VolumeControls
        volume={volume}
        setVolume={(next) => {
          volume = next;
        }}
      />
    );
    render(draw());
    const levels = (id: string, times: number) =>
      Array.from({ length: times }, () => {
        fireEvent.press(screen.getByTestId(id));
        screen.rerender(draw());
        return volume;
      });
    // The bars are hidden from accessibility, so the query has to ask for hidden elements. Index 2
    // is the third bar, which stands for 0.3.
    fireEvent.press(
      screen.getAllByTestId('volume_bar_button', { includeHiddenElements: true })[2] as never,
    );
    expect(volume).toBe(0.3);
    screen.rerender(draw());
    // Compared exactly, so the steps have to be rounded: plain 0.3 - 0.1 gives
    // 0.19999999999999998. The fourth press finds 0 and stays there.
    expect(levels('volume_mute_button', 4)).toEqual([0.2, 0.1, 0, 0]);
    // From 0, ten presses reach 1 and the eleventh changes nothing, so the last four levels are
    // 0.8, 0.9, 1 and 1.
    expect(levels('volume_up_button', 11).slice(-4)).toEqual([0.8, 0.9, 1, 1]);
  });
});

describe('footer', () => {
  // The changes are spread last and so replace the defaults. The driver is handed back for tests
  // that move the position after the render.
  const draw = async (changes: Partial<PlayerFooterProps>, stream = {}) => {
    const { player, driver } = await makePlayer(stream);
    render(
      <PlayerFooter
        playerInstance={player}
        item={film}
        leftIcons={[{ key: 'recordIcon', name: 'player_record', onPress: ignore }]}
        rightIcons={[{ key: 'fullscreenIcon', name: 'fullscreen_enter', onPress: ignore }]}
        onSeekerDragStart={ignore}
        onSeekerTouchEnd={ignore}
        onSeekerDragEnd={ignore}
        onCurrentTimePress={ignore}
        onDurationPress={ignore}
        progressReplace={false}
        {...changes}
      />,
    );
    return driver;
  };
  // Reads the string inside each label; findByType throws unless there is exactly one Text in it.
  const labels = () =>
    ['current_time', 'duration'].map(
      (id) => screen.getByTestId(id).findByType('Text' as never).props.children,
    );

  test('television has clock times, a film its position and length', async () => {
    // Built from local parts, where month 2 is March, so the label reads 20:15 in whatever time
    // zone the test runs.
    const start = new Date(2024, 2, 5, 20, 15).getTime();
    const end = new Date(2024, 2, 5, 21, 50).getTime();
    await draw({ item: program({ start, end }), streamType: 'LIVE' }, { live: true });
    expect(labels()).toEqual(['20:15', '21:50']);
    screen.unmount();
    const driver = await draw({ streamType: 'VOD' }, { duration: 5_700_000 });
    // 5_700_000 ms are 95 minutes, hence 01:35:00. A position below one hour is written without
    // hours.
    expect(labels()).toEqual(['00:00', '01:35:00']);
    act(() => driver.moveTo(65_000));
    expect(labels()).toEqual(['01:05', '01:35:00']);
  });

  test('a label holds the controls only while it is touched', async () => {
    const calls: string[] = [];
    await draw({
      onSeekerDragStart: () => void calls.push('hold'),
      onSeekerTouchEnd: () => void calls.push('let go'),
      onDurationPress: () => void calls.push('press'),
    });
    fireEvent(screen.getByTestId('duration'), 'pressIn');
    fireEvent.press(screen.getByTestId('duration'));
    fireEvent(screen.getByTestId('duration'), 'pressOut');
    expect(calls).toEqual(['hold', 'press', 'let go']);
    // Touched again and taken away before the finger lifts. No pressOut can come any more, so the
    // unmount itself has to let go, or the controls would stay held.
    fireEvent(screen.getByTestId('duration'), 'pressIn');
    screen.unmount();
    expect(calls.slice(3)).toEqual(['hold', 'let go']);
  });

  test('a channel made of films has nothing to record; devices have no full screen to ask for', async () => {
    await draw({ item: program({ channelType: 'VOD' }), streamType: 'LIVE' });
    // Both icons are gone: the record icon because of the channel type, the full-screen icon
    // because of the device. The second draw, with an ordinary channel, brings back only the
    // first.
    expect(idsOf(/Icon_button$/)).toEqual([]);
    screen.unmount();
    await draw({ item: program(), streamType: 'LIVE' });
    expect(idsOf(/Icon_button$/)).toEqual(['recordIcon_button']);
  });
});

test('a picture that stands is seen to wait, also when it stopped before the controls came', async () => {
  const { player, driver } = await makePlayer();
  player.play();
  // Reported before the hook is mounted, so it has to take the waiting from the player's present
  // state.
  driver.report({ type: 'waiting' });
  const { result } = renderHook(() => usePlayerStatus(player));
  expect(result.current).toMatchObject({ isPlaying: true, isWaiting: true });
  act(() => driver.report({ type: 'canplay' }));
  expect(result.current.isWaiting).toBe(false);
});

test('a failure is told, also one from before the controls came, until the stream is tried again', async () => {
  const failure = new EngineError(ErrorCodes.PLAYER_SOURCE_UNAVAILABLE, 'Not there');
  // Kept in a variable because the failure is taken off it later, before the player tries again.
  const stream: FakeStream = { failure };
  const { player } = await makePlayer(stream);
  const { result } = renderHook(() => useAlert(player));
  const text = player.failure?.errorMessage;
  expect(result.current.message).toBe(text);
  // A passing message covers the failure for one second; when its time is up the failure has to
  // come back, not an empty text.
  act(() => result.current.setAlertMessage('Seek as you like', SECOND));
  act(() => jest.advanceTimersByTime(SECOND));
  expect(result.current.message).toBe(text);
  stream.failure = undefined;
  // The async act also lets the promises of the new attempt settle before the message is read.
  await act(async () => player.play());
  expect(result.current.message).toBe('');
});
