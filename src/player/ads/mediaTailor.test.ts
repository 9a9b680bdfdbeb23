/*
 * Tests the ad manager for AWS MediaTailor streams, mostly through a whole player, with fake
 * timers and a scripted `fetch`. `setUp` lays out the answers by address, a test moves the clock
 * by hand, and the expectations read what the driver was told and which addresses were asked for.
 * Answers are used up in the order of the requests, so a script must list them in that order. The
 * helpers for addresses and durations are tested directly with tables.
 */
import { MINUTE, SECOND } from '@/base/time/units';
import { settle, setUpPlayer } from '../core/testing';
import type { PlayerSource } from '../core/types';
import { combineUrl, extractSessionUrl, xmlTimeToMilliseconds } from './adSession';
import { MediaTailorSsaiManager } from './MediaTailorSsaiManager';

const HOST = 'https://abc.mediatailor.eu.amazonaws.com';
const SESSION = `${HOST}/v1/session/film/master.m3u8`;
const TRACKING = `${HOST}/v1/tracking/1`;
const BEACONS = 'https://beacons.example';
const SOURCE: PlayerSource = {
  url: `${HOST}/v1/master/film/master.m3u8?a=1`,
  ssai: { type: 'awsmediatailor', sessionUrl: SESSION, adsParams: { age: 18 } },
};

/**
 * Each event has one https and one plain http address. The http ones must never be asked for, and
 * the tests that compare the full list of beacons would show it.
 */
const ad = (adId: string, startTimeInSeconds: number, skipOffset?: string) => ({
  adId,
  startTimeInSeconds,
  durationInSeconds: 8,
  skipOffset,
  trackingEvents: ['impression', 'start', 'midpoint', 'complete', 'skip'].map((eventType) => ({
    eventType,
    beaconUrls: [`${BEACONS}/${adId}/${eventType}`, `http://unsafe.example/${eventType}`],
  })),
  adVerifications: [
    {
      trackingEvents: [
        { event: 'verificationNotExecuted', uri: `${BEACONS}/${adId}/unverified?[REASON]` },
        { event: 'other', uri: `${BEACONS}/other` },
      ],
    },
  ],
});
/**
 * Times are in seconds here, while the player counts in milliseconds. Only the first ad can be
 * skipped, 5 seconds in; it runs from 0 to 8, the second from 60 to 68.
 */
const ADS = { avails: [{ ads: [ad('one', 0, 'PT5S')] }, { ads: [ad('two', 60)] }] };

/** An answer as JSON; a text as it is; an error instead of an answer; nothing ever for null. */
type Answer = object | string | null;
/**
 * A class rather than a plain object, so that `instanceof` tells a delayed answer from an object
 * meant to be sent as JSON.
 */
class Late {
  readonly delay: number;
  readonly answer: Answer;
  constructor(delay: number, answer: Answer) {
    this.delay = delay;
    this.answer = answer;
  }
}
type Script = Record<string, (Answer | Late)[]>;

const late = (delay: number, answer: Answer) => new Late(delay, answer);

const realFetch = global.fetch;
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  global.fetch = realFetch;
});

/** The last answer of an address repeats. */
function setUp(script: Script = {}, source = SOURCE) {
  // Entries of the script replace the whole list of an address, so a test names only the addresses
  // that differ from a working session.
  const answers: Script = {
    [SESSION]: [{ manifestUrl: 'own.m3u8', trackingUrl: '/v1/tracking/1' }],
    [TRACKING]: [ADS],
    ...script,
  };
  const asked: string[] = [];
  global.fetch = jest.fn(async (url: string, { signal }: RequestInit = {}) => {
    asked.push(url);
    // Addresses without a script, such as the beacons, get an empty text instead of an error.
    const known = answers[url] ?? [''];
    let answer = known.length > 1 ? known.shift() : known[0];
    if (answer instanceof Late) {
      const { delay } = answer;
      await new Promise((resolve) => setTimeout(resolve, delay));
      // Unwrapped before the checks below, so a delayed answer may itself be an error or null.
      answer = answer.answer;
    }
    if (answer === null) {
      // Settles only when the caller aborts its request; without a signal it stays pending for
      // good.
      await new Promise((_resolve, reject) => signal?.addEventListener('abort', reject));
    }
    // Thrown in an async function, this rejects the promise, just as the real `fetch` does when
    // there is no network.
    if (answer instanceof Error) throw answer;
    // Offers `text` alone, so the code under test has to parse the JSON itself and meets broken
    // answers like `<html>` there.
    return { text: async () => (typeof answer === 'string' ? answer : JSON.stringify(answer)) };
  }) as never;
  const stream = { duration: 10 * MINUTE, seekable: { start: 0, end: 10 * MINUTE } };
  const parts = setUpPlayer(() => stream, { source }, [(one) => new MediaTailorSsaiManager(one)]);
  // Addresses that contain `unsafe` are kept too, so that a request to one turns up in the list
  // and fails the comparison.
  const beacons = () =>
    asked
      .filter((url) => url.includes('beacons') || url.includes('unsafe'))
      .map((url) => url.slice(BEACONS.length));
  return { ...parts, answers, asked, beacons };
}

