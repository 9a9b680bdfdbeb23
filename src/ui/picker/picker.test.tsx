/*
 * Tests the picker on two levels: the position arithmetic with plain numbers, and the whole
 * component by pressing its trigger and entries. The component tests share a helper that mounts a
 * picker together with the layer its menu is drawn in. Layout is replaced by a fixed measurement,
 * so opening works without a real screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { Device } from '@/base/device';
import { getIconPosition } from '@/kit/utilities/menuArrow';
import { DROPDOWN_MENU_TEST_ID, DROPDOWN_PICKER_ITEM_TEST_ID } from '@/kit/utilities/pickerTestIds';
import { fakes } from '@/platform/testing';
import { Button } from '../buttons/Button';
import { getPosition } from './getPosition';
import { Picker, type PickerProps } from './Picker';

// Tests lay nothing out, so each view says that it stands here.
const { prototype } = View as unknown as { prototype: { measure: jest.Mock } };
// A trigger of 200 by 40 at 50/60. It answers at once, so the menu is there right after the press.
prototype.measure.mockImplementation((report) => report(0, 0, 200, 40, 50, 60));

// `Device` is shared by the tests, and one of them changes it.
afterEach(() => {
  Device.isAndroid = false;
});

const WINDOW = { width: 800, height: 600, buttonWidth: 200, buttonHeight: 40 };

// Upper left: the trigger's centre is 150/80, below 400/300, so the menu starts at left 50 and top
// 60 + 40 = 100. Lower right: right is 800 - 700 and bottom 600 - 500. In the middle the centre is
// exactly 400/300, and a tie counts as left and upper.
test.each([
  ['upper left', { pageX: 50, pageY: 60 }, { left: 50, top: 100 }],
  ['lower right', { pageX: 500, pageY: 500 }, { right: 100, bottom: 100 }],
  ['the very middle', { pageX: 300, pageY: 280 }, { left: 300, top: 320 }],
])('the menu of a trigger in the %s opens towards the middle', (_name, trigger, expected) => {
  expect(getPosition({ ...WINDOW, ...trigger }, true)).toMatchObject({ width: 200, ...expected });
});

test('on Android the menu hides the border of its trigger', () => {
  Device.isAndroid = true;
  // 60 + 40 - 2 = 98. A menu that opens upward gets no overlap: 600 - 500 = 100.
  expect(getPosition({ ...WINDOW, pageX: 50, pageY: 60 }, true).top).toBe(98);
  expect(getPosition({ ...WINDOW, pageX: 50, pageY: 500 }, true).bottom).toBe(100);
});

test('the arrow points at the trigger', () => {
  // An arrow of 10 at -9 overlaps the menu by 1, which leaves no gap between them.
  expect(getIconPosition({ horizontal: 'left', vertical: 'top' }, 10)).toEqual({
    left: '10%',
    top: -9,
  });
  expect(getIconPosition({ horizontal: 'right', vertical: 'bottom' }, 10)).toEqual({
    left: '80%',
    top: '100%',
    transform: [{ rotateX: '180deg' }],
  });
});

/**
 * The `null` and the text among the children are there to be skipped. `inputs` come last and win
 * over the mocks, but the mocks are what is returned.
 */
function show(inputs: Partial<PickerProps> = {}) {
  const handlers = { onValueChange: jest.fn(), onOpen: jest.fn(), onClose: jest.fn() };
  const ownPress = jest.fn();
  const view = render(
    <>
      <Picker portal selectedValue="sport" {...handlers} {...inputs}>
        <Picker.Item label="All" value="all" />
        {null}
        <Text>Not an entry</Text>
        <Picker.Item label="Sport" value="sport" />
        <Picker.Item value="film">
          <Button title="Films" onPress={ownPress} />
        </Picker.Item>
      </Picker>
      <Picker.DropdownContent />
    </>,
  );
  return { ...view, ...handlers, ownPress };
}

const isOpen = () => screen.queryByTestId(DROPDOWN_MENU_TEST_ID) !== null;

test('a choice is reported once with its place, and the menu closes', () => {
  const { onValueChange, onOpen, onClose, ownPress } = show();
  fireEvent.press(screen.getByText('Sport'));
  expect(onOpen).toHaveBeenCalledTimes(1);
  // Three entries, but the one with its own button is not drawn as an `Item`.
  expect(screen.getAllByTestId(DROPDOWN_PICKER_ITEM_TEST_ID)).toHaveLength(2);
  expect(screen.queryByText('Not an entry')).toBeNull();

  fireEvent.press(screen.getByText('All'));
  expect(onValueChange.mock.calls).toEqual([['all', 0]]);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);

  fireEvent.press(screen.getByText('Sport'));
  fireEvent.press(screen.getByText('Films'));
  // The button's own handler still runs beside the choice. Its place is 2 because the skipped
  // children are not counted.
  expect(ownPress).toHaveBeenCalledTimes(1);
  expect(onValueChange).toHaveBeenLastCalledWith('film', 2);
});

test('a press beside the menu, the back key, and leaving the page close it without a choice', () => {
  const { onValueChange, onClose, rerender } = show();
  // Works only while the menu is closed: once open, "Sport" stands on the trigger and in the list,
  // and the query fails on two matches.
  const open = () => fireEvent.press(screen.getByText('Sport'));
  open();
  const menu = screen.getByTestId(DROPDOWN_MENU_TEST_ID);
  // The menu has no press handler, so the event rises to the area around it.
  fireEvent.press(menu);
  expect(isOpen()).toBe(false);
  open();
  act(() => fakes.backKey.press());
  expect(isOpen()).toBe(false);
  expect(onClose).toHaveBeenCalledTimes(2);
  open();
  // Takes the picker away and keeps the layer, which must not go on showing its menu.
  rerender(<Picker.DropdownContent />);
  expect(isOpen()).toBe(false);
  expect(onValueChange).not.toHaveBeenCalled();
});

test('entries may come as data', () => {
  const data = [
    { label: 'One', value: 1 },
    { label: 'Two', value: 2 },
  ];
  // The data win over the children that `show` passes. With nothing selected the trigger carries
  // the first label, "One".
  const { onValueChange } = show({ data, selectedValue: undefined });
  fireEvent.press(screen.getByText('One'));
  fireEvent.press(screen.getByText('Two'));
  // Value 2 at place 1, counted from zero.
  expect(onValueChange.mock.calls).toEqual([[2, 1]]);
});
