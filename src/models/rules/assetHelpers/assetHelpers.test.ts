// The stand-ins come first: what is tested reads the device as it loads.
import '@/platform/testing';

import { Device } from '@/base/device';
import { MINUTE } from '@/base/time/units';
import { fakes } from '@/platform/testing';
import { ProgramModel } from '../../items/programModel';
import { RecordingModel } from '../../items/recordingModel';
import { SeriesModel } from '../../items/seriesModel';
import { VODModel } from '../../items/vodModel';
import {
  END,
  makeDetail,
  makeMovie,
  makeRecording,
  makeSeries,
  START,
} from '../../testing/records';
import { getProgressPercentage, itemHasEnded, itemHasStarted } from './itemKinds';
import {
  getHorizontalCarouselPosterDimensions,
  getHorizontalPosterDimensions,
  getPackshotDimensionsByModelType,
} from './posterSizes';
import { areChannelsFavorites, getAssetImageUrl, getParentalRating } from './presentation';
import { getStreamOptionsByType, type PlayableItem } from './streamOptions';

/**
 * A copy of the flags as they stood at load, with the phone values laid over them. It is taken
 * before a test writes to `Device`, so it can serve as the state to go back to.
 */
const PHONE = { ...Device, isAndroid: true, isPhone: true, isTabletOrWeb: false, isWeb: false };

// The clock stands at the very first millisecond of the broadcast, so the tests start with it on
// air. `Device` is one shared object that the poster test writes to; without the second line its
// web flags would leak into later tests.
beforeEach(() => {
  jest.useFakeTimers({ now: START });
  Object.assign(Device, PHONE);
});
afterEach(() => {
  jest.useRealTimers();
});

// At exactly `START` the broadcast already counts as started. A film has no broadcast time, so the
// answer for it is false.
test('only broadcasts start and end', () => {
  const program = new ProgramModel(makeDetail());
  expect(itemHasStarted(program)).toBe(true);
  expect(itemHasEnded(program)).toBe(false);
  expect(itemHasStarted(new VODModel(makeMovie()))).toBe(false);
});

// The middle is 45 minutes after the start, so the broadcast of `makeDetail` lasts 90 minutes. One
// millisecond outside either end must give exactly 0 or 100, not a value beyond.
test.each([
  { moment: 'before it', now: START - 1, percent: 0 },
  { moment: 'in its middle', now: START + 45 * MINUTE, percent: 50 },
  { moment: 'after it', now: END + 1, percent: 100 },
])('the progress of a broadcast $moment is $percent percent', ({ now, percent }) => {
  jest.setSystemTime(now);
  expect(getProgressPercentage(new ProgramModel(makeDetail()))).toBe(percent);
});

