/*
 * Plays streams through the expo driver with a fake native player, a fake network and a fake
 * clock, and checks what a caller sees: events, position, stream and tracks. `open` writes the
 * media list, tells `NativePlayer` what its stream is like, then loads and plays; after that a
 * test changes `status`, the list or the player and lets time go by with `pass`. The tests inside
 * `describe.each` run once as Android and once as iOS. `files`, `status` and the static fields of
 * `NativePlayer` are shared between tests, so whatever a test depends on has to be set before its
 * load.
 */
import { MINUTE, SECOND } from '@/base/time/units';
import { fakes } from '@/platform/testing';
import { TrackKind, TrackType } from '../../constants';
import type { EngineEvent, LoadRequest } from '../../engineDriver';
import { createExpoVideoDriver } from './expoVideoDriver';
import { NativePlayer, type NativeStream } from './testing/nativePlayer';

// Jest lifts this call above the imports, so the factory can't use the imported `NativePlayer` and
// has to require it itself. The import serves only as a type in here.
jest.mock('expo-video', () => {
  const { NativePlayer: Player } = jest.requireActual('./testing/nativePlayer');
  return { createVideoPlayer: (source: NativePlayer['source']) => new Player(source) };
});

/**
 * Instant at which the live lists begin. Stream positions are counted from it, so 90 seconds into
 * the stream is `ZERO` plus 90 seconds on the wall clock.
 */
const ZERO = Date.UTC(2026, 0, 1);
/**
 * The address that is asked for. Answers claim to come from `EDGE`, so a relative name that is
 * resolved against the wrong one of the two shows up in the preview test.
 */
const BASE = 'https://tv.example/film';
const EDGE = 'https://edge.example/7/film';
/**
 * A complete list: the end tag says that nothing will be added, so its 600 seconds are the final
 * length.
 */
const FILM = '#EXT-X-PLAYLIST-TYPE:VOD\n#EXTINF:600,\nfilm.m4s\n#EXT-X-ENDLIST';
const MASTER = `#EXTM3U
#EXT-X-STREAM-INF:BANDWIDTH=1000,CODECS="avc1,mp4a"
video.m3u8
#EXT-X-IMAGE-STREAM-INF:BANDWIDTH=10,RESOLUTION=100x50,URI="previews.m3u8"
`;
/**
 * Each picture holds 5 x 2 tiles of 2 seconds, which makes 20 seconds; the two together cover 0 to
 * 40 seconds and nothing after.
 */
const PREVIEWS = `#EXTM3U
#EXTINF:20,
#EXT-X-TILES:RESOLUTION=100x50,LAYOUT=5x2,DURATION=2
one.jpg
#EXTINF:20,
#EXT-X-TILES:RESOLUTION=100x50,LAYOUT=5x2,DURATION=2
two.jpg
#EXT-X-ENDLIST
`;

/** Two minutes in segments of 4 seconds. */
const listFrom = (instant: number, type = '') =>
  `#EXT-X-TARGETDURATION:4\n${type}#EXT-X-PROGRAM-DATE-TIME:${new Date(instant).toISOString()}\n${'#EXTINF:4.0,\nsegment.m4s\n'.repeat(30)}`;

/**
 * Playlists by the last part of their address. `video.m3u8` is written by the tests, and may
 * change while a stream plays.
 */
const files: Record<string, string> = {};
/** Undefined: no network. */
let status: number | undefined;

