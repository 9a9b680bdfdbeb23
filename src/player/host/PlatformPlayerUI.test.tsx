/*
 * Tests the host with a real NativePlayer on top of a fake driver, so loading, background handling
 * and callbacks run through the player's own code without any video. Each test takes its own
 * engine from setUp, renders the host and lets pending work finish with settle. It then changes
 * the props, the app state or the driver, and checks what the player and the drivers report.
 */
import { act, render } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { fakes } from '@/platform/testing';
import { FakeDriver } from '../core/drivers/fake/fakeDriver';
import { NativePlayer } from '../core/nativePlayer';
import type { PlayerInstance } from '../core/playerInstance';
import type { PlayerSource } from '../core/types';
import { PlatformPlayerUI, type PlatformPlayerUIProps } from './PlatformPlayerUI';

jest.mock('expo-video', () => ({ VideoView: () => null }));

/**
 * `drivers` grows whenever the engine asks for a driver, so a second entry means a second start of
 * the engine; `loads` keeps the addresses in the order they were loaded.
 */
function setUp() {
  const drivers: FakeDriver[] = [];
  const loads: string[] = [];
  const engine = new NativePlayer('test', {
    createDriver: (_surface, report) => {
      const driver = new FakeDriver((url) => {
        loads.push(url);
        return { duration: 600_000, seekable: { start: 0, end: 600_000 } };
      }, report);
      drivers.push(driver);
      return driver;
    },
  });
  let player: PlayerInstance | null = null;
  const setVideoPlayerRef = (given: PlayerInstance | null) => {
    player = given;
  };
  // Reads the variable at the time of the call, because the host hands the player over only once
  // it is rendered.
  const getPlayer = () => player as PlayerInstance;
  // The props of a test come last, so they can override the defaults, as `canWatch: false` does
  // below.
  const host = (props: PlatformPlayerUIProps) => (
    <PlatformPlayerUI engine={engine} canWatch setVideoPlayerRef={setVideoPlayerRef} {...props} />
  );
  return { drivers, loads, getPlayer, host };
}

/**
 * An empty async act lets effects and promises already queued, such as the steps of a load, finish
 * before the checks.
 */
const settle = () => act(async () => {});
const source = (url: string, rest: Partial<PlayerSource> = {}): PlayerSource => ({ url, ...rest });

test('one load for each stream; other ads for the same stream need none', async () => {
  const { loads, host } = setUp();
  const onStop = jest.fn();
  const view = render(host({ canWatch: false, source: source('one'), onStop }));
  await settle();
  expect(loads).toEqual([]);
  view.rerender(host({ source: source('one'), onStop }));
  await settle();
  view.rerender(host({ source: source('one', { timeline: [] }), onStop }));
  await settle();
  expect(loads).toEqual(['one']);
  expect(onStop).not.toHaveBeenCalled();
  view.rerender(host({ source: source('two'), onStop }));
  await settle();
  view.rerender(host({ source: source('two', { metadata: { title: 'Other' } }), onStop }));
  await settle();
  const ssai = { type: 'awsmediatailor', adsParams: { age: 18 } };
  const personal = () => source('two', { metadata: { title: 'Other' }, ssai: { ...ssai } });
  view.rerender(host({ source: personal(), onStop }));
  await settle();
  // Each call of `personal` builds new objects with equal contents, so this drawing shows that ad
  // settings are compared by content, not by identity.
  view.rerender(host({ source: personal(), onStop }));
  await settle();
  // The three loads of 'two' come from the new address, the new title and the added ssai. Each of
  // these changes also ended the stream before it, hence three stops.
  expect(loads).toEqual(['one', 'two', 'two', 'two']);
  expect(onStop).toHaveBeenCalledTimes(3);
  view.unmount();
});

test('ends its stream with the source, and its engine with itself', async () => {
  const { drivers, getPlayer, host } = setUp();
  const view = render(host({ source: source('one') }));
  await settle();
  expect(drivers[0]?.isPlaying).toBe(true);
  view.rerender(host({ source: null }));
  await settle();
  expect(drivers[0]?.isPlaying).toBe(false);
  expect(getPlayer().source).toBeNull();
  view.unmount();
  await settle();
  expect(drivers[0]?.isDestroyed).toBe(true);
});

test('mounted twice by development mode, it plays with an engine that lives', async () => {
  const { drivers, getPlayer, host } = setUp();
  const props = { source: source('one'), continueInBackground: true };
  const view = render(<StrictMode>{host(props)}</StrictMode>);
  await settle();
  // Strict mode ends the first mount and mounts again. HostLifecycle.end destroys the first driver
  // and resets its flags, so the second mount initializes the player anew with another driver.
  expect(drivers.map(({ isDestroyed }) => isDestroyed)).toEqual([true, false]);
  expect(drivers[1]?.isPlaying).toBe(true);
  // The end of the first mount sets continueInBackground to false; true here shows that the second
  // mount restored it.
  expect(getPlayer()).toMatchObject({ isMetadataLoaded: true, continueInBackground: true });
  view.unmount();
});

test('pauses in the background and goes on afterwards, unless it may continue there', async () => {
  const { drivers, getPlayer, host } = setUp();
  const view = render(host({ source: source('one') }));
  await settle();
  const switchTo = (state: 'active' | 'background') => act(() => fakes.appState.set(state));
  switchTo('background');
  expect(getPlayer().paused).toBe(true);
  switchTo('active');
  expect(getPlayer().paused).toBe(false);
  // Phones have paused the engine before the app hears that it was left.
  act(() => drivers[0]?.pause());
  // The player is paused already, but by its driver and only a moment ago, so the host must still
  // treat it as one that was playing and resume it on return.
  switchTo('background');
  switchTo('active');
  expect(getPlayer().paused).toBe(false);
  getPlayer().continueInBackground = true;
  switchTo('background');
  expect(getPlayer().paused).toBe(false);
  switchTo('active');
  // A pause asked for through the player isn't one made by the background, so becoming active must
  // not undo it.
  getPlayer().pause();
  switchTo('background');
  switchTo('active');
  expect(getPlayer().paused).toBe(true);
  view.unmount();
});

test('a stream that comes while the app is away waits for the viewer', async () => {
  const { drivers, host } = setUp();
  const switchTo = (state: 'active' | 'background') => act(() => fakes.appState.set(state));
  switchTo('background');
  const view = render(host({ source: source('one') }));
  await settle();
  // The driver exists by now: only playing waits for the app to become active.
  expect(drivers[0]?.isPlaying).toBe(false);
  switchTo('active');
  expect(drivers[0]?.isPlaying).toBe(true);
  view.unmount();
});

test('tells what happens through its callbacks', async () => {
  const { drivers, getPlayer, host } = setUp();
  const log: unknown[][] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void log.push([name, ...args]);
  const view = render(
    host({
      source: source('one'),
      onCanPlay: note('can play'),
      onPause: note('pause'),
      onSeeking: note('seeking'),
      onEnd: note('end'),
    }),
  );
  await settle();
  getPlayer().seek(5000);
  getPlayer().pause();
  // 600_000 is the duration that the fake driver gives each stream, so this move reaches the end.
  act(() => drivers[0]?.moveTo(600_000));
  // The pause and end entries hold a name alone because useEventsManager drops the event for them.
  // onCanPlay isn't among the host's named props; it travels with the extra options.
  expect(log).toEqual([['can play', undefined], ['seeking', { time: 5000 }], ['pause'], ['end']]);
  view.unmount();
});
