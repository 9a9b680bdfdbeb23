/*
 * Drives a `TimelineSsaiManager` with a fake player and a real event hub, and checks how seeks are
 * changed, which events an ad fires, and where ads lie by the clock. `setUp` loads a timeline and
 * returns helpers that move the player; what the manager reports lands in `log`, and the seeks it
 * asks for in `seeks`. The last tests call the content time and filter functions directly.
 */
import { MINUTE } from '@/base/time/units';
import type { AdsPlayer } from '../core/adsManager';
import {
  AdvertisementSeek,
  AdvertisementSelection,
  ISourceTimelineEventType,
  ITimelineEventPlayed,
  SeekType,
} from '../core/constants';
import { EventHub } from '../core/eventHub';
import type { SeekingRestrictions, SeekOptions, SourceTimelineEvent } from '../core/types';
import { applyAdvertisementFilter, getContentTime, getMediaTime } from './contentTime';
import { TimelineSsaiManager } from './TimelineSsaiManager';
import type { SsaiAdvertisement } from './types';

/**
 * Far more than a year in milliseconds, so the manager takes times near it for instants and not
 * for distances.
 */
const START = Date.UTC(2026, 0, 1, 20);

const ad = (start: number, end: number, skipOffset?: number): SourceTimelineEvent => ({
  type: ISourceTimelineEventType.ADVERTISEMENT,
  start,
  end,
  skipOffset,
});

/** A player at a position; tests move it and read what the ads make of it. */
async function setUp(timeline: SourceTimelineEvent[], restrictions?: SeekingRestrictions) {
  const events = new EventHub();
  const log: string[] = [];
  const seeks: unknown[][] = [];
  // A plain object that tests change in place, so the manager sees a new position, restriction or
  // clock at its next look.
  const player = {
    currentTime: 0,
    seeking: false,
    live: false,
    growing: false,
    muted: false,
    seekingRestrictions: restrictions,
    source: { url: 'film', timeline },
    timeshiftRange: undefined as AdsPlayer['timeshiftRange'],
    events,
    logger: { warn: jest.fn() },
    addEventListener: events.add.bind(events),
    removeEventListener: events.remove.bind(events),
    getStreamTime: (time: number) => time,
    // No clock by default; the tests of live streams put their own function here.
    getUTCTimestamp: (_time: number): Date | undefined => undefined,
    // Only recorded: the position stays where it is, and a test has to move it itself.
    seek: (...args: unknown[]) => void seeks.push(args),
  };
  events.add('adbreakstarted', () => log.push('break'));
  events.add('adstarted', ({ adBreakIndex }) => log.push(`ad ${adBreakIndex}`));
  events.add('adtracking', ({ trackingEvent }) => log.push(trackingEvent));
  events.add('adskippable', () => log.push('skippable'));
  events.add('adbreakended', () => log.push('break ended'));
  const manager = new TimelineSsaiManager(player);
  await manager.load(player.source);
  const playTo = (...times: number[]) => {
    // The position is set before the event, because the manager may read it from the player while
    // handling the event.
    for (const time of times) {
      player.currentTime = time;
      events.triggerEvent('timeupdate', { currentTime: time });
    }
  };
  // Asks the manager only. The player stays where it is, so the answer can be compared without
  // side effects on the position.
  const seek = (to: number, options?: SeekOptions) => {
    const from = player.currentTime;
    const type = SeekType.CURRENT_TIME;
    return manager.seek({ time: to, type, from, currentTime: to, options });
  };
  /** A seek that the player carries out. */
  const jumpTo = (to: number) => {
    const from = player.currentTime;
    // An empty answer means the seek is allowed as asked, so the wanted position is the default;
    // otherwise the adjusted one wins.
    const { currentTime = to, ...flags } = seek(to);
    player.currentTime = currentTime;
    // The flags of the answer go along with the event, as the manager has to tell a forced ad from
    // a free jump.
    events.triggerEvent('seeked', { from, currentTime, ...flags });
    playTo(currentTime);
  };
  return { manager, player, events, log, seeks, playTo, seek, jumpTo };
}

const { STRICT, SKIPPABLE, UNRESTRICTED } = AdvertisementSeek;
const { ALL, LAST, NONE } = AdvertisementSelection;

