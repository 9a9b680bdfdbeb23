import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { network } from '@/platform/network';
import { NetInfoProvider } from '../offline';
import { useIsOnline } from '../offline/NetInfoProvider';
import KitSplashScreen from './index';

jest.mock('@/platform/network', () => {
  const online = { isConnected: true, isInternetReachable: true };
  return { network: { subscribe: () => () => {}, getLatest: jest.fn(() => online) } };
});

jest.useFakeTimers();

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const hasSplash = () => screen.queryByTestId('splash_screen') !== null;
const after = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

test.each([
  ['the shortest time holds a quick task', 1000, [2999, true], [1, false]],
  ['a slow task holds the splash', 6000, [5999, true], [1, false]],
] as const)('%s', async (_case, taskTime, [first, isShownFirst], [second, isShownThen]) => {
  render(<KitSplashScreen minTime={3000} maxTime={5000} promise={after(taskTime)} />);
  await wait(first);
  expect(hasSplash()).toBe(isShownFirst);
  await wait(second);
  expect(hasSplash()).toBe(isShownThen);
});

test('times that contradict each other are refused', () => {
  const silence = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() => render(<KitSplashScreen minTime={2000} maxTime={1000} />)).toThrow(
    'maxTime cannot be less than minTime',
  );
  silence.mockRestore();
});

const Flag = () => <Text>{`online ${useIsOnline()}`}</Text>;

test.each([
  [null, null, false, false],
  [false, null, false, true],
  [true, false, false, true],
  [true, null, true, false],
  [true, true, true, false],
])(
  'connected %p, reachable %p: online %p, notice %p',
  (isConnected, isInternetReachable, isOnline, hasNotice) => {
    jest.mocked(network.getLatest).mockReturnValue({ isConnected, isInternetReachable });
    render(
      <NetInfoProvider>
        <Flag />
      </NetInfoProvider>,
    );
    expect(screen.getByText(`online ${isOnline}`, { includeHiddenElements: true })).toBeTruthy();
    expect(screen.queryByText('No internet connection') !== null).toBe(hasNotice);
  },
);
