/*
 * Draws the strip under a recordings list from props alone and keeps no state. Three flags worked
 * out first decide the layout: the link to more storage, the edit buttons and the free space line
 * each appear on their own conditions, and with none of them nothing is rendered. On a phone,
 * editing pushes out both the link and the free space, so the buttons stand alone there.
 */
import { StyleSheet, Text, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { LineIndicator, Link } from '@/ui';
import { EditButtons } from '../EditButtons';

interface StorageBarProps {
  /** In percent; nothing where there is nothing to show. */
  usedSpace?: number;
  isEditing: boolean;
  hasSelection: boolean;
  stopEditing: () => void;
  deleteSelected: () => void;
  /** Missing: more storage is not offered. */
  buyMoreData?: () => void;
}

const { isTabletOrWeb } = Device;

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Theme.primaryMargin,
    paddingTop: 8,
    paddingBottom: isTabletOrWeb ? 16 : 24,
    gap: 8,
  },
  strip: {
    flexDirection: isTabletOrWeb ? 'row' : 'column',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
  link: { alignSelf: 'auto' },
  line: { height: 3, borderRadius: 2, overflow: 'hidden' },
  label: {
    fontFamily: Theme.regularFont,
    fontSize: 16,
    color: Theme.secondaryTextColor,
    textAlign: isTabletOrWeb ? 'left' : 'center',
  },
});

/**
 * The line shows the used share, the text the free one. The free share is rounded up, so 42.3 used
 * reads as 58% and a share of 99.5 still reads as 1%.
 */
export const FreeSpaceIndicator = ({ usedSpace }: { usedSpace: number }) => (
  <View testID="free_space">
    <LineIndicator progress={usedSpace} style={styles.line} />
    <Text style={[styles.label, { marginTop: 8 }]}>
      {`${t('COMMON.FREE_SPACE')}: ${Math.ceil(100 - usedSpace)}%`}
    </Text>
  </View>
);

/** Below the list: what the choice leads to, and how much storage there is. */
export function StorageBar({
  usedSpace,
  isEditing,
  hasSelection,
  stopEditing,
  deleteSelected,
  buyMoreData,
}: StorageBarProps) {
  // An unknown share counts as 0 here, so the link stays away until figures arrive. The limit
  // itself is not yet almost full: the share has to exceed it.
  const isAlmostFull = (usedSpace ?? 0) > APP_CONSTANTS.MAX_USED_RECORDING_SPACE;
  // A phone has no room for both.
  const hasLink = buyMoreData && isAlmostFull && (isTabletOrWeb || !isEditing);
  // Compared with undefined and not by truthiness, since 0 is a real share: an unused storage
  // shows 100% free.
  const hasSpace = usedSpace !== undefined && (isTabletOrWeb || !isEditing);
  if (!hasLink && !hasSpace && !isEditing) return null;
  return (
    <View style={styles.bar}>
      {hasLink || isEditing ? (
        <View style={styles.strip}>
          {hasLink ? (
            <Link
              label={t('RECORDINGS.BUY_STORAGE')}
              onPress={buyMoreData}
              style={styles.link}
              testID="buy_storage"
            />
          ) : null}
          {isEditing ? (
            <EditButtons
              cancelLabel={t('RECORDINGS.TO_CANCEL')}
              hasSelection={hasSelection}
              stopEditing={stopEditing}
              deleteSelected={deleteSelected}
            />
          ) : null}
        </View>
      ) : null}
      {hasSpace ? <FreeSpaceIndicator usedSpace={usedSpace} /> : null}
    </View>
  );
}
