import '@/platform/testing';
import { APP_CONSTANTS } from '@/base/constants';
import { HOUR, MINUTE, SECOND } from '@/base/time/units';
import { ProgramModel } from '@/models/items';
import { END, makeDetail, START } from '@/models/testing/records';
import { addAnswer, addFailure, NOTHING_LOADED } from './livePrograms';
import { choosePromos, createPromoData } from './promoData';

const NOW = START + MINUTE;

const endingAt = (...ends: number[]) =>
  ends.map((end, id) => new ProgramModel(makeDetail({ id, end })));

test.each([
  ['as the first programme ends', [90 * SECOND, 6 * MINUTE], false, 90 * SECOND, false],
  ['at the latest after five minutes', [6 * MINUTE], false, 5 * MINUTE, false],
  ['without programmes too', [], false, 5 * MINUTE, false],
  ['at once when a kept answer is old', [-SECOND, 6 * MINUTE], false, 0, true],
  ['after a rest when a new answer is old', [-SECOND, 6 * MINUTE], true, 10 * SECOND, true],
])('the list loads again %s', (_, ends, isForced, delay, isOutdated) => {
  const programs = endingAt(...ends.map((end) => NOW + end));
  expect(addAnswer(NOTHING_LOADED, programs, isForced, NOW)).toMatchObject({
    nextLoadAt: NOW + delay,
    isOutdated,
  });
});

test.each([
  ['ahead', 3 * HOUR],
  ['behind', -3 * HOUR],
])('a device whose clock is %s asks more and more rarely', (_, error) => {
  let now = NOW + error;
  let live = NOTHING_LOADED;
  const waits = Array.from({ length: 7 }, () => {
    live = addAnswer(live, endingAt(END), true, now);
    const wait = live.nextLoadAt - now;
    now = live.nextLoadAt;
    return wait / SECOND;
  });
  expect(live.isOutdated).toBe(true);
  expect(waits.at(-1)).toBe(300);
});

test('after failures it tries more and more slowly, and what was on stays', () => {
  let live = addAnswer(NOTHING_LOADED, endingAt(END), false, NOW);
  const waits = Array.from({ length: 6 }, () => {
    live = addFailure(live, 'Offline', NOW);
    return (live.nextLoadAt - NOW) / SECOND;
  });
  expect(waits).toEqual([30, 60, 120, 240, 300, 300]);
  expect(live).toMatchObject({ programs: { length: 1 }, failure: 'Offline' });
  expect(addFailure(addAnswer(NOTHING_LOADED, [], false, NOW), '', NOW).nextLoadAt).toBe(
    NOW + 30 * SECOND,
  );
});

describe('banners', () => {
  const lock = { ...APP_CONSTANTS.DEFAULT_PARENTAL_CONTROL_SETTINGS, rating: 15 };
  const program = (changes: object) =>
    new ProgramModel(
      makeDetail({ images: ['https://i.test/1.jpg'], category: 'Drama', ...changes }),
    );

  test('are for the first programmes that are on and may be seen', () => {
    const programs = [
      program({ id: 1, channelId: 1, ao: true }),
      program({ id: 2, channelId: 2, end: START }),
      program({ id: 3, channelId: 3 }),
      program({ id: 4, channelId: 4 }),
      program({ id: 5, channelId: 5 }),
      program({ id: 6, channelId: 6 }),
    ];
    const categories = [{ adult: true, channels: [{ channelId: 4 }] }] as never;
    const choose = (hideAdultChannels: boolean) =>
      choosePromos(programs, 3, categories, { ...lock, hideAdultChannels }, NOW).map((promo) =>
        promo.getId(),
      );
    expect(choose(true)).toEqual([3, 5, 6]);
    expect(choose(false)).toEqual([1, 3, 4]);
  });

  test('stay when only the clock of the device says that their programme is over', () => {
    const programs = [program({ id: 1 })];
    const choose = (now: number, confirmedAt: number) =>
      choosePromos(programs, 1, [], lock, now, confirmedAt).length;
    expect(choose(END + HOUR, END + HOUR - MINUTE)).toBe(1);
    expect(choose(END + HOUR, END - MINUTE)).toBe(0);
  });

  test('tell nothing of adult content, and are locked by age as well', () => {
    const adult = createPromoData(program({ ao: true }), lock, 5);
    expect(adult).toMatchObject({
      isAdultLocked: true,
      title: 'COMMON.LOCKED_ADULT_CONTENT',
      header: '',
      imageUrl: '',
    });
    const rated = createPromoData(program({ parentalRatingStr: 'P18' }), lock, 5);
    expect(rated).toMatchObject({ isAdultLocked: false, isBlocked: true, title: 'Harbour' });
    expect(rated.imageUrl).toContain('https://i.test/1.jpg');
  });
});
