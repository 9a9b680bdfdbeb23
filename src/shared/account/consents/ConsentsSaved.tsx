/*
 * Tells how saving the consents went and offers one button to close. A warning replaces the
 * success heading and the success text together, so the two cannot disagree.
 */
import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { Button } from '@/ui';
import { InfoPage } from '@/ui/infoPage';

/**
 * The minimum wins in narrow places: 30% of a parent 600 wide would be 180, so the button gets
 * 200.
 */
const styles = StyleSheet.create({
  buttonHolder: { alignSelf: 'center', width: Device.isPhone ? '95%' : '30%', minWidth: 200 },
});

/** A choice can be saved and still come with a word of warning. */
export const ConsentsSaved = ({ warning, onClose }: { warning?: string; onClose: () => void }) => (
  <InfoPage
    hideIcon
    heading={t(warning ? 'CONSENTS.SETTINGS_SAVE_ERROR_TITLE' : 'CONSENTS.SETTINGS_SAVE_OK_TITLE')}
    message={warning || t('CONSENTS.SETTINGS_SAVE_OK_DESCRIPTION')}
  >
    <View style={styles.buttonHolder}>
      <Button title={t('COMMON.CLOSE')} onPress={onClose} testID="consents_close_button" />
    </View>
  </InfoPage>
);
