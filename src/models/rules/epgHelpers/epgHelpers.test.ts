import { DAY, HOUR } from '@/base/time/units';
import '@/platform/testing';
import { ProgramModel } from '../../items/programModel';
import { END, makeDetail } from '../../testing/records';
import { inTimeZone } from '../../testing/timeZone';
import type { ParentalLockConfig } from '../parentalControlRules';
import { getDateInterval } from './dateInterval';
import { extendEpgItems, type RecordingIds } from './decoration';
import {
  areFavoritesEqual,
  customFilterAdapter,
  filterCategoriesChannelsByChannels,
  getEpgMaxDaysBack,
  orderItemsByFavChannelOrder,
  replaceEpgNames,
  restoreOwnName,
} from './rows';

const SESSION = { archiveSchedulesValidInMillis: 7 * 24 * HOUR };
const CHANNEL = { channelId: 7, name: 'One', hasArchive: true };
const UNLOCKED: ParentalLockConfig = {
  enabled: true,
  rating: '18',
  lockUnratedContent: false,
  hideAdultChannels: false,
  lockAdultContent: true,
  unlocked: false,
};

describe('the window of a day', () => {
  it.each([
    [
      'Europe/Bratislava',
      '2024-03-05T13:00Z',
      '2024-03-04T21:00:00.000Z',
      '2024-03-05T22:59:59.999Z',
    ],
    [
      'Europe/Bratislava',
      '2024-01-01T12:00Z',
      '2023-12-31T21:00:00.000Z',
      '2024-01-01T22:59:59.999Z',
    ],
    // The night in which the clocks go forward, and the one in which they go back.
    [
      'Europe/Bratislava',
      '2024-03-31T12:00Z',
      '2024-03-30T21:00:00.000Z',
      '2024-03-31T21:59:59.999Z',
    ],
    [
      'Europe/Bratislava',
      '2024-10-27T12:00Z',
      '2024-10-26T20:00:00.000Z',
      '2024-10-27T22:59:59.999Z',
    ],
    [
      'America/New_York',
      '2024-03-05T02:00Z',
      '2024-03-04T03:00:00.000Z',
      '2024-03-05T04:59:59.999Z',
    ],
    // Half an hour after midnight.
    [
      'Europe/Bratislava',
      '2024-03-04T23:30Z',
      '2024-03-04T21:00:00.000Z',
      '2024-03-05T22:59:59.999Z',
    ],
  ])('in %s at %s', (zone, date, from, to) => {
    const interval = inTimeZone(zone, () => getDateInterval(new Date(date)));
    expect([interval.from, interval.to].map((time) => new Date(time).toISOString())).toEqual([
      from,
      to,
    ]);
  });
});

