/*
 * Shows the downloads page and lets the viewer delete finished downloads. Entries come from a
 * store through `useDownloads`, while the editing mode, the ticked ids and the open question are
 * local state. Deleting many goes from the edit bar through ticking and the edit buttons to a
 * dialog, and only its confirmation deletes. Deleting one from its row skips the dialog.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Background } from '@/ui';
import { DownloadsDeleteConfirmDialog } from '../DeleteDialog';
import { EditButtons } from '../EditButtons';
import { EditSelectBar } from '../EditSelectBar';
import { NoRecordingsContent } from '../list/NoRecordingsContent';
import { DownloadsList } from './DownloadsList';
import { type DownloadStore, isFinished, noDownloads } from './downloadStore';
import { useDownloads } from './useDownloads';

interface DownloadsContentProps {
  /**
   * Passed in, so the content can work with a store other than the one the screen below chooses.
   */
  store: DownloadStore;
  isShown: boolean;
  onTvGuidePress: () => void;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: Theme.primaryMargin, paddingBottom: 2 * Theme.BU },
  strip: { paddingHorizontal: Theme.primaryMargin, paddingTop: 8, paddingBottom: 24 },
});

export function DownloadsContent({ store, isShown, onTvGuidePress }: DownloadsContentProps) {
  const { entries, togglePause, deleteAll } = useDownloads(store, isShown);
  const [isEditing, setEditing] = useState(false);
  const [selectedIds, setSelectedIds] = useState<string[]>([]);
  const [isAsking, setAsking] = useState(false);

  // Has to come after the hooks above, since React needs the same hooks in each render and the
  // list may empty or fill at any time.
  if (entries.length === 0) {
    return (
      <ScrollView>
        <NoRecordingsContent onTvGuidePress={onTvGuidePress} />
      </ScrollView>
    );
  }

  // Only these can be ticked: the list is cut down to them while editing, so running downloads
  // vanish from view until it ends.
  const finished = entries.filter(isFinished);
  // An entry without an id contributes nothing, as `flatMap` flattens the empty array away.
  const finishedIds = finished.flatMap(({ id }) => id ?? []);
  // Without the first check, 0 of 0 would count as all selected when nothing has finished.
  const isAllSelected = finishedIds.length > 0 && selectedIds.length === finishedIds.length;
  // Drops the ticks as well, so the next round of editing starts with none.
  const stopEditing = () => {
    setEditing(false);
    setSelectedIds([]);
  };
  const confirmDelete = () => {
    deleteAll(selectedIds);
    stopEditing();
    setAsking(false);
  };
  return (
    <View style={styles.fill}>
      <EditSelectBar
        editing={isEditing}
        allCheckbox={isAllSelected}
        selectAll={() => setSelectedIds(isAllSelected ? [] : finishedIds)}
        startEditing={() => setEditing(true)}
      />
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        <DownloadsList
          downloads={isEditing ? finished : entries}
          isEditing={isEditing}
          selectedIds={selectedIds}
          setSelectedIds={setSelectedIds}
          togglePause={togglePause}
          deleteById={(id) => deleteAll([id])}
        />
      </ScrollView>
      {isEditing ? (
        <View style={styles.strip}>
          <EditButtons
            cancelLabel={t('COMMON.CANCEL')}
            hasSelection={selectedIds.length > 0}
            stopEditing={stopEditing}
            deleteSelected={() => setAsking(true)}
          />
        </View>
      ) : null}
      <DownloadsDeleteConfirmDialog
        visible={isAsking}
        close={() => setAsking(false)}
        onDeleteConfirm={confirmDelete}
      />
    </View>
  );
}

/**
 * Ties the content to navigation: focus decides `isShown`, and the button of the empty page leads
 * to the TV guide.
 */
export function Downloads() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  return (
    <Background>
      <DownloadsContent
        store={noDownloads}
        isShown={isFocused}
        onTvGuidePress={() => navigation.navigate('TvGuide', { routeName: 'TvGuide' })}
      />
    </Background>
  );
}
