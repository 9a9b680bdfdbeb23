/*
 * Checks how the dialog shares out its buttons and that a request to close reaches `dismiss`.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Modal } from 'react-native';
import '@/platform/testing';
import { View } from '../../primitives/View';
import { Dialog } from './Dialog';

test('buttons lie in rows of two, and each does its own', () => {
  const press = jest.fn();
  const buttons = ['1', '2', '3', '4', '5'].map((text) => ({
    key: text,
    text,
    onPress: () => press(text),
  }));
  render(<Dialog visible heading="Sign out?" buttons={buttons} />);
  // Rows are told by their style alone, so another View with a plain row style inside the dialog
  // would change this count.
  const rows = screen
    .UNSAFE_getAllByType(View)
    .filter(({ props }) => props.style?.flexDirection === 'row');
  expect(rows.map((row) => within(row).getAllByRole('button').length)).toEqual([2, 2, 1]);
  fireEvent.press(screen.getByText('4'));
  expect(press.mock.calls).toEqual([['4']]);
});

test('the back key leaves the dialog', () => {
  const dismiss = jest.fn();
  render(<Dialog visible dismiss={dismiss} />);
  // On Android the back key raises this event on React Native's own Modal, hence the import from
  // there.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(dismiss).toHaveBeenCalledTimes(1);
});
