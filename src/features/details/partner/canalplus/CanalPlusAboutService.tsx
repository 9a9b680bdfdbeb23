import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { getMotionTime } from '@/platform/motion';
import { FormButtons, ModalHeader, SafeArea } from '@/ui';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.primaryBackgroundColor },
  content: { flex: 1, justifyContent: 'space-between' },
  buttons: { marginBottom: 24 },
});

/** The partner's picture of its service. */
export const CanalPlusAboutService = ({ close }: { close: () => void }) => (
  <View
    role="dialog"
    aria-label={t('PARTNER.CANALPLUS.INFO_ABOUT_SERVICE_MOBILES')}
    style={styles.page}
  >
    <Image
      // These texts hold addresses.
      source={t(
        Device.isPhone
          ? 'PARTNER.CANALPLUS.ABOUT.IMG_URL_MOBILES'
          : 'PARTNER.CANALPLUS.ABOUT.IMG_URL_TABLET_WEB',
      )}
      contentFit="cover"
      transition={getMotionTime(150)}
      style={StyleSheet.absoluteFill}
    />
    <SafeArea style={styles.content}>
      <View>
        <ModalHeader onPress={close} />
      </View>
      <FormButtons
        buttons={[{ title: t('PARTNER.CANALPLUS.I_UNDERSTAND_BTN'), onPress: close }]}
        style={styles.buttons}
      />
    </SafeArea>
  </View>
);
