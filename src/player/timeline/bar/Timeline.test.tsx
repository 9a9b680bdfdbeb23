/*
 * Drives the seek bar with simulated touches and a fake playback driver, and checks which seeks
 * reach the player, what the overlay state becomes and how much is redrawn around the bar. Tests
 * go through setUp, which loads the player, renders, and then reports a layout, because the drag
 * layer drops moves until it has a width. A wrapper component above the bar publishes the overlay
 * state, a way to remove the bar and a count of its own drawings through one shared object.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { setUpPlayer } from '../../core/testing';
import { type PlayerUIStateValue, usePlayerUIContext } from '../../overlayState/overlayState';
import { PlayerUIContainer } from '../../overlayState/PlayerUIContainer';
import { Timeline, type TimelineProps } from './Timeline';

const LENGTH = 600_000;
const WIDTH = 200;

// Everything but the drag layer stays real. The plain View passes the responder handlers on and
// has a test id, so events can be fired at it directly.
jest.mock('./barParts', () => {
  const parts = jest.requireActual('./barParts');
  const { View } = jest.requireActual('react-native');
  const SeekingContainer = (props: object) => <View testID="drag" {...props} />;
  return { ...parts, SeekingContainer };
});

/**
 * Shared by the tests and not reset between them, so drawings is to be compared with an earlier
 * reading, not with a fixed number.
 */
const overlay: { state?: PlayerUIStateValue; remove?: () => void; drawings: number } = {
  drawings: 0,
};

function Overlay(props: TimelineProps) {
  const [isShown, setIsShown] = useState(true);
  overlay.drawings += 1;
  overlay.state = usePlayerUIContext()?.state;
  overlay.remove = () => setIsShown(false);
  return isShown ? <Timeline {...props} /> : null;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

async function setUp(props: Partial<TimelineProps> = {}) {
  const stream = { duration: LENGTH, seekable: { start: 0, end: LENGTH } };
  const options = { source: { url: 'film' }, autoPlay: false };
  const { player, driver } = setUpPlayer(() => stream, options);
  await player.load();

  render(
    <PlayerUIContainer>
      <Overlay playerInstance={player} {...props} />
    </PlayerUIContainer>,
  );
  // The async act lets state and effects settle before the next event. A move is dropped unless
  // the drawing after the grant has already seen isSeeking.
  const fire = (name: string, nativeEvent: object) =>
    act(async () => {
      fireEvent(screen.getByTestId('drag'), name, { nativeEvent });
    });
  await fire('layout', { layout: { width: WIDTH } });
  // By default the bar begins at page x 100 and, being 200 wide, ends at 300, so a touch at 160
  // lies at 60 / 200 = 30%.
  const touch = (name: string, pageX: number, left = 100) =>
    fire(name, { pageX, locationX: pageX - left });
  return { driver, touch };
}

test('a touch on the bar seeks there, and a drag seeks once, to where it ends', async () => {
  const seekTo = jest.fn();
  const { driver, touch } = await setUp({ seekTo });
  await touch('responderGrant', 160);
  await touch('responderRelease', 160);
  expect(driver.seeks).toEqual([LENGTH * 0.3]);
  await touch('responderGrant', 160);
  await touch('responderMove', 200);
  await touch('responderMove', 400);
  expect(driver.seeks).toHaveLength(1);
  await touch('responderRelease', 400);
  // 400 is past the bar's right end: (400 - 100) / 200 gives 150%, which is clamped to 100%, the
  // full length.
  expect(driver.seeks).toEqual([LENGTH * 0.3, LENGTH]);
  expect(seekTo).toHaveBeenLastCalledWith({ progress: 100, end: 100, timeString: '00:10:00' });
});

test('a touch finds its place on a bar that has moved without a new layout', async () => {
  const { driver, touch } = await setUp();
  // With the left edge at 0 the same touch at 160 means 160 / 200 = 80%, though no second layout
  // event was sent.
  await touch('responderGrant', 160, 0);
  await touch('responderRelease', 160, 0);
  expect(driver.seeks).toEqual([LENGTH * 0.8]);
});

test('a bar that goes away in the middle of a drag ends it without a seek', async () => {
  const { driver, touch } = await setUp();
  await touch('responderGrant', 160);
  await touch('responderMove', 200);
  expect(overlay.state).toMatchObject({ isSeeking: true, isDragSeeking: true });
  act(() => overlay.remove?.());
  expect(overlay.state).toMatchObject({ isSeeking: false, isDragSeeking: false });
  expect(driver.seeks).toEqual([]);
});

test('the time above the dot follows playback, and a replacement holds it', async () => {
  const progressInfo = { current: true };
  const { driver } = await setUp({ shouldShowProgressTime: true, progressInfo });
  expect(progressInfo.current).toBe(false);
  act(() => driver.moveTo(150_000));
  expect(screen.getByText('00:02:30')).toBeTruthy();
  screen.unmount();
  await setUp({
    shouldShowProgressTime: true,
    progressReplace: { progress: 40, end: 70, timeString: '20:15' },
  });
  expect(screen.getByText('20:15')).toBeTruthy();
});

test('playback and the moves of a drag redraw nothing above the bar', async () => {
  const { driver, touch } = await setUp();
  // Counts are compared around each loop. The grant in between may redraw the wrapper, as it
  // changes the overlay state, so a new count is taken after it.
  const before = overlay.drawings;
  for (let position = 0; position < 5000; position += 250) act(() => driver.moveTo(position));
  expect(overlay.drawings).toBe(before);
  await touch('responderGrant', 160);
  const started = overlay.drawings;
  for (let x = 160; x < 250; x += 10) await touch('responderMove', x);
  expect(overlay.drawings).toBe(started);
});
