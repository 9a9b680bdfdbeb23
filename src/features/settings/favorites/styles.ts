import { StyleSheet } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';

/** What the pages about favourites have in common. */
export const favoriteSettingsStyles = StyleSheet.create({
  page: { flex: 1 },
  /** Search boxes and lists stand in one column. */
  column: {
    width: '100%',
    maxWidth: Device.isTabletOrWeb ? 720 : undefined,
    alignSelf: 'center',
  },
  search: { padding: Theme.BU },
});

export const ROW_HEIGHT = 60;

export const channelRowStyles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: Theme.BU,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255, 255, 255, 0.16)',
  },
  name: {
    flex: 1,
    fontFamily: Theme.regularFont,
    fontSize: 20,
    color: Theme.primaryTextColor,
  },
});
