/*
 * Renders the icon components and checks what reaches the screen: the fill of the drawn path, the
 * flattened size, and whether a press gets through.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Path } from 'react-native-svg';
import { Icon, IconName, StyledIcon } from './Icon';
import { TouchableIcon } from './TouchableIcon';

// An undefined fill stands for a name without a drawing: the box is still rendered, but there is
// no path in it.
test.each<[IconName, string | undefined]>([
  [IconName.check, 'white'],
  [IconName.gotolive, 'red'],
  [IconName.info, undefined],
])('%s asked for in red is %s', (name, fill) => {
  render(<Icon name={name} color="red" testID="icon" />);
  expect(screen.getByTestId('icon')).toBeOnTheScreen();
  const shapes = screen.UNSAFE_queryAllByType(Path);
  expect(shapes.map(({ props }) => props.fill)).toEqual(fill ? [fill] : []);
});

test('an icon has its usual size until the caller gives another', () => {
  render(
    <>
      <StyledIcon name="check" testID="usual" />
      <StyledIcon name="check" testID="large" style={{ width: 40, height: 40 }} />
    </>,
  );
  // The caller's style comes after the usual one in the nested array, so flattening lets 40 by 40
  // win over 24 by 24.
  const sizes = ['usual', 'large'].map((id) => {
    const { width, height } = StyleSheet.flatten(screen.getByTestId(id).props.style);
    return [width, height];
  });
  expect(sizes).toEqual([
    [24, 24],
    [40, 40],
  ]);
});

test('a round button takes presses unless it only shows its icon', () => {
  const press = jest.fn();
  render(
    <>
      <TouchableIcon iconName="back" testID="button" onPress={press} />
      <TouchableIcon iconName="back" testID="picture" onPress={press} interactable={false} />
    </>,
  );
  expect(screen.getByTestId('picture')).toBeOnTheScreen();
  // `getByRole` throws when it finds several, so this also proves that the picture does not
  // present itself as a button.
  fireEvent.press(screen.getByRole('button'));
  expect(press).toHaveBeenCalledTimes(1);
});
