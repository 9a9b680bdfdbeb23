/*
 * Shows a search box, or the text as a heading, above the results for that text. The text comes
 * from the route or from typing, and each letter goes to the search at once; on the web it also
 * reaches the route after a rest. Earlier results stay on the page, dimmed, while new ones load.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { fontStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { SearchScope } from '@/data/connector/fetchers/searchFetch';
import { isWebBased } from '@/kit/runtime/buildValues';
import type { SectionRoutes } from '@/models/routes';
import { ContentWrapper } from '@/shared/browse';
import { ActivityIndicator, CancelableTextInput, PageNotice } from '@/ui';
import { SearchResults } from './SearchResults';
import { useSearch } from './useSearch';

/** From the last letter to the change of the address. */
const REST = 500;
const MAX_BOX_WIDTH = 640;

const styles = StyleSheet.create({
  head: { paddingHorizontal: Theme.primaryMargin, paddingVertical: 16 },
  box: { width: '100%', maxWidth: Device.isTabletOrWeb ? MAX_BOX_WIDTH : undefined },
  page: { flex: 1 },
  results: { paddingBottom: Theme.primaryPaddingBottom },
  outdated: { opacity: 0.4 },
  spinner: {
    position: 'absolute',
    top: 40,
    left: 0,
    right: 0,
    height: 'auto',
    pointerEvents: 'none',
  },
});

/**
 * The text that is searched for: that of the route until the viewer types. A link to another text,
 * or to the same one again, takes the place of what was typed.
 */
function useSearchText() {
  const navigation = useNavigation();
  const {
    query = '',
    queryScope,
    typed: kept = '',
  } = (useRoute().params ?? {}) as NonNullable<SectionRoutes['Search']>;
  // Undefined means nothing typed, so the route's query shows. An empty string is a box that was
  // cleared, and it wins over the query.
  const [typed, setTyped] = useState(kept || undefined);
  const [lastQuery, setLastQuery] = useState(query);
  // Compared while rendering, so the old text is not shown first with the new query.
  if (query !== lastQuery) {
    setLastQuery(query);
    // Typing empties the query itself, and that must not wipe the typed text. After typing over a
    // link to "news" the last query is empty, so the same link counts as new and takes over again.
    if (query) setTyped(undefined);
  }

  useEffect(() => {
    // Once the route holds the typed text the two are equal, which ends the round.
    if (!isWebBased || query || typed === undefined || typed === kept) return undefined;
    // Each letter cancels the timer of the one before, so quick typing changes the route once.
    const timer = setTimeout(() => navigation.setParams({ typed }), REST);
    return () => clearTimeout(timer);
  }, [navigation, query, typed, kept]);

  const type = (text: string) => {
    setTyped(text);
    // The scope leaves together with the query it belonged to.
    if (query) navigation.setParams({ query: undefined, queryScope: undefined });
  };
  // The route's scope holds only for the route's own query; typed text is searched for everywhere.
  const scope = typed === undefined && queryScope ? (queryScope as SearchScope) : 'ALL';
  return { text: typed ?? query, scope, type };
}

export function Search() {
  const { showSearchBox = true } = (useRoute().params ?? {}) as NonNullable<
    SectionRoutes['Search']
  >;
  const { text, scope, type } = useSearchText();
  const { results, failure, isLoading, isSearching, retry } = useSearch(text, scope);

  // The wrapper does not scroll, so the box stays in place while the results scroll below it. The
  // spinner lies over them and lets presses through.
  return (
    <ContentWrapper noScrollView>
      <View style={styles.head}>
        {showSearchBox ? (
          <CancelableTextInput
            testID="search_input"
            placeholder={t('SEARCH.INIT')}
            value={text}
            onChangeText={type}
            displayCancelIcon={isSearching}
            onCancel={(input) => {
              type('');
              input?.focus();
            }}
            autoFocus={!text}
            autoCorrect={false}
            autoCapitalize="none"
            returnKeyType="search"
            containerStyle={styles.box}
          />
        ) : (
          <Text accessibilityRole="header" style={fontStyles.title}>
            {text}
          </Text>
        )}
      </View>
      <View style={styles.page}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.results}
        >
          {failure ? <PageNotice message={failure} onRetry={retry} /> : null}
          {results ? (
            <View style={isLoading && styles.outdated}>
              <SearchResults results={results} isOfEarlierSearch={Boolean(failure)} />
            </View>
          ) : null}
        </ScrollView>
        {isLoading ? <ActivityIndicator style={styles.spinner} /> : null}
      </View>
    </ContentWrapper>
  );
}
