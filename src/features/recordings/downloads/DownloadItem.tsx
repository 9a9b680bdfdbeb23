/*
 * Renders one row of the downloads list: picture, title, a status text, controls and a progress
 * line. The row holds no state; what it shows follows from the progress, the paused flag and the
 * editing mode, and presses go back through callbacks. Editing replaces the pause, resume and
 * delete icons with a checkbox, so a download cannot be controlled while rows are being chosen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import {
  getAssetImageUrl,
  getAssetTitle,
  getImageKeyByItemType,
  getItemSubtitle,
} from '@/models/rules/assetHelpers';
import { Checkbox, Icon, LineIndicator, Picture } from '@/ui';

interface DownloadItemProps {
  item: ItemModel;
  progressText?: string;
  /** In percent. */
  progress?: number;
  isEditing: boolean;
  isSelected: boolean;
  /**
   * Replaces the whole status text, subtitle included, and decides which icons a running download
   * offers.
   */
  isPaused: boolean;
  togglePause: () => void;
  /**
   * Offered by an icon only while a running download is paused; it is called directly on the
   * press.
   */
  deleteItem: () => void;
  onCheckbox: (isSelected: boolean) => void;
}

const { isTabletOrWeb } = Device;

const LOGO = { width: 60, height: 27 } as const;
const POSTER = { width: 60, height: 60 } as const;
const LINE_START = 85;
/**
 * Extends the touch area on each side, so the checkbox of 31 responds over 47 by 47.
 */
const CHECKBOX_AREA = 8;

const styles = StyleSheet.create({
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  picture: { width: POSTER.width, alignItems: 'center' },
  texts: isTabletOrWeb
    ? { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 24 }
    : { flex: 1, gap: 2 },
  title: {
    flex: isTabletOrWeb ? 1 : undefined,
    fontFamily: Theme.regularFont,
    fontSize: 20,
    color: Theme.primaryTextColor,
  },
  progress: { fontFamily: Theme.regularFont, fontSize: 16, color: Theme.secondaryTextColor },
  icon: { width: 27, height: 27 },
  checkbox: { width: 31, height: 31 },
  line: { marginLeft: LINE_START, width: 'auto' },
  fullLine: { marginLeft: 0 },
});

/**
 * TV items show a channel logo in a flat box, others a square poster. Both boxes are 60 wide,
 * which keeps the texts of different rows aligned.
 */
function ItemPicture({ item }: { item: ItemModel }) {
  if (item.modelType === ITEM_TYPES.TV) {
    // With `||` an empty address also falls through to the logo in the item's metadata.
    const logo = item.getIconUrl() || item.getMetaData().getChannelLogoUrl();
    return <Picture source={logo} box={LOGO} />;
  }
  const poster = getAssetImageUrl(item, getImageKeyByItemType(item), 'LOW');
  return <Picture source={poster} box={POSTER} />;
}

/** One download with its progress. */
export function DownloadItem({
  item,
  progressText = '',
  progress = 0,
  isEditing,
  isSelected,
  isPaused,
  togglePause,
  deleteItem,
  onCheckbox,
}: DownloadItemProps) {
  const title = getAssetTitle(item);
  // Missing progress defaults to 0 and so counts as running. From 100 on the icons disappear and
  // the line drops back to 0, so a finished download shows no full bar.
  const isRunning = progress < 100;
  // While editing, a TV item gives up its logo and the texts move to the left edge; posters stay.
  const hasPicture = !isEditing || item.modelType !== ITEM_TYPES.TV;
  return (
    <View>
      <View style={styles.row}>
        {hasPicture ? (
          <View style={styles.picture}>
            <ItemPicture item={item} />
          </View>
        ) : null}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.progress}>
            {isPaused
              ? t('DOWNLOAD.PAUSED')
              : [progressText, getItemSubtitle(item)].filter(Boolean).join(' ')}
          </Text>
        </View>
        {isEditing ? (
          <Checkbox
            checked={isSelected}
            onPress={onCheckbox}
            hitSlop={CHECKBOX_AREA}
            style={styles.checkbox}
            accessibilityLabel={title}
          />
        ) : null}
        {isRunning && !isEditing && isPaused ? (
          <>
            <Icon
              name="close"
              onPress={deleteItem}
              style={styles.icon}
              accessibilityLabel={t('COMMON.DELETE')}
            />
            <Icon name="download" onPress={togglePause} style={styles.icon} />
          </>
        ) : null}
        {isRunning && !isEditing && !isPaused ? (
          <Icon name="player_pause" onPress={togglePause} style={styles.icon} />
        ) : null}
      </View>
      <LineIndicator
        progress={isRunning ? progress : 0}
        color={Theme.activeColor}
        style={[styles.line, isEditing && styles.fullLine]}
      />
    </View>
  );
}