// Ads from 100 to 200 (to be skipped from 150 on) and from 300 to 400.
const ADS = [ad(100, 200, 150), ad(300, 400)];
/**
 * A forced seek usually lands on the start of the ad, so both numbers are the same; they differ
 * where it lands on the end, as in `forced(200, 100)`.
 */
const forced = (currentTime: number, adBreakOffset = currentTime) => ({
  currentTime,
  adBreakOffset,
  forcedAdvertisement: true,
});

// Cases without restrictions also pin the defaults: from 0 to 500 over both ads leads to 300, the
// start of the last one.
test.each<{
  name: string;
  from: number;
  to: number;
  restrictions?: SeekingRestrictions;
  result: object;
}>([
  { name: 'over two ads the last is forced', from: 0, to: 500, result: forced(300) },
  {
    name: 'with ALL the first',
    from: 0,
    to: 500,
    restrictions: { advertisementSelection: ALL },
    result: forced(100),
  },
  {
    name: 'with NONE neither',
    from: 0,
    to: 500,
    restrictions: { advertisementSelection: NONE },
    result: {},
  },
  {
    name: 'with NONE into an ad: its end',
    from: 0,
    to: 120,
    restrictions: { advertisementSelection: NONE },
    result: forced(200, 100),
  },
  {
    name: 'with NONE past the skip point of an ad',
    from: 0,
    to: 160,
    restrictions: { advertisementSelection: NONE, advertisementSeek: SKIPPABLE },
    result: {},
  },
  {
    name: 'into an unplayed ad: its start',
    from: 0,
    to: 120,
    restrictions: { advertisementSelection: LAST },
    result: forced(100),
  },
  {
    name: 'an ad that ends where the viewer is still counts',
    from: 200,
    to: 250,
    result: forced(100),
  },
  { name: 'back into content', from: 250, to: 50, result: {} },
  {
    name: 'back into an ad: its start',
    from: 250,
    to: 160,
    restrictions: { advertisementSeek: STRICT },
    result: forced(100),
  },
  {
    name: 'back into an ad past its skip point',
    from: 250,
    to: 160,
    restrictions: { advertisementSeek: SKIPPABLE },
    result: {},
  },
  {
    name: 'back into an ad before its skip point',
    from: 250,
    to: 120,
    restrictions: { advertisementSeek: SKIPPABLE },
    result: forced(100),
  },
  {
    name: 'back into an ad, unrestricted',
    from: 250,
    to: 120,
    restrictions: { advertisementSeek: UNRESTRICTED },
    result: {},
  },
  { name: 'to the same place', from: 120, to: 120, result: {} },
])('seek: $name', async ({ from, to, restrictions = {}, result }) => {
  const { player, seek } = await setUp(ADS, restrictions);
  // Moved without a time update, so no ad has begun to play and both still count as unplayed.
  player.currentTime = from;
  expect(seek(to)).toEqual(result);
});

test('out of an ad: forward is refused before its skip point and free after it', async () => {
  const { playTo, seek } = await setUp(ADS);
  // Played into the ad without a jump; 120 is before the skip point at 150, so the answer keeps
  // the viewer at 120.
  playTo(99, 120);
  expect(seek(250)).toEqual({
    currentTime: 120,
    adBreakOffset: 100,
    unskippableAdvertisement: true,
  });
  playTo(160);
  expect(seek(250)).toEqual({});
});

test('a returning seek never ends inside an ad', async () => {
  const { seek } = await setUp(ADS);
  // 350 lies inside the second ad, which starts at 300, so the viewer is put at its end, 400.
  expect(seek(350, { advertisementSnapback: true })).toEqual(forced(400, 300));
});

