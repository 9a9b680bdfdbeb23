import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { fontStyles, globalStyles } from '@/base/theme';
import { t } from '@/base/translations';
import { backKey } from '@/platform/backKey';
import { links } from '@/platform/links';
import { Button, Hr, Icon } from '@/ui';
import { getStoreLink } from './getStoreLink';

const MAX_WIDTH = 560;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: 'black', padding: 24 },
  content: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' },
  icon: { width: 25, height: 25, alignSelf: 'center', marginBottom: 12 },
  title: { textAlign: 'center' },
  rule: { marginVertical: 20 },
  button: {
    minWidth: 225,
    marginTop: 32,
    alignSelf: Device.isTabletOrWeb ? 'center' : 'stretch',
  },
});

function update() {
  // A browser has the newest version once it loads the page again.
  if (Device.isWeb) location.reload();
  else void links.open(getStoreLink(APP_CONSTANTS.APP_METADATA, Device.isAndroid));
}

/** Nothing leads out of this page but the update. */
export function ForceUpdate() {
  useEffect(() => backKey.addHandler(() => true), []);
  return (
    <View style={styles.page}>
      <View style={styles.content}>
        <Icon name="warning_yellow" style={styles.icon} />
        <Text accessibilityRole="header" style={[fontStyles.title, styles.title]}>
          {t('COMMON.APP_UPDATE_AVAILABLE_TITLE_MOBILES')}
        </Text>
        <Hr style={styles.rule} />
        <Text style={globalStyles.secondaryDescription}>
          {t('COMMON.APP_UPDATE_AVAILABLE_DESCRIPTION_MOBILES')}
        </Text>
        <Button
          title={t('COMMON.APP_UPDATE_BTN_MOBILES')}
          onPress={update}
          style={{ button: styles.button }}
          testID="update_button"
        />
      </View>
    </View>
  );
}
