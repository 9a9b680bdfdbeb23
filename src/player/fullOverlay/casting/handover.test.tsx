import { act, render } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { MINUTE, SECOND } from '@/base/time/units';
import type { Asset } from '@/kit/guards/asset';
import { KitHost } from '@/kit/testing/KitHost';
import { createScriptedCast } from '@/platform/googleCast/scripted';
import '@/platform/testing';
import { FakeDriver } from '../../core/drivers/fake/fakeDriver';
import { NativePlayer } from '../../core/nativePlayer';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PrepareStream } from '../../data/resolveStream';
import { useSourceManager } from '../../data/useSourceManager';
import { PlatformPlayerUI } from '../../host/PlatformPlayerUI';
import { GoogleCastProvider } from './googleCast';
import { useCastPlayback } from './useCastPlayback';

jest.mock('expo-video', () => ({ VideoView: () => null }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const film = { id: 'film', type: 'movie', title: 'Harbour Lights', still: 'still.jpg' } as Asset;
const channel = { id: 'one', type: 'channel', title: 'One', isLive: true } as Asset;
const WINDOW = 10 * MINUTE;

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/** The stream is prepared, then loaded, and each needs a drawing. */
async function settle() {
  await wait(1);
  await wait(1);
}

interface PageProps {
  asset: Asset;
  engine: NativePlayer;
  prepare: PrepareStream;
  onPlayer: (player: PlayerInstance | null) => void;
}

function Page({ asset, engine, prepare, onPlayer }: PageProps) {
  const [player, setPlayer] = useState<PlayerInstance | null>(null);
  const { source } = useSourceManager(asset, prepare);
  const playback = useCastPlayback({ player, asset, source });
  useEffect(() => onPlayer(player), [onPlayer, player]);
  return <PlatformPlayerUI engine={engine} canWatch setVideoPlayerRef={setPlayer} {...playback} />;
}

async function setUp(asset: Asset, getUrl: (isCasting: boolean) => string) {
  const cast = createScriptedCast({ deliver: (answer) => answer() });
  const loads: string[] = [];
  let driver: FakeDriver | undefined;
  let player: PlayerInstance | null = null;
  const engine = new NativePlayer('test', {
    createDriver: (_surface, report) => {
      driver = new FakeDriver((url) => {
        loads.push(url);
        const end = asset === channel ? WINDOW : 2 * WINDOW;
        const live = asset === channel;
        return { live, duration: end, seekable: { start: 0, end } };
      }, report);
      return driver;
    },
  });
  const prepare = async (_asset: unknown, _id: unknown, isCasting?: boolean) => ({
    url: getUrl(isCasting ?? false),
    drm: { type: 'widevine', licenseServer: 'https://licence.example/?token=1' },
  });

  const onPlayer = (given: PlayerInstance | null) => {
    player = given;
  };
  const draw = (shown: Asset) => (
    <KitHost>
      <GoogleCastProvider client={cast}>
        <Page asset={shown} engine={engine} prepare={prepare as never} onPlayer={onPlayer} />
      </GoogleCastProvider>
    </KitHost>
  );
  const view = render(draw(asset));
  await wait(1);
  return {
    cast,
    loads,
    getDriver: () => driver as FakeDriver,
    getPlayer: () => player as unknown as PlayerInstance,
    show: (next: Asset) => view.rerender(draw(next)),
    begin: async () => {
      await act(() => cast.getSessionManager().startSession('bedroom'));
      await wait(1);
    },
  };
}

test.each([
  ['the same stream', () => 'film', ['film']],
  ['a stream of its own', (isCasting: boolean) => (isCasting ? 'cast' : 'film'), ['film']],
])('a film goes to the receiver and back, as %s', async (_name, getUrl, expected) => {
  const { cast, loads, getDriver, getPlayer, begin } = await setUp(film, getUrl);
  getDriver().moveTo(100 * SECOND);
  await begin();
  expect(getPlayer().paused).toBe(true);
  const { mediaStatus } = cast.getSnapshot();
  expect(mediaStatus?.streamPosition).toBeCloseTo(100, 0);
  expect(mediaStatus?.mediaInfo).toMatchObject({
    contentUrl: getUrl(true),
    metadata: { title: 'Harbour Lights', images: [{ url: 'still.jpg' }] },
  });
  expect(JSON.stringify(mediaStatus)).not.toContain('token');

  act(() => getPlayer().play());
  expect(getPlayer().paused).toBe(true);

  await wait(50 * SECOND);
  act(() => cast.breakSession());
  await settle();
  expect(loads).toEqual(expected);
  expect(getPlayer().paused).toBe(false);
  expect(getPlayer().currentTime / SECOND).toBeCloseTo(150, 0);
});

test('a new address for this device begins at the position of the receiver', async () => {
  let count = 0;
  const { cast, loads, getDriver, getPlayer, begin } = await setUp(film, () => `film ${++count}`);
  getDriver().moveTo(100 * SECOND);
  await begin();
  await wait(50 * SECOND);
  act(() => cast.breakSession());
  await settle();
  expect(loads).toEqual(['film 1', 'film 3']);
  expect(getPlayer().currentTime / SECOND).toBeCloseTo(150, 0);
});

test('a session that ends before the receiver has anything leaves the film where it was', async () => {
  const { cast, getDriver, getPlayer } = await setUp(film, () => 'film');
  getDriver().moveTo(100 * SECOND);
  await act(() => cast.getSessionManager().startSession('bedroom'));
  act(() => cast.breakSession());
  await settle();
  expect(getPlayer().paused).toBe(false);
  expect(getPlayer().currentTime / SECOND).toBeCloseTo(100, 0);
});

test('a receiver that refuses the stream gives the film back', async () => {
  const { cast, getPlayer, begin } = await setUp(film, () => 'film');
  const loadMedia = () => Promise.reject(new Error('Unknown format'));
  const media = cast.getRemoteMediaClient();
  cast.getRemoteMediaClient = () => ({ ...media, loadMedia });
  await begin();
  await settle();
  expect(cast.getSnapshot().isConnected).toBe(false);
  expect(getPlayer().paused).toBe(false);
});

test('live television stays as far behind the edge as the viewer was', async () => {
  const { cast, getDriver, getPlayer, begin } = await setUp(channel, () => 'live');
  getDriver().moveTo(WINDOW - MINUTE);
  await begin();
  const liveSeekableRange = { startTime: 5000, endTime: 8000 };
  await act(async () => cast.report({ liveSeekableRange }));
  expect(cast.getSnapshot().mediaStatus?.streamPosition).toBeCloseTo(7940, 0);

  await act(() => cast.getRemoteMediaClient().seek({ position: 7700 }));
  act(() => cast.breakSession());
  await settle();
  expect(getPlayer().currentTime / MINUTE).toBeCloseTo(WINDOW / MINUTE - 5, 1);
});

test('live television of a receiver that tells no window comes back at the present', async () => {
  const { cast, getPlayer, begin } = await setUp(channel, () => 'live');
  await begin();
  await wait(MINUTE);
  act(() => cast.breakSession());
  await settle();
  expect(getPlayer().isOnLiveEdge()).toBe(true);
});

test('what the viewer chooses meanwhile plays on the receiver, and afterwards here', async () => {
  const other = { ...film, id: 'other', title: 'Other' };
  const { cast, loads, getPlayer, show, begin } = await setUp(film, () => 'film');
  await begin();
  show(other);
  await settle();
  await wait(20 * SECOND);
  expect(cast.getSnapshot().mediaStatus?.mediaInfo?.contentId).toBe('other');
  expect(loads).toEqual(['film']);
  act(() => cast.breakSession());
  await settle();
  expect(getPlayer().getMetadata().title).toBe('Other');
  expect(getPlayer().currentTime / SECOND).toBeCloseTo(20, 0);
});
