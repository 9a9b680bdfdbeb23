/*
 * Draws the Android control against a mocked dialog module, then redraws it with another date and
 * other handlers. The callbacks handed to the single `open` call are fired by hand, and what they
 * reach lands in `heard`. Unmounting must close the dialog.
 */
import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { DateControlProps } from './types';

/**
 * `dismiss` rejects, so the unmount below also runs the control's `catch`.
 */
const mockDialog = {
  open: jest.fn(),
  dismiss: jest.fn(() => Promise.reject(new Error('Not attached to an Activity'))),
};
jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: mockDialog }));

test("Android's dialog opens once, tells the present handlers and goes with its owner", () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Loaded only now, as the module picks its control from `Platform.OS` while loading.
  const { DateControl }: typeof import('./index') = require('./index');
  const heard: unknown[] = [];
  const draw = (name: string, inputs: Partial<DateControlProps> = {}) => (
    <DateControl
      mode="date"
      value={new Date(2024, 1, 29)}
      onChange={(date) => heard.push([name, date.getDate()])}
      onDismiss={() => heard.push(name)}
      {...inputs}
    />
  );
  const { rerender, unmount } = render(draw('first'));
  rerender(draw('second', { value: new Date(2024, 1, 28) }));
  expect(mockDialog.open).toHaveBeenCalledTimes(1);

  const [{ onValueChange, onDismiss }] = mockDialog.open.mock.calls[0];
  act(() => onValueChange({}, new Date(2024, 1, 1)));
  act(() => onDismiss());
  expect(heard).toEqual([['second', 1], 'second']);

  unmount();
  expect(mockDialog.dismiss).toHaveBeenCalledWith('date');
});
