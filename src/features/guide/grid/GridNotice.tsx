/*
 * Tells the viewer about a failure, a running load or an empty result, in that order of
 * precedence. A failure is shown whether or not there are rows, and offers a retry; the other two
 * appear only while there are no rows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Button, NoDataText } from '@/ui';
import type { EpgGridProps } from './types';

const styles = StyleSheet.create({
  // Leaves the timeline's axis, and an upright phone's tabs, to the hand.
  whole: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    pointerEvents: 'box-none',
  },
  strip: {
    flexDirection: 'row',
    // A narrow phone has no room for both side by side.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 16,
    rowGap: 8,
    padding: 8,
    backgroundColor: Theme.secondaryBackgroundColor,
  },
  retry: { width: 240, alignSelf: 'center' },
  message: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: Theme.primaryFontSize,
    color: Theme.primaryTextColor,
    textAlign: 'center',
  },
});

/** Says why there are no rows, or no more of them. */
export function GridNotice({ data, isLoading, failure, loadingIndicator }: EpgGridProps) {
  const hasRows = data.length > 0;
  if (failure) {
    const notice = (
      <>
        <Text accessibilityRole="alert" style={styles.message}>
          {failure.message}
        </Text>
        <Button
          title={t('COMMON.RETRY')}
          onPress={failure.onRetry}
          style={{ button: styles.retry }}
        />
      </>
    );
    // With rows the notice is a strip that takes its own room in the layout, so they stay in view.
    // Without rows it fills the grid, and box-none lets touches beside the button pass through.
    return hasRows ? (
      <View style={styles.strip}>{notice}</View>
    ) : (
      <View style={styles.whole}>
        <View style={styles.failure}>{notice}</View>
      </View>
    );
  }
  // Also reached while further rows load: the ones already there stay without any indicator over
  // them.
  if (hasRows) return null;
  // The later style wins, so pointerEvents is none here: there is nothing to press, and touches go
  // to what lies beneath.
  return (
    <View style={[styles.whole, styles.untouched]}>
      {isLoading ? loadingIndicator() : <NoDataText />}
    </View>
  );
}