// A given session address wins. Otherwise it is derived from the stream's own: `master` or `dash`
// in the path becomes `session` and the query stays. Other paths and other types yield nothing.
test.each<[Partial<PlayerSource>, string | undefined]>([
  [{ ssai: { type: 'awsmediatailor', sessionUrl: 'https://a.example' } }, 'https://a.example'],
  [{ ssai: { type: 'awsmediatailor' } }, `${SESSION}?a=1`],
  [
    { ssai: { type: 'awsmediatailor' }, url: `${HOST}/v1/dash/film/a.mpd` },
    `${HOST}/v1/session/film/a.mpd`,
  ],
  [{ ssai: { type: 'awsmediatailor' }, url: `${HOST}/v1/other/film` }, undefined],
  [{ ssai: { type: 'other', sessionUrl: SESSION } }, undefined],
  [{ ssai: undefined }, undefined],
])('the session of %j: %s', (details, expected) => {
  expect(extractSessionUrl({ ...SOURCE, ...details })).toBe(expected);
});

// The slash inside `?x=/y` or `#/x` must not count as part of the path, and a host without a path
// still gets a slash before the name.
test.each([
  ['https://a.example/v1/b/c.m3u8?x=/y', 'd.m3u8', 'https://a.example/v1/b/d.m3u8'],
  ['https://a.example/v1/b/c.m3u8', '/d', 'https://a.example/d'],
  ['https://a.example/v1/b/c.m3u8', 'https://b.example/d', 'https://b.example/d'],
  ['https://a.example#/x', 'd', 'https://a.example/d'],
])('from %s, %s leads to %s', (base, url, expected) => {
  expect(combineUrl(base, url)).toBe(expected);
});

// The first case adds 3,600,000 + 120,000 + 3,500 milliseconds. Days, a trailing space and a
// second decimal point make the text unreadable, which gives undefined rather than 0.
test.each([
  ['PT1H2M3.5S', 3_723_500],
  ['PT5S', 5000],
  ['PT', 0],
  ['P1DT5S', undefined],
  ['PT5S ', undefined],
  ['PT1.2.3S', undefined],
])('the duration %s', (text, expected) => {
  expect(xmlTimeToMilliseconds(text)).toBe(expected);
});

test('the stream of the session plays, and each step through an ad is told once', async () => {
  // The list that the player asks for once it knows the stream comes in the middle of the first ad.
  const { player, driver, beacons } = setUp({ [TRACKING]: [ADS, late(3 * SECOND, ADS)] });
  await player.load();
  expect(global.fetch).toHaveBeenCalledWith(
    SESSION,
    expect.objectContaining({ method: 'POST', body: '{"adsParams":{"age":18}}' }),
  );
  expect(driver.request?.url).toBe(`${HOST}/v1/session/film/own.m3u8`);
  expect(player.adBreaks).toEqual([0, MINUTE]);
  // Ten seconds outlast the first ad, which ends at 8, but stay far from the second at 60. A list
  // that arrives at 3 seconds must not make the start be told again.
  await jest.advanceTimersByTimeAsync(10 * SECOND);
  expect(beacons()).toEqual([
    '/one/unverified?2',
    '/one/impression',
    '/one/start',
    '/one/midpoint',
    '/one/complete',
  ]);
  // What was watched stays so in every later list.
  player.source = { ...SOURCE };
  expect(player.timeline).toMatchObject([{ played: 'played' }, { played: 'unplayed' }]);
});

