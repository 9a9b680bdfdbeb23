/*
 * Builds the header parts of the favourites pages: the title that opens the device list, the icon
 * that opens the actions, and the navigation options that place them. Both controls read the
 * favourites context themselves, so they stay current wherever they are mounted. Phones have them
 * in the navigation header, while other devices get them from the page.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, Text } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { SectionRoutes } from '@/models/routes';
import type { FavoriteDevice } from '@/models/rules/favoriteDevices';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { ActivityIndicator, Icon, NavigationPickerHeader } from '@/ui';
import { type HeaderOptions, plainHeader, type ScreenProps } from '@/ui/header';

/**
 * Icon and margins take 13 + 29 + 13 = 55, the left margin that FavoritesSettings gives its title
 * to keep it centred. A change here needs the same change there.
 */
const styles = StyleSheet.create({
  postfix: { color: Theme.secondaryTextColor },
  icon: { width: 29, height: 29, marginHorizontal: 13 },
});

/**
 * Starts with a space, so it can be appended to a title directly; for other devices it is empty.
 */
export const getPostfix = ({ isThisDevice }: FavoriteDevice) =>
  isThisDevice ? ` (${t('COMMON.THIS_DEVICE')})` : '';

/** The edited device; a press opens the list of devices. */
export function DeviceTitle() {
  const { device, openList, toggleList } = useFavoriteSettingsContext((context) => ({
    device: context.activeDevice,
    openList: context.openList,
    toggleList: context.toggleList,
  }));
  if (!device) return null;
  return (
    <NavigationPickerHeader
      testID="device_picker"
      isToggled={openList === 'devices'}
      onToggle={() => toggleList('devices')}
      selectedItemLabel={
        <>
          {device.title}
          <Text style={styles.postfix}>{getPostfix(device)}</Text>
        </>
      }
    />
  );
}

/** Opens the list of what can be done with the device's channels, and shows that it is being done. */
export function ActionsIcon() {
  const { hasDevice, pending, toggleList } = useFavoriteSettingsContext((context) => ({
    hasDevice: context.isReady,
    pending: context.pending,
    toggleList: context.toggleList,
  }));
  // A save is left out, since the save button has a spinner of its own. This one takes the icon's
  // style, so nothing in the header moves.
  if (pending === 'copy' || pending === 'reset') {
    return <ActivityIndicator size="small" color={Theme.primaryTextColor} style={styles.icon} />;
  }
  // Until the data is ready there is nothing to act on. Phones then get the right side of the
  // plain header, other devices nothing.
  if (!hasDevice) return Device.isPhone ? plainHeader.headerRight() : null;
  return (
    <Icon
      name="nav_settings"
      testID="favorite_actions"
      accessibilityLabel={t('SETTINGS.FAVOURITE_CHANNELS')}
      onPress={() => toggleList('actions')}
      style={styles.icon}
    />
  );
}

/** Tablets and browsers have the same controls on the page, below the header of the settings. */
export const favoritesSettingsNavigationOptions = (): NativeStackNavigationOptions =>
  Device.isPhone
    ? {
        headerLeft: plainHeader.headerLeft,
        // Rendered as an element rather than called, because DeviceTitle uses hooks. It also
        // updates from the context without new navigation options.
        headerTitle: () => <DeviceTitle />,
        headerRight: () => <ActionsIcon />,
      }
    : {};

export const packageFavoriteNavigationOptions: HeaderOptions = ({ route }: ScreenProps) => ({
  ...plainHeader,
  headerTitle:
    (route.params as SectionRoutes['PackageFavorite'])?.activeCategory?.title ?? 'Package',
});
