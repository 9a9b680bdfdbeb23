import { MINUTE } from '@/base/time/units';
import { TimelineSsaiManager } from '../ads/TimelineSsaiManager';
import { ErrorCodes, ISourceTimelineEventType, SeekingRestriction, SeekType } from './constants';
import type { FakeStream } from './drivers/fake/fakeDriver';
import type { EngineTracks } from './engineDriver';
import { EngineError } from './playerErrors';
import { settle, setUpPlayer } from './testing';
import type { PlayerSource, PlayerTrack } from './types';

const ZERO = Date.UTC(2026, 2, 5, 20);

const track = (id: string, selected = false) => ({ id, kind: 'main', selected }) as PlayerTrack;
const TRACKS: EngineTracks = {
  text: [track('sk'), track('en')],
  audio: [track('sk', true), track('en')],
  video: [track('720', true), track('360')],
};

const range = (start: number, end: number) => ({ start: start * MINUTE, end: end * MINUTE });
const STREAMS: Record<string, FakeStream> = {
  film: { duration: 60 * MINUTE, seekable: range(0, 60), tracks: TRACKS },
  live: { live: true, seekable: range(10, 130), zeroInstant: ZERO },
  archive: { duration: 60 * MINUTE, seekable: range(0, 60), zeroInstant: ZERO },
  onAir: {
    growing: true,
    duration: 20 * MINUTE,
    seekable: range(0, 20),
    zeroInstant: ZERO,
    beginning: 19 * MINUTE,
  },
  broken: { failure: new EngineError(ErrorCodes.PLAYER_SOURCE_UNAVAILABLE, 'Engine error 1001') },
};

const ad = (start: number, end: number, skipOffset?: number) => ({
  type: ISourceTimelineEventType.ADVERTISEMENT,
  start: start * MINUTE,
  end: end * MINUTE,
  skipOffset: skipOffset && skipOffset * MINUTE,
});

type Parts = Partial<PlayerSource> & { url: string };
const setUp = (source: Parts, options = {}, Ads = TimelineSsaiManager) =>
  setUpPlayer((url) => STREAMS[url] ?? {}, { source, ...options }, [(one) => new Ads(one)]);

