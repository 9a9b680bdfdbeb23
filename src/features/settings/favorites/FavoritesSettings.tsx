/*
 * Shows the favourites page with its header controls, its content and the lists that open over it.
 * The favourites context decides what is seen: the content waits for the data to be ready, and
 * openList picks the menu of actions or the list of devices. Each return to the page loads the
 * data again, whereas leaving it for good closes the lists and clears the way back in the settings
 * navigation. On phones the controls are in the navigation header instead.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { getErrorMessage } from '@/models/failures/errorMessage';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { useSettingsNavigation } from '@/state/contexts/settingsNavigation';
import { ActivityIndicator, Background, NavigationPicker, PageNotice } from '@/ui';
import { ActionList } from './copy/ActionList';
import { FavoriteSettingsTabs } from './FavoriteSettingsTabs';
import { ActionsIcon, DeviceTitle, getPostfix } from './header';
import { useEditorPage } from './unsavedEdits';
import { useFavoriteEditor } from './useFavoriteEditor';

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    backgroundColor: Theme.primaryBackgroundColor,
  },
  // As much as the icon takes on the other side.
  title: { flex: 1, marginLeft: 55 },
});

/** Lists over the page that its header opens. */
function OpenLists() {
  const { devices, activeDevice, openList, closeList } = useFavoriteSettingsContext((context) => ({
    devices: context.devices,
    activeDevice: context.activeDevice,
    openList: context.openList,
    closeList: context.closeList,
  }));
  const { openDevice, reset } = useFavoriteEditor();
  const navigation = useNavigation();

  // The menu is mounted only while it is open. The device picker below stays mounted and is told
  // through isDisplayed, so it gets false for any value other than 'devices'.
  if (openList === 'actions') {
    const actions = [
      {
        title: t('SETTINGS.FAVOURITE_CHANNELS_COPY_TO_DEVICE'),
        iconName: 'copy_solid',
        onPress: () => navigation.navigate('CopyFavorites'),
      },
      {
        title: t('SETTINGS.FAVOURITE_CHANNELS_RESET'),
        iconName: 'reset_solid',
        onPress: reset,
      },
    ];
    return <ActionList data={actions} onClose={closeList} />;
  }
  // The second argument of openDevice tells whether the device picked is the one already being
  // edited.
  return (
    <NavigationPicker
      isDisplayed={openList === 'devices'}
      isDisplayedInFavoritesSettings={Device.isWeb}
      items={devices.map((device) => ({
        value: device.value,
        title: device.title + getPostfix(device),
        device,
      }))}
      selectedItem={activeDevice}
      onSelect={({ device }) => openDevice(device, device.value === activeDevice?.value)}
      onClose={closeList}
    />
  );
}

function Content() {
  const { isReady, isDeviceIPTV, failure, load } = useFavoriteSettingsContext((context) => ({
    isReady: context.isReady,
    isDeviceIPTV: context.activeDevice?.isDeviceIptv ?? false,
    failure: context.failure,
    load: context.load,
  }));
  // Readiness is asked first: once there is data, a failure does not replace the tabs with a
  // notice.
  if (isReady) {
    // The key remounts the tabs when the kind of device changes. Otherwise a viewer on the second
    // tab who picks a set-top box would keep index 1, where only index 0 exists. Between two
    // devices of the same kind the selected tab stays.
    return <FavoriteSettingsTabs key={String(isDeviceIPTV)} isDeviceIPTV={isDeviceIPTV} />;
  }
  if (failure) return <PageNotice message={getErrorMessage(failure)} onRetry={load} />;
  return <ActivityIndicator />;
}

/** Which channels the viewer's devices show, and in which order. */
export function FavoritesSettings() {
  const { load, closeList } = useFavoriteSettingsContext((context) => ({
    load: context.load,
    closeList: context.closeList,
  }));
  const { setPreviousRoute, setReturnToPrevious } = useSettingsNavigation();
  useEditorPage();

  // As an effect event it sees the latest functions from both contexts, so the effect below needs
  // no dependencies and cleans up when the page is unmounted, not whenever one of them changes.
  const leave = useEffectEvent(() => {
    closeList();
    // Who comes back by another way does not want to end there.
    setPreviousRoute(null);
    setReturnToPrevious(false);
  });
  useEffect(() => () => leave(), []);
  // Other devices change the lists too, and a save from an old one would undo that.
  useFocusEffect(useCallback(() => void load(), [load]));

  // OpenLists comes after Content inside the same view, so its lists are drawn over the tabs but
  // leave the header free.
  return (
    <Background>
      {Device.isPhone ? null : (
        <View style={styles.header}>
          <View style={styles.title}>
            <DeviceTitle />
          </View>
          <ActionsIcon />
        </View>
      )}
      <View style={styles.page}>
        <Content />
        <OpenLists />
      </View>
    </Background>
  );
}
