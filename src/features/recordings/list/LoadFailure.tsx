/*
 * Draws a strip with a failure message and a link to try again. It keeps no state: the caller
 * reloads on a press and removes the strip by no longer rendering it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Link } from '@/ui';

interface LoadFailureProps {
  message: string;
  onRetry: () => void;
}

/**
 * The message can shrink, so a long text breaks into lines, and `flexWrap` lets the link move
 * below it when both don't fit side by side.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 24,
    paddingHorizontal: 12,
    marginBottom: 12,
    borderRadius: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  message: {
    flexShrink: 1,
    paddingVertical: 12,
    fontFamily: Theme.regularFont,
    fontSize: Theme.primaryFontSize,
    color: Theme.primaryTextColor,
  },
  link: { alignSelf: 'auto' },
});

/** Above what an earlier load has brought. */
export const LoadFailure = ({ message, onRetry }: LoadFailureProps) => (
  <View style={styles.strip}>
    <Text accessibilityRole="alert" style={styles.message}>
      {message}
    </Text>
    <Link label={t('COMMON.RETRY')} onPress={onRetry} style={styles.link} testID="retry_link" />
  </View>
);
