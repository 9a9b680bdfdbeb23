/*
 * Turns one search answer into titled rails and leaves out the empty ones. Items the parental lock
 * hides are dropped first, then episodes are folded into series, and what remains decides which
 * rails appear. With no rail left, a notice is shown, or nothing at all when the results belong to
 * an earlier search. Presses on an item or on a rail's view-all are logged before the next page is
 * pushed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { SearchResult } from '@/data/connector/fetchers/searchFetch';
import type { ItemModel } from '@/models/items';
import { isContentHidden } from '@/models/rules/parentalControlRules';
import { Carousel } from '@/shared/browse';
import { usePushPage } from '@/shared/pages';
import { logEvent, useStore } from '@/state/store';
import { groupSearchToSeries } from './groupSearchToSeries';

const styles = StyleSheet.create({
  rail: { marginTop: 20 },
  nothing: {
    marginTop: 96,
    paddingHorizontal: 32,
    fontFamily: Theme.regularFont,
    fontSize: Theme.primaryFontSize,
    color: Theme.secondaryTextColor,
    textAlign: 'center',
  },
});

const report = (content1: string) =>
  logEvent({ type: 'navigation', subtype: 'searchConv', content1 });

interface SearchResultsProps {
  results: SearchResult;
  /** Whether anything is found now is not known. */
  isOfEarlierSearch?: boolean;
}

/** A rail for each kind of what was found. */
export function SearchResults({ results, isOfEarlierSearch = false }: SearchResultsProps) {
  const pushPage = usePushPage();
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  // The lock comes from the store by subscription, so changing it shows or hides items without a
  // new search.
  const show = <Item extends ItemModel>(items: readonly Item[]) =>
    items.filter((item) => !isContentHidden(item.isAdult(), parentalLockConfig));

  // Filtering runs before grouping: if two of three episodes are hidden, the one left stays a
  // plain programme instead of a series that still holds the hidden two.
  const { programs, recordings } = groupSearchToSeries({
    programs: show(results.programs),
    recordings: show(results.recordings),
  });
  const rails: { name: string; titleKey: string; items: readonly ItemModel[] }[] = [
    { name: 'programs', titleKey: 'COMMON.PROGRAMS', items: programs },
    { name: 'movies', titleKey: 'COMMON.MOVIES', items: show(results.movies) },
    { name: 'recordings', titleKey: 'RECORDINGS.MY_RECORDINGS', items: recordings },
  ];
  // Also empty when things were found but the lock hides them all; the viewer then gets the same
  // notice as for no match.
  const filled = rails.filter(({ items }) => items.length > 0);

  const openItem = (item: ItemModel) => {
    report(`detail: ${item.getId()}`);
    pushPage('Details', { item, fromSearch: true });
  };

  if (filled.length === 0) {
    return isOfEarlierSearch ? null : (
      <Text accessibilityRole="alert" style={styles.nothing}>
        {t('COMMON.NO_RESULTS_FOUND')}
      </Text>
    );
  }
  return (
    <View>
      {filled.map(({ name, titleKey, items }) => (
        <Carousel
          key={name}
          testID={`carousel-${name}`}
          title={t(titleKey).toUpperCase()}
          items={items}
          showCount
          showMetadata
          inset={Theme.primaryMargin}
          onItemPress={openItem}
          onViewAllPress={(title, showMetadata) => {
            report(`view all: ${title}`);
            // The page gets the filtered and grouped items themselves and no address, so it has
            // nothing further to load.
            pushPage('ViewAll', { title, items, showMetadata });
          }}
          style={styles.rail}
        />
      ))}
    </View>
  );
}
