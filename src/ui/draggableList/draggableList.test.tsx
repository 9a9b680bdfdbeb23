/*
 * Runs `DraggableList` and `DragHandle` together on fake timers and checks that `onHold` reports
 * come in pairs, true and then false.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DraggableList } from './DraggableList';
import { DragHandle } from './DragHandle';

const LONG_PRESS = 300;

test('a held row is told of until the finger or the list is gone', () => {
  jest.useFakeTimers();
  const holds: boolean[] = [];
  render(
    <DraggableList
      testID="list"
      rows={['one', 'two']}
      getKey={(row) => row}
      rowHeight={50}
      onMove={() => {}}
      onHold={(isHeld) => holds.push(isHeld)}
      renderRow={(row, { drag }) => <DragHandle drag={drag} label={row} />}
    />,
  );
  const layout = { nativeEvent: { layout: { width: 300, height: 400 } } };
  fireEvent(screen.getByTestId('list'), 'layout', layout);
  // Without the type 'mousedown' the handle takes this for a finger, so the row is lifted only
  // once the long press has run out.
  const touch = { nativeEvent: { pageY: 20, touches: [{}] } };
  const hold = () => {
    fireEvent(screen.getByLabelText('one'), 'responderGrant', touch);
    act(() => jest.advanceTimersByTime(LONG_PRESS));
  };
  hold();
  expect(holds).toEqual([true]);
  fireEvent(screen.getByLabelText('one'), 'responderRelease', touch);
  expect(holds).toEqual([true, false]);
  hold();
  // No release comes before this, so the closing false has to come from the cleanup of the list's
  // effect.
  screen.unmount();
  expect(holds).toEqual([true, false, true, false]);
  jest.useRealTimers();
});
