/*
 * Checks the rules of the guide's channel filter on small lists of numbered channels. Ticking is
 * tested on plain data, and so is the cutting of categories down to a list; only the choice of
 * channel ids for a request needs an API, which is a stub.
 */
import '@/platform/testing';
import { filterCategoriesByListMode, type GuideCategory, toggleCategory } from './channelFilter';
import { findScope, type GuideApi } from './fetchGuidePage';

const toChannels = (...ids: number[]) => ids.map((channelId) => ({ channelId }));

const category = (id: number, selected: boolean, ...ids: number[]): GuideCategory => ({
  id,
  name: `Category ${id}`,
  adult: false,
  selected,
  channels: toChannels(...ids),
});

describe('ticking a category', () => {
  // Both hold channel 7. Ticking films therefore adds only 4 to [7, 9], and taking that tick away
  // removes 4 and 7 from [7, 9, 4], which leaves 9 although news is still ticked.
  const news = (selected: boolean) => category(1, selected, 7, 9);
  const films = (selected: boolean) => category(2, selected, 4, 7);
  it.each([
    ['adds its channels once', [news(true), films(false)], 1, [7, 9], [7, 9, 4], [1, 2]],
    ['takes them away, shared ones too', [news(true), films(true)], 1, [7, 9, 4], [9], [1]],
    ['leaves no filter without a tick', [news(true), films(false)], 0, [7, 9, 30], [], []],
    [
      'never empties the filter of a ticked one',
      [category(1, true, 7), category(2, true, 7)],
      0,
      [7],
      [7],
      [2],
    ],
  ])('%s', (_, categories, index, before, channelIds, ticked) => {
    expect(toggleCategory(categories, index, before)).toEqual({ channelIds, ticked });
  });
  it('outside the list does nothing', () => {
    expect(toggleCategory([], 0, [7])).toBeUndefined();
  });
});

test('categories hold what the list holds', () => {
  const categories = [category(1, false, 7, 9)];
  const count = (listMode: string, live = toChannels(7), favorites = toChannels(1)) =>
    filterCategoriesByListMode(categories, listMode, live, favorites)[0]?.channels.length;
  // Of channels 7 and 9 the live list holds one and the favourites, with channel 1 alone, none.
  expect([count('all'), count('live'), count('favorites')]).toEqual([2, 1, 0]);
  // An empty live list cuts nothing away, so both channels stay.
  expect(count('live', [])).toBe(2);
});

describe('channels asked for', () => {
  it.each([
    ['live', [], true, undefined],
    ['live', [5, 2], true, [5, 2]],
    ['favorites', [], true, [9, 5, 7]],
    ['favorites', [5, 2, 9], true, [5, 9]],
    ['favorites', [2], true, []],
    ['favorites', [], false, undefined],
  ])('for %s with %j, signed in: %s', async (listMode, filter, isSignedIn, channelIds) => {
    // The order 9, 5, 7 shows whose order wins: without a filter it is that of the favourites,
    // while the filter [5, 2, 9] keeps its own and loses 2.
    const api = { fetchChannelsBrief: async () => ({ items: toChannels(9, 5, 7) }) };
    const list = { date: new Date(), listMode, filter };
    const scope = await findScope(api as unknown as GuideApi, list, isSignedIn);
    // An empty list and undefined are different answers: [] means no channel at all, undefined
    // means no limit by ids.
    expect(scope.channelIds).toEqual(channelIds);
  });
});
