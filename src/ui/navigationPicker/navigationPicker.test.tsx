/*
 * Tests the open list and its header through what is on the screen: which rows exist, which is
 * selected, and what presses and the back key report. The picker is drawn closed first and then
 * opened with the same props.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import { NavigationPicker } from './NavigationPicker';
import { NavigationPickerHeader } from './NavigationPickerHeader';

/**
 * Value, index and place in the array agree, so `EPISODES[401]` is the row "Episode 401".
 */
const EPISODES = Array.from({ length: 500 }, (_, index) => ({
  value: index,
  title: `Episode ${index}`,
  index,
}));

test('a list of 500 rows opens at the selected one', () => {
  const onSelect = jest.fn();
  const onClose = jest.fn();
  const picker = { items: EPISODES, selectedItem: { value: 400 }, onSelect, onClose };
  const { rerender } = render(<NavigationPicker isDisplayed={false} {...picker} />);
  expect(screen.toJSON()).toBeNull();

  rerender(<NavigationPicker isDisplayed {...picker} />);
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Episode 400');
  expect(screen.queryByText('Episode 300')).toBeNull();
  // Only rows around number 400 may be mounted, not the whole 500.
  expect(screen.getAllByText(/^Episode/).length).toBeLessThan(50);

  fireEvent.press(screen.getByText('Episode 401'));
  expect(onSelect).toHaveBeenCalledWith(EPISODES[401]);

  act(() => fakes.backKey.press());
  // Counts from the start of the test, so a close reported by the choice above would show here
  // too.
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('one press on the header toggles once', () => {
  const onToggle = jest.fn();
  render(
    <NavigationPickerHeader selectedItemLabel="Season 2" onToggle={onToggle} testID="header" />,
  );
  fireEvent.press(screen.getByTestId('header'));
  expect(onToggle).toHaveBeenCalledTimes(1);
});
