import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { fontStyles } from '@/base/theme';
import { t } from '@/base/translations';
import { backKey } from '@/platform/backKey';
import { links } from '@/platform/links';
import { Button, Notice } from '@/ui';
import { getStoreLink } from './getStoreLink';

const ICON_SIZE = 25;

const styles = StyleSheet.create({
  button: {
    minWidth: 225,
    marginTop: 16,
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
    <Notice
      isPage
      icon="warning_yellow"
      iconSize={ICON_SIZE}
      title={t('COMMON.APP_UPDATE_AVAILABLE_TITLE_MOBILES')}
      titleStyle={fontStyles.title}
      message={t('COMMON.APP_UPDATE_AVAILABLE_DESCRIPTION_MOBILES')}
    >
      <Button
        title={t('COMMON.APP_UPDATE_BTN_MOBILES')}
        onPress={update}
        style={{ button: styles.button }}
        testID="update_button"
      />
    </Notice>
  );
}
