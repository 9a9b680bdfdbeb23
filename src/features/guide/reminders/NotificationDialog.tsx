import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Button, Hr, Icon } from '@/ui';

export interface NotificationDialogProps {
  text: string;
  onWatchPress: () => void;
  close: () => void;
  /** Lies over the player. */
  isLandscape?: boolean;
}

const MAX_LINES = 10;

const styles = StyleSheet.create({
  window: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: Theme.primaryMargin,
    backgroundColor: 'rgba(0, 0, 0, 0.95)',
  },
  wideWindow: { paddingHorizontal: '20%' },
  icon: { width: 48, height: 48, alignSelf: 'center', marginBottom: Theme.BU },
  text: { marginVertical: 1.5 * Theme.BU },
  column: { gap: Theme.BU },
  // The watch button comes first, so a reversed row has it on the right.
  row: { flexDirection: 'row-reverse', justifyContent: 'center', gap: Theme.BU },
  buttonInRow: { flexGrow: 1, flexBasis: 0, minWidth: 0, maxWidth: '40%' },
});

const buttonInRow = { button: styles.buttonInRow };

/** Tells that a programme begins, and offers to watch it. */
export function NotificationDialog({
  text,
  onWatchPress,
  close,
  isLandscape = false,
}: NotificationDialogProps) {
  const { width, height } = useWindowDimensions();
  // A phone held sideways has no height for one button below the other.
  const isWide = isLandscape || Device.isTabletOrWeb || width > height;
  const buttonStyle = isWide ? buttonInRow : undefined;
  const title = t('REMIND.TITLE');
  return (
    <View
      role="dialog"
      aria-modal
      aria-label={title}
      style={[styles.window, isWide && styles.wideWindow]}
    >
      <Icon name="alarm" style={styles.icon} />
      <Text accessibilityRole="header" style={globalStyles.title}>
        {title}
      </Text>
      <Hr />
      <Text numberOfLines={MAX_LINES} style={[globalStyles.secondaryDescription, styles.text]}>
        {text}
      </Text>
      <View style={isWide ? styles.row : styles.column}>
        <Button
          title={t('REMIND.BTN_WATCH')}
          testID="reminder_watch"
          style={buttonStyle}
          onPress={() => {
            onWatchPress();
            close();
          }}
        />
        <Button
          isSecondary
          title={t('REMIND.BTN_CANCEL')}
          testID="reminder_cancel"
          style={buttonStyle}
          onPress={close}
        />
      </View>
    </View>
  );
}