describe('decorated rows', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: END + 1 });
  });
  afterEach(() => {
    jest.useRealTimers();
  });

  const decorate = (
    detail = makeDetail(),
    {
      channel = CHANNEL,
      recordingIds = [] as RecordingIds,
      reminders = {},
      lock = {},
      categories = [] as Parameters<typeof extendEpgItems>[5],
    } = {},
  ) => {
    const rows = [{ channel, programs: [new ProgramModel(detail)] }];
    const config = { ...UNLOCKED, ...lock };
    return extendEpgItems(rows, recordingIds, reminders, config, SESSION, categories)[0]
      ?.programs[0];
  };

  it('carry their marks in a fixed order', () => {
    const program = decorate(makeDetail({ ao: true }), {
      recordingIds: [[70, 71], 70],
      reminders: { 700: {} },
    });
    expect(program?.data.iconsAsString).toEqual([
      'archive',
      'alarm',
      'record_series',
      'player_record_on',
      'lock',
    ]);
    expect(program?.data.icons).toHaveLength(5);
    expect(program?.data).toMatchObject({ isLocked: true, isAgeBlocked: false });
    expect(decorate(makeDetail({ parentalRatingStr: 'P18' }))?.data.isAgeBlocked).toBe(true);
    expect(
      decorate(makeDetail(), { channel: { ...CHANNEL, hasArchive: false } })?.data.icons,
    ).toEqual([]);
  });

  it('leave out what the viewer is not to see', () => {
    const lock = { hideAdultChannels: true };
    const categories = [{ id: 1, name: 'Adult', adult: true, channels: [{ channelId: 7 }] }];
    expect(decorate(makeDetail({ ao: true }), { lock })).toBeUndefined();
    expect(decorate(makeDetail(), { lock, categories })).toBeUndefined();
    expect(decorate(makeDetail(), { categories })).toBeDefined();
  });

  it('leave the cached programmes as they are', () => {
    const program = new ProgramModel(Object.freeze(makeDetail({ episodeId: 5 })));
    const rows = [{ channel: CHANNEL, programs: [program] }];
    const renamed = replaceEpgNames(replaceEpgNames(rows));
    const decorated = extendEpgItems(renamed, [70], {}, UNLOCKED, SESSION);
    const again = extendEpgItems(decorated, [], {}, UNLOCKED, SESSION);
    const shown = replaceEpgNames(decorated)[0]?.programs[0] as ProgramModel;
    expect(shown.data.name).toBe('Harbour (5)');
    expect(restoreOwnName(shown).getTitle()).toBe(program.getTitle());
    expect(restoreOwnName(program)).toBe(program);
    expect(again[0]?.programs[0]?.data.iconsAsString).toEqual(['archive']);
    expect(rows[0]?.programs).toEqual([program]);
    expect(program.config).toBeUndefined();
  });
});

describe('rows and favourites', () => {
  const rows = [1, 2, 3].map((channelId) => ({ channel: { channelId } }));
  const favorites = [{ channelId: 3 }, { channelId: 9 }, { channelId: 1 }];

  it('stand in the order of the favourites', () => {
    const getIds = (ordered: typeof rows) => ordered.map(({ channel }) => channel.channelId);
    expect(getIds(orderItemsByFavChannelOrder(rows, favorites))).toEqual([3, 1, 2]);
    expect(getIds(orderItemsByFavChannelOrder(rows, favorites, true))).toEqual([3, 1]);
    expect(orderItemsByFavChannelOrder()).toEqual([]);
  });

  it('are compared with or without their order', () => {
    const turned = [...favorites].reverse();
    expect(areFavoritesEqual(favorites, turned)).toBe(false);
    expect(areFavoritesEqual(favorites, turned, false)).toBe(true);
    expect(areFavoritesEqual(favorites, favorites.slice(1), false)).toBe(false);
  });
});

test('a filter that no row passes changes nothing', () => {
  const rows = [
    { channel: { genre: new Set(['news']) } },
    { channel: { genre: new Set(['sport', 'film']) } },
  ];
  const filter = (key: string, ...value: string[]) => customFilterAdapter([{ key, value }], rows);
  expect(filter('genre', 'film', 'music')).toEqual([rows[1]]);
  expect(filter('genre', 'music')).toEqual(rows);
  expect(filter('date', 'news')).toEqual(rows);
  expect(filter('constructor', 'news')).toEqual(rows);
});

test('categories keep the channels in view', () => {
  const categories = [{ id: 1, channels: [{ channelId: 1 }, { channelId: 2 }] }];
  expect(filterCategoriesChannelsByChannels(categories, [{ channelId: 2 }])).toEqual([
    { id: 1, channels: [{ channelId: 2 }] },
  ]);
  expect(filterCategoriesChannelsByChannels(categories, [])).toBe(categories);
  expect(filterCategoriesChannelsByChannels(undefined, [{ channelId: 2 }])).toBeUndefined();
});

test('the depth of the archive is told in whole days', () => {
  expect(getEpgMaxDaysBack({ archiveSchedulesValidInMillis: 7.4 * DAY })).toBe(7);
  expect(getEpgMaxDaysBack(undefined)).toBe(0);
});
