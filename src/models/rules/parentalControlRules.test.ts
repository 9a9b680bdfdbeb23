import { MINUTE } from '@/base/time/units';
import { ProgramModel } from '../items/programModel';
import { RecordingModel } from '../items/recordingModel';
import { RecordingSeriesModel } from '../items/recordingSeriesModel';
import { makeDetail, makeRecording } from '../testing/records';
import { AutoParentalLockService } from './autoParentalLockService';
import {
  filterOutAdultItemsByCategories,
  getParentalRatingByModel,
  isAdult,
  isContentBlocked,
  isContentHidden,
  isContentLocked,
  type ParentalLockConfig,
} from './parentalControlRules';

const CONFIG: ParentalLockConfig = {
  enabled: true,
  rating: '18',
  lockUnratedContent: false,
  hideAdultChannels: true,
  lockAdultContent: true,
  unlocked: false,
};

describe('age limit', () => {
  it.each([
    ['P18', '18', true],
    ['P15', '18', false],
    [18, 18, true],
    [{ value: '18' }, '18', true],
    [{ value: 15 }, '12', true],
    ['P18', '-1', false],
    ['P18', 'none', false],
    ['P7', '', true],
  ])('%j under the limit %j', (rating, limit, isBlocked) => {
    expect(isContentBlocked(rating, { ...CONFIG, rating: limit })).toBe(isBlocked);
  });

  it.each([undefined, null, 0, '', 'P', 'P0', Number.NaN, {}, { value: 'x' }, true])(
    'treats %j as unrated',
    (rating) => {
      expect(isContentBlocked(rating, { ...CONFIG, rating: '-1' })).toBe(false);
      expect(isContentBlocked(rating, { ...CONFIG, rating: '-1', lockUnratedContent: true })).toBe(
        true,
      );
    },
  );
});

describe('adult content', () => {
  const CATEGORIES = [
    { adult: false, channels: [{ channelId: 1 }] },
    { adult: true, channels: [{ channelId: 7 }] },
  ];
  const items = [7, 8].map((channelId) => new ProgramModel(makeDetail({ channelId })));

  it('is locked and hidden, and its channels are left out', () => {
    expect(isContentLocked(true, CONFIG)).toBe(true);
    expect(isContentLocked(undefined, CONFIG)).toBe(false);
    expect(isContentHidden(true, CONFIG)).toBe(true);
    expect(isContentHidden(false, CONFIG)).toBe(false);
    expect(filterOutAdultItemsByCategories(items, CATEGORIES, CONFIG)).toEqual([items[1]]);
    expect(filterOutAdultItemsByCategories(items, CATEGORIES.slice(0, 1), CONFIG)).toBe(items);
    expect(filterOutAdultItemsByCategories(items, undefined, CONFIG)).toBe(items);
  });

  it.each([
    ['switched off', { enabled: false }],
    ['unlocked', { unlocked: true }],
  ])('everything passes while the control is %s', (_name, changes) => {
    const config = { ...CONFIG, lockUnratedContent: true, ...changes };
    expect(isContentBlocked('P18', config)).toBe(false);
    expect(isContentBlocked(undefined, config)).toBe(false);
    expect(isContentLocked(true, config)).toBe(false);
    expect(isContentHidden(true, config)).toBe(false);
    expect(filterOutAdultItemsByCategories(items, CATEGORIES, config)).toBe(items);
  });
});

test('the rating is found in every kind of item', () => {
  const models = [
    new ProgramModel(makeDetail({ parentalRating: 'P12' })),
    new ProgramModel(makeDetail({ parentalRating: 'P7', parentalRatingStr: 'P12' })),
    new RecordingModel(makeRecording()),
    new RecordingSeriesModel([makeRecording()]),
  ];
  expect(models.map(getParentalRatingByModel)).toEqual(['P12', 'P12', 'P12', 'P12']);
  expect(getParentalRatingByModel({})).toBeUndefined();
  expect(isAdult(new RecordingModel(makeRecording()))).toBe(false);
});

test('the lock returns after its time, once', () => {
  jest.useFakeTimers();
  const [first, second] = [jest.fn(), jest.fn()];
  AutoParentalLockService.startTimeout(5, first);
  jest.advanceTimersByTime(3 * MINUTE);
  AutoParentalLockService.startTimeout(5, second);
  jest.advanceTimersByTime(5 * MINUTE - 1);
  expect(second).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(first).not.toHaveBeenCalled();
  expect(second).toHaveBeenCalledTimes(1);

  AutoParentalLockService.startTimeout(5, first);
  AutoParentalLockService.clearTimeout();
  jest.runAllTimers();
  expect(first).not.toHaveBeenCalled();
  jest.useRealTimers();
});
