/*
 * Checks when a notice retries by itself, driving a fake network between offline and online.
 */
import '@/platform/testing';
import { act, render } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import { PageNotice } from './PageNotice';

test('what failed without a network is tried again with the next one, and only then', async () => {
  const onRetry = jest.fn();
  const { unmount } = render(<PageNotice message="Refused" onRetry={onRetry} />);
  await act(async () => fakes.network.setConnection('wifi'));
  expect(onRetry).not.toHaveBeenCalled();
  unmount();

  fakes.network.setConnection('none');
  const left = jest.fn();
  // Unmounted before the network returns, so its retry must not run later.
  render(<PageNotice message="Offline" onRetry={left} />).unmount();
  render(<PageNotice message="Offline" onRetry={onRetry} />);
  // Lets the offline check settle, so that the notice is waiting when the connection comes back.
  await act(async () => {});
  expect(onRetry).not.toHaveBeenCalled();
  await act(async () => fakes.network.setConnection('wifi'));
  expect(onRetry).toHaveBeenCalledTimes(1);
  expect(left).not.toHaveBeenCalled();
});