describe('playing', () => {
  test('an ad from beginning to end, then the adjoining one', async () => {
    const { log, playTo } = await setUp([ad(100, 200, 150), ad(200, 300)]);
    // 130 is 30 % of the way through the first ad, which crosses the first quartile only.
    playTo(90, 100, 130);
    expect(log).toEqual(['break', 'ad 0', 'impression', 'start', 'firstQuartile']);
    log.length = 0;
    // 180 passes the skip point and the midpoint, both at 150, and the third quartile at 175. 200
    // ends this ad and begins the next with no end of the break between them, because the two
    // adjoin.
    playTo(180, 200);
    expect(log).toEqual([
      'skippable',
      'midpoint',
      'thirdQuartile',
      'complete',
      'ad 1',
      'impression',
      'start',
    ]);
    log.length = 0;
    // One update carries the position from 200 past the end at 300, so all four quartiles come at
    // once before the break closes.
    playTo(310);
    expect(log).toEqual(['firstQuartile', 'midpoint', 'thirdQuartile', 'complete', 'break ended']);
  });

  test('a jump into the middle of an ad counts neither as its start nor as watched', async () => {
    const { log, manager, playTo, jumpTo } = await setUp([ad(100, 200)], {
      advertisementSelection: NONE,
      advertisementSeek: UNRESTRICTED,
    });
    playTo(10);
    jumpTo(150);
    // The impression is there but no start, as the first part of the ad was jumped over.
    expect(log).toEqual(['break', 'ad 0', 'impression']);
    playTo(190, 210);
    // 190 and 210 cross the third quartile and the end, yet neither is reported after a jump.
    expect(log.slice(3)).toEqual(['break ended']);
    expect((manager.timelineEvents[0] as SsaiAdvertisement).played).toBe(
      ITimelineEventPlayed.SKIPPED,
    );
  });

  test('nothing happens twice at one position or while a seek is under way', async () => {
    const { log, player, playTo } = await setUp([ad(100, 200)]);
    playTo(10, 110);
    const before = [...log];
    // The same position again must not repeat anything.
    playTo(110);
    player.seeking = true;
    // Far behind the ad, but the seek under way makes the manager ignore it.
    playTo(250);
    expect(log).toEqual(before);
  });

  test('a forced ad brings the viewer back to where they wanted to go, skipped or not', async () => {
    for (const isSkipped of [false, true]) {
      const { manager, seeks, playTo, jumpTo } = await setUp([ad(100, 200, 150)]);
      playTo(10);
      // Asks for 500, is put at 100 by the forced ad, and has 500 remembered.
      jumpTo(500);
      playTo(140);
      // At 140 the skip point of 150 isn't reached, so skipping does nothing and no seek is asked
      // for.
      manager.skipAd();
      expect(seeks).toEqual([]);
      playTo(160);
      if (isSkipped) manager.skipAd();
      else playTo(201);
      // Both ways out of the ad lead to the same single seek, marked as a return so that it isn't
      // caught by the ad again.
      expect(seeks).toEqual([
        [500, SeekType.CURRENT_TIME, expect.objectContaining({ advertisementSnapback: true })],
      ]);
    }
  });

  test('an ad left by a seek has to be watched again, a skipped one has not', async () => {
    for (const isSkipped of [false, true]) {
      const { manager, playTo, seek, jumpTo } = await setUp([ad(100, 200, 150)]);
      // Past the skip point at 150, so the ad may be skipped and may also be left by a seek.
      playTo(90, 160);
      if (isSkipped) manager.skipAd();
      // Leaving puts the ad back to unplayed, unless it was already marked as skipped.
      jumpTo(200);
      jumpTo(20);
      // From 20 the way to 300 leads over the ad once more: an unplayed one is forced at 100, a
      // skipped one lets the seek through.
      expect(seek(300)).toEqual(isSkipped ? {} : forced(100));
    }
  });

  test('an ad seen past its skip point stays skippable, unless that is switched off', async () => {
    for (const persists of [true, false]) {
      const { manager, playTo, jumpTo } = await setUp([ad(100, 200, 150)], {
        advertisementSkippablePersists: persists,
      });
      playTo(99, 110, 160);
      jumpTo(20);
      // 110 is before the skip point, so only the remembered permission can make the ad skippable
      // here.
      playTo(110);
      expect(manager.canSkipAd).toBe(persists);
    }
  });

  test('unloading in the middle of an ad leaves no trace for the next stream', async () => {
    const { manager, player, log, seeks, playTo, jumpTo } = await setUp([ad(100, 200)]);
    playTo(10);
    // Leaves a return to 500 pending, which must not reach the next stream.
    jumpTo(500);
    playTo(120);
    manager.unload();
    // Unloading itself closes the open break, without another time update.
    expect(log.at(-1)).toBe('break ended');
    expect(manager.currentAd).toBeNull();

    log.length = 0;
    player.currentTime = 0;
    await manager.load({ url: 'next', timeline: [ad(20, 30)] });
    playTo(5, 20, 31);
    // The space in the prefix keeps only the ad entries; impressions and quartiles are left out of
    // the comparison.
    expect(log.filter((name) => name.startsWith('ad ') || name.startsWith('break'))).toEqual([
      'break',
      'ad 0',
      'break ended',
    ]);
    // Still empty after the new ad has ended: the old wish for 500 was dropped with the old
    // stream.
    expect(seeks).toEqual([]);
  });
});

