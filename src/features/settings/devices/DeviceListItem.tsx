/*
 * Draws one device as a row: an icon for its type, the name, an optional id and, at the right
 * edge, either a spinner, a delete icon or nothing. A description may follow below, and a divider
 * ends the item. It keeps no state, so the caller decides what can be deleted and when a deletion
 * is running.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { getIconByDeviceType } from '@/models/rules/assetHelpers';
import { ActivityIndicator, Hr, Icon, sectionListStyles } from '@/ui';

interface DeviceListItemProps {
  name: string;
  /**
   * Left out or empty, it takes up no space.
   */
  description?: string;
  /** Deletes the device; without it there is no icon for that. */
  onPress?: () => void;
  /**
   * Takes precedence over onPress: the spinner replaces the delete icon, so a second press is
   * impossible while a deletion runs.
   */
  isDeleting?: boolean;
  /**
   * Also the ending of the ids inside the row: "device_1" gives "icon_device_1", "delete_device_1"
   * and "deleting_device_1".
   */
  testID: string;
  /**
   * Selects the icon, with "OTHER" standing in if it is undefined.
   */
  deviceType?: string;
  /**
   * Shown in brackets after the name; undefined and 0 both hide it.
   */
  deviceId?: number;
  sectionContainer?: StyleProp<ViewStyle>;
}

/**
 * The automatic left margin of "end" pushes the spinner or the icon to the right edge however
 * short the name is. The id does not shrink, so a long name is cut off first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 54, paddingHorizontal: 6 },
  icon: { width: 25, height: 25, marginRight: 10 },
  name: { flexShrink: 1, maxWidth: '85%' },
  id: {
    flexShrink: 0,
    fontFamily: Theme.regularFont,
    fontSize: 16,
    color: Theme.secondaryTextColor,
  },
  end: { width: 25, height: 25, marginLeft: 'auto' },
  description: {
    paddingHorizontal: 6,
    paddingBottom: 14,
    fontFamily: Theme.regularFont,
    fontSize: 16,
    color: Theme.secondaryTextColor,
  },
});

export const DeviceListItem = ({
  name,
  description = '',
  onPress,
  isDeleting = false,
  testID,
  deviceType = 'OTHER',
  deviceId,
  sectionContainer,
}: DeviceListItemProps) => (
  <View testID={testID} style={sectionContainer}>
    <View style={styles.row}>
      <Icon name={getIconByDeviceType(deviceType)} style={styles.icon} testID={`icon_${testID}`} />
      <Text numberOfLines={1} style={[sectionListStyles.itemName, styles.name]}>
        {name}
      </Text>
      {deviceId ? (
        <Text numberOfLines={1} style={styles.id}>{`(${t('COMMON.ID')}:${deviceId})`}</Text>
      ) : null}
      {isDeleting ? (
        <ActivityIndicator size="small" style={styles.end} testID={`deleting_${testID}`} />
      ) : onPress ? (
        <Icon
          name="delete"
          onPress={onPress}
          accessibilityLabel={`${t('COMMON.DELETE_DEVICE_DELETE')} ${name}`}
          style={styles.end}
          testID={`delete_${testID}`}
        />
      ) : null}
    </View>
    {description ? <Text style={styles.description}>{description}</Text> : null}
    <Hr />
  </View>
);
