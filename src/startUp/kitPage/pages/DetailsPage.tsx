/*
 * Shows one title, first from the record in the route and then from the fetched one. A lock can
 * hold back the content, and the scroll position decides whether the header bears the title.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useContentData } from '@/kit/clients/dataClients';
import { usePlatformRoute } from '@/kit/clients/kitNavigation';
import { QUERY_KEYS } from '@/kit/constants/queryKeys';
import type { Asset } from '@/kit/guards/asset';
import { View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { useInsets } from '@/platform/safeArea/useInsets';
import { DetailsHead, getTitlePlace } from '../details/DetailsHead';
import { DetailsHeader, HEADER_HEIGHT } from '../details/DetailsHeader';
import { DetailsTabs } from '../details/DetailsTabs';
import { NotLoaded } from '../parts/NotLoaded';
import { getPageStyles } from '../parts/pageStyles';
import { useLock } from '../state/useLock';

/** The page about one title. Its tile brings most of the record, so that it stands at once. */
export function DetailsPage() {
  // Whoever navigates here must pass at least `type` and `id`, from which the request is made.
  const given = usePlatformRoute()?.params as Asset;
  const { type, id } = given;
  const content = useContentData();
  const sheet = getPageStyles(useTheme().theme);
  const { data, refetch, isError } = useQuery({
    queryKey: [QUERY_KEYS.assets, 'details', type, id],
    queryFn: () => content.fetchAsset({ type, id }),
  });
  // The fetched record wins. Params without a title are too little to draw, so the page waits for
  // the fetch.
  const asset = data ?? (given.title ? given : undefined);
  // While locked, the content and the title in the header are withheld, but the way back remains.
  const { isOpen } = useLock(asset);
  const headerEnd = useInsets().top + HEADER_HEIGHT;
  // With a title at 380 and a header ending at 100, it turns true once the page has scrolled
  // beyond 280. Keeping only a boolean lets React skip redraws between these changes.
  const [isTitleCovered, setTitleCovered] = useState(false);
  return (
    <View style={sheet.page}>
      {isError && !asset ? <NotLoaded onRetry={() => void refetch()} /> : null}
      {asset && isOpen ? (
        <ScrollView
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) =>
            setTitleCovered(nativeEvent.contentOffset.y + headerEnd > getTitlePlace())
          }
        >
          <DetailsHead asset={asset} />
          <DetailsTabs asset={asset} />
          <View style={sheet.end} />
        </ScrollView>
      ) : null}
      <DetailsHeader title={isOpen && isTitleCovered ? asset?.title : undefined} />
    </View>
  );
}
