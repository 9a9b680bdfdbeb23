/*
 * Lays out a content page as one scrolling column: a head with promo sliders, filter and guide
 * button, then the rails. The loaded rows are split into sliders and rails, and the measured
 * scroll view is passed down so the rails can tell what is near. Until rows or a failure arrive,
 * placeholders of similar shape stand in. The outer component handles consents and orientation and
 * decides whether the content must pass the partner gate first.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Device, lockToPortrait } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import { usePageWidth } from '@/platform/safeArea/usePageWidth';
import { ContentWrapper, RailPlaceholder } from '@/shared/browse';
import { useStore } from '@/state/store';
import { Button, PageNotice, PullToRefresh } from '@/ui';
import { PromoCarousel } from '../promoCarousel/PromoCarousel';
import { getPromoSize } from '../promoCarousel/promoSize';
import { PageFilter } from './PageFilter';
import { PageRails } from './PageRails';
import { PARTNER_SECTION, PartnerGate } from './PartnerGate';
import type { LoadedRow } from './pageRows';
import { useConsents } from './useConsents';
import { usePageRows } from './usePageRows';
import { useViewedPart } from './useViewedPart';

const TOP = 20;
/** On a phone that lies on its side. */
const MAX_BUTTON_WIDTH = 480;
/**
 * Placeholder rails for the time before any row is known. TV occurs twice, so they are keyed by
 * index.
 */
const FIRST_SHAPES = [ITEM_TYPES.TV, ITEM_TYPES.VOD, ITEM_TYPES.TV];

const styles = StyleSheet.create({
  content: { paddingBottom: Theme.primaryPaddingBottom },
  head: { paddingTop: TOP },
  promo: { marginBottom: 20 },
  promoToCome: {
    alignSelf: 'center',
    borderRadius: Theme.BU / 2,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  guideButton: Device.isTabletOrWeb
    ? { alignSelf: 'flex-end', minWidth: 195, marginHorizontal: Theme.primaryMargin }
    : { marginHorizontal: Theme.primaryMargin, maxWidth: MAX_BUTTON_WIDTH },
});

/**
 * A slider that already has data keeps showing it while it waits for newer data.
 */
const isSliderToCome = ({ isWaiting, data }: LoadedRow) => isWaiting && !data;

function Content({ pageOptions, shouldUsePackageFilter }: MenuPageParams) {
  const navigation = useNavigation();
  // Hidden unless the configuration says false outright, so the filter also stays away while there
  // is no configuration yet.
  const isVodHidden = useStore((store) => store.tolvaConfig?.hideVod !== false);
  // The choice lives in the store and may be set while a page without the filter is open. Such a
  // page passes 0 to its rails, which means all packages.
  const packageFilter = useStore((store) => store.packageFilter);
  // The page's width must come after the spread to replace the window's width; the height remains
  // that of the window.
  const promoSize = getPromoSize({ ...useWindowDimensions(), width: usePageWidth() });
  const { rows, failure, isRefreshing, refresh, retry } = usePageRows(pageOptions.reference);
  // The sum is the head's top padding plus one promo, known before onHeadLayout can report a
  // measured layout.
  const { view, scroller, onScroll, onHeadLayout } = useViewedPart(TOP + promoSize.height);
  const openDetails = (item: ItemModel) => navigation.navigate('Details', { item });

  // Rows are undefined until the first load; the empty list lets the head be drawn all the same.
  const sliders = rows?.filter((row) => row.isSlider) ?? [];
  // Out here they stay the same while the page scrolls, and so do the rails that get them.
  const railRows = rows?.filter((row) => !row.isSlider) ?? [];
  // A failure has its own notice with a retry below the rails, so the one for an empty page is
  // left out then.
  const whenEmpty = failure ? null : <PageNotice message={t('COMMON.NO_DATA')} />;
  const promoToCome = <View style={[styles.promo, styles.promoToCome, promoSize]} />;
  return (
    <ContentWrapper
      keepsPosition
      onRef={scroller}
      onScroll={onScroll}
      scrollEventThrottle={100}
      refreshControl={
        Device.isWeb ? undefined : <PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />
      }
    >
      <View onLayout={onHeadLayout} style={styles.head}>
        {rows || failure ? null : promoToCome}
        {sliders.map((row) =>
          isSliderToCome(row) ? (
            <View key={row.index}>{promoToCome}</View>
          ) : (
            <PromoCarousel
              key={row.index}
              items={row.data?.items ?? []}
              onItemPress={openDetails}
              style={styles.promo}
            />
          ),
        )}
        {shouldUsePackageFilter && !isVodHidden ? <PageFilter /> : null}
        {pageOptions.withTvGuideButton && sliders.length > 0 ? (
          <Button
            title={t('TV.GUIDE')}
            iconName="tv_guide"
            testID="tvGuideButton"
            onPress={() => navigation.navigate('TvGuide')}
            style={{ button: styles.guideButton }}
          />
        ) : null}
      </View>
      {rows ? (
        <PageRails
          rows={railRows}
          view={view}
          packageId={shouldUsePackageFilter ? packageFilter : 0}
          isHeadWaiting={sliders.some(isSliderToCome)}
          whenEmpty={whenEmpty}
          onItemPress={openDetails}
        />
      ) : failure ? null : (
        FIRST_SHAPES.map((modelType, index) => (
          <RailPlaceholder key={String(index)} modelType={modelType} inset={Theme.primaryMargin} />
        ))
      )}
      {failure ? <PageNotice message={failure} onRetry={retry} /> : null}
      <View style={styles.content} />
    </ContentWrapper>
  );
}

/** A page of the CMS: slides at its top, and below them its rails. */
export function ContentPage() {
  const params = useRoute().params as MenuPageParams;
  useConsents();
  useEffect(
    () => () => {
      // This is the effect's cleanup and its dependencies are empty, so it runs when the page is
      // unmounted and not on a mere rerender.
      if (Device.isPhone) lockToPortrait();
    },
    [],
  );
  // Creating the element doesn't run Content yet. Its hooks, and the loading of rows with them,
  // start only where the element is rendered, so the gate can hold them back.
  const content = <Content {...params} />;
  // In browsers the films open on the partner's pages.
  const needsApp = !Device.isWeb && params.pageOptions.slug === PARTNER_SECTION;
  return needsApp ? <PartnerGate>{content}</PartnerGate> : content;
}
