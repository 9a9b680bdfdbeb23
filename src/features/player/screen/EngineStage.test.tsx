/*
 * Draws the stage with a real `NativePlayer` on fake drivers and counts the drivers not yet
 * destroyed, which tells how many engines live while one stream takes over from another. The table
 * test lets stream 1 play, draws stream 2, and looks once before the new picture moves and once
 * after. The last test lets the second stream fail instead. Both tests share `mockDrivers`, which
 * the mocked engine fills, so they empty it before drawing.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Device } from '@/base/device';
import type { FakeDriver } from '@/player/core/drivers/fake/fakeDriver';
import { ThumbnailImage } from '@/player/timeline/thumbnail/ThumbnailImage';
import { EngineStage } from './EngineStage';
import type { PreparedStream } from './preparedStream';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockDrivers: FakeDriver[] = [];

jest.mock('expo-video', () => ({ VideoView: () => null }));
jest.mock('./engine', () => {
  const { NativePlayer } = jest.requireActual('@/player/core');
  const { FakeDriver: Driver } = jest.requireActual('@/player/core/drivers/fake/fakeDriver');
  const createDriver = (_: unknown, report: FakeDriver['report']) => {
    const thumbnails = (position: number) => ({ url: 'picture', start: position, end: position });
    const driver = new Driver((url: string) => {
      if (url === 'missing') throw new Error('Not there');
      return { duration: 600_000, thumbnails };
    }, report);
    mockDrivers.push(driver);
    return driver;
  };
  return { ENGINE: new NativePlayer('test', { createDriver }) };
});

const prepare = (number: number, isProtected: boolean) => {
  const drm = isProtected ? { type: 'widevine', licenseServer: '' } : undefined;
  const session = { number, stream: { streamType: 'VOD' } };
  return { session, source: { url: `film ${number}`, drm } } as PreparedStream;
};
const alive = () => mockDrivers.filter(({ isDestroyed }) => !isDestroyed).length;

test.each([
  ['protected streams of Android share one engine and leave a still', true, true, 1],
  ['other streams of Android keep the old picture until the new one moves', true, false, 2],
  ['so do protected streams of iOS', false, true, 2],
])('%s', async (_, isAndroid, isProtected, engines) => {
  jest.useFakeTimers();
  jest.replaceProperty(Device, 'isAndroid', isAndroid);
  // Emptied in place, because the mocked engine pushes into this same array.
  mockDrivers.length = 0;
  const move = () => act(async () => void (await jest.advanceTimersByTimeAsync(300)));
  const draw = (number: number) => (
    <EngineStage prepared={prepare(number, isProtected)} onPlayer={() => {}} onReturn={() => {}} />
  );
  const view = render(draw(1));
  // A slot settles at a `timeupdate` that comes after `playing`; unsettled, stream 1 would be
  // dropped as soon as stream 2 came.
  await move();
  await move();
  view.rerender(draw(2));
  // Lets effects and promises run but no time pass, so stream 2 has not moved yet.
  await act(async () => {});
  // In the first row `takeIn` returns only the new slot, so 1 engine lives; in the others it
  // returns the standing slot and the new one, so 2 do.
  expect(alive()).toBe(engines);
  const space = { width: 800, height: 450 };
  const frame = view.UNSAFE_root.findAll(({ props }) => props.onLayout).at(-1);
  // Nothing is laid out in a test, so the size is handed over by hand.
  act(() => frame?.props.onLayout({ nativeEvent: { layout: space } }));
  expect(view.UNSAFE_queryAllByType(ThumbnailImage)).toHaveLength(engines === 1 ? 1 : 0);
  await move();
  await move();
  expect(alive()).toBe(1);
  expect(view.UNSAFE_queryAllByType(ThumbnailImage)).toHaveLength(0);
  view.unmount();
  jest.useRealTimers();
});

let show = (_: PreparedStream) => {};
function Changing() {
  const [prepared, setPrepared] = useState(prepare(1, false));
  // Lets the test change the stream from outside the component, without `act`.
  show = setPrepared;
  return <EngineStage prepared={prepared} onPlayer={() => {}} onReturn={() => {}} />;
}

test('a stream that fails before React has drawn anything of it takes the old picture away', async () => {
  mockDrivers.length = 0;
  const view = render(<Changing />);
  const [first] = mockDrivers;
  await act(async () => {});
  // Stream 1 has to stand as a settled picture, or its end would prove nothing about the failure
  // of the next.
  act(() => first?.moveTo(1000));
  const missing = prepare(2, false);
  missing.source.url = 'missing';
  // As on a device: `act` would let the engine wait for React.
  jest.replaceProperty(globalThis as never, 'IS_REACT_ACT_ENVIRONMENT' as never, false as never);
  show(missing);
  await waitFor(() => expect(first?.isDestroyed).toBe(true));
  view.unmount();
});
