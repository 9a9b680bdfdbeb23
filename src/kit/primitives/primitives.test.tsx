import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInputInstance } from 'react-native';
import {
  ActivityIndicator,
  Icon,
  Interactable,
  registerIconFont,
  SafeAreaView,
  Text,
  TextInput,
  View,
} from './index';

test('an icon is drawn only when its font is registered and has the glyph', () => {
  const font = Object.assign(
    ({ size, color }: { size?: number; color?: unknown }) => <Text>{`${color} ${size}`}</Text>,
    {
      hasIcon: (name: string) => name === 'known',
    },
  );
  render(
    <>
      <Icon font="invented" name="known" />
      <Icon font="materialIcons" name="no such glyph" />
    </>,
  );
  expect(screen.toJSON()).toBeNull();

  registerIconFont('invented', font);
  render(<Icon font="invented" name="known" />);
  expect(screen.getByText('#000 undefined')).toBeTruthy();
});

test('spinner: defaults stand in for missing inputs only', () => {
  render(<ActivityIndicator testID="spinner" />);
  expect(screen.getByTestId('spinner').parent?.parent).toHaveStyle({
    justifyContent: 'center',
    alignItems: 'center',
  });
  expect(screen.getByTestId('spinner').props).toMatchObject({ color: '#0000ff', animating: true });

  render(<ActivityIndicator testID="spinner" holderStyles={null} />);
  expect(screen.toJSON()).not.toHaveStyle({ justifyContent: 'center' });
});

test('text fields have a test id and hand on their handle', () => {
  const ref = createRef<TextInputInstance>();
  render(
    <>
      <TextInput ref={ref} testID="" />
      <TextInput testID="pin_input_0" />
    </>,
  );
  expect(typeof ref.current?.focus).toBe('function');
  expect(screen.getByTestId('text_input')).toBeTruthy();
  expect(screen.getByTestId('pin_input_0')).toBeTruthy();
});

test('what can be pressed is a button unless it says otherwise', () => {
  const onPress = jest.fn();
  render(
    <View>
      <Interactable onPress={onPress} aria-label="Record" />
      <Interactable onPress={onPress} accessibilityRole="tab" aria-label="Films" />
      <Interactable onPress={onPress} disabled aria-label="Delete" />
    </View>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Record' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Films' }));
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a safe area can be drawn where nobody has measured the screen', () => {
  render(
    <SafeAreaView edges={['top']}>
      <Text>page</Text>
    </SafeAreaView>,
  );
  expect(screen.getByText('page')).toBeTruthy();
});