beforeEach(() => {
  // Two minutes after `ZERO` is just when a list from `listFrom(ZERO)` ends, so by this clock its
  // last segment is fresh.
  jest.useFakeTimers({ now: ZERO + 2 * MINUTE });
  Object.assign(files, { 'master.m3u8': MASTER, 'previews.m3u8': PREVIEWS });
  status = 200;
  NativePlayer.all = [];
  // `status` is read at each request, not when the mock is set up, so a test can cut the network
  // or bring it back halfway.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    if (status === undefined) throw new TypeError('Network request failed');
    const name = String(url).split('/').at(-1) ?? '';
    const text = async () => `${files[name]}`;
    // The operator's address leads to a server nearby.
    return { ok: status === 200, status, text, url: `${EDGE}/${name}` } as Response;
  });
});
afterEach(() => {
  // Also puts back the system that `replaceProperty` has set, not only `fetch`.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * The async variant lets promises go on between timers. With the plain one, a fetch followed by a
 * timer would get stuck.
 */
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);
/**
 * The newest player. After a retry this may be another one, so tests that compare the two keep the
 * old one in a variable first.
 */
const engine = () => NativePlayer.all.at(-1) as NativePlayer;

describe.each(['android', 'ios'] as const)('on %s', (os) => {
  beforeEach(() => {
    // Two switches that have to agree: the first is for the fake player, the second for the code
    // that asks `deviceInfo`.
    NativePlayer.os = os;
    jest.replaceProperty(fakes.deviceInfo, 'os', os);
  });

  async function open(list: string, stream: NativeStream, request: Partial<LoadRequest> = {}) {
    files['video.m3u8'] = `#EXTM3U\n${list}`;
    NativePlayer.stream = stream;
    const events: EngineEvent[] = [];
    const show = jest.fn();
    const driver = createExpoVideoDriver({ show }, (event) => events.push(event));
    driver.setRestartBuffer(2000);
    const url = `${BASE}/master.m3u8`;
    const rest = { continueInBackground: false, chooseStart: () => undefined };
    const done = driver.load({ url, ...rest, ...request });
    // A load may fail while `pass` is still running, before anybody awaits it. This keeps Node
    // from reporting an unhandled rejection; `await done` below still throws it to the test.
    done.catch(() => {});
    // Time has to move before the load is awaited: under a fake clock, a load that waits for a
    // timer would never finish.
    await pass(100);
    await done;
    driver.play();
    await pass(100);
    // Reads the array anew at each call. Tests empty it with `events.length = 0`, because the
    // driver's callback goes on pushing into this same array.
    const names = () => events.map(({ type }) => type);
    return { driver, events, names, show };
  }
  const openFilm = (request?: Partial<LoadRequest>) => open(FILM, { duration: 600 }, request);

  test('a film begins at its place, ends once, and then plays from its beginning', async () => {
    const { driver, names, events } = await openFilm({ chooseStart: () => 5 * MINUTE });
    await pass(SECOND);
    // It starts at 300 seconds and plays for a good second, the short waits in `open` included.
    expect(Math.round(driver.position / SECOND)).toBe(301);
    expect(driver.stream).toMatchObject({ live: false, growing: false, duration: 10 * MINUTE });
    expect(names()).not.toContain('ended');
    events.length = 0;
    engine().end();
    await pass(SECOND);
    expect(names().filter((name) => ['ended', 'paused'].includes(name))).toEqual(['ended']);
    driver.play();
    await pass(2 * SECOND);
    expect(driver.position).toBeLessThan(3 * SECOND);
    expect(names()).toContain('playing');
  });

  // iPhones say nothing of an end that nobody has played to.
  if (os === 'android') {
    // The engine reaches its end while paused, so the end is held back. The first `play` reports
    // it, and only the second starts the film over.
    test('a pause lasts at the end, too: only play leads on from there', async () => {
      const { driver, names } = await openFilm();
      driver.pause();
      driver.seek(10 * MINUTE);
      await pass(SECOND);
      engine().end();
      await pass(SECOND);
      expect(names()).not.toContain('ended');
      driver.play();
      expect(names().at(-1)).toBe('ended');
      driver.play();
      await pass(2 * SECOND);
      expect(driver.position).toBeLessThan(3 * SECOND);
    });
  }

  test('a seek is answered and is no pause; a call is one', async () => {
    const { driver, names, events } = await openFilm();
    events.length = 0;
    driver.seek(MINUTE);
    // Checked before any time passes: the position has to be the target at once, not when the
    // engine next reports.
    expect(driver.position).toBe(MINUTE);
    await pass(SECOND);
    expect(names().filter((name) => ['seeked', 'paused'].includes(name))).toEqual(['seeked']);
    expect(Math.round(driver.position / SECOND)).toBe(61);
    // The native player stops without the driver having asked, as it does when a call comes in.
    engine().pause();
    await pass(SECOND);
    expect(names()).toContain('paused');
  });

  test('while a stream plays, the script never waits for the engine', async () => {
    const { driver, names } = await openFilm();
    // Counting starts after loading, since `begin` does read the place from the engine. From here
    // on the position has to come from the events alone.
    engine().blockingReads = 0;
    await pass(10 * SECOND);
    expect(Math.round(driver.position / SECOND)).toBe(10);
    expect(driver.buffered[0]?.end).toBe(driver.position + 20 * SECOND);
    // A report each quarter of a second makes about 40 in ten seconds; the limit leaves some room.
    expect(names().filter((name) => name === 'timeupdate').length).toBeGreaterThan(30);
    expect(engine().blockingReads).toBe(0);
  });

  test('live television begins at its edge, also when the clock of the device is wrong', async () => {
    jest.setSystemTime(ZERO + 77 * MINUTE);
    const stream = { duration: 120, windowStart: ZERO };
    const { driver } = await open(listFrom(ZERO), stream);
    await pass(MINUTE);
    // The engine's own scale now begins 60 seconds later, while stream time must not jump.
    engine().moveWindow(60);
    await pass(SECOND);
    const { live, seekable, zeroInstant } = driver.stream;
    // The list is 120 seconds long and playback keeps 12 behind its end, so the edge starts at
    // 108; the 61 seconds since then make 169.
    expect([live, zeroInstant]).toEqual([true, ZERO]);
    // Three segments before the end of a list of two minutes.
    expect(Math.round(seekable.end / SECOND)).toBe(169);
    expect(Math.round(seekable.start / SECOND)).toBe(61);
    expect(Math.abs(seekable.end - driver.position)).toBeLessThan(SECOND);
    driver.seek(100 * SECOND);
    // Follows before the engine has finished the first seek. The later target has to win: 90 and
    // one second of playing give 91.
    driver.seek(90 * SECOND);
    await pass(SECOND);
    expect(Math.round(driver.position / SECOND)).toBe(91);
  });

  test('after the phone has slept, the live edge is looked up again', async () => {
    const { driver } = await open(listFrom(ZERO), { duration: 120, windowStart: ZERO });
    await pass(20 * SECOND);
    files['video.m3u8'] = `#EXTM3U\n${listFrom(ZERO + 60 * MINUTE)}`;
    // Moves the wall clock without running any timer, as sleep does.
    jest.setSystemTime(Date.now() + 60 * MINUTE);
    await pass(SECOND);
    // The new list starts at 60 minutes and its edge lies 108 seconds further, at 61.8 minutes.
    // The zero point has to stay, or positions from before the sleep would mean other moments.
    expect(Math.round(driver.stream.seekable.end / MINUTE)).toBe(62);
    expect(driver.stream.zeroInstant).toBe(ZERO);
  });

  test('a programme on air gets longer until it is complete', async () => {
    const list = listFrom(ZERO, '#EXT-X-PLAYLIST-TYPE:EVENT\n');
    // On iOS the engine gives no usable length here, so it has to come from the list.
    const duration = os === 'ios' ? Number.POSITIVE_INFINITY : 120;
    const { driver } = await open(list, { duration }, { chooseStart: () => 0 });
    await pass(30 * SECOND);
    expect(driver.stream).toMatchObject({ live: false, growing: true });
    // 108 seconds at the start, plus the 30 that have passed.
    expect(Math.round(driver.stream.seekable.end / SECOND)).toBe(138);
    files['video.m3u8'] += '#EXT-X-ENDLIST';
    await pass(MINUTE);
    // Once the list is complete, nothing is held back from its end: 30 segments of 4 seconds are
    // the full two minutes.
    expect(driver.stream).toMatchObject({ growing: false, duration: 2 * MINUTE });
  });

  test('sound, subtitles and bit rate are followed, whenever the tracks become known', async () => {
    const slovak = { language: 'sk', label: 'Slovak', isDefault: true };
    const english = { language: 'en', label: 'English' };
    const low = { id: 'low', size: { width: 320, height: 180 }, peakBitrate: 500 };
    const high = { id: 'high', size: { width: 1280, height: 720 }, peakBitrate: 3000 };
    const unknown = { id: 'sound', size: { width: -1, height: -1 }, peakBitrate: 100 };
    const { driver } = await open(FILM, {
      duration: 600,
      audio: [english, slovak, slovak],
      subtitles: [english],
      captions: english,
      pictures: [high, low, unknown],
    });
    driver.setMaxBitrate(1000);
    await pass(SECOND);
    // Only `low` with its 500 keeps to the cap of 1000. The track without a real size has a lower
    // rate still, but must not be picked.
    expect(engine().maxResolution).toEqual(low.size);
    const { audio, text, video } = driver.tracks;
    expect(audio.map(({ label, selected }) => [label, selected])).toEqual([
      ['English', false],
      ['Slovak', true],
    ]);
    expect(video).toHaveLength(2);
    // The engine names English by itself because of `captions`, yet the viewer has chosen nothing,
    // so nothing counts as selected.
    expect(text.map(({ selected }) => selected)).toEqual([false]);
    const missing = { id: 'de', label: '', language: 'de', selected: false };
    driver.selectAudio({ ...missing, kind: TrackKind.Main, type: TrackType.Audio });
    // A choice that matches no track must leave the engine as it was.
    expect(engine().audioTrack).toBeNull();
    driver.selectText(text[0] ?? null);
    expect(engine().subtitleTrack).toBe(english);
    expect(driver.tracks.text[0]?.selected).toBe(true);
    // A new engine is told again.
    engine().fail();
    await pass(SECOND);
    driver.retry();
    await pass(SECOND);
    expect(engine()).toMatchObject({ subtitleTrack: english, maxResolution: low.size });
  });

  test('of several protections the system gets its own', async () => {
    const licenseServer = 'https://keys.example';
    const widevine = { type: 'widevine', licenseServer } as const;
    const fairplay = { type: 'fairplay', licenseServer } as const;
    const playready = { type: 'playready', licenseServer } as const;
    const mine = os === 'ios' ? fairplay : widevine;
    // PlayReady comes first on purpose: Android has to prefer Widevine whatever the order, and iOS
    // has to pass over both.
    await openFilm({ drm: [playready, fairplay, widevine] });
    expect(engine().source?.drm).toEqual(mine);
    const foreign = os === 'ios' ? widevine : fairplay;
    await expect(openFilm({ drm: [foreign] })).rejects.toMatchObject({
      record: { errorCode: 'C00' },
    });
  });

  test('without network it goes on from the same place; the old picture stays until then', async () => {
    const { driver, names, events, show } = await openFilm({ chooseStart: () => 2 * MINUTE });
    const old = engine();
    await pass(SECOND);
    events.length = 0;
    show.mockClear();
    status = undefined;
    old.fail();
    await pass(SECOND);
    expect(names()).toEqual(['waiting', 'interrupted']);
    expect(driver.stream.duration).toBe(10 * MINUTE);
    driver.seek(3 * MINUTE);
    status = 200;
    driver.retry();
    // The old player stays on screen until its successor can play; releasing it at once would
    // leave the view empty.
    expect(old.isReleased).toBe(false);
    expect(show).not.toHaveBeenCalled();
    await pass(SECOND);
    expect(show).toHaveBeenCalledWith(engine());
    expect(old).toMatchObject({ isReleased: true, listenerCount: 0 });
    expect(names()).toContain('resumed');
    // Without it the player would take the picture for standing, and give up after a while.
    expect(names().findLast((name) => name === 'waiting' || name === 'canplay')).toBe('canplay');
    await pass(SECOND);
    // The seek was made while no engine could play, so the new one has to start at 180 seconds and
    // not where the old one failed.
    expect(Math.floor(driver.position / SECOND)).toBe(181);
  });

  test('an engine that no longer asks for data is replaced, unless it finds some', async () => {
    const { driver, names, events } = await openFilm();
    const old = engine();
    status = undefined;
    old.stall();
    await pass(11 * SECOND);
    expect(names().at(-1)).toBe('interrupted');
    driver.retry();
    // The old engine finds data after the retry has begun. It is kept, and whatever was started in
    // its place has to be gone.
    old.goOn();
    await pass(SECOND);
    expect(names()).toContain('resumed');
    expect(NativePlayer.all.filter(({ isReleased }) => !isReleased)).toEqual([old]);
    events.length = 0;
    // A slow network is none of its faults.
    status = 200;
    old.stall();
    await pass(MINUTE);
    expect(names()).not.toContain('interrupted');
  });

  test('on Android a protected stream never has two engines', async () => {
    const type = os === 'ios' ? 'fairplay' : 'widevine';
    const drm = [{ type, licenseServer: 'https://one.example' }] as LoadRequest['drm'];
    const { driver, names } = await openFilm({ drm, chooseStart: () => 2 * MINUTE });
    const countEngines = () => NativePlayer.all.filter(({ isReleased }) => !isReleased).length;
    // iOS may hold the old engine beside the new one during a retry; Android has to make do with
    // one at any moment.
    const engines = os === 'ios' ? 2 : 1;
    status = undefined;
    engine().stall();
    await pass(11 * SECOND);
    // The network is still away at the first attempt.
    driver.retry();
    expect(countEngines()).toBe(engines);
    engine().fail();
    await pass(SECOND);
    driver.pause();
    driver.play();
    status = 200;
    driver.retry();
    expect(countEngines()).toBe(engines);
    await pass(SECOND);
    expect(names().at(-1)).not.toBe('interrupted');
    expect(names()).toContain('resumed');
    expect(countEngines()).toBe(1);
    expect(Math.floor(driver.position / MINUTE)).toBe(2);
    // Unloading right in the middle of a retry must also release an engine that has only just been
    // made.
    driver.retry();
    await driver.unload();
    expect(countEngines()).toBe(0);
  });

  test.each([
    ['a refusal ends playback', 403, 1, 'F09'],
    ['while the server answers well, one fresh start is tried', 200, 2, '510'],
  ])('%s', async (_, answer, failures, errorCode) => {
    const { driver, events } = await openFilm();
    status = answer;
    // With 403 the first failure is final. With 200 the first one only interrupts, and the second,
    // after the fresh start, ends playback.
    for (let count = 1; count <= failures; count += 1) {
      if (count > 1) expect(events.at(-1)).toMatchObject({ type: 'interrupted' });
      driver.retry();
      await pass(SECOND);
      engine().fail();
      await pass(SECOND);
    }
    expect(events.at(-1)).toMatchObject({ type: 'error', fatal: true, error: { errorCode } });
  });

  test('a failed load rejects without the address, and the end leaves nothing', async () => {
    NativePlayer.stream = new Error();
    status = 404;
    const driver = createExpoVideoDriver({ show: jest.fn() }, () => {});
    const url = `${BASE}/gone.m3u8`;
    const done = driver.load({ url, continueInBackground: false, chooseStart: () => undefined });
    // The expectation is attached before time moves, so that the rejection finds a handler.
    const failure = expect(done).rejects.toMatchObject({
      record: { errorCode: 'F09', errorString: expect.not.stringContaining('tv.example') },
    });
    await pass(SECOND);
    await failure;
    // Phones would go on taking in a film that comes whole.
    expect(jest.mocked(fetch).mock.lastCall?.[1]?.signal?.aborted).toBe(true);
    await driver.destroy();
    expect(engine()).toMatchObject({ isReleased: true, listenerCount: 0 });
    expect(jest.getTimerCount()).toBe(0);
  });
});

test('a film shows its preview pictures', async () => {
  files['video.m3u8'] = `#EXTM3U\n${FILM}`;
  NativePlayer.stream = { duration: 600 };
  const driver = createExpoVideoDriver({ show: jest.fn() }, () => {});
  const url = `${BASE}/master.m3u8`;
  const done = driver.load({ url, continueInBackground: false, chooseStart: () => undefined });
  await pass(SECOND);
  await done;
  // Second 33 lies in the second picture, 13 seconds in, which is tile 6 counted from 0: second
  // row, second column, so x 100 and y 50. That tile covers 32 to 34 seconds.
  expect(await driver.getThumbnail(33 * SECOND)).toEqual({
    url: `${EDGE}/two.jpg`,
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
