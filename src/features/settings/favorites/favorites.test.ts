/*
 * Checks the pure functions behind ordering and picking favourites: moving a channel, accepting a
 * typed position, choosing everything and completing the category of all channels. The id 99
 * stands in several lists but has no entry in CHANNELS.
 */
import { isPosition, listOrderRows, moveChannel } from './order/channelRows';
import {
  addChannelsWithoutCategory,
  areAllFavorites,
  deselectAll,
  listChannelRows,
  selectAll,
} from './picker/favoriteChannels';

const named = (names: Record<number, string>) =>
  new Map(Object.entries(names).map(([id, name]) => [Number(id), { name }]));

/**
 * Two names differ only in case, and one starts with a letter outside ASCII.
 */
const CHANNELS = named({ 1: 'bbc', 2: 'Arte', 3: 'BBC', 4: 'Šport' });

test.each([
  ['down', 1, 2, [2, 99, 3, 1, 4]],
  ['up', 4, 0, [4, 99, 1, 2, 3]],
  ['to a place before the first', 2, -1, [2, 99, 1, 3, 4]],
  ['to a place behind the last', 2, 998, [1, 99, 3, 4, 2]],
])('a channel moves %s, one that is not shown stays', (_, channelId, to, order) => {
  // Moving 1 to index 2 orders the shown channels 2, 3, 1, 4; they fill the places around 99,
  // which stays second. The target 998 is the index of position 999, the highest that isPosition
  // accepts here.
  const before = [1, 99, 2, 3, 4];
  const rows = listOrderRows(before, CHANNELS);
  expect(rows.map(({ index }) => index)).toEqual([0, 1, 2, 3]);
  expect(moveChannel(before, rows, channelId, to)).toEqual(order);
});

test.each([
  ['', true],
  ['007', true],
  ['999', true],
  ['1000', false],
  ['12a', false],
  ['-1', false],
])('"%s" as a typed position: %s', (text, isAllowed) => {
  expect(isPosition(text)).toBe(isAllowed);
});

test('all at once: each channel once, also one of two categories', () => {
  const rows = listChannelRows([1, 2, 3, 3, 99], CHANNELS);
  expect(rows.map(({ name }) => name)).toEqual(['Arte', 'BBC', 'BBC', 'bbc']);
  // Those already chosen keep their order, 4 then 3; of the rows only 2 and 1 are added, as 3 is
  // there already.
  const all = selectAll([4, 3], rows);
  expect(all).toEqual([4, 3, 2, 1]);
  expect(areAllFavorites(rows, new Set(all))).toBe(true);
  expect(deselectAll(all, rows)).toEqual([4]);
});

test('a channel of no category is among all channels', () => {
  const sport = { title: 'Sport', value: '1', channelIds: [4, 99] };
  const all = { title: 'All', value: 'all_categories', channelIds: [4, 99] };
  expect(addChannelsWithoutCategory([all, sport], CHANNELS)).toEqual([
    { ...all, channelIds: [4, 99, 1, 2, 3] },
    sport,
  ]);
  expect(addChannelsWithoutCategory([], CHANNELS)).toEqual([]);
});
