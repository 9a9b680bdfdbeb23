/*
 * Plays taps and holds on a pair of seek buttons that share one overlay state, with fake timers in
 * place of real waiting. setUp renders the pair around a loaded player and returns helpers: `play`
 * and `hold` press the buttons, `seeks` lists what reached the player's `forward`. Negative
 * numbers in that list are seeks back. The tests compare this list, the player's paused state and
 * the overlay's state after the steps have been collected.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { MINUTE, SECOND } from '@/base/time/units';
import { KitHost } from '@/kit/testing/KitHost';
import { TimelineSsaiManager } from '../../ads/TimelineSsaiManager';
import { setUpPlayer } from '../../core/testing';
import { type PlayerUIStateValue, usePlayerUIContext } from '../../overlayState/overlayState';
import { PlayerUIContainer } from '../../overlayState/PlayerUIContainer';
import { SeekRelativeButton, Sign } from './SeekRelativeButton';

const LENGTH = 10 * MINUTE;
const AD = { type: 'advertisement' as const, start: 5 * MINUTE, end: 6 * MINUTE };

type Inputs = Pick<Parameters<typeof SeekRelativeButton>[0], 'playerInstance'>;
/**
 * Filled anew by each render of Overlay, so a test can read the latest state and take the buttons
 * away from outside the tree.
 */
const overlay: { state?: PlayerUIStateValue; remove?: () => void } = {};

/**
 * The colour becomes the text of the icon, which lets readColours find it without looking into
 * styles.
 */
const showColour = (colour: string) => <Text>{colour}</Text>;

/**
 * Only the buttons vanish on `remove`; PlayerUIContainer stays mounted, so what they dispatch
 * while unmounting still arrives in a living state.
 */
function Overlay(inputs: Inputs) {
  const [isShown, setIsShown] = useState(true);
  overlay.state = usePlayerUIContext()?.state;
  overlay.remove = () => setIsShown(false);
  if (!isShown) return null;
  return (
    <>
      <SeekRelativeButton {...inputs} sign={Sign.Negative} customIcon={showColour} />
      <SeekRelativeButton {...inputs} sign={Sign.Positive} customIcon={showColour} />
    </>
  );
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Playback starts at one minute, which leaves room for the steps back and lies well before the
 * advertisement.
 */
async function setUp(autoPlay = true) {
  const stream = { duration: LENGTH, seekable: { start: 0, end: LENGTH } };
  const source = { url: 'film', timeline: [AD] };
  const options = { source, autoPlay, startPosition: MINUTE };
  const parts = setUpPlayer(() => stream, options, [(one) => new TimelineSsaiManager(one)]);
  const { player } = parts;
  await player.load();
  // "backward" goes through it, too.
  const forward = jest.spyOn(player, 'forward');
  render(
    <KitHost>
      <PlayerUIContainer>
        <Overlay playerInstance={player} />
      </PlayerUIContainer>
    </KitHost>,
  );
  /** In small parts: only between them is anything drawn. */
  const wait = async (time: number) => {
    // Each dispatched step must be rendered before useHeldSeek can restart its timeout for the new
    // sum. One big jump could run several timers with no render between them.
    for (let passed = 0; passed < time; passed += 50) {
      await act(() => jest.advanceTimersByTimeAsync(50));
    }
  };
  /** "-" and "+" are taps; a number waits. */
  const play = async (...steps: ('-' | '+' | number)[]) => {
    for (const step of steps) {
      // A tap is a hold of no length: wait(0) skips its loop, so the press ends before the
      // interval ticks.
      if (typeof step === 'number') await wait(step);
      else await hold(step, 0);
    }
  };
  const hold = async (sign: '-' | '+', time: number) => {
    // The index follows the order in Overlay, where the negative button is drawn first.
    const button = screen.getAllByTestId('SeekRelativeButton-Button')[sign === '-' ? 0 : 1];
    if (!button) throw new Error('The button is missing');
    act(() => void fireEvent(button, 'pressIn'));
    await wait(time);
    act(() => void fireEvent(button, 'pressOut'));
  };
  const seeks = () => forward.mock.calls.map(([time]) => time);
  return { ...parts, play, hold, seeks };
}

// Steps are collected for 500 ms, so a pause of 300 joins two taps and one of 600 parts them. Two
// back and one ahead sum up to -10 s and make one seek; one back and one ahead sum up to 0, which
// ends the seeking without moving the player.
test.each<[string, ('-' | '+' | number)[], number[]]>([
  ['two taps', ['-', 300, '-', 600], [-20 * SECOND]],
  ['two back, one ahead', ['-', 300, '-', 300, '+', 600], [-10 * SECOND]],
  ['one back, one ahead', ['-', 300, '+', 600], []],
  ['two that are far apart', ['+', 600, '+', 600], [10 * SECOND, 10 * SECOND]],
])('%s', async (_name, steps, expected) => {
  const { player, play, seeks } = await setUp();
  await play(...steps);
  expect(seeks()).toEqual(expected);
  expect(player.paused).toBe(false);
  expect(overlay.state).toMatchObject({ isSeeking: false, relativeSeekValue: null });
});

// One step comes at the press and five more at 200, 400, 600, 800 and 1000 ms: six steps of 10 s
// make 60 s. The sum is still pending at that moment, since the last step restarted the wait.
test('holding goes on until the button is left, and a paused player stays so', async () => {
  const { player, hold, play, seeks } = await setUp(false);
  await hold('+', SECOND);
  expect(overlay.state).toMatchObject({ isSeeking: true, relativeSeekValue: 60 * SECOND });
  await play(600);
  expect(seeks()).toEqual([60 * SECOND]);
  expect(player.paused).toBe(true);
});

// After 100 ms the collecting time is still running, so the seek can only come from the cleanup at
// unmount. The later wait shows that the cleared timeout does not seek a second time.
test('buttons that go away take no pending steps with them', async () => {
  const { player, play, seeks } = await setUp();
  await play('-', 100);
  expect(player.paused).toBe(true);
  act(() => overlay.remove?.());
  expect(seeks()).toEqual([-10 * SECOND]);
  expect(player.paused).toBe(false);
  expect(overlay.state).toMatchObject({ isSeeking: false, relativeSeekValue: null });
  await play(600);
  expect(seeks()).toHaveLength(1);
});

test('a press of a screen reader is one step', async () => {
  const { play, seeks } = await setUp();
  const [, ahead] = screen.getAllByTestId('SeekRelativeButton-Button');
  if (!ahead) throw new Error('The button is missing');
  act(
    () => void fireEvent(ahead, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } }),
  );
  // Long enough for ticks at 200 ms to show up as further steps if the interval were still
  // running.
  await play(900);
  expect(seeks()).toEqual([10 * SECOND]);
});

test('the colour tells where there is nowhere to go; only advertisements refuse a press', async () => {
  const { driver, play, seeks } = await setUp(false);
  const readColours = () => screen.getAllByText(/./).map(({ props }) => props.children);
  const [usual] = readColours();
  // At 0 the back button is within the margin of the window's start and dims, yet its press still
  // seeks.
  act(() => driver.moveTo(0));
  const [dimmed, ahead] = readColours();
  expect(ahead).toBe(usual);
  expect(dimmed).not.toBe(usual);
  await play('-', 600);
  expect(seeks()).toEqual([-10 * SECOND]);
  // One second into the advertisement, going ahead is restricted: the button dims and its press
  // leaves the number of seeks at one.
  act(() => driver.moveTo(AD.start + SECOND));
  expect(readColours()).toEqual([usual, dimmed]);
  await play('+', 600);
  expect(seeks()).toHaveLength(1);
});
