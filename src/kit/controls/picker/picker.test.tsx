import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Text, View } from 'react-native';
import '@/platform/testing';
import { Interactable } from '../../primitives/Interactable';
import {
  DROPDOWN_MENU_TEST_ID,
  DROPDOWN_PICKER_ITEM_TEST_ID,
  DROPDOWN_PICKER_TEST_ID,
} from '../../utilities/pickerTestIds';
import { getPosition } from './getPosition';
import { KitPicker, type PickerProps } from './KitPicker';

const WINDOW = { pageWidth: 800, pageHeight: 600 };
const BUTTON = { x: 0, y: 0, width: 100, height: 40, ...WINDOW };
const MENU = { width: 250, height: 300 };

test.each([
  [
    'below, along the left edge, up to the very edge of the window',
    { pageX: 550, pageY: 260 },
    { top: 300, left: 550, horizontal: 'left', vertical: 'top' },
  ],
  [
    'above, along the right edge',
    { pageX: 551, pageY: 261 },
    {
      top: 301,
      left: 551,
      horizontal: 'right',
      vertical: 'bottom',
      transform: [{ translateY: -340 }, { translateX: -150 }],
    },
  ],
])('a menu stands %s', (_name, place, expected) => {
  const buttonDimensions = { ...BUTTON, ...place };
  expect(getPosition({ buttonDimensions, menuDimensions: MENU })).toEqual(expected);
  expect(getPosition({ buttonDimensions })).toEqual({});
});

function show(inputs: Partial<PickerProps>) {
  const heard: unknown[] = [];
  render(
    <KitPicker
      onValueChange={(value, index) => heard.push([value, index])}
      onOpen={() => heard.push('open')}
      onClose={() => heard.push('close')}
      {...inputs}
    />,
  );
  return heard;
}

const getLabel = () => screen.getByTestId(DROPDOWN_PICKER_TEST_ID);
const open = () => fireEvent.press(getLabel());
const isOpen = () => screen.queryAllByTestId(DROPDOWN_MENU_TEST_ID).length > 0;

test('a choice is told first, then the menu closes', () => {
  const heard = show({
    selectedValue: 2,
    data: [
      { label: 'One', value: 1 },
      { label: 'Two', value: '2' },
      { label: 'Second', value: 2 },
    ],
  });
  expect(getLabel()).toHaveTextContent('Second');
  expect(heard).toEqual([]);
  open();
  fireEvent.press(screen.getByText('One'));
  expect(isOpen()).toBe(false);
  expect(heard).toEqual(['open', [1, 0], 'close']);
});

test('items may bring their own look and press, and a button of their own', () => {
  const ownPress = jest.fn();
  const heard = show({
    children: [
      <KitPicker.Button key="button">
        <Interactable>
          <Text>Choose</Text>
        </Interactable>
      </KitPicker.Button>,
      <Text key="text">Not an item</Text>,
      <KitPicker.Item key="one" label="One" value={1} />,
      <KitPicker.Item key="two" value={2}>
        <Interactable onPress={ownPress}>
          <Text>Two</Text>
        </Interactable>
      </KitPicker.Item>,
      <KitPicker.Item key="three" value={3}>
        <Text>Three</Text>
      </KitPicker.Item>,
    ],
  });
  for (const name of ['One', 'Two', 'Three']) {
    fireEvent.press(screen.getByText('Choose'));
    expect(screen.queryByText('Not an item')).toBeNull();
    expect(screen.getAllByTestId(DROPDOWN_PICKER_ITEM_TEST_ID)).toHaveLength(1);
    fireEvent.press(screen.getByText(name));
  }
  expect(ownPress).toHaveBeenCalledTimes(1);
  expect(heard.filter(Array.isArray)).toEqual([
    [1, 0],
    [2, 1],
    [3, 2],
  ]);
});

test.each(['dialog', 'dropdown'] as const)(
  'a %s of rows that choose nothing can be left',
  (mode) => {
    const heard = show({
      mode,
      data: [{ label: 'One', value: 1 }],
      renderItem: ({ label }) => <Text>{`Own ${label}`}</Text>,
    });
    open();
    fireEvent.press(screen.getByText('Own One'));
    expect(isOpen()).toBe(true);
    fireEvent(screen.getAllByTestId(DROPDOWN_MENU_TEST_ID)[0] as never, 'requestClose');
    expect(isOpen()).toBe(false);
    expect(heard).toEqual(['open', 'close']);
  },
);

test('a dropdown appears once its place is known', () => {
  const window = { width: 800, height: 600, scale: 1, fontScale: 1 };
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  const { prototype } = View as unknown as { prototype: { measureInWindow: jest.Mock } };
  prototype.measureInWindow.mockImplementation((report) => report(30, 500, 100, 40));
  show({ mode: 'dropdown', data: [{ label: 'One', value: 1 }] });
  const layout = (width: number, height: number) => ({
    nativeEvent: { layout: { x: 0, y: 0, width, height } },
  });
  fireEvent(getLabel(), 'layout', layout(100, 40));
  open();
  const menu = screen.getByTestId(DROPDOWN_MENU_TEST_ID);
  expect(menu).toHaveStyle({ opacity: 0, maxHeight: 500 });
  fireEvent(menu, 'layout', layout(100, 300));
  expect(menu).toHaveStyle({ top: 540, left: 30, transform: [{ translateY: -340 }] });
});
