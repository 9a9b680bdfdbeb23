import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isOffline, whenOnline } from '@/base/device';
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

/** What failed for want of a network is tried again with the next one. */
function useRetryOnline(retry: () => void) {
  const retryShown = useEffectEvent(retry);
  useEffect(() => {
    let isShown = true;
    void isOffline().then(async (wasOffline) => {
      if (wasOffline) await whenOnline();
      if (wasOffline && isShown) retryShown();
    });
    return () => {
      isShown = false;
    };
  }, []);
}

/** In the place of a page's content: why there is none, and what to do about it. */
export function PageNotice({ message, onRetry }: PageNoticeProps) {
  useRetryOnline(() => onRetry?.());
  return (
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
}
