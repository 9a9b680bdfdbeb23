import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { SECOND } from '@/base/time/units';
import { t } from '@/base/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { ContentWrapper } from '@/shared/browse';
import { Button, PageNotice, PullToRefresh } from '@/ui';
import { PageRails } from '../contentPage/PageRails';
import { usePageRows } from '../contentPage/usePageRows';
import { useViewedPart } from '../contentPage/useViewedPart';
import { LiveBanners } from './LiveBanners';
import { TvGuidePreview } from './TvGuidePreview';
import { useLivePrograms } from './useLivePrograms';

/** From one pull to the next. */
const REFRESH_REST = 30 * SECOND;
const LIVE_SIZE = { height: 500, listWidth: 330 };
/** On wider screens banners of the usual height would be strips. */
const USUAL_WIDTH = 1600;
/** The rails below stay in view. */
const LARGEST_SHARE = 0.6;
const HEAD_HEIGHT = 600;
/** Narrower windows have the list below the banners. */
const MIN_ROW_WIDTH = 900;

const styles = StyleSheet.create({
  head: { paddingTop: 20, paddingHorizontal: Theme.primaryMargin, gap: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontFamily: Theme.regularFont, fontSize: 24, color: Theme.primaryTextColor },
  guideButton: { minWidth: 185 },
  live: { flexDirection: 'row', gap: 16 },
  narrowLive: { flexDirection: 'column' },
  narrowBanners: { flex: undefined },
  list: { paddingTop: 15, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  end: { height: Theme.primaryPaddingBottom },
});

function getLiveSize(window: { width: number; height: number }): typeof LIVE_SIZE {
  const { height, listWidth } = LIVE_SIZE;
  const most = Math.max(1, (window.height * LARGEST_SHARE) / height);
  const scale = Math.min(Math.max(1, window.width / USUAL_WIDTH), most);
  return { height: Math.round(height * scale), listWidth: Math.round(listWidth * scale) };
}

/** Whether the last pull, or the opening of the page, lies long enough back for another pull. */
function useRest() {
  const [pulls, setPulls] = useState(0);
  const [restedFrom, setRestedFrom] = useState(-1);
  useEffect(() => {
    const timer = setTimeout(() => setRestedFrom(pulls), REFRESH_REST);
    return () => clearTimeout(timer);
  }, [pulls]);
  return { isRested: restedFrom === pulls, beginRest: () => setPulls(pulls + 1) };
}

/** What is on now, beside it every channel, and below them the rails of the CMS. */
export function WatchTVLargeScreen() {
  const navigation = useNavigation();
  const { reference } = (useRoute().params as MenuPageParams).pageOptions;
  const live = useLivePrograms();
  const page = usePageRows(reference);
  const { view, scroller, onScroll, onHeadLayout } = useViewedPart(HEAD_HEIGHT);
  const { isRested, beginRest } = useRest();
  const window = useWindowDimensions();
  const isNarrow = window.width < MIN_ROW_WIDTH;
  const { height, listWidth } = getLiveSize(window);

  const refresh = () => {
    beginRest();
    void live.refresh();
    void page.refresh();
  };
  const retry = () => {
    void live.refresh();
    if (page.failure) void page.retry();
  };
  return (
    <ContentWrapper
      keepsPosition
      onRef={scroller}
      onScroll={onScroll}
      scrollEventThrottle={100}
      refreshControl={
        Device.isWeb ? undefined : (
          <PullToRefresh
            enabled={isRested}
            refreshing={live.isRefreshing || page.isRefreshing}
            onRefresh={refresh}
          />
        )
      }
    >
      <View onLayout={onHeadLayout} style={styles.head}>
        <View style={styles.titleRow}>
          <Text accessibilityRole="header" style={styles.title}>
            {t('COMMON.NOW_ON_TV').toUpperCase()}
          </Text>
          <Button
            title={t('TV.GUIDE')}
            iconName="tv_guide"
            testID="EPG_button"
            onPress={() => navigation.navigate('TvGuide')}
            style={{ button: styles.guideButton }}
          />
        </View>
        {live.failure ? (
          <PageNotice message={live.failure} onRetry={retry} />
        ) : (
          <View style={[styles.live, isNarrow ? styles.narrowLive : { height }]}>
            <LiveBanners live={live} height={height} style={isNarrow && styles.narrowBanners} />
            <View style={[styles.list, { height, width: isNarrow ? '100%' : listWidth }]}>
              <TvGuidePreview live={live} />
            </View>
          </View>
        )}
      </View>
      {reference && page.rows ? (
        <PageRails
          rows={page.rows.filter((row) => !row.isSlider)}
          view={view}
          packageId={0}
          isHeadWaiting={false}
          onItemPress={(item) => navigation.navigate('Details', { item })}
        />
      ) : null}
      {reference && page.failure && !live.failure ? (
        <PageNotice message={page.failure} onRetry={page.retry} />
      ) : null}
      <View style={styles.end} />
    </ContentWrapper>
  );
}
