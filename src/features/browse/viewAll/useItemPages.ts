import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MINUTE } from '@/base/time/units';
import { explainFailure } from '@/models/failures/explainFailure';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import type { ViewAllParams } from '@/models/routes';
import { PAGE_BY, PageItem } from '@/shared/browse';
import { useStore } from '@/state/store';
import { getFirstChange } from '../firstChange';
import { getFirstOffset, getPageUrl, hasPages } from './getPageUrl';

/** From one page's answer to the next request. */
const REST = 500;
/** From a failed update to the next one. */
const RETRY_REST = MINUTE;

interface ItemPage {
  playlistUrl: string;
  items: readonly ItemModel[];
  dataType: string;
  loadedAt: number;
  retryAt: number;
}

interface ItemPages {
  pages: readonly ItemPage[];
  /** Of the next page. */
  offset: number;
  isEnd: boolean;
  isLoading: boolean;
  failure: string;
}

type Answer = Parameters<typeof PageItem.parseItemsByDataType>[0];

function createPage(playlistUrl: string, answer: Answer): ItemPage {
  const dataType = PageItem.getCarouselDataType(answer, playlistUrl);
  const items = PageItem.parseItemsByDataType(answer, dataType);
  return { playlistUrl, items, dataType, loadedAt: Date.now(), retryAt: 0 };
}

const openPages = ({ playlistUrl }: ViewAllParams): ItemPages => ({
  pages: [],
  offset: getFirstOffset(playlistUrl ?? ''),
  isEnd: !playlistUrl,
  isLoading: false,
  failure: '',
});

const getChange = (page: ItemPage) =>
  page.dataType === ITEM_TYPES.TV ? getFirstChange([page]) : undefined;

/** Programmes give way to the next ones while the viewer sees them. */
function useUpdates(
  pages: readonly ItemPage[],
  replace: (outdated: ItemPage, page: ItemPage) => void,
) {
  const appManager = useStore((store) => store.appManager);
  const isShown = useIsFocused();
  const isUpdating = useRef(false);
  const changes = pages.map((page) => getChange(page) ?? Number.POSITIVE_INFINITY);
  const nextChange = Math.min(...changes);

  const update = useEffectEvent(async () => {
    const outdated = pages[changes.indexOf(nextChange)];
    if (!outdated || isUpdating.current) return;
    isUpdating.current = true;
    const { playlistUrl } = outdated;
    const { items } = await appManager.getPlaylistItems({ playlistId: playlistUrl });
    isUpdating.current = false;
    const rested = { ...outdated, retryAt: Date.now() + RETRY_REST };
    replace(outdated, items ? createPage(playlistUrl, items) : rested);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: several pages may change at the same moment, and follow one another
  useEffect(() => {
    if (!isShown || !Number.isFinite(nextChange)) return undefined;
    const timer = setTimeout(update, Math.max(0, nextChange - Date.now()));
    return () => clearTimeout(timer);
  }, [isShown, nextChange, pages]);
}

/** The items of a grid: all at once, or a playlist page by page as the viewer nears their end. */
export function useItemPages(params: ViewAllParams) {
  const appManager = useStore((store) => store.appManager);
  const [state, setState] = useState(() => openPages(params));
  const [isEndNear, setEndNear] = useState(false);
  const { pages, offset, isEnd, isLoading, failure } = state;
  const change = (changes: Partial<ItemPages>) => setState((before) => ({ ...before, ...changes }));

  useUpdates(pages, (outdated, page) =>
    setState((before) => ({
      ...before,
      pages: before.pages.map((one) => (one === outdated ? page : one)),
    })),
  );

  const load = useEffectEvent(async () => {
    const { playlistUrl = '' } = params;
    const url = getPageUrl(playlistUrl, offset);
    change({ isLoading: true });
    const { items: answer, total, error } = await appManager.getPlaylistItems({ playlistId: url });
    if (!answer) {
      change({ isLoading: false, failure: await explainFailure(error) });
      return;
    }
    const next = offset + PAGE_BY;
    const page = createPage(url, answer);
    setState((before) => ({
      ...before,
      pages: [...before.pages, page],
      offset: next,
      // For programmes the total counts their channels, as the offset does.
      isEnd: !hasPages(playlistUrl) || answer.length === 0 || (total > 0 && next >= total),
      isLoading: false,
    }));
  });
  const isWanted = isEndNear && !isEnd && !isLoading && !failure;
  const rest = pages.length > 0 ? REST : 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that came at once leaves the next one as wanted
  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(load, rest);
    return () => clearTimeout(timer);
  }, [isWanted, rest, offset]);

  return {
    items: params.playlistUrl ? pages.flatMap(({ items }) => items) : (params.items ?? []),
    isEnd,
    failure,
    setEndNear,
    retry: () => change({ failure: '' }),
  };
}
