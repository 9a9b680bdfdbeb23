/*
 * Tests the layer of the controls and the spinner against a player with a fake driver. Fake timers
 * stand in for waiting, so each test moves the clock itself and adds up the time spent inside its
 * taps. Visibility is judged by whether a button among the controls still takes a press, not by
 * opacity.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { MINUTE, SECOND } from '@/base/time/units';
import { KitHost } from '@/kit/testing/KitHost';
import type { FakeStream } from '../../core/drivers/fake/fakeDriver';
import { setUpPlayer } from '../../core/testing';
import {
  type PlayerUIAction,
  seekingEnded,
  seekingStarted,
  usePlayerUIContext,
} from '../../overlayState/overlayState';
import { PlayerUIContainer } from '../../overlayState/PlayerUIContainer';
import { HideableContainer } from './HideableContainer';
import { Loader } from './Loader';

/**
 * The offset of 40 keeps page and layer coordinates apart: a tap at 20 percent has locationX 200
 * but pageX 240.
 */
const LAYER = { x: 40, y: 0, width: 1000, height: 500 };
const FILM: FakeStream = { duration: 10 * MINUTE, seekable: { start: 0, end: 10 * MINUTE } };

const press = jest.fn();
let dispatch: (action: PlayerUIAction) => void;

function Controls() {
  // Takes the dispatch out of the context while rendering, so that tests can start and end seeking
  // from outside the tree.
  dispatch = usePlayerUIContext()?.dispatch ?? dispatch;
  return <Pressable testID="button" onPress={press} />;
}

async function setUp(displayed?: boolean) {
  // Starting a minute in leaves room for the step of ten seconds back.
  const { player } = setUpPlayer(() => FILM, { source: { url: 'film' }, startPosition: MINUTE });
  await player.load();
  player.pause();
  const draw = (forced?: boolean) => (
    <KitHost>
      <PlayerUIContainer>
        <HideableContainer playerInstance={player} displayed={forced}>
          <Controls />
        </HideableContainer>
      </PlayerUIContainer>
    </KitHost>
  );
  render(draw(displayed));
  // The tap surface learns its width only from this event. With the initial 0 the division would
  // give Infinity, and a double tap at 20 percent would go forward.
  fireEvent(screen.getByTestId('tap_area'), 'layout', { nativeEvent: { layout: LAYER } });
  return { player, force: (forced?: boolean) => screen.rerender(draw(forced)) };
}

/** At a percentage of the layer's width, held for a moment. */
function tap(place: number, duration = 50) {
  const area = screen.getByTestId('tap_area');
  const locationX = (place * LAYER.width) / 100;
  const nativeEvent = { locationX, pageX: LAYER.x + locationX, pageY: 100 };
  fireEvent(area, 'responderGrant', { nativeEvent });
  wait(duration);
  fireEvent(area, 'responderRelease', { nativeEvent, preventDefault() {} });
}

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

/** Hidden controls take no presses. */
function isShown(): boolean {
  const before = press.mock.calls.length;
  fireEvent.press(screen.getByTestId('button', { includeHiddenElements: true }));
  return press.mock.calls.length > before;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the controls go after five seconds or with a tap, and come back with one', async () => {
  await setUp();
  // 100 ms before the five seconds are over; the next wait ends at 5300.
  wait(4900);
  expect(isShown()).toBe(true);
  wait(400);
  expect(isShown()).toBe(false);
  tap(50);
  // With the 50 ms of the tap this makes 200, still inside the 250 in which a second tap may
  // follow.
  wait(150);
  expect(isShown()).toBe(false);
  wait(300);
  expect(isShown()).toBe(true);
  tap(50);
  wait(250);
  expect(isShown()).toBe(false);
  // The finger is still there when they come: it must not send them away again.
  tap(50, 500);
  wait(300);
  expect(isShown()).toBe(true);
});

// The first tap hides the controls, as double taps count only then. The second touch of the pair
// begins 50 ms after the first, and its place decides: up to 40 percent back, from 60 forward,
// between them the controls come.
test.each([
  [20, -10, false],
  [50, 0, true],
  [80, 10, false],
])('two taps at %i percent move by %i seconds', async (place, seconds, shows) => {
  const { player } = await setUp();
  const start = player.currentTime;
  tap(50);
  wait(300);
  tap(place);
  tap(place);
  wait(600);
  expect((player.currentTime - start) / SECOND).toBeCloseTo(seconds, 0);
  expect(isShown()).toBe(shows);
});

test('while the viewer seeks nothing comes or goes', async () => {
  await setUp();
  act(() => dispatch(seekingStarted()));
  // The timer runs out during the seek, and hide then returns without doing anything.
  wait(6000);
  expect(isShown()).toBe(true);
  act(() => dispatch(seekingEnded()));
  tap(50);
  wait(300);
  // Now the controls are hidden, and the tap must not start the wait for a second one.
  act(() => dispatch(seekingStarted()));
  tap(50);
  wait(600);
  expect(isShown()).toBe(false);
});

test('forced controls stay, and follow the taps again afterwards', async () => {
  const { force } = await setUp(true);
  tap(50);
  wait(300);
  expect(isShown()).toBe(true);
  // The tap did change the overlay's own state, which the forced value covered; once that is
  // lifted, the hidden state appears.
  force(undefined);
  wait(300);
  expect(isShown()).toBe(false);
});

test('the spinner turns while data is missing, and stops with a failure', async () => {
  const missing = new Error('gone');
  // Any address but the film's gives a stream that fails to load.
  const { player, driver } = setUpPlayer(
    (url) => (url === 'film' ? FILM : { ...FILM, failure: missing }),
    { source: { url: 'film' } },
  );
  render(<Loader playerInstance={player} />);
  const isTurning = () =>
    screen.getByTestId('loader-indicator', { includeHiddenElements: true }).props.animating;
  expect(isTurning()).toBe(false);
  await act(() => player.load());
  expect(isTurning()).toBe(false);
  // Loading alone did not turn the spinner; it follows the events of the player.
  act(() => driver.report({ type: 'waiting' }));
  expect(isTurning()).toBe(true);
  act(() => driver.report({ type: 'canplay' }));
  expect(isTurning()).toBe(false);
  player.source = { url: 'missing' };
  await act(() => player.load());
  expect(isTurning()).toBe(false);
});
