/*
 * Checks the state machine that loads the guide page by page, without a back end. The helpers play
 * its part: answer replies to whatever request the state holds, and scrollTo repeats that until
 * enough channels are there. The tests then choose other lists, fail requests or send late
 * answers, and look at the next request, the rows and the fetch state. Where nothing may change
 * they compare with toBe, since the reducer hands back the very same object.
 */
import '@/platform/testing';
import type { EpgItem } from '@/models/items/collections';
import { EPG_FETCH_STATE } from '@/models/rules/epgHelpers';
import {
  type GuideList,
  type GuidePages,
  type GuidePagesAction,
  isCatchingUp,
  openGuidePages,
  reduceGuidePages,
} from './guidePages';

const { LOADING, DONE, ERROR, END_REACHED } = EPG_FETCH_STATE;
/**
 * Without favourites, so a change of favourites leaves lists loaded with this scope alone.
 */
const SCOPE = {};

/**
 * Each call makes a new date, and the reducer compares dates by identity. To keep the date, a test
 * has to spread an existing list, as choose does.
 */
const makeList = (changes: Partial<GuideList> = {}): GuideList => ({
  date: new Date(2024, 2, 5, 12),
  listMode: 'live',
  filter: [],
  ...changes,
});

/**
 * Only the channel id and an empty programme list are filled in, hence the cast. The ids equal the
 * positions in the whole list, so gaps and repeats between pages show up in them.
 */
const makeRows = (offset: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    channel: { channelId: offset + index },
    programs: [],
  })) as unknown as EpgItem[];

/** What a list of so many channels answers. */
function answer(pages: GuidePages, totalCount: number): GuidePages {
  const { request } = pages;
  // Cut to what is left of the list: with 45 channels, offset 40 and limit 20 give 5 rows. Past
  // the end it is 0, not negative.
  const count = Math.max(0, Math.min(request.limit, totalCount - request.offset));
  const page = { items: makeRows(request.offset, count), totalCount };
  return reduceGuidePages(pages, { type: 'pageLoaded', request, scope: SCOPE, page });
}

/** Scrolls until so many channels are there. */
function scrollTo(count: number, totalCount: number, list = makeList()): GuidePages {
  let pages = answer(openGuidePages(list), totalCount);
  // Ends only if totalCount is at least count; otherwise the list reaches its end and the rows
  // stop growing.
  while (pages.rows.length < count) {
    pages = answer(reduceGuidePages(pages, { type: 'endReached', missing: 5 }), totalCount);
  }
  return pages;
}

const choose = (pages: GuidePages, changes: Partial<GuideList>) =>
  reduceGuidePages(pages, { type: 'listChosen', list: { ...pages.list, ...changes } });

test.each([
  [45, [0, 20, 40]],
  [40, [0, 20]],
  [0, [0]],
])('a list of %i channels is asked for at %j', (totalCount, offsets) => {
  const asked: number[] = [];
  let pages = openGuidePages(makeList());
  // After the last page endReached changes nothing, so the state stays at END_REACHED and the loop
  // stops. With 45 channels the third request covers 40 to 60, which passes the total.
  while (pages.fetchState === LOADING) {
    asked.push(pages.request.offset);
    pages = reduceGuidePages(answer(pages, totalCount), { type: 'endReached', missing: 5 });
  }
  expect(asked).toEqual(offsets);
  expect(pages.fetchState).toBe(END_REACHED);
  expect(pages.rows).toHaveLength(totalCount);
});

