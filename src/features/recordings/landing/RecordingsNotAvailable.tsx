/*
 * Shows a notice that recordings are not active, with a button below it only if the caller passes
 * a label. Whether something can be bought, and what a press does, is left to the caller.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Button, Hr, Icon } from '@/ui';

interface RecordingsNotAvailableProps {
  /**
   * Required even without a label, although no button is there to call it then.
   */
  onConfirm: () => void;
  /** Missing: nothing can be bought. */
  confirmLabel?: string;
}

const { isTabletOrWeb } = Device;

/**
 * `flexGrow` makes the content at least as tall as the scroll view, so a short text sits in the
 * middle and a long one still scrolls. A quarter of the width on either side leaves half of it for
 * the text on tablets and the web.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Theme.BU,
    paddingVertical: 48,
    paddingHorizontal: isTabletOrWeb ? '25%' : Theme.primaryMargin,
  },
  heading: { flexDirection: isTabletOrWeb ? 'row' : 'column', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24 },
  title: { flexShrink: 1, marginBottom: 0 },
});

const button = { button: { alignSelf: 'center', minWidth: 225 } } as const;

/** For viewers whose package has no recordings. */
export const RecordingsNotAvailable = ({
  onConfirm,
  confirmLabel,
}: RecordingsNotAvailableProps) => (
  <ScrollView contentContainerStyle={styles.content}>
    <View style={styles.heading}>
      <Icon name="warning_yellow_black" style={styles.icon} />
      <Text accessibilityRole="header" style={[globalStyles.title, styles.title]}>
        {t('COMMON.RECORDINGS_INACTIVE_TITLE')}
      </Text>
    </View>
    <Hr />
    <Text style={globalStyles.secondaryDescription}>
      {t('COMMON.RECORDINGS_INACTIVE_DESCRIPTION___PACKAGE.BENEFIT')}
    </Text>
    {confirmLabel ? (
      <Button title={confirmLabel} onPress={onConfirm} testID="confirm_button" style={button} />
    ) : null}
  </ScrollView>
);
