/*
 * Tests touch input by playing fingers on the gesture area and reading the results from the
 * platform fakes and from a list of noted calls. Input joins the volume hook to TouchInput, draw
 * mounts it and gives it a size, and drag sends the events of one finger. Timers are fake, so a
 * delayed step comes only when a test moves the clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fakes } from '@/platform/testing';
import { TouchInput } from './TouchInput';
import { useVolume } from './useVolume';

const calls: string[] = [];
/**
 * An entry is the name and the arguments joined by spaces, such as 'step 1'.
 */
const note =
  (name: string) =>
  (...values: unknown[]) =>
    void calls.push([name, ...values].join(' '));

/**
 * With isShown false, level strokes call showUI and are noted as 'show'. markActivity stays silent
 * because each touch calls it and would fill the list.
 */
function Input({ disable = false }) {
  const control = useVolume(null);
  return (
    <TouchInput
      {...control}
      playerInstance={null}
      disable={disable}
      isShown={false}
      isFullScreen={false}
      toggleFullScreen={note('full screen')}
      showUI={note('show')}
      toggleUI={note('toggle')}
      markActivity={() => {}}
      onPlayPausePress={note('play')}
      onSeekBackward={note('back')}
      onSeekForward={note('on')}
      onInfoPress={note('info')}
      onHorizontalGesture={note('step')}
    >
      <Text>overlay</Text>
    </TouchInput>
  );
}

async function draw(disable = false) {
  render(<Input disable={disable} />);
  const layout = { width: 800, height: 400, x: 0, y: 0 };
  // The size has to be sent by hand. At 0 by 0 the bands would shrink to a point and none of these
  // drags would be recognised.
  fireEvent(screen.getByTestId('gesture_area'), 'layout', { nativeEvent: { layout } });
  await act(async () => {});
}

/** A finger that goes from one point to another in steps. */
function drag([fromX, fromY]: [number, number], [toX, toY]: [number, number]) {
  const area = screen.getByTestId('gesture_area');
  const at = (share: number) => ({
    preventDefault() {},
    nativeEvent: {
      pageX: fromX + share * (toX - fromX),
      pageY: fromY + share * (toY - fromY),
      touches: [{}],
    },
  });
  // The capture handler must run first: it creates the touch that the other two read, and without
  // it they do nothing.
  const { onStartShouldSetResponderCapture, onResponderMove, onResponderRelease } = area.props;
  act(() => {
    onStartShouldSetResponderCapture(at(0));
    for (const share of [0.25, 0.5, 0.75, 1]) onResponderMove(at(share));
    onResponderRelease(at(1));
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

test('the right half is volume, the left brightness, which ends with the player', async () => {
  fakes.brightness.setSystemLevel(0.5);
  await draw();
  drag([600, 300], [600, 100]);
  expect(fakes.volume.getShownLevel()).toBeGreaterThan(0.8);
  expect(calls).toContain('show');
  // The first move, 50 points, only gets the stroke recognised. The other 150 count: 150 / (400 *
  // 0.8) is about 0.47, which takes 0.5 to 0.96 in steps of 0.02.
  drag([200, 300], [200, 100]);
  expect(fakes.brightness.getShownLevel()).toBeGreaterThan(0.8);
  screen.unmount();
  expect(fakes.brightness.getShownLevel()).toBe(0.5);
});

test('other apps keep their brightness, and what the viewer sets there stays', async () => {
  const go = (state: 'active' | 'inactive') => act(async () => fakes.appState.set(state));
  fakes.brightness.setSystemLevel(0.5);
  await draw();
  drag([200, 100], [200, 300]);
  const chosen = fakes.brightness.getShownLevel();
  expect(chosen).toBeLessThan(0.2);
  await go('inactive');
  expect(fakes.brightness.getShownLevel()).toBe(0.5);
  // A drift from 0.5 to 0.52 while away doesn't count as the viewer's choice, so the player's
  // level returns. The jump to 0.9 further down does, and stays.
  fakes.brightness.setSystemLevel(0.52);
  await go('active');
  expect(fakes.brightness.getShownLevel()).toBe(chosen);
  await go('inactive');
  fakes.brightness.setSystemLevel(0.9);
  await go('active');
  expect(fakes.brightness.getShownLevel()).toBe(0.9);
  screen.unmount();
  expect(fakes.brightness.getShownLevel()).toBe(0.9);
});

// Upwards, the stroke is recognised at 225 and starts from 0.3; the last 75 points make it 0.54.
// Downwards, it is recognised at 267.5 and starts from 0.15; the last 22.5 points make it 0.08.
test.each([
  ['up', 300, 150, 0.3, 0.6],
  ['down', 200, 290, 0, 0.15],
])('a swipe %s changes automatic brightness, which nobody knows, by a little', async (...row) => {
  const [, from, to, least, most] = row;
  fakes.brightness.setAutomatic(true);
  await draw();
  drag([200, from], [200, to]);
  fakes.brightness.setAutomatic(false);
  expect(fakes.brightness.getShownLevel()).toBeGreaterThan(least);
  expect(fakes.brightness.getShownLevel()).toBeLessThan(most);
  screen.unmount();
});

test('several swipes in a row make one step, by the last one, and show no controls', async () => {
  await draw();
  drag([500, 200], [200, 210]);
  drag([500, 200], [200, 210]);
  act(() => jest.advanceTimersByTime(200));
  // This comes 200 ms after the others and starts the wait of 300 ms again. If the first timer
  // were still running, the step would be -1.
  drag([200, 200], [500, 210]);
  expect(calls).toEqual([]);
  act(() => jest.advanceTimersByTime(300));
  expect(calls).toEqual(['step 1']);
  // Left waiting on purpose: after unmounting, running all timers must add no step.
  drag([500, 200], [200, 210]);
  screen.unmount();
  act(() => jest.runAllTimers());
  expect(calls).toEqual(['step 1']);
});

test('short moves, swipes at the edge and touches below a panel do nothing', async () => {
  await draw();
  // 60 points are too few for a swipe, which needs 120, and too many for a tap, which allows 10.
  drag([500, 200], [440, 200]);
  // At a height of 400 a swipe must begin between 100 and 300, so 20 is outside.
  drag([500, 20], [200, 20]);
  act(() => jest.runAllTimers());
  expect(calls).toEqual([]);
  // About 3 points of movement still make a tap.
  drag([500, 200], [503, 201]);
  expect(calls).toEqual(['toggle']);
  screen.unmount();
  await draw(true);
  drag([500, 200], [500, 200]);
  drag([500, 200], [200, 200]);
  act(() => jest.runAllTimers());
  expect(calls).toEqual(['toggle']);
});
