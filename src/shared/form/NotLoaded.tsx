import { StyleSheet, View } from 'react-native';
import { t } from '@/base/translations';
import { ActivityIndicator, FormButtons } from '@/ui';
import { InfoPage } from '@/ui/infoPage';

interface NotLoadedProps {
  message: string;
  isBusy: boolean;
  onRetry: () => void;
  onClose?: () => void;
  /** Lets the page's own background be seen. */
  isClear?: boolean;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  clear: { backgroundColor: 'transparent' },
});

/** In place of a page whose content did not come. */
export const NotLoaded = ({ message, isBusy, onRetry, onClose, isClear }: NotLoadedProps) => (
  <View style={styles.page}>
    <InfoPage message={message} onClose={onClose} style={isClear && styles.clear}>
      <FormButtons
        buttons={[{ title: t('COMMON.RETRY'), onPress: onRetry, testID: 'retry_button' }]}
      />
    </InfoPage>
    {isBusy ? <ActivityIndicator isOverlay /> : null}
  </View>
);