describe('play request', () => {
  // Keeps only the two keys that these cases compare. The service may be left out; then the tested
  // function has to choose it from the item and the clock.
  const getOptions = async (item: PlayableItem, ...rest: ['LIVE' | 'ARCHIVE' | 'VOD'] | []) => {
    const options = getStreamOptionsByType(item, ...rest);
    const { service, id } = await options;
    return { service, id };
  };
  // Built while the tests are collected, which is before `beforeEach` fixes the clock.
  const program = new ProgramModel(makeDetail());

  it('of programmes', async () => {
    // The id changes its meaning with the service: 7 is the channel, 700 the schedule. A programme
    // has no film, so "VOD" leaves the id undefined.
    expect(await getOptions(program)).toEqual({ service: 'LIVE', id: 7 });
    expect(await getOptions(program, 'ARCHIVE')).toEqual({ service: 'ARCHIVE', id: 700 });
    expect(await getOptions(program, 'VOD')).toEqual({ service: 'VOD', id: undefined });
  });

  it('of recordings: their channel until they end, then the storage', async () => {
    const recording = new RecordingModel(makeRecording({ id: 3, platform: 'iptv' }), { iptv: 3 });
    expect(await getOptions(recording)).toEqual({ service: 'LIVE', id: 7 });
    // The end itself already counts as ended: at `END` the channel is no longer asked for.
    jest.setSystemTime(END);
    expect(await getOptions(recording)).toEqual({ service: 'DVR', id: 3 });
    // With ids on both platforms "go" wins, giving 4, although the record's own id is 3.
    expect(
      await getOptions(new RecordingModel(makeRecording({ id: 3 }), { go: 4, iptv: 3 })),
    ).toEqual({ service: 'DVR', id: 4 });
    // An attached list of recordings takes precedence: its entry gives 5 where the item alone gave
    // 3. `Object.assign` changes `recording` itself, so the list is still there for the last
    // check.
    const recordings = [new RecordingModel(makeRecording({ id: 5 }))];
    expect(await getOptions(Object.assign(recording, { recordings }))).toEqual({
      service: 'DVR',
      id: 5,
    });
    // A clock that is slow does not send the viewer to the channel.
    jest.setSystemTime(START);
    // At this same moment the recording without its list gave "LIVE" and 7 above.
    expect(await getOptions(recording)).toEqual({ service: 'DVR', id: 5 });
  });

  it('of series: episode 1, else the lowest-numbered one', async () => {
    // Each id is ten times the episode number, so the expected id tells which episode was chosen:
    // 30 is episode 3.
    const makeEpisodes = (...numbers: number[]) =>
      numbers.map((episodeNumber) =>
        makeMovie({ id: episodeNumber * 10, serieSeasonId: 91, episodeNumber }),
      );
    // The numbers are out of order on purpose: taking the first of the list would give 20 here and
    // 40 for `late`.
    const full = new SeriesModel(makeSeries(), makeEpisodes(2, 1));
    const late = new SeriesModel(makeSeries(), makeEpisodes(4, 3, 5));
    expect(await getOptions(full, 'VOD')).toEqual({ service: 'VOD', id: 10 });
    expect(await getOptions(late, 'VOD')).toEqual({ service: 'VOD', id: 30 });
    // A season alone follows the same rule. The empty object only satisfies the type; it has no
    // episodes, so the check would fail if the season were missing.
    expect(await getOptions(late.seasons[0] ?? {}, 'VOD')).toEqual({ service: 'VOD', id: 30 });
    expect(await getOptions(new SeriesModel(makeSeries()), 'VOD')).toEqual({
      service: 'VOD',
      id: undefined,
    });
  });

  it('names its keys in the order of the request', async () => {
    // `toEqual` ignores the order of keys in objects, so the keys are compared as an array. The
    // order matters because it becomes the order of the query.
    const live = await getStreamOptionsByType(program, 'LIVE', 'p0');
    expect(Object.keys(live)).toEqual(['service', 'name', 'devtype', 'id', 'prof', 'ecid', 'drm']);
    const film = await getStreamOptionsByType(new VODModel(makeMovie()), 'VOD');
    expect(Object.entries(film)).toEqual([
      ['id', 40],
      ['service', 'VOD'],
      ['ecid', ''],
      ['drm', 'verimatrix'],
    ]);
  });
});

test('poster sizes follow the device', () => {
  fakes.window.size = { width: 360, height: 800 };
  expect(getHorizontalPosterDimensions()).toEqual({ width: 156, height: 87.75 });
  // The two spellings are different kinds: the first gets a taller picture, the second the plain
  // horizontal poster of 156 by 87.75, which is 16:9.
  expect(getPackshotDimensionsByModelType('continueWatching').height).toBeGreaterThan(100);
  expect(getPackshotDimensionsByModelType('continue-watching').height).toBe(87.75);

  fakes.window.size = { width: 1000, height: 800 };
  // Of a window 1000 wide the carousel poster takes 400 with the flag and 500 without it.
  expect(getHorizontalCarouselPosterDimensions(true).width).toBe(400);
  expect(getHorizontalCarouselPosterDimensions().width).toBe(500);

  // On the web the width is 300 here, and the height again follows 16:9: 300 × 9 / 16 = 168.75.
  Object.assign(Device, { isWeb: true, isTabletOrWeb: true });
  expect(getHorizontalPosterDimensions()).toEqual({ width: 300, height: 168.75 });
});

// Text is searched for its number, and numbers pass as they are. Zero, NaN and text without digits
// mean no age, so callers can test for a number.
test.each([
  ['P12', 12],
  ['unrated', undefined],
  [0, undefined],
  [15, 15],
  [Number.NaN, undefined],
])('the rating %j is the age %j', (parentalRating, age) => {
  expect(getParentalRating({ parentalRating })).toBe(age);
});

test('broken pictures and lists of favourites', () => {
  // The cast lets a number stand where an address belongs, as in a malformed record; the result
  // must be the empty text, not an exception.
  const images = [7] as unknown as string[];
  expect(getAssetImageUrl(new ProgramModel(makeDetail({ images })))).toBe('');

  const rows = [1, 2, 3].map((channelId) => ({ channel: { channelId } }));
  const favorites = [{ channelId: 1 }, { channelId: 9 }, { channelId: 3 }];
  // The lists need not be equal: 1, 9, 3 passes for the channels 1, 2, 3. Without its first entry
  // it does not, and two empty lists do not match either.
  expect(areChannelsFavorites(rows, favorites)).toBe(true);
  expect(areChannelsFavorites(rows, favorites.slice(1))).toBe(false);
  expect(areChannelsFavorites([], [])).toBe(false);
});