test.each([
  [0, [20]],
  [60, [60]],
  // As many as one request may ask for, then what is missing.
  [160, [100, 60]],
  [240, [100, 100, 40]],
])('after %i channels another day is asked for in pages of %j', (count, limits) => {
  // The rows already there decide the first limit of the new day; with none it is the default of
  // 20.
  const first = count > 0 ? scrollTo(count, 250) : openGuidePages(makeList());
  let pages = choose(first, { date: new Date(2024, 2, 6, 12) });
  const asked: number[] = [];
  // No endReached is sent here: the reducer asks on by itself until the former number of rows is
  // reached. For 160 that is 100 at once, then the missing 60.
  while (pages.fetchState === LOADING) {
    expect(isCatchingUp(pages)).toBe(count > 0);
    asked.push(pages.request.limit);
    pages = answer(pages, 250);
  }
  expect(asked).toEqual(limits);
  expect(pages.rows.map(({ channel }) => channel.channelId)).toEqual(
    Array.from({ length: count || 20 }, (_, index) => index),
  );
});

test('who goes far down the channels waits for few pages', () => {
  // What is missing sets the limit, within 20 and 100: 70 is asked for as it is, 200 is cut to
  // 100.
  const ask = (missing: number) =>
    reduceGuidePages(scrollTo(20, 250), { type: 'endReached', missing }).request;
  expect(ask(70)).toEqual({ offset: 20, limit: 70 });
  expect(ask(200)).toEqual({ offset: 20, limit: 100 });
});

test('a day with fewer channels than the last one is shown all the same', () => {
  // The new day has 30 channels where 160 were shown. The end of the list clears the former rows,
  // or the grid would wait for channels that never come.
  const pages = answer(choose(scrollTo(160, 250), { date: new Date() }), 30);
  expect(pages.fetchState).toBe(END_REACHED);
  expect(isCatchingUp(pages)).toBe(false);
});

test('only the answer for the last choice counts, and equal choices ask nothing', () => {
  const first = openGuidePages(makeList());
  // The filter is another array with equal contents and the date is the same object, so this is no
  // new choice.
  const sameAgain = choose(first, { filter: [] });
  expect(sameAgain).toBe(first);

  const second = choose(choose(first, { listMode: 'all' }), { filter: [5] });
  // These carry the first request, whose offset and limit equal those of the current one. Only the
  // identity of the request object tells them apart.
  const late: GuidePagesAction[] = [
    {
      type: 'pageLoaded',
      request: first.request,
      scope: SCOPE,
      page: { items: makeRows(0, 20), totalCount: 45 },
    },
    { type: 'pageFailed', request: first.request, error: new Error('late') },
  ];
  for (const action of late) expect(reduceGuidePages(second, action)).toBe(second);
  expect(answer(second, 1).rows).toHaveLength(1);
});

test('a failed page is asked again at its place, and by nobody but the viewer', () => {
  const loading = reduceGuidePages(scrollTo(20, 45), { type: 'endReached', missing: 5 });
  const error = new Error('gone');
  const failed = reduceGuidePages(loading, {
    type: 'pageFailed',
    request: loading.request,
    error,
  });
  expect(failed).toMatchObject({ fetchState: ERROR, error });
  expect(failed.rows).toHaveLength(20);
  // Scrolling does not repeat a failed request; only retried does, with the same offset and limit
  // and the error cleared.
  expect(reduceGuidePages(failed, { type: 'endReached', missing: 5 })).toBe(failed);

  const again = reduceGuidePages(failed, { type: 'retried' });
  expect(again.request).toEqual({ offset: 20, limit: 20 });
  expect(answer(again, 45)).toMatchObject({ fetchState: DONE, error: undefined });
});

test('favourites load anew only when they are others than those shown', () => {
  const favorites = [{ channelId: 7 }, { channelId: 1 }];
  const change = (pages: GuidePages, channels: typeof favorites) =>
    reduceGuidePages(pages, { type: 'favoritesChanged', favorites: channels });
  // The scope is put in by hand, as if the list had been made of these favourites. A copy in the
  // same order counts as equal, the reversed one loads anew from no rows.
  const shown = { ...scrollTo(20, 45), scope: { favorites } };
  expect(change(shown, [...favorites])).toBe(shown);
  expect(change(shown, [...favorites].reverse())).toMatchObject({ fetchState: LOADING, rows: [] });
  const ofAll = scrollTo(20, 45);
  expect(change(ofAll, favorites)).toBe(ofAll);
});
