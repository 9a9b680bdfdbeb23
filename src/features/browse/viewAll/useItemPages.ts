import { useEffect, useEffectEvent, useState } from 'react';
import { explainFailure } from '@/models/failures/explainFailure';
import type { ItemModel } from '@/models/items';
import type { ViewAllParams } from '@/models/routes';
import { PAGE_BY, PageItem } from '@/shared/browse';
import { useStore } from '@/state/store';
import { getFirstOffset, getPageUrl, hasPages } from './getPageUrl';

/** From one page's answer to the next request. */
const REST = 500;

interface ItemPages {
  items: readonly ItemModel[];
  /** Of the next page. */
  offset: number;
  isEnd: boolean;
  isLoading: boolean;
  failure: string;
}

const openPages = ({ playlistUrl, items = [] }: ViewAllParams): ItemPages => ({
  items: playlistUrl ? [] : items,
  offset: getFirstOffset(playlistUrl ?? ''),
  isEnd: !playlistUrl,
  isLoading: false,
  failure: '',
});

/** The items of a grid: all at once, or a playlist page by page as the viewer nears their end. */
export function useItemPages(params: ViewAllParams) {
  const appManager = useStore((store) => store.appManager);
  const [pages, setPages] = useState(() => openPages(params));
  const [isEndNear, setEndNear] = useState(false);
  const { items, offset, isEnd, isLoading, failure } = pages;
  const change = (changes: Partial<ItemPages>) => setPages((before) => ({ ...before, ...changes }));

  const load = useEffectEvent(async () => {
    const { playlistUrl = '' } = params;
    const url = getPageUrl(playlistUrl, offset);
    change({ isLoading: true });
    const { items: page, total, error } = await appManager.getPlaylistItems({ playlistId: url });
    if (!page) {
      change({ isLoading: false, failure: await explainFailure(error) });
      return;
    }
    const dataType = PageItem.getCarouselDataType(page, url);
    const next = offset + PAGE_BY;
    change({
      items: [...items, ...PageItem.parseItemsByDataType(page, dataType)],
      offset: next,
      // For programmes the total counts their channels, as the offset does.
      isEnd: !hasPages(playlistUrl) || page.length === 0 || (total > 0 && next >= total),
      isLoading: false,
    });
  });
  const isWanted = isEndNear && !isEnd && !isLoading && !failure;
  const rest = items.length > 0 ? REST : 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that came at once leaves the next one as wanted
  useEffect(() => {
    if (!isWanted) return undefined;
    const timer = setTimeout(load, rest);
    return () => clearTimeout(timer);
  }, [isWanted, rest, offset]);

  return { items, isEnd, failure, setEndNear, retry: () => change({ failure: '' }) };
}
