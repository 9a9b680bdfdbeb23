/*
 * Runs the clear cache page through a failure, a success and a success after the viewer has left.
 * The fake manager and the fake goBack write to one list, so the test can compare the order of the
 * steps as well as their number.
 */
import '@/platform/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { AppManager } from '@/state/manager';
import { createAppStore, StoreContext } from '@/state/store';
import { ClearCache } from './ClearCache';

/**
 * Jest moves jest.mock above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockGoBack = jest.fn();
const mockIsFocused = jest.fn(() => true);
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({
    canGoBack: () => true,
    goBack: mockGoBack,
    isFocused: mockIsFocused,
  }),
}));

test('the page closes once the caches are empty and ready again, and stays after a failure', async () => {
  const steps: string[] = [];
  const wipeCache = jest.fn(async () => void steps.push('wipe'));
  const setupApi = async () => void steps.push('set up');
  // Only the phone layout navigates back, so the "close" step also shows which layout is being
  // rendered.
  mockGoBack.mockImplementation(() => steps.push('close'));
  const appManager = { wipeCache, setupApi } as unknown as AppManager;
  render(
    <StoreContext value={createAppStore({ appManager })}>
      <ClearCache />
    </StoreContext>,
  );
  const clear = () => act(async () => fireEvent.press(screen.getByTestId('clear_cache')));
  // Replaces one call only, and with it the recording of "wipe". The list therefore stays empty,
  // which proves that neither the setup nor the closing ran.
  wipeCache.mockRejectedValueOnce(new Error('The disk is full'));
  await clear();
  expect(screen.getByText('The disk is full')).toBeTruthy();
  expect(steps).toEqual([]);
  await clear();
  expect(steps).toEqual(['wipe', 'set up', 'close']);
  // Gone back by themselves, the viewer stays where that led.
  mockIsFocused.mockReturnValue(false);
  await clear();
  // The first three steps belong to the press before; this one must add two and no "close".
  expect(steps.slice(3)).toEqual(['wipe', 'set up']);
});
