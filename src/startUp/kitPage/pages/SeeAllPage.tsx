import { useQuery } from '@tanstack/react-query';
import { FlatList, StyleSheet } from 'react-native';
import { useAssetActions } from '@/kit/access/actions/useAssetActions';
import { usePlatformRoute } from '@/kit/clients/kitNavigation';
import { useLayout } from '@/kit/clients/layout';
import type { PageSection } from '@/kit/guards/pageSection';
import { View } from '@/kit/primitives';
import { defaultRenderPackshot } from '@/kit/rails/singleRow/SingleRow';
import { useSingleRowItem } from '@/kit/rails/singleRow/useSingleRowItem';
import { useTheme } from '@/kit/theme';
import { usePageWidth } from '@/platform/safeArea/usePageWidth';
import { pagesClient } from '../clients/contentClient';
import { useItemPress } from '../parts/AssetRail';
import { NotLoaded } from '../parts/NotLoaded';
import { PageHeader } from '../parts/PageHeader';
import { getInset, getPageStyles } from '../parts/pageStyles';
import { WaitingRows } from '../parts/WaitingRows';

const GAP = 14;
const styles = StyleSheet.create({ list: { paddingTop: 8, paddingBottom: 48 } });

function Tiles({ section }: { section: PageSection }) {
  const width = usePageWidth();
  const press = useItemPress(useAssetActions());
  const items = section.items ?? [];
  const { packshotWidth = 1 } = useLayout().getPackshotSize(section.display, true, false) ?? {};
  const room = width - 2 * getInset() + GAP;
  const columns = Math.max(2, Math.floor(room / (packshotWidth + GAP)));
  // Tiles stretch to fill the line, in their own form.
  const ownWidth = Math.floor(room / columns) - GAP;
  const ratio = section.display === 'portrait' ? 3 / 2 : 9 / 16;
  const { renderItem } = useSingleRowItem({
    section,
    limitedArray: items,
    renderPackshot: defaultRenderPackshot,
    testId: 'see_all',
    packshotWidth: ownWidth,
    packshotHeight: Math.round(ownWidth * ratio),
    onItemPress: (item) => press(item, section),
  });
  return (
    <FlatList
      key={columns}
      data={items}
      numColumns={columns}
      keyExtractor={({ type, id }) => `${type} ${id}`}
      renderItem={({ item, index }) => <>{renderItem({ item, index })}</>}
      contentContainerStyle={[styles.list, { paddingLeft: getInset() }]}
    />
  );
}

/** All titles of one row or genre. */
export function SeeAllPage() {
  const sheet = getPageStyles(useTheme().theme);
  const { sectionId = '', title = '' } = (usePlatformRoute()?.params ?? {}) as {
    sectionId?: string;
    title?: string;
  };
  const { data, isError, refetch } = useQuery({
    queryKey: ['section', sectionId],
    queryFn: () => pagesClient.fetchSection(sectionId),
  });
  const isMissing = isError && !data;
  return (
    <View style={sheet.page}>
      <PageHeader title={data?.label ?? title} />
      {isMissing ? <NotLoaded onRetry={() => void refetch()} /> : null}
      {data ? <Tiles section={data} /> : null}
      {data || isMissing ? null : <WaitingRows />}
    </View>
  );
}
