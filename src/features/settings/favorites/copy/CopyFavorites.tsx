/*
 * Offers the other devices of the same kind as tiles and copies the edited list to the one
 * pressed. The devices and the active one come from the favourites context, the copying from the
 * favourite editor. A press leaves the page at once and does not wait for the result. Without a
 * matching device there is a notice in place of tiles.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { Background, BigButton, Hr, ModalHeader, NoDataText, useKeys } from '@/ui';
import { useEditorPage } from '../unsavedEdits';
import { useFavoriteEditor } from '../useFavoriteEditor';
import { getDeviceIcon } from './deviceIcon';

/**
 * Phones use half of it between tiles, 15, but the full 30 above and below them.
 */
const GAP = 30;

const styles = StyleSheet.create({
  panel: { flex: 1, width: '100%', maxWidth: 720, alignSelf: 'center', padding: Theme.BU },
  rule: { marginBottom: 16 },
  subtitle: {
    fontFamily: Theme.regularFont,
    fontSize: Theme.fontSizes.subtitle,
    color: Theme.secondaryTextColor,
    textAlign: 'center',
  },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: Device.isPhone ? GAP / 2 : GAP,
    paddingVertical: GAP,
  },
  tile: { width: 144, maxWidth: 144, height: 166 },
  name: { fontSize: 15, color: Theme.secondaryTextColor },
});

const tile = { button: styles.tile, heading: styles.name };

/** Asks which device gets the edited list. */
export function CopyFavorites() {
  const navigation = useNavigation();
  useEditorPage();
  const { copyTo } = useFavoriteEditor();
  const { devices, activeDevice } = useFavoriteSettingsContext((context) => ({
    devices: context.devices,
    activeDevice: context.activeDevice,
  }));
  // Set-top boxes order all their channels, the others their favourites.
  const targets = devices.filter(
    ({ value, isDeviceIptv }) =>
      value !== activeDevice?.value && isDeviceIptv === activeDevice?.isDeviceIptv,
  );
  // Shared by the header, the Escape key and the tiles, so each of them leads back to the page
  // before.
  const close = () => navigation.goBack();
  useKeys({ Escape: close });

  // The title is inserted through a function, because a replacement string gives patterns such as
  // $& a meaning: a device called "A$&B" would otherwise appear as "AXXXB". An absent device
  // leaves the place empty.
  return (
    <Background>
      <ModalHeader onPress={close} />
      <View style={styles.panel}>
        <Text accessibilityRole="header" style={globalStyles.title}>
          {t('SETTINGS.FAVOURITE_CHANNELS_COPY_TO_DEVICE')}
        </Text>
        <Hr style={styles.rule} />
        <Text style={styles.subtitle}>
          {t('SETTINGS.FAVOURITE_CHANNELS_COPY_TXT').replace(
            'XXX',
            () => activeDevice?.title ?? '',
          )}
        </Text>
        {targets.length === 0 ? <NoDataText /> : null}
        <ScrollView contentContainerStyle={styles.tiles}>
          {targets.map((device) => (
            <BigButton
              key={device.value}
              iconName={getDeviceIcon(device)}
              heading={device.title}
              style={tile}
              onPress={() => {
                // Going back first shows the settings page, where ActionsIcon turns into a spinner
                // while a copy is pending.
                close();
                void copyTo(device);
              }}
            />
          ))}
        </ScrollView>
      </View>
    </Background>
  );
}
