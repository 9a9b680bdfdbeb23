/*
 * Loads the items of one playlist through the store's app manager and shows them under a
 * pull-to-refresh. The first load, the retry button and the pull all run the same load, which ends
 * in either items or a failure text. Until one of the two is there, a spinner stands in their
 * place.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import type { Playlist } from '@/models/cms/playlist';
import { explainFailure } from '@/models/failures/explainFailure';
import type { SectionRoutes } from '@/models/routes';
import { ContentWrapper } from '@/shared/browse';
import { useStore } from '@/state/store';
import { ActivityIndicator, AssetList, PageNotice, PullToRefresh } from '@/ui';

const styles = StyleSheet.create({
  list: {
    paddingTop: 60,
    paddingHorizontal: Theme.primaryMargin,
    paddingBottom: Theme.primaryPaddingBottom,
  },
});

/** One playlist as a list. */
export function RecordingsDetails() {
  const { pageOptions } = useRoute().params as SectionRoutes['RecordingsDetails'];
  const appManager = useStore((store) => store.appManager);
  /** Nothing before the first answer. */
  const [items, setItems] = useState<Playlist['items']>();
  const [failure, setFailure] = useState('');
  // Set only by a pull, so the first load and a retry do not bring out the pull's own spinner.
  const [isRefreshing, setRefreshing] = useState(false);

  const load = async () => {
    // Cleared before the request: a retry with no items yet takes the notice away and shows the
    // spinner again.
    setFailure('');
    const answer = await appManager.getPlaylistItems(pageOptions);
    // An empty list counts as an answer and ends the spinner. After a failure the earlier items
    // stay, below the notice.
    if (answer.items) setItems(answer.items);
    else setFailure(await explainFailure(answer.error));
  };
  const refresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  // The void keeps the promise from the effect, which would take a returned value for its cleanup.
  const loadFirst = useEffectEvent(() => void load());
  useEffect(() => loadFirst(), []);

  return (
    <ContentWrapper
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {failure ? <PageNotice message={failure} onRetry={load} /> : null}
      {items ? <AssetList items={items} style={styles.list} /> : null}
      {items || failure ? null : <ActivityIndicator testID="pageActivityIndicator" />}
    </ContentWrapper>
  );
}
