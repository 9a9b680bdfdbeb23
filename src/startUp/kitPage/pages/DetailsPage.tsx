import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet } from 'react-native';
import { useContentData } from '@/kit/clients/dataClients';
import { usePlatformRoute } from '@/kit/clients/kitNavigation';
import { QUERY_KEYS } from '@/kit/constants/queryKeys';
import type { Asset } from '@/kit/guards/asset';
import { SafeAreaView, View } from '@/kit/primitives';
import { useTheme } from '@/kit/theme';
import { DetailsHead } from '../details/DetailsHead';
import { DetailsTabs } from '../details/DetailsTabs';
import { NotLoaded } from '../parts/NotLoaded';
import { BackButton } from '../parts/PageHeader';
import { getInset, getPageStyles } from '../parts/pageStyles';
import { useLock } from '../state/useLock';

const ICON_RIM = 8;

const styles = StyleSheet.create({
  back: { position: 'absolute', top: 8 },
  // The arrow can be seen over any picture.
  ground: { borderRadius: 22, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});

/** The page about one title. Its tile brings most of the record, so that it stands at once. */
export function DetailsPage() {
  const given = usePlatformRoute()?.params as Asset;
  const { type, id } = given;
  const content = useContentData();
  const sheet = getPageStyles(useTheme().theme);
  const { data, refetch, isError } = useQuery({
    queryKey: [QUERY_KEYS.assets, 'details', type, id],
    queryFn: () => content.fetchAsset({ type, id }),
  });
  const asset = data ?? (given.title ? given : undefined);
  const { isOpen } = useLock(asset);
  return (
    <View style={sheet.page}>
      {isError && !asset ? <NotLoaded onRetry={() => void refetch()} /> : null}
      {asset && isOpen ? (
        <ScrollView>
          <DetailsHead asset={asset} />
          <DetailsTabs asset={asset} />
          <View style={sheet.end} />
        </ScrollView>
      ) : null}
      <SafeAreaView style={[styles.back, { left: getInset() - ICON_RIM }]} edges={['top']}>
        <View style={styles.ground}>
          <BackButton />
        </View>
      </SafeAreaView>
    </View>
  );
}
