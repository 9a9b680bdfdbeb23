/*
 * Shows the app version and the build number as a single centred line, with a larger top margin on
 * tablets.
 */
import { StyleSheet, Text } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device, getAppBuildNumber } from '@/base/device';
import { fontStyles } from '@/base/theme';
import { t } from '@/base/translations';
import { Background } from '@/ui';

/**
 * Evaluated once on import, so the margin depends on the kind of device and not on its current
 * orientation.
 */
const styles = StyleSheet.create({
  version: { marginTop: Device.isTablet ? 59 : 32, textAlign: 'center' },
});

export const AppInfo = () => (
  <Background>
    <Text style={[fontStyles.subtitle, styles.version]}>
      {`${t('COMMON.VERSION')}: ${APP_CONSTANTS.APP_VERSION} ${getAppBuildNumber()}`}
    </Text>
  </Background>
);
