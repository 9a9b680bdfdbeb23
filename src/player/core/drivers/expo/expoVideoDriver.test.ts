import { SECOND } from '@/base/time/units';
import type { EngineEvent, LoadRequest } from '../../engineDriver';
import { createExpoVideoDriver } from './expoVideoDriver';

const ZERO = Date.UTC(2026, 0, 1);
const BASE = 'https://tv.example/film';

const MASTER = `#EXTM3U
#EXT-X-STREAM-INF:BANDWIDTH=1000,CODECS="avc1,mp4a"
video.m3u8
#EXT-X-IMAGE-STREAM-INF:BANDWIDTH=10,RESOLUTION=100x50,URI="previews.m3u8"
`;
const SEGMENTS = ['', ''].map(() => '#EXTINF:4.0,\nsegment.m4s').join('\n');
const DATE = `#EXT-X-PROGRAM-DATE-TIME:${new Date(ZERO).toISOString()}`;
const PREVIEWS = `#EXTM3U
#EXTINF:20,
#EXT-X-TILES:RESOLUTION=100x50,LAYOUT=5x2,DURATION=2
one.jpg
#EXTINF:20,
#EXT-X-TILES:RESOLUTION=100x50,LAYOUT=5x2,DURATION=2
two.jpg
#EXT-X-ENDLIST
`;

/** As much of the native player as the driver uses; tests report what the engine would. */
class NativeVideoPlayer {
  currentTime = 0;
  currentLiveTimestamp: number | null = null;
  currentOffsetFromLive: number | null = null;
  duration = 600;
  bufferedPosition = 0;
  status = 'idle';
  bufferOptions = {};
  maxResolution: unknown = null;
  availableAudioTracks = [];
  availableSubtitleTracks = [];
  availableVideoTracks = [
    { id: 'low', size: { width: 320, height: 180 }, peakBitrate: 500 },
    { id: 'high', size: { width: 1280, height: 720 }, peakBitrate: 3000 },
  ];
  sought: number[] = [];
  private readonly listeners = new Map<string, Set<(event: object) => void>>();

  addListener(name: string, listener: (event: object) => void) {
    const known = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, known.add(listener));
    return { remove: () => known.delete(listener) };
  }

  emit(name: string, event: object = {}) {
    for (const listener of [...(this.listeners.get(name) ?? [])]) listener(event);
  }

  setStatus(status: string) {
    this.status = status;
    this.emit('statusChange', { status });
  }

  seekBy(seconds: number) {
    this.sought.push(seconds);
  }

  get listenerCount() {
    return [...this.listeners.values()].reduce((count, known) => count + known.size, 0);
  }

  replaceAsync = jest.fn(async () => {});
  play = jest.fn();
  pause = jest.fn();
  release = jest.fn();
}

let mockPlayer: NativeVideoPlayer;
jest.mock('expo-video', () => ({ createVideoPlayer: () => mockPlayer }));

function setUp(media: string) {
  mockPlayer = new NativeVideoPlayer();
  const files: Record<string, string> = {
    'master.m3u8': MASTER,
    'video.m3u8': `#EXTM3U\n${media}`,
    'previews.m3u8': PREVIEWS,
  };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    const text = files[String(url).slice(BASE.length + 1)];
    return { ok: text !== undefined, status: 404, text: async () => text } as Response;
  });
  const events: EngineEvent[] = [];
  const driver = createExpoVideoDriver({ show: jest.fn() }, (event) => events.push(event));
  const load = async (chooseStart: LoadRequest['chooseStart'] = () => undefined) => {
    const url = `${BASE}/master.m3u8`;
    const done = driver.load({ url, continueInBackground: false, chooseStart });
    await new Promise(setImmediate);
    mockPlayer.setStatus('readyToPlay');
    await done;
  };
  return { driver, events, load };
}

afterEach(() => jest.restoreAllMocks());

test('tells apart what is live, what still grows and what is complete', async () => {
  for (const [media, expected] of [
    [`${DATE}\n${SEGMENTS}`, { live: true, growing: false, zeroInstant: ZERO }],
    [`#EXT-X-PLAYLIST-TYPE:EVENT\n${SEGMENTS}`, { live: false, growing: true }],
    [`#EXT-X-PLAYLIST-TYPE:VOD\n${SEGMENTS}\n#EXT-X-ENDLIST`, { live: false, growing: false }],
  ] as const) {
    const { driver, load } = setUp(media);
    await load();
    expect(driver.stream).toMatchObject(expected);
  }
});

test('a film begins at the asked place and shows its preview pictures', async () => {
  const { driver, load } = setUp(`${SEGMENTS}\n#EXT-X-ENDLIST`);
  await load(() => 120 * SECOND);
  expect(driver.position).toBe(120 * SECOND);
  expect(await driver.getThumbnail(33 * SECOND)).toEqual({
    url: `${BASE}/two.jpg`,
    start: 32 * SECOND,
    end: 34 * SECOND,
    width: 100,
    height: 50,
    imageWidth: 500,
    imageHeight: 100,
    x: 100,
    y: 50,
  });
  expect(await driver.getThumbnail(50 * SECOND)).toBeNull();
});

