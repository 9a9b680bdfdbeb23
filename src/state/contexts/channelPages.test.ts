/*
 * Follows one `ChannelPages` through two overlapping pages and then a new list. Each page is
 * planned first and added with its rows later, as an answer would arrive.
 */
import type { ChannelItem } from '@/models/records/television';
import { ChannelPages } from './channelPages';

const makeRows = (...ids: number[]): ChannelItem[] =>
  ids.map((channelId) => ({ channel: { channelId, name: `${channelId}`, hasArchive: true } }));

test('overlapping pages join without doubles, and a new list outdates what was asked before', () => {
  const pages = new ChannelPages();
  const getIds = () => pages.rows.map(({ channel }) => channel.channelId);
  pages.add(pages.plan({ offset: 0, limit: 3 }, true), { items: makeRows(1, 2, 3), totalCount: 5 });
  // Offset 2 asks for channel 3 a second time; the joined rows must hold it once.
  const second = pages.plan({ offset: 2, limit: 3 }, true);
  pages.add(second, { items: makeRows(3, 4, 5), totalCount: 5 });
  expect(getIds()).toEqual([1, 2, 3, 4, 5]);

  // With false as its second argument the plan begins a new list, so the page planned before it is
  // no longer current, even though nothing has been added yet.
  const anew = pages.plan({ offset: 0, limit: 2 }, false);
  expect([second, anew].map((page) => pages.isCurrent(page))).toEqual([false, true]);
  pages.add(anew, { items: makeRows(5, 4), totalCount: 5 });
  expect(getIds()).toEqual([5, 4]);
});
