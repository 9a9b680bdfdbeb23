/*
 * Renders dialogs, the toast and the themed modal, and checks them from outside by test IDs, texts
 * and styles. Each render makes `screen` look at the newest tree, so a press reaches only the
 * dialog rendered last. The mocks outlive those renders, and their counts add up within a test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Device } from '@/base/device';
import { Alert } from './Alert';
import { ConfirmationModal } from './ConfirmationModal';
import { FullRecordStorageDialog } from './FullRecordStorageDialog';
import { ThemedModal } from './ThemedModal';

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

test('the cross closes a dialog by its own handler or else cancels', () => {
  const [onClose, onCancel, onConfirm] = [jest.fn(), jest.fn(), jest.fn()];
  render(<ConfirmationModal message="Sure?" confirmLabel="Yes" />);
  expect(screen.queryByTestId('close_button')).toBeNull();
  expect(screen.queryByTestId('cancel_button')).toBeNull();

  render(<ConfirmationModal onClose={onClose} onCancel={onCancel} />);
  press('close_button');
  expect([onClose, onCancel].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);

  // A truthy value that is no function must fall back to `onCancel`; a plain check for null would
  // pass the string on as the handler.
  render(<ConfirmationModal onClose={'none' as never} onCancel={onCancel} />);
  press('close_button');
  expect(onCancel).toHaveBeenCalledTimes(1);

  render(<FullRecordStorageDialog onConfirm={onConfirm} onCancel={onCancel} />);
  press('close_button');
  press('cancel_button');
  press('confirm_button');
  // The three cancels are one from the render before, one from this cross and one from the cancel
  // button.
  expect([onConfirm, onCancel].map(({ mock }) => mock.calls.length)).toEqual([1, 3]);
});

test('a list of messages gives paragraphs in order', () => {
  // The repeated text shows that equal paragraphs are neither merged nor reordered.
  render(<ConfirmationModal message={['One.', 'Two.', 'One.']} />);
  expect(screen.getAllByText(/\.$/).map(({ children }) => children[0])).toEqual([
    'One.',
    'Two.',
    'One.',
  ]);
});

test('a toast slides in, and out after a tap', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<Alert message="Saved" onPress={onPress} />);
  const bottom = () => screen.root.props.style.bottom;
  // Timers may set state, so they run inside `act`, which brings the changes into the tree before
  // the next check.
  const wait = (duration: number) => act(() => jest.advanceTimersByTime(duration));
  expect(bottom()).toBe(-1000);
  wait(550);
  expect(bottom()).toBe(0);
  fireEvent.press(screen.getByText('Saved'));
  expect(onPress).toHaveBeenCalledTimes(1);
  wait(1050);
  expect(bottom()).toBe(-1000);
  jest.useRealTimers();
});

test('the web layout keeps what a hidden modal holds', () => {
  const modal = (
    <ThemedModal visible={false} animationType="none" onRequestClose={() => {}}>
      <Text>Content</Text>
    </ThemedModal>
  );
  render(modal);
  // Including hidden elements makes this strict: the content must be missing from the tree, not
  // merely out of sight.
  expect(screen.queryByText('Content', { includeHiddenElements: true })).toBeNull();
  // `ThemedModal` reads `Device.isWeb` while it renders, so replacing it now is enough. Values
  // worked out at import, such as the line limit in `Notice`, would not follow.
  const device = jest.replaceProperty(Device, 'isWeb', true);
  render(modal);
  expect(screen.getByText('Content', { includeHiddenElements: true })).not.toBeVisible();
  device.restore();
});
