import type { EpgItem, EpgResult } from '@/models/items/collections';
import {
  areFavoritesEqual,
  DEFAULT_EPG_LIMIT,
  EPG_FETCH_STATE,
  INITIAL_EPG_OFFSET,
  SAFE_EPG_LIMIT,
} from '@/models/rules/epgHelpers';
import { clamp } from './grid/geometry';

// What the guide has loaded, page by page. Nothing here asks the back end: the state says what is
// to be asked, and `useGuidePages` asks it.

/** What the viewer chose to see. */
export interface GuideList {
  /** A new date for each choice, the same day again included. */
  date: Date;
  listMode: string;
  /** The channels that the categories leave; empty without a category. */
  filter: readonly number[];
}

/** A new record for each time something is asked, so that late answers are told from current ones. */
export interface PageRequest {
  offset: number;
  limit: number;
}

interface ListedChannel {
  channelId: number;
}

/** The list in the terms of the back end, worked out with its first page. */
export interface ChannelScope {
  /** Missing: the list as a whole. */
  channelIds?: readonly number[];
  /** The favourites that the ids were made of. */
  favorites?: readonly ListedChannel[];
}

export interface GuidePages {
  list: GuideList;
  fetchState: (typeof EPG_FETCH_STATE)[keyof typeof EPG_FETCH_STATE];
  /** Asked now while loading, else asked last. */
  request: PageRequest;
  scope?: ChannelScope;
  /** As they came, so that programmes hidden now can come back. */
  rows: readonly EpgItem[];
  /** Channels of the whole list. */
  totalCount?: number;
  /** Of the day before, whose place the new day takes once it has as many channels. */
  formerRows: readonly EpgItem[];
  error?: unknown;
}

/** What came of a request. */
export type LoadResult =
  | { type: 'pageLoaded'; request: PageRequest; scope: ChannelScope; page: EpgResult }
  | { type: 'pageFailed'; request: PageRequest; error: unknown };

export type GuidePagesAction =
  | LoadResult
  | { type: 'listChosen'; list: GuideList }
  | { type: 'favoritesChanged'; favorites: readonly ListedChannel[] }
  | { type: 'endReached'; missing: number }
  | { type: 'retried' };

const { LOADING, DONE, ERROR, END_REACHED } = EPG_FETCH_STATE;

export const openGuidePages = (
  list: GuideList,
  formerRows: readonly EpgItem[] = [],
): GuidePages => ({
  list,
  fetchState: LOADING,
  request: {
    offset: INITIAL_EPG_OFFSET,
    limit: Math.min(formerRows.length || DEFAULT_EPG_LIMIT, SAFE_EPG_LIMIT),
  },
  rows: [],
  formerRows,
});

const hasSameChannels = (a: GuideList, b: GuideList): boolean =>
  a.listMode === b.listMode &&
  a.filter.length === b.filter.length &&
  a.filter.every((channelId, index) => channelId === b.filter[index]);

function chooseList(pages: GuidePages, list: GuideList): GuidePages {
  if (!hasSameChannels(pages.list, list)) return openGuidePages(list);
  if (pages.list.date === list.date) return pages;
  const { rows, formerRows, totalCount } = pages;
  // The grid keeps its place among as many channels.
  return {
    ...openGuidePages(list, rows.length > formerRows.length ? rows : formerRows),
    totalCount,
  };
}

const askNext = (pages: GuidePages, limit: number): GuidePages => ({
  ...pages,
  fetchState: LOADING,
  request: { offset: pages.request.offset + pages.request.limit, limit },
});

function addPage(pages: GuidePages, scope: ChannelScope, page: EpgResult): GuidePages {
  const { items, totalCount } = page;
  const { offset, limit } = pages.request;
  const rows = [...pages.rows, ...items];
  const isEnd = items.length === 0 || (totalCount !== undefined && totalCount <= offset + limit);
  const added = { ...pages, scope, rows, totalCount };
  const missing = pages.formerRows.length - rows.length;
  if (!isEnd && missing > 0) return askNext(added, Math.min(missing, SAFE_EPG_LIMIT));
  return { ...added, formerRows: [], fetchState: isEnd ? END_REACHED : DONE };
}

export function reduceGuidePages(pages: GuidePages, action: GuidePagesAction): GuidePages {
  const isLoading = pages.fetchState === LOADING;
  switch (action.type) {
    case 'listChosen':
      return chooseList(pages, action.list);
    case 'favoritesChanged': {
      const known = pages.scope?.favorites;
      return known && !areFavoritesEqual(known, action.favorites)
        ? openGuidePages(pages.list)
        : pages;
    }
    case 'endReached':
      return pages.fetchState === DONE
        ? askNext(pages, clamp(action.missing, DEFAULT_EPG_LIMIT, SAFE_EPG_LIMIT))
        : pages;
    case 'retried':
      return pages.fetchState === ERROR
        ? { ...pages, fetchState: LOADING, request: { ...pages.request }, error: undefined }
        : pages;
    case 'pageLoaded':
      return isLoading && action.request === pages.request
        ? addPage(pages, action.scope, action.page)
        : pages;
    case 'pageFailed':
      return isLoading && action.request === pages.request
        ? { ...pages, fetchState: ERROR, error: action.error }
        : pages;
  }
}

/** While a new day catches up, the grid would otherwise grow under the viewer's eyes. */
export const isCatchingUp = ({ fetchState, rows, formerRows }: GuidePages): boolean =>
  fetchState === LOADING && rows.length < formerRows.length;
