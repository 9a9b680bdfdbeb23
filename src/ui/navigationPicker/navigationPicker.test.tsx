import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import { NavigationPicker } from './NavigationPicker';
import { NavigationPickerHeader } from './NavigationPickerHeader';
import { NavigationPickerLayoutContext } from './navigationPickerLayout';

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
  expect(screen.getAllByText(/^Episode/).length).toBeLessThan(50);

  fireEvent.press(screen.getByText('Episode 401'));
  expect(onSelect).toHaveBeenCalledWith(EPISODES[401]);

  act(() => fakes.backKey.press());
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the page learns where the header stands, and one press toggles once', () => {
  const onToggle = jest.fn();
  const layout = {
    setNavigationPickerWidth: jest.fn(),
    setNavigationPickerHeaderLayout: jest.fn(),
  };
  render(
    <NavigationPickerLayoutContext value={layout}>
      <NavigationPickerHeader selectedItemLabel="Season 2" onToggle={onToggle} testID="header" />
    </NavigationPickerLayoutContext>,
  );
  fireEvent(screen.getByText('Season 2'), 'layout', {
    nativeEvent: { layout: { width: 100, x: 20 } },
  });
  expect(layout.setNavigationPickerHeaderLayout).toHaveBeenCalledWith({ width: 127, x: 100 });
  fireEvent.press(screen.getByTestId('header'));
  expect(onToggle).toHaveBeenCalledTimes(1);
});
