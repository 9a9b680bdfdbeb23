/*
 * Drives the layout through window sizes, routes given from outside and presses, and checks which
 * panes are drawn and which titles `onChange` hears. `show` renders one layout and returns
 * `redraw` for new props. Options are rebuilt on each draw, so a choice tracked by identity would
 * be lost. The window size is global, so each test calls `turn` before it renders.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { MasterDetail } from './MasterDetail';

const PORTRAIT = { width: 400, height: 800, scale: 1, fontScale: 1 };
const LANDSCAPE = { ...PORTRAIT, width: 800, height: 400 };
/**
 * Runs inside `act`, so a mounted layout has already been drawn for the new size when this
 * returns.
 */
const turn = (size: typeof PORTRAIT) => act(() => Dimensions.set({ window: size, screen: size }));

// New records each time, as callers make them.
const makeOptions = () =>
  ['language', 'devices', 'network'].map((route) => ({
    title: `${route} menu`,
    navigationOptions: { route },
    renderDetail: ({ onBack }: { onBack?: () => void }) => (
      <Text onPress={onBack}>{`${route} detail`}</Text>
    ),
  }));

function show(inputs: { defaultOptionRoute?: string; forceLandscapeMode?: boolean }) {
  const onChange = jest.fn();
  const draw = (more = inputs) => (
    <MasterDetail
      navigation={{ navigate: jest.fn() }}
      options={makeOptions()}
      onChange={(option) => onChange(option?.title)}
      {...more}
    />
  );
  const { rerender } = render(draw());
  return { onChange, redraw: (more: typeof inputs) => rerender(draw(more)) };
}

test('side by side, the option can be chosen from outside', () => {
  turn(PORTRAIT);
  const { onChange, redraw } = show({ forceLandscapeMode: true, defaultOptionRoute: 'network' });
  expect(screen.getByText('network detail')).toBeTruthy();
  redraw({ forceLandscapeMode: true, defaultOptionRoute: 'unknown' });
  expect(screen.getByText('network detail')).toBeTruthy();
  redraw({ forceLandscapeMode: true, defaultOptionRoute: 'devices' });
  expect(screen.getByText('devices detail')).toBeTruthy();
  fireEvent.press(screen.getByText('language menu'));
  // The first choice is reported too. The unknown route leaves the choice alone and the fresh
  // records keep their titles, so that redraw adds no entry.
  expect(onChange.mock.calls.flat()).toEqual(['network menu', 'devices menu', 'language menu']);
});

test('on a narrow window the detail stands in the place of the list', () => {
  turn(PORTRAIT);
  // Without a default route the first option is chosen, so a narrow window opens on a detail and
  // not on the list.
  const { onChange } = show({});
  expect(screen.queryByText('devices menu')).toBeNull();
  fireEvent.press(screen.getByText('language detail'));
  expect(onChange).toHaveBeenLastCalledWith(undefined);
  fireEvent.press(screen.getByText('devices menu'));
  expect(screen.queryByText('devices menu')).toBeNull();
  // Turning the window keeps the choice; only the arrangement changes.
  turn(LANDSCAPE);
  expect(screen.getByText('devices menu')).toBeTruthy();
  expect(screen.getByText('devices detail')).toBeTruthy();
});
