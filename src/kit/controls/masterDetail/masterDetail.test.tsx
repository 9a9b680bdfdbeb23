/*
 * Draws the master-detail control in a window of a set size and reads back, as text, what it hands
 * to its renderers. The drawn texts carry title, position, mark and width mode, so plain text
 * queries are enough to check the state. `turn` has to come before `render`, and `finish` after
 * each press that starts a slide, as the timers are fake and stand still otherwise.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import '@/platform/testing';
import { KitMasterDetail, type MasterDetailProps } from './KitMasterDetail';
import type { MasterDetailOption } from './types';

const turn = (width: number, height: number) =>
  act(() => Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } }));

const draw = (inputs: Partial<MasterDetailProps<MasterDetailOption>> = {}) => (
  <KitMasterDetail
    // New records each time, as callers make them.
    options={[
      { title: 'Language' },
      {
        title: 'Network',
        // Prints the extra parameter, which tells this option's own detail from the shared
        // `renderDetail`.
        renderDetail: ({ extraDetailParams }) => <Text>{`Own detail ${extraDetailParams}`}</Text>,
      },
    ]}
    extraDetailParams="with more"
    renderMasterButton={({ title, isActive, index, isLandscape, onPress }) => (
      <Text onPress={onPress}>
        {`${title} ${index}${isActive ? ' marked' : ''}${isLandscape ? ' wide' : ''}`}
      </Text>
    )}
    renderDetail={({ selectedOption, onBack }) => (
      <Text onPress={onBack}>{`Detail of ${selectedOption.title}`}</Text>
    )}
    {...inputs}
  />
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * One second is well past the 200 ms given to the slide, so its end callback has run, too.
 */
const finish = () => act(() => jest.advanceTimersByTime(1000));

test('the detail of the chosen option comes and goes', () => {
  turn(400, 800);
  render(draw());
  finish();
  expect(screen.getByText('Language 0 marked')).toBeTruthy();
  expect(screen.queryByText(/^Detail/)).toBeNull();

  fireEvent.press(screen.getByText('Network 1'));
  finish();
  // Draws again with new option records: the choice must hold although no record is the same
  // object as before.
  screen.rerender(draw());
  expect(screen.getByText('Own detail with more')).toBeTruthy();
  // The list lies covered: neither screen readers nor keys find it.
  expect(screen.queryByText('Network 1 marked')).toBeNull();
  expect(screen.getByText('Network 1 marked', { includeHiddenElements: true })).toBeTruthy();

  // Choosing another option while a detail is open swaps the detail; pressing that one calls
  // `onBack`.
  fireEvent.press(screen.getByText('Language 0', { includeHiddenElements: true }));
  fireEvent.press(screen.getByText('Detail of Language'));
  finish();
  expect(screen.queryByText(/^Detail/)).toBeNull();
});

// A square window is not landscape, and forced portrait wins when both modes are forced.
test.each([
  [800, 600, {}, true],
  [600, 600, {}, false],
  [600, 800, { forceLandscapeMode: true }, true],
  [800, 600, { forceLandscapeMode: true, forcePortraitMode: true }, false],
])('a window of %i to %i with %p counts as landscape: %p', (width, height, inputs, isWide) => {
  turn(width, height);
  render(draw(inputs));
  expect(screen.queryByText('Language 0 marked wide') !== null).toBe(isWide);
});
