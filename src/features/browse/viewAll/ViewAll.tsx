/*
 * Shows the whole of one rail as a grid. The outer component gives every new set of route
 * parameters a fresh inner one, which gets its items from the paging hook, narrows and filters
 * them and hands them to the grid. The grid reports back when its end is near, and that lets the
 * hook load the next page.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ItemModel } from '@/models/items';
import type { ViewAllParams } from '@/models/routes';
import { isContentHidden } from '@/models/rules/parentalControlRules';
import { ContentWrapper } from '@/shared/browse';
import { usePushPage } from '@/shared/pages';
import { useStore } from '@/state/store';
import { NoDataText, PageNotice } from '@/ui';
import { getExpectedType, narrowItems } from '../contentPage/pageRows';
import { TileGrid } from './TileGrid';
import { useItemPages } from './useItemPages';

function AllItems(params: ViewAllParams) {
  const pushPage = usePushPage();
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const { items, isEnd, failure, setEndNear, retry } = useItemPages(params);
  // Hidden items are taken out after paging, so the offsets of later pages do not shift.
  const shown = narrowItems(items, params.packageId ?? 0).filter(
    (item) => !isContentHidden(item.isAdult(), parentalLockConfig),
  );
  // An empty list alone is not enough: the first page may still be loading, or the pages so far
  // may hold hidden items only.
  if (isEnd && shown.length === 0) return <NoDataText />;
  return (
    <TileGrid
      items={shown}
      expectedType={getExpectedType({ playlistId: params.playlistUrl ?? '' })}
      hasMore={!isEnd && !failure}
      showMetadata={params.showMetadata}
      onItemPress={(item: ItemModel) => pushPage('Details', { item })}
      onEndNear={setEndNear}
    >
      {failure ? <PageNotice message={failure} onRetry={retry} /> : null}
    </TileGrid>
  );
}

/** Everything that one rail holds. */
export function ViewAll() {
  const params = useRoute().params as ViewAllParams;
  // A link from a page above may lead back to this one with other items.
  const [visit, setVisit] = useState({ params, number: 0 });
  // Set during render, so React renders again with the new number before the children. The changed
  // key remounts `AllItems`; the paging hook reads its parameters into state on mount alone and
  // would otherwise keep the old pages.
  if (visit.params !== params) setVisit({ params, number: visit.number + 1 });
  return (
    <ContentWrapper noScrollView>
      <AllItems key={visit.number} {...params} />
    </ContentWrapper>
  );
}
