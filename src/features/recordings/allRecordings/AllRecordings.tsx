import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import type { RecordingModel } from '@/models/items';
import { usePageModal } from '@/shared/pages';
import { getRealId, getRecPlatformsFromUserData } from '@/shared/recordings';
import { useRecordings } from '@/state/contexts';
import { useStore } from '@/state/store';
import { Background, PageNotice, PullToRefresh } from '@/ui';
import { RecordingsDeleteConfirmDialog } from '../DeleteDialog';
import { EditSelectBar } from '../EditSelectBar';
import { LoadFailure } from '../list/LoadFailure';
import { LoadingRows } from '../list/LoadingRows';
import { NoRecordingsContent } from '../list/NoRecordingsContent';
import { RecordingList } from '../list/RecordingList';
import { BuyMoreStorageDialog } from './BuyMoreStorageDialog';
import { StorageBar } from './StorageBar';
import { getTabItems, getUsedShare, type RecordingsType } from './tabItems';
import { useDeletion } from './useDeletion';
import { useSelection } from './useSelection';

const { PLANNED_RECORDINGS, IPTV_RECORDINGS } = APP_CONSTANTS.RECORDINGS_TYPE;
const MAX_WIDTH = 1280;

const styles = StyleSheet.create({
  page: Device.isWeb
    ? { flex: 1, width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center', paddingTop: 40 }
    : { flex: 1 },
  fill: { flex: 1 },
});

/** One tab: what was recorded or is planned, to open it or to delete it. */
export function AllRecordings() {
  const { recordingsType } = useRoute().params as { recordingsType: RecordingsType };
  const navigation = useNavigation();
  const { setModalContent } = usePageModal();
  const userData = useStore((store) => store.userData);
  const context = useRecordings();
  const [isRefreshing, setRefreshing] = useState(false);

  const platforms = getRecPlatformsFromUserData(userData);
  const getId = (recording: RecordingModel) => getRealId(recording, platforms);
  const items = getTabItems(recordingsType, context.recordings, context.plannedRecordings);
  const isPlannedTab = recordingsType === PLANNED_RECORDINGS;
  const selection = useSelection(items, getId, isPlannedTab);
  const deletion = useDeletion(items, selection, getId);

  const isIptvTab = recordingsType === IPTV_RECORDINGS;
  const storage = isIptvTab ? context.recordingsTimeIptv : context.recordingsTimeGo;

  const refresh = async () => {
    setRefreshing(true);
    await context.updateRecordings();
    setRefreshing(false);
  };
  const retry = () => void refresh();
  const buyMoreData = () =>
    setModalContent(<BuyMoreStorageDialog close={() => setModalContent(null)} />);

  const failure = context.failure === undefined ? '' : getErrorMessage(context.failure);

  const refreshControl = Device.isWeb ? undefined : (
    <PullToRefresh refreshing={isRefreshing} onRefresh={retry} />
  );
  const drawList = () => {
    if (!userData) return <PageNotice message={t('NOT_LOGGED_IN_MSG')} />;
    if (items.length > 0) {
      return (
        <RecordingList
          items={items}
          planned={isPlannedTab}
          getRealId={getId}
          onSelect={(item) => navigation.navigate('Details', { item })}
          isEditing={selection.isEditing}
          editedIds={selection.chosen}
          onCheckbox={selection.choose}
          refreshControl={refreshControl}
        >
          {failure ? <LoadFailure message={failure} onRetry={retry} /> : null}
        </RecordingList>
      );
    }
    if (isRefreshing && failure) return <LoadingRows />;
    if (failure) return <PageNotice message={failure} onRetry={retry} />;
    if (!context.isLoaded) return <LoadingRows />;
    return (
      <ScrollView refreshControl={refreshControl}>
        <NoRecordingsContent
          onTvGuidePress={() => navigation.navigate('TvGuide', { routeName: 'TvGuide' })}
        />
      </ScrollView>
    );
  };

  return (
    <Background>
      <View style={styles.page}>
        {items.length > 0 ? (
          <EditSelectBar
            editing={selection.isEditing}
            refreshing={isRefreshing}
            allCheckbox={selection.isAllChosen}
            selectAll={selection.toggleAll}
            startEditing={selection.startEditing}
          />
        ) : null}
        <View style={styles.fill}>{drawList()}</View>
        <StorageBar
          usedSpace={isPlannedTab ? undefined : getUsedShare(storage)}
          isEditing={selection.isEditing}
          hasSelection={selection.count > 0}
          stopEditing={selection.stopEditing}
          deleteSelected={deletion.ask}
          buyMoreData={isIptvTab ? buyMoreData : undefined}
        />
        <RecordingsDeleteConfirmDialog
          visible={deletion.isAsking}
          close={deletion.close}
          onDeleteConfirm={() => void deletion.confirm()}
          progress={deletion.progress}
          message={deletion.message}
        />
      </View>
    </Background>
  );
}
