import { useState } from 'react';
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import type { SimpleNotificationItem } from '@/models/records/notices';
import { appManager } from '@/state/manager';
import { Button, type ConfirmationModalContextValue, SafeArea } from '@/ui';

interface SimpleNotificationProps {
  notifiactionResponse: NonNullable<SimpleNotificationItem['smallScreen']>;
  notificationID: SimpleNotificationItem['id'];
  setModalContent: ConfirmationModalContextValue['setModalContent'];
}

const notificationsStylePhone = StyleSheet.create({
  page: { flex: 1 },
  box: { flex: 1 },
  background: { width: '100%', height: '100%', justifyContent: 'space-between' },
  picture: { flex: 1, marginTop: 60, width: '100%' },
  footer: { alignItems: 'center', paddingHorizontal: 24, paddingVertical: 30 },
  button: { alignSelf: 'center', width: '100%', minWidth: 300, maxWidth: 500 },
});

const notificationsStyleWeb = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.primaryBackgroundColor,
  },
  box: { width: '60%', height: '60%' },
  background: { width: '100%', height: '100%' },
  picture: { flex: 1, margin: 50 },
  footer: { width: '70%', alignItems: 'center', paddingVertical: 30 },
  button: { alignSelf: 'center', minWidth: 300, maxWidth: 500 },
});

const styles = Device.isWeb ? notificationsStyleWeb : notificationsStylePhone;
const isPortrait = Device.isPhone;

/** One picture and one button. The notice stays until it is marked as read. */
export function SimpleNotification({
  notifiactionResponse: { imageUrlPortrait, imageUrlLandscape, buttonString },
  notificationID,
  setModalContent,
}: SimpleNotificationProps) {
  const [isMarking, setIsMarking] = useState(false);

  const markAsRead = async () => {
    setIsMarking(true);
    try {
      await appManager.connector.notifications.markSimpleNotification(notificationID, 'read');
      setModalContent(null);
    } catch (error) {
      // The next press tries again.
      console.warn('The notice could not be marked as read', error);
      setIsMarking(false);
    }
  };

  const footer = (
    <SafeArea style={styles.footer}>
      <Button
        title={t(buttonString)}
        onPress={markAsRead}
        isDisabled={isMarking}
        style={{ button: styles.button }}
        testID="notice_button"
      />
    </SafeArea>
  );

  return (
    <View role="dialog" aria-modal style={styles.page}>
      <View style={styles.box}>
        <ImageBackground
          source={
            isPortrait
              ? APP_CONSTANTS.SIMPLE_NOTIFICATION_PORTRAIT_BACKGROUND
              : APP_CONSTANTS.SIMPLE_NOTIFICATION_LANDSCAPE_BACKGROUND
          }
          style={styles.background}
        >
          <Image
            source={{ uri: isPortrait ? imageUrlPortrait : imageUrlLandscape }}
            resizeMode="contain"
            style={styles.picture}
          />
          {Device.isWeb ? null : footer}
        </ImageBackground>
      </View>
      {Device.isWeb ? footer : null}
    </View>
  );
}
