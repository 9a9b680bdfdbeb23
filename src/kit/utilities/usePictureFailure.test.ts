/*
 * Takes one hook through two failures, the first with a network and the second without, and counts
 * the new tries.
 */
import '@/platform/testing';
import { act, renderHook } from '@testing-library/react-native';
import { fakes } from '@/platform/testing';
import { usePictureFailure } from './usePictureFailure';

test('only what failed without a network is asked for again with the next one', async () => {
  const { result, rerender } = renderHook(usePictureFailure, { initialProps: 'gone.jpg' });
  const fail = () => act(async () => result.current.onError());
  await fail();
  // The failure came while there was a network, so nothing waits for the next one and this change
  // has no effect.
  await act(async () => fakes.network.setConnection('cellular'));
  expect(result.current).toMatchObject({ hasFailed: true, tries: 0 });

  // The failure is kept with its address, so another address clears it without counting a try.
  rerender('next.jpg');
  expect(result.current.hasFailed).toBe(false);
  await act(async () => fakes.network.setConnection('none'));
  await fail();
  expect(result.current).toMatchObject({ hasFailed: true, tries: 0 });
  await act(async () => fakes.network.setConnection('wifi'));
  expect(result.current).toMatchObject({ hasFailed: false, tries: 1 });
});