test('a live stream ends three segments before its list, wherever the device clock stands', async () => {
  const { driver, events, load } = setUp(
    `#EXT-X-TARGETDURATION:4\n${DATE}\n${SEGMENTS.repeat(10)}`.replaceAll('m4s#', 'm4s\n#'),
  );
  const now = jest.spyOn(performance, 'now').mockReturnValue(5000);
  const done = load();
  mockPlayer.emit('playToEnd');
  await done;
  expect(events).not.toContainEqual({ type: 'ended' });
  expect(driver.stream.seekable).toEqual({ start: 0, end: 68 * SECOND });
  // The engine counts from the start of its window, which has moved on by a minute.
  now.mockReturnValue(65_000);
  const offset = { currentTime: 3, currentLiveTimestamp: ZERO + 63 * SECOND };
  Object.assign(mockPlayer, { ...offset, currentOffsetFromLive: 5000 });
  expect(driver.position).toBe(63 * SECOND);
  expect(driver.stream.seekable).toEqual({ start: 60 * SECOND, end: 128 * SECOND });
  driver.seek(61 * SECOND);
  expect(mockPlayer.sought).toEqual([-2]);
  await driver.unload();
});

test('the bit-rate cap names the largest picture that keeps to it', async () => {
  const { driver, load } = setUp(SEGMENTS);
  driver.setMaxBitrate(1000);
  await load();
  expect(mockPlayer.maxResolution).toEqual({ width: 320, height: 180 });
  driver.setMaxBitrate(100);
  expect(mockPlayer.maxResolution).toEqual({ width: 320, height: 180 });
  driver.setMaxBitrate(undefined);
  expect(mockPlayer.maxResolution).toBeNull();
});

test('a seek is answered when the engine is ready again, and a stall is no pause', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const { driver, events, load } = setUp(`${SEGMENTS}\n#EXT-X-ENDLIST`);
  await load();
  events.length = 0;
  driver.seek(60 * SECOND);
  mockPlayer.setStatus('loading');
  mockPlayer.emit('playingChange', { isPlaying: false });
  jest.advanceTimersByTime(SECOND);
  expect(events).toEqual([{ type: 'waiting' }]);
  mockPlayer.setStatus('readyToPlay');
  jest.advanceTimersByTime(SECOND);
  expect(events.slice(1)).toEqual([{ type: 'canplay' }, { type: 'seeked' }]);
  jest.useRealTimers();
});

describe('an engine that fails in the middle', () => {
  async function fail(status: number | null) {
    const parts = setUp(`${SEGMENTS}\n#EXT-X-ENDLIST`);
    await parts.load();
    parts.driver.play();
    mockPlayer.currentTime = 120;
    mockPlayer.emit('timeUpdate');
    parts.events.length = 0;
    answerWith(status);
    await breakDown();
    return parts;
  }
  const answerWith = (status: number | null) =>
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
      if (status === null) throw new TypeError('Network request failed');
      return { status } as Response;
    });
  async function breakDown() {
    // The engine forgets the length before it tells.
    mockPlayer.duration = 0;
    mockPlayer.setStatus('error');
    mockPlayer.emit('playingChange', { isPlaying: false });
    await new Promise(setImmediate);
  }
  async function recover() {
    mockPlayer.currentTime = 0;
    mockPlayer.duration = 600;
    mockPlayer.play.mockClear();
    mockPlayer.setStatus('readyToPlay');
    await new Promise(setImmediate);
  }

  test('without an answer from the server it goes on from the same place once told to', async () => {
    const { driver, events } = await fail(null);
    expect(events.map(({ type }) => type)).toEqual(['waiting', 'interrupted']);
    expect(driver).toMatchObject({ position: 120 * SECOND, stream: { duration: 600 * SECOND } });
    driver.seek(130 * SECOND);
    driver.retry();
    await recover();
    expect(driver.position).toBe(130 * SECOND);
    expect(mockPlayer.play).toHaveBeenCalled();
    expect(events).toContainEqual({ type: 'resumed' });
    await driver.unload();
  });

  test('a refusal ends playback', async () => {
    const { events } = await fail(403);
    expect(events.at(-1)).toMatchObject({
      type: 'error',
      fatal: true,
      error: { errorCode: 'F09' },
    });
  });

  test('while the server answers well, one fresh start is tried', async () => {
    const { driver, events } = await fail(200);
    expect(events.at(-1)).toMatchObject({ type: 'interrupted' });
    driver.retry();
    await recover();
    await breakDown();
    expect(events.at(-1)).toMatchObject({
      type: 'error',
      fatal: true,
      error: { errorCode: '510' },
    });
  });
});

test('a failed load rejects without the address, and the end leaves no listener', async () => {
  const { driver } = setUp(SEGMENTS);
  const url = `${BASE}/gone.m3u8`;
  const done = driver.load({ url, continueInBackground: false, chooseStart: () => undefined });
  const failure = expect(done).rejects.toMatchObject({
    record: { errorCode: 'F09', errorString: expect.not.stringContaining('tv.example') },
  });
  await new Promise(setImmediate);
  mockPlayer.setStatus('error');
  await failure;
  await driver.destroy();
  expect(mockPlayer.listenerCount).toBe(0);
  expect(mockPlayer.release).toHaveBeenCalled();
});