// The skip point lies at 5 seconds. The call at 4 does nothing; the new list arrives at 6, and the
// call at 6.5 must still seek to the ad's end at 8.
test('an ad is skipped from its skip point on, also when the list comes anew meanwhile', async () => {
  const { player, driver, beacons } = setUp({ [TRACKING]: [ADS, late(6 * SECOND, ADS)] });
  await player.load();
  await jest.advanceTimersByTimeAsync(4 * SECOND);
  player.skipAd();
  expect(driver.seeks).toEqual([]);
  await jest.advanceTimersByTimeAsync(2.5 * SECOND);
  player.skipAd();
  expect(driver.seeks).toEqual([8 * SECOND]);
  expect(beacons().at(-1)).toBe('/one/skip');
});

// Each row gives the answers after the empty first list, the time at which playback may begin, and
// the number of ad breaks known then. If no answer ever comes, the wait ends after 10 seconds.
test.each<[string, (Answer | Late)[], number, number]>([
  ['comes', [late(2 * SECOND, ADS)], 2 * SECOND, 2],
  ['fails', [late(2 * SECOND, new Error('down'))], 2 * SECOND, 0],
  ['never comes', [null], 10 * SECOND, 0],
])(
  'without a first list of ads the start waits until the next one %s',
  async (_name, next, wait, ads) => {
    const { player, driver } = setUp({ [TRACKING]: [{ avails: [] }, ...next] });
    jest.spyOn(console, 'warn').mockImplementation();
    void player.load();
    // Looks 100 milliseconds before the limit and 200 after it, so that a start too early fails as
    // well as one too late.
    await jest.advanceTimersByTimeAsync(wait - 100);
    expect(driver.isPlaying).toBe(false);
    await jest.advanceTimersByTimeAsync(300);
    expect([driver.isPlaying, player.adBreaks.length]).toEqual([true, ads]);
  },
);

// In every row the driver gets no request, and the player reports a failure and stays paused. The
// plain http session address must not even be asked for.
test.each<[string, Script, Partial<PlayerSource>]>([
  ['names no stream', { [SESSION]: [{ trackingUrl: 'a' }] }, {}],
  ['is broken', { [SESSION]: ['<html>'] }, {}],
  ['has no list of ads', { [TRACKING]: [{}] }, {}],
  ['is not safe', {}, { ssai: { type: 'awsmediatailor', sessionUrl: 'http://a.example/b' } }],
])('no stream is played whose session %s', async (_name, script, details) => {
  const { player, driver, asked } = setUp(script, { ...SOURCE, ...details });
  await player.load();
  expect([driver.request, player.failure !== null, player.paused]).toEqual([null, true, true]);
  expect(asked).not.toContain('http://a.example/b');
});

test('without a network the session is asked for again', async () => {
  const { player, driver } = setUp({
    [SESSION]: [new Error('down'), { manifestUrl: 'own.m3u8', trackingUrl: TRACKING }],
  });
  void player.load();
  await settle();
  // A lost network is not yet a failure: nothing is reported, and the second attempt has to come
  // within the next 2 seconds.
  expect([driver.request, player.failure]).toEqual([null, null]);
  await jest.advanceTimersByTimeAsync(2 * SECOND);
  expect(driver.isPlaying).toBe(true);
});

test('answers to a stream that was left change nothing', async () => {
  const { player, driver } = setUp({ [TRACKING]: [late(5 * SECOND, ADS), { avails: [] }] });
  void player.load();
  await settle();
  // The list for the first source is still 5 seconds away here, so it arrives when the other one
  // is already loaded and must not add its ad breaks.
  player.source = { url: 'other' };
  void player.load();
  await jest.advanceTimersByTimeAsync(6 * SECOND);
  expect([driver.request?.url, player.adBreaks]).toEqual(['other', []]);

  const events = { add: jest.fn() };
  const manager = new MediaTailorSsaiManager({ ...player, addEventListener: events.add } as never);
  // Called for its side effect: it puts a new `fetch` in place, whose session answer comes one
  // second later, after `unload`.
  setUp({ [SESSION]: [late(SECOND, { manifestUrl: 'a', trackingUrl: 'b' })] });
  const loading = manager.load(SOURCE);
  manager.unload();
  await jest.advanceTimersByTimeAsync(2 * SECOND);
  // `toBe` asks for the very same object: a load that was given up hands back its source
  // unchanged, and registers no listeners.
  expect(await loading).toBe(SOURCE);
  expect(events.add).not.toHaveBeenCalled();
});
