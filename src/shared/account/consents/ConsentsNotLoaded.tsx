/*
 * Stands in for the consents after a failed load, with the message, a retry button and an overlay
 * while a request runs. It keeps no state: the caller owns the message, the busy flag and the
 * retry.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/base/translations';
import { ActivityIndicator, FormButtons } from '@/ui';
import { InfoPage } from '@/ui/infoPage';

interface ConsentsNotLoadedProps {
  message: string;
  isBusy: boolean;
  onRetry: () => void;
  onClose?: () => void;
}

const styles = StyleSheet.create({ page: { flex: 1 } });

/** In place of the consents when they did not come. */
export const ConsentsNotLoaded = ({
  message,
  isBusy,
  onRetry,
  onClose,
}: ConsentsNotLoadedProps) => (
  <View style={styles.page}>
    <InfoPage message={message} onClose={onClose}>
      <FormButtons
        buttons={[{ title: t('COMMON.RETRY'), onPress: onRetry, testID: 'retry_button' }]}
      />
    </InfoPage>
    {isBusy ? <ActivityIndicator isOverlay /> : null}
  </View>
);