async function play(source: Partial<PlayerSource> & { url: string }, options = {}) {
  const parts = setUp(source, options);
  await parts.player.load();
  await settle();
  return parts;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('start position', () => {
  test.each`
    url          | type                     | time                  | expected
    ${'film'}    | ${SeekType.TIMESHIFT}    | ${0}                  | ${0}
    ${'film'}    | ${SeekType.TIMESHIFT}    | ${5 * MINUTE}         | ${5 * MINUTE}
    ${'film'}    | ${SeekType.CONTENT_TIME} | ${5 * MINUTE}         | ${5 * MINUTE}
    ${'live'}    | ${SeekType.TIMESHIFT}    | ${0}                  | ${130 * MINUTE}
    ${'live'}    | ${SeekType.TIMESHIFT}    | ${9 * MINUTE}         | ${130 * MINUTE}
    ${'live'}    | ${SeekType.TIMESHIFT}    | ${-20 * MINUTE}       | ${110 * MINUTE}
    ${'live'}    | ${SeekType.UTC}          | ${ZERO + 40 * MINUTE} | ${40 * MINUTE}
    ${'live'}    | ${SeekType.UTC}          | ${ZERO}               | ${10 * MINUTE}
    ${'archive'} | ${SeekType.UTC}          | ${0}                  | ${0}
    ${'archive'} | ${SeekType.UTC}          | ${ZERO + 7 * MINUTE}  | ${7 * MINUTE}
    ${'onAir'}   | ${SeekType.TIMESHIFT}    | ${0}                  | ${0}
    ${'onAir'}   | ${SeekType.TIMESHIFT}    | ${-2 * MINUTE}        | ${18 * MINUTE}
  `('$url from $type $time begins at $expected', async ({ url, type, time, expected }) => {
    const { player, named } = await play({ url }, { startPosition: time, startPositionType: type });
    expect(Math.abs(player.currentTime - expected)).toBeLessThanOrEqual(250);
    expect(named('seekingoutofdvr')).toEqual([]);
    await jest.advanceTimersByTimeAsync(1000);
    // The viewer never sees a position from before the start seek.
    const first = named('timeupdate')[0] as { currentTime: number };
    expect(Math.abs(first.currentTime - expected)).toBeLessThanOrEqual(500);
  });
});

describe('seeking', () => {
  test('out of the live window: the request is told unclamped, then held in the window', async () => {
    const { player, driver, named } = await play({ url: 'live' });
    player.seek(-5 * MINUTE);
    await settle();
    expect(named('seekingoutofdvr')).toEqual([
      { time: -5 * MINUTE, seekableRange: range(10, 130) },
    ]);
    expect(driver.seeks).toEqual([10 * MINUTE]);
    expect(player.getUTCTimestamp(-5 * MINUTE)).toEqual(new Date(ZERO - 5 * MINUTE));
  });

  test('forward is refused in content, back is not; both are answered', async () => {
    const { player, driver, named } = await play({ url: 'film' }, { startPosition: 9 * MINUTE });
    player.pause();
    player.seekingRestrictions = { contentSeek: SeekingRestriction.NO_FORWARD };
    const from = player.currentTime;
    player.forward(MINUTE);
    expect(named('seeked')).toEqual([{ from, currentTime: from, seekingRestricted: true }]);
    player.backward(MINUTE);
    expect(player.currentTime).toBe(from - MINUTE);
    expect(player.seeking).toBe(true);
    await settle();
    expect(driver.seeks).toEqual([from - MINUTE]);
    expect(named('seeked')).toHaveLength(2);
  });

  test('back is free for a paused viewer whom the live window has left behind', async () => {
    const { player, driver, named } = await play({ url: 'live' });
    player.pause();
    player.seekingRestrictions = { contentSeek: SeekingRestriction.NO_FORWARD };
    driver.position = 5 * MINUTE;
    player.backward(MINUTE);
    await settle();
    expect(named('seekingoutofdvr')).toHaveLength(1);
    expect(driver.seeks).toEqual([10 * MINUTE]);
  });

  test('over ads: the last one is played first, then the viewer gets to where they wanted', async () => {
    const timeline = [ad(10, 11), ad(20, 21)];
    const { player, driver, named } = await play({ url: 'film', timeline });
    player.seek(30 * MINUTE);
    await settle();
    expect(driver.position).toBe(20 * MINUTE);
    expect(named('seeked').at(-1)).toMatchObject({
      forcedAdvertisement: true,
      adBreakOffset: 20 * MINUTE,
    });
    driver.moveTo(20.5 * MINUTE);
    expect(player.currentAdBreak).toMatchObject({ adBreakOffset: 20 * MINUTE });
    player.forward(MINUTE);
    expect(named('seeked').at(-1)).toMatchObject({ unskippableAdvertisement: true });
    driver.moveTo(21 * MINUTE);
    await settle();
    expect(Math.round(driver.position / MINUTE)).toBe(22);
  });

  test('a start behind an ad waits for the ad', async () => {
    const { player, driver } = await play(
      { url: 'film', timeline: [ad(0, 1), ad(5, 6)] },
      { startPosition: 8 * MINUTE },
    );
    expect(driver.position).toBe(0);
    driver.moveTo(0.5 * MINUTE);
    expect(player.currentAd).not.toBeNull();
    driver.moveTo(MINUTE);
    await settle();
    expect(Math.round(driver.position / MINUTE)).toBe(8);
  });

  test('where no ad leads back to the start position, none is put before it', async () => {
    const source = { url: 'archive', timeline: [ad(0, 1), ad(5, 6)] };
    const startPosition = ZERO + 8 * MINUTE;
    const { player, driver } = setUp(source, { startPosition, startPositionType: SeekType.UTC });
    player.seekingRestrictions = { advertisementSnapback: false };
    await player.load();
    await settle();
    expect(driver.position).toBe(8 * MINUTE);
  });
});

describe('while a stream loads', () => {
  test('a seek says where it begins; a step has nothing to go on from', async () => {
    const { player, named } = setUp({ url: 'film' }, { startPosition: 5 * MINUTE });
    const loaded = player.load();
    player.seek(20 * MINUTE);
    player.forward(MINUTE);
    await loaded;
    expect(player.currentTime).toBe(20 * MINUTE);
    expect(named('seeking')).toEqual([]);
  });

  test('a place found while ads hold the start back is kept', async () => {
    let isHeldBack = true;
    class SlowAds extends TimelineSsaiManager {
      override shouldPostponeInitialSeek = () => isHeldBack;
    }
    const source = { url: 'film', timeline: [ad(50, 51)] };
    const { player, driver } = setUp(source, { startPosition: 5 * MINUTE }, SlowAds);
    const loaded = player.load();
    await settle();
    player.seek(20 * MINUTE);
    await settle();
    isHeldBack = false;
    await jest.advanceTimersByTimeAsync(100);
    await loaded;
    expect(driver.seeks).toEqual([20 * MINUTE]);
  });

  test('tracks are chosen as soon as they are known', async () => {
    const { player } = setUp({ url: 'film' });
    player.addEventListener('addtexttrack', () => {
      expect(player.isMetadataLoaded).toBe(false);
      player.textTrack = player.textTracks[2] ?? null;
      player.audioTrack = player.audioTracks[1] ?? null;
    });
    await player.load();
    expect([player.textTrack?.id, player.audioTrack?.id]).toEqual(['en', 'en']);
  });
});

test('leaving a stream in the middle of an ad and a seek leaves nothing of it to the next', async () => {
  const { player, driver, log, named } = await play({ url: 'film', timeline: [ad(10, 11)] });
  player.seek(30 * MINUTE);
  await settle();
  driver.moveTo(10.5 * MINUTE);
  player.seek(2 * MINUTE);
  await player.unload();
  expect(named('adbreakended')).toHaveLength(1);

  log.length = 0;
  player.source = { url: 'archive', timeline: [ad(40, 41)] };
  await player.load();
  await settle();
  driver.moveTo(MINUTE);
  driver.moveTo(40.5 * MINUTE);
  driver.moveTo(41 * MINUTE);
  await settle();
  expect(driver.position).toBe(41 * MINUTE);
  expect(named('adbreakstarted')).toHaveLength(1);
  expect(named('seeked')).toEqual([]);
});

test('only the last of two loads counts', async () => {
  const { player, driver, named } = setUp({ url: 'film' });
  const first = player.load();
  player.source = { url: 'archive' };
  await Promise.all([first, player.load()]);
  expect(named('loadedmetadata')).toHaveLength(1);
  expect(driver.request?.url).toBe('archive');
  player.source = null;
  expect(player.isMetadataLoaded).toBe(false);
  expect(driver.isPlaying).toBe(false);
});

test('other ads for the same stream are taken over without a load', async () => {
  const { player, driver, named } = await play({ url: 'film' });
  const { request } = driver;
  expect(player.timeline).toBeUndefined();
  player.source = { url: 'film', timeline: [ad(10, 11)] };
  expect(player.adBreaks).toEqual([10 * MINUTE]);
  player.source = { url: 'film', timeline: [ad(20, 21)] };
  expect(player.adBreaks).toEqual([20 * MINUTE]);
  player.source = { url: 'film', timeline: [] };
  expect(player.adBreaks).toEqual([]);
  expect(driver.request).toBe(request);
  expect(named('loadedmetadata')).toHaveLength(1);
});

test('ads by the clock also find their place when they come after the stream', async () => {
  const { player } = await play({ url: 'live' });
  const event = { ...ad(0, 0), seekType: SeekType.UTC };
  const timeline = [{ ...event, start: ZERO + 20 * MINUTE, end: ZERO + 21 * MINUTE }];
  player.source = { url: 'live', timeline };
  expect(player.adBreaks).toEqual([20 * MINUTE]);
});

test('a failure is told with its code, and play tries again', async () => {
  const { player, named } = await play({ url: 'broken' });
  expect(named('error')).toEqual([
    expect.objectContaining({
      errorCode: ErrorCodes.PLAYER_SOURCE_UNAVAILABLE,
      error: expect.objectContaining({ errorString: 'Engine error 1001' }),
    }),
  ]);
  expect(player.paused).toBe(true);
  player.play();
  await settle();
  expect(named('error')).toHaveLength(2);
});

test('a listener that pauses as soon as it plays has the last word', async () => {
  const { player, driver } = await play({ url: 'film' });
  player.pause();
  player.addEventListener('play', () => player.pause());
  player.play();
  await settle();
  expect([player.paused, player.playing, driver.isPlaying]).toEqual([true, false, false]);
  // An engine that starts by itself, as after a call.
  driver.report({ type: 'playing' });
  expect([player.paused, player.playing]).toEqual([true, false]);
});

test('tracks: subtitles start with an entry that turns them off', async () => {
  const { player } = await play({ url: 'film' });
  expect(player.textTracks.map(({ id, selected }) => [id, selected])).toEqual([
    ['empty', true],
    ['sk', false],
    ['en', false],
  ]);
  player.textTrack = player.textTracks[2] ?? null;
  player.audioTrack = player.audioTracks[1] ?? null;
  expect([player.textTrack?.id, player.audioTrack?.id]).toEqual(['en', 'en']);
  player.textTrack = player.textTracks[0] ?? null;
  expect(player.textTrack?.id).toBe('empty');
});

test('what was set before the engine was there reaches it, also after it was made anew', async () => {
  const { player, drivers } = setUp({ url: 'film' });
  player.volume = 0.3;
  player.trackRestrictions = { maxBitrate: 1_600_000 };
  player.performanceTweaks = { restartBuffer: 2000 };
  await player.destroy();
  player.initializePlayer();
  await player.load();
  expect(drivers[0]?.isDestroyed).toBe(true);
  expect(drivers[1]).toMatchObject({
    volume: 0.3,
    maxBitrate: 1_600_000,
    restartBuffer: 2000,
    isPlaying: true,
  });
});

test('a programme on air is as long as planned, and its ads lie by the clock', async () => {
  const metadata = { programStart: ZERO, programEnd: ZERO + 50 * MINUTE };
  const utc = { ...ad(0, 0), seekType: SeekType.UTC };
  const timeline = [{ ...utc, start: ZERO + 12 * MINUTE, end: ZERO + 13 * MINUTE }];
  const { player } = await play({ url: 'onAir', metadata, timeline });
  expect(player.duration).toBe(50 * MINUTE);
  expect(player.adBreaks).toEqual([12 * MINUTE]);
});
