import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Button } from '../buttons/Button';

interface PageNoticeProps {
  message: string;
  onRetry?: () => void;
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 16, paddingVertical: 96, paddingHorizontal: 32 },
  message: {
    maxWidth: 560,
    fontFamily: Theme.regularFont,
    fontSize: Theme.primaryFontSize,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
  // Buttons take the whole width otherwise.
  button: { alignSelf: 'center', minWidth: 195 },
});

/** In the place of a page's content: why there is none, and what to do about it. */
export const PageNotice = ({ message, onRetry }: PageNoticeProps) => (
  <View style={styles.notice}>
    <Text accessibilityRole="alert" style={styles.message}>
      {message}
    </Text>
    {onRetry ? (
      <Button
        title={t('COMMON.RETRY')}
        onPress={onRetry}
        testID="retry_button"
        style={{ button: styles.button }}
      />
    ) : null}
  </View>
);
