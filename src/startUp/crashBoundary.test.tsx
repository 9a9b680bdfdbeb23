/*
 * Proves that the restart button of CrashBoundary leads back to children that have stopped
 * throwing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CrashBoundary } from './CrashBoundary';

let isBroken = true;

function Page() {
  if (isBroken) throw new Error('broken');
  return <Text>Home</Text>;
}

test('after a crash while drawing the viewer can start again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <CrashBoundary>
      <Page />
    </CrashBoundary>,
  );
  // Mended before the press, because the restart draws Page again at once.
  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText('Home')).toBeTruthy();
});
