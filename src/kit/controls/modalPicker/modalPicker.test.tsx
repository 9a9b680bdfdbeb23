/*
 * Tests the modal picker through its button and its list, and the dropdown menu on its own. The
 * picker's tests open the list by a press on the button first, since the rows are looked up by
 * test ids that hold their position. The layout events are fired by hand, because nothing is
 * measured in the test renderer, and the scrolling depends on measured heights.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import '@/platform/testing';
import { DropdownMenu } from '../dropdownMenu/DropdownMenu';
import { ScrollIndicator } from '../dropdownMenu/ScrollIndicator';
import { MODAL_TEST_IDS } from '../modal/KitModal';
import ModalPicker from './index';

/**
 * A count of 2 gives "Season 1" and "Season 2".
 */
const getSeasons = (count: number) =>
  Array.from({ length: count }, (_, index) => `Season ${index + 1}`);

test('a season is chosen by its position, also when names repeat, or the list is left', () => {
  // Both callbacks write into one list, so the last check covers their order and that neither was
  // called twice.
  const heard: unknown[] = [];
  render(
    <ModalPicker
      options={['Specials', 'Season 1', 'Specials']}
      selectedValue="Specials"
      returnIndex
      buttonTestID="seasons"
      onValueChange={(result) => heard.push(result)}
      onCancel={() => heard.push('cancel')}
    />,
  );
  const open = () => fireEvent.press(screen.getByTestId('seasons'));
  open();
  // The selected value is a text, so both rows of that name are marked, at 0 and at 2. Only the
  // position tells them apart.
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(2);
  fireEvent.press(screen.getByTestId('menuItem_2'));
  expect(screen.queryByTestId('menuItem_2')).toBeNull();
  open();
  fireEvent.press(screen.getByTestId(MODAL_TEST_IDS.CLOSE_BUTTON));
  expect(screen.queryByTestId('menuItem_2')).toBeNull();
  expect(heard).toEqual([2, 'cancel']);
});

// The tests' window is 1334 high; of a phone's list 200 and twice 180 are not for rows.
test.each([
  [11, false],
  [12, true],
])('a list of %i rows scrolls: %p', (count, isScrolling) => {
  // The list may be 1334 - 200 = 1134 high, which leaves 1134 - 360 = 774 for rows. At 68 each, 11
  // rows take 748 and fit, while 12 take 816 and don't.
  render(
    <ModalPicker options={getSeasons(count)} buttonTestID="seasons" onValueChange={jest.fn()} />,
  );
  fireEvent.press(screen.getByTestId('seasons'));
  const isEnabled = () => screen.UNSAFE_getByType(ScrollView).props.scrollEnabled;
  // No row has been measured yet, so even the longer list doesn't scroll.
  expect(isEnabled()).toBe(false);
  // The height of the first row is enough to reckon that of the whole list.
  fireEvent(screen.getByTestId('menuItem_0'), 'layout', {
    nativeEvent: { layout: { height: 68 } },
  });
  expect(isEnabled()).toBe(isScrolling);
  // Lower than either list with the space around its rows.
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', {
    nativeEvent: { layout: { height: 1150 } },
  });
  expect(screen.UNSAFE_queryAllByType(ScrollIndicator)).toHaveLength(isScrolling ? 1 : 0);
});

test('without focus the season is only told', () => {
  render(
    <ModalPicker
      options={getSeasons(2)}
      selectedValue="Season 1"
      focusEnabled={false}
      onValueChange={jest.fn()}
    />,
  );
  expect(screen.getByText('Season 1')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

test('a menu takes texts and named records, and marks the chosen one', () => {
  const onSelectionPress = jest.fn();
  const setListOpen = jest.fn();
  render(
    <DropdownMenu
      options={['Newest', { name: 'Best', icon: { iconFont: 'none', iconName: 'star' } }]}
      selectedItem="Best"
      onSelectionPress={onSelectionPress}
      setListOpen={setListOpen}
    />,
  );
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Best');
  fireEvent.press(screen.getByText('Newest'));
  // The menu reports the position of the option, and then asks its owner to close it, as it
  // doesn't hold the open state itself.
  expect(onSelectionPress).toHaveBeenCalledWith(0);
  expect(setListOpen).toHaveBeenCalledWith(false);
});
