/*
 * Draws the landing page of recordings: freemium viewers get a notice that may offer a purchase,
 * the others a carousel for each row that has items. `useRecordingRails` supplies the rails and a
 * failure text, and the two together decide what is drawn. Before the first answer that is
 * placeholders or a notice for the whole page, afterwards the rails, with a failure as a strip
 * above them. From there a press leads to the full list or to the details of an item.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import type { RecordingRecord } from '@/models/records/catalogue';
import { links } from '@/platform/links';
import { isWebLink } from '@/platform/links/allowedSchemes';
import { Carousel, ContentWrapper, RailPlaceholder } from '@/shared/browse';
import { useReturnToTop } from '@/shared/pages';
import { useRecordings } from '@/state/contexts';
import { isUserFreemium } from '@/state/manager';
import { useStore } from '@/state/store';
import { PageNotice, PullToRefresh } from '@/ui';
import { LoadFailure } from '../list/LoadFailure';
import { NoRecordingsContent } from '../list/NoRecordingsContent';
import { getRecordingsOf, type RecordingListItem } from '../list/recordingRows';
import { RecordingsNotAvailable } from './RecordingsNotAvailable';
import { getPageReference, type RecordingRail } from './recordingRails';
import { useRecordingRails } from './useRecordingRails';

/**
 * How many placeholder rails are drawn; the numbers themselves serve only as keys.
 */
const PLACES = [1, 2];

const styles = StyleSheet.create({
  content: { paddingTop: 20, paddingBottom: Theme.primaryPaddingBottom, gap: 20 },
  notice: { marginHorizontal: Theme.primaryMargin },
});

const getScheduleId = (record: Partial<RecordingRecord> | undefined) =>
  record?.schedule?.scheduleId;

function NotInPackage() {
  const address = useStore((store) => store.tolvaConfig?.orderingServiceUrl) ?? '';
  // Decides whether there is a button at all: without a label `RecordingsNotAvailable` draws none,
  // so `links.open` is reached only with an address that passed this check, trimmed in the same
  // way.
  const canBuy = isWebLink(address.trim());
  return (
    <ContentWrapper noScrollView>
      <RecordingsNotAvailable
        confirmLabel={canBuy ? t('BUY_PAID_PACKAGE.BTN___PACKAGE.BENEFIT') : undefined}
        onConfirm={() => void links.open(address.trim())}
      />
    </ContentWrapper>
  );
}

function Rails() {
  const { pageOptions } = useRoute().params as MenuPageParams;
  const navigation = useNavigation();
  const isIPTVAvailable = useStore((store) => store.isIPTVAvailable);
  const recordings = useRecordings((value) => value.recordings);
  const { rails, failure, isRefreshing, refresh } = useRecordingRails(
    getPageReference(pageOptions),
  );
  const { scroller, onReturn } = useReturnToTop();

  // Only the first three places on the page have a tab, so for a rail further down `routeTo` is
  // undefined and the list opens without being told which tab to show.
  const openAll = ({ routeTo }: RecordingRail) =>
    navigation.navigate(isIPTVAvailable ? 'RecordingsAllIPTV' : 'RecordingsAll', { tab: routeTo });
  /** The list of all recordings knows an item on both platforms, a rail on those of its row. */
  const openDetails = (item: ItemModel) => {
    const [first] = getRecordingsOf(item as RecordingListItem);
    const scheduleId = getScheduleId(first?.data);
    // Without the test for undefined, an item that has no schedule id would match the first known
    // recording that has none either. If nothing matches, the rail's own item is opened.
    const known = recordings.find(
      ({ data }) => scheduleId !== undefined && getScheduleId(data) === scheduleId,
    );
    navigation.navigate('Details', { item: known ?? item });
  };

  const drawContent = () => {
    // The failure text stays set while a retry runs, so `isRefreshing` is what swaps the notice
    // for placeholders until the answer comes.
    if (!rails) {
      if (failure && !isRefreshing) return <PageNotice message={failure} onRetry={refresh} />;
      return PLACES.map((place) => (
        <RailPlaceholder key={place} modelType={ITEM_TYPES.RECORDING} inset={Theme.primaryMargin} />
      ));
    }
    const notice = failure ? (
      <View style={styles.notice}>
        <LoadFailure message={failure} onRetry={refresh} />
      </View>
    ) : null;
    // The header of an empty one would leave a gap.
    const filled = rails.filter(({ items }) => items.length > 0);
    // With a failure text the notice stands alone here: the invitation to record would tell
    // viewers they have no recordings when the load merely failed.
    if (filled.length === 0) {
      return (
        notice ?? (
          <NoRecordingsContent
            onTvGuidePress={() => navigation.navigate('TvGuide', { routeName: 'TvGuide' })}
          />
        )
      );
    }
    // The count passed on is the row's total, which can differ from the number of items, as the
    // episodes of a series are joined into one.
    return (
      <>
        {notice}
        {filled.map((rail) => (
          <Carousel
            key={rail.id}
            testID={rail.id}
            title={rail.label}
            items={rail.items}
            onItemPress={openDetails}
            onViewAllPress={() => openAll(rail)}
            displayViewAll
            showCount
            overwriteCount={rail.totalCount}
            showMetadata
            inset={Theme.primaryMargin}
          />
        ))}
      </>
    );
  };
  return (
    <ContentWrapper
      onRef={scroller}
      refreshControl={
        Device.isWeb ? undefined : <PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />
      }
    >
      <View onLayout={onReturn} style={styles.content}>
        {drawContent()}
      </View>
    </ContentWrapper>
  );
}

/** The section's first page: a rail for each kind of recordings, and from there to the whole lists. */
export function Recordings() {
  // Two components instead of one with a condition: the hooks in `Rails` don't run for freemium
  // viewers, so no rows are loaded for them.
  const isFreemium = useStore((store) => isUserFreemium(store.userData));
  return isFreemium ? <NotInPackage /> : <Rails />;
}
