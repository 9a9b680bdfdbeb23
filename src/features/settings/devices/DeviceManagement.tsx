/*
 * Lists the devices of the account, this one first and the others with a way to delete them. The
 * useDevices hook supplies the list, the running deletions and the loading state, and until there
 * is a list a loading page stands in. If the route carries a play request that was refused, the
 * page offers to start it once there is room for a device, and then makes way for the player.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { androidContentOffset, globalStyles } from '@/base/theme';
import { t } from '@/base/translations';
import type { SectionRoutes } from '@/models/routes';
import { pageHistory } from '@/platform/pageHistory';
import { LoadingPage } from '@/shared/form';
import { type PlayRequest, useOpenPlayer } from '@/shared/player';
import { useStore } from '@/state/store';
import { Background, FormButtons, SectionListHeader, sectionListStyles } from '@/ui';
import { DeviceListItem } from './DeviceListItem';
import { useDevices } from './useDevices';

const styles = StyleSheet.create({
  others: { marginTop: 24 },
  play: { marginTop: 32 },
});

/** The devices of the account. The player leads here when there are too many of them. */
export function DeviceManagement() {
  // Only the row of this device shows an id, and it comes from the store and not from the loaded
  // list.
  const deviceId = useStore(({ userData }) => userData?.deviceId);
  const navigation = useNavigation();
  const openPlayer = useOpenPlayer();
  // The params are optional: opened without a play request, the page just lists devices and never
  // shows the start button.
  const { params } = useRoute<RouteProp<Pick<SectionRoutes, 'DeviceManagement'>>>();
  const { devices, deleting, askToDelete, message, isBusy, load } = useDevices();

  // All hooks stand above this early return, so their order is the same with and without a list.
  // After a failed load the message appears here, with load as the retry.
  if (!devices) {
    return <LoadingPage message={message} isBusy={isBusy} load={load} />;
  }
  const { thisDevice, others, remainingCount } = devices;
  // What the middleware refused for want of a free place.
  const refused = params?.playerData as PlayRequest | undefined;
  // Takes the request as an argument because refused may be undefined, and the button that calls
  // this exists only when it is not.
  const playInPlace = async (request: PlayRequest) => {
    // Leaving comes first and is awaited, so the player is not asked to open while this page is
    // still being closed.
    await pageHistory.stepBackBy(() => navigation.goBack());
    await openPlayer(request);
  };
  // This device gets no onPress and hence no delete icon. Among the others, each id found in
  // deleting turns its own row's icon into a spinner, so several deletions can show at once.
  return (
    <Background>
      <ScrollView contentContainerStyle={[sectionListStyles.container, androidContentOffset]}>
        <SectionListHeader title={t('SETTINGS.MY_DEVICE').toUpperCase()} />
        <DeviceListItem
          name={thisDevice.name}
          deviceId={deviceId}
          description={thisDevice.registered ? '' : t('SETTINGS.DEVICE_NOT_REGISTERED')}
          deviceType={thisDevice.category}
          testID="device_0"
        />
        {others.length > 0 ? (
          <View style={styles.others}>
            <SectionListHeader title={t('SETTINGS.OTHER_DEVICES').toUpperCase()} />
            {others.map((device, index) => (
              <DeviceListItem
                key={device.id}
                name={device.name}
                deviceType={device.category}
                isDeleting={deleting.includes(device.id)}
                onPress={() => askToDelete(device)}
                testID={`device_${index}`}
              />
            ))}
          </View>
        ) : null}
        {refused && remainingCount >= 1 ? (
          <View style={styles.play}>
            <Text style={globalStyles.secondaryDescription}>
              {t('SETTINGS.REGISTER_DEVICE_TXT')}
            </Text>
            <FormButtons
              buttons={[
                {
                  title: t('COMMON.START_LIVE_TV'),
                  testID: 'start_live_tv',
                  // Offered only with a remainingCount of at least 1. At 0 the button stays away
                  // even though a request is waiting, and it appears when a new list reports a
                  // free place.
                  onPress: () => void playInPlace(refused),
                },
              ]}
            />
          </View>
        ) : null}
      </ScrollView>
    </Background>
  );
}