test('on a live stream ads given by the clock lie in stream time once the clock is known', async () => {
  const zero = Date.UTC(2026, 0, 1);
  const event = { ...ad(zero + 100, zero + 200), seekType: SeekType.UTC };
  const { manager, player, events } = await setUp([event]);
  // Changed after loading, so the list was first built without a clock and has to be placed anew
  // on the metadata event.
  player.live = true;
  player.getUTCTimestamp = (time) => new Date(zero + time);
  events.triggerEvent('loadedmetadata');
  // With position 0 at `zero`, the instant `zero + 100` lies at 100 in the stream, while the UTC
  // start keeps the instant.
  expect(manager.timelineEvents[0]).toMatchObject({ start: 100, end: 200, startUtc: zero + 100 });
});

test.each([
  ['distances on a programme on air', 10 * MINUTE, true],
  ['instants on an archived one', START + 10 * MINUTE, false],
])('ads keep their places where a wrong clock made them %s', async (_, time, live) => {
  const event = { ...ad(time, time + MINUTE), seekType: SeekType.UTC };
  const { manager, player, events } = await setUp([event]);
  player.live = live;
  // The stream's position 0 is five minutes before the programme starts.
  if (live) player.getUTCTimestamp = (position) => new Date(START - 5 * MINUTE + position);
  events.triggerEvent('loadedmetadata');
  // Only this metadata brings the programme start, without which the times couldn't be corrected.
  manager.setMetadata({ programStart: START, timeline: [event] });
  // On air, ten minutes after the start is 5 + 10 = 15 minutes into the stream. The archived one
  // begins with the programme, so it stays at 10.
  const start = live ? 15 * MINUTE : 10 * MINUTE;
  expect(manager.timelineEvents[0]).toMatchObject({ start, end: start + MINUTE });
});

test('of several timelines the first counts, also when it has no ads', async () => {
  const { manager } = await setUp([]);
  // An event of another type: the metadata has a timeline, but no ad in it.
  const credits = { ...ad(1, 2), type: ISourceTimelineEventType.CREDITS };
  const source = { url: 'film', timeline: [ad(1, 2)] };
  expect(manager.canLoad(source)).toBe(true);
  // The ad in the source's own timeline must not be used as a fallback.
  expect(manager.canLoad(source, { timeline: [credits] })).toBe(false);
});

/**
 * The ads last 200 and 100, so content behind both lies 300 later in the stream.
 */
const TWO_ADS = [ad(100, 300), ad(500, 600)];

// Each row is checked in both directions. Content time 100 is where the first ad starts, and it
// leads to 300, behind the ad.
test.each([
  { place: 'before the ads', content: 50, media: 50 },
  { place: 'at the first ad, behind it', content: 100, media: 300 },
  { place: 'behind both ads', content: 350, media: 650 },
])('content time leaves the ads out: $place', ({ content, media }) => {
  expect(getMediaTime(TWO_ADS, content)).toBe(media);
  expect(getContentTime(TWO_ADS, media)).toBe(content);
});

test('content time stands still during an ad', () => {
  // In the middle of the first ad the content is still at the 100 where it was interrupted.
  expect(getContentTime(TWO_ADS, 200)).toBe(100);
});

// Each string is one filter and each character one played state, both in the order of the enum's
// values, so a reordered or added state changes the whole table. An x means the ad is still
// forced.
test('which played states a filter still forces', () => {
  const states = Object.values(ITimelineEventPlayed);
  const table = states.map((filter) =>
    states.map((played) => (applyAdvertisementFilter(filter, played) ? 'x' : '-')).join(''),
  );
  expect(table).toEqual(['xx---', '-x---', 'xxxxx', 'xx-x-', 'xx-xx']);
});
