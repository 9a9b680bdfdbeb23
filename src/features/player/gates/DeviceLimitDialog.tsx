import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Device, getOrientation, lockToPortrait } from '@/base/device';
import { globalStyles, Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { Button, Hr, Icon } from '@/ui';

interface DeviceLimitDialogProps {
  goToDevices: () => void;
  close: () => void;
  isFreemium?: boolean;
}

const MAX_WIDTH = 620;

const styles = StyleSheet.create({
  window: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.95)',
    paddingHorizontal: Device.isPhone ? Theme.primaryMargin : '20%',
  },
  content: { width: '100%', maxWidth: MAX_WIDTH, maxHeight: '90%' },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 20, height: 20, marginRight: 12 },
  title: {
    flexShrink: 1,
    fontFamily: Theme.regularFont,
    fontSize: 25,
    color: Theme.primaryTextColor,
  },
  rule: { marginVertical: 16 },
  // Scrolls only where the window is too low for it.
  description: { flexGrow: 0, flexShrink: 1, marginBottom: 24 },
  paragraphs: { gap: 12 },
  column: { flexDirection: 'column-reverse', gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: Theme.BU },
  buttonInRow: { alignSelf: 'auto' },
});

/** A phone held in landscape for the player has no room for the text. */
async function turnToPortrait(): Promise<void> {
  const orientation = await getOrientation();
  if (orientation.startsWith('LANDSCAPE')) await lockToPortrait();
}

/** Too many devices play with this account. */
export function DeviceLimitDialog({
  goToDevices,
  close,
  isFreemium = false,
}: DeviceLimitDialogProps) {
  useEffect(() => {
    if (Device.isPhone) void turnToPortrait();
  }, []);
  const isWide = !Device.isPhone;
  const paragraphs = isFreemium
    ? ['SETTINGS.DEVICE_LIMIT_DESCRIPTION___PACKAGE.BENEFIT']
    : ['SETTINGS.DEVICE_EXCEEDED', 'SETTINGS.DEVICE_EXCEEDED_INFO'];
  const title = t(isFreemium ? 'SETTINGS.DEVICE_LIMIT___PACKAGE.BENEFIT' : 'SETTINGS.DEVICE_LIMIT');
  const buttonStyle = isWide ? { button: styles.buttonInRow } : undefined;

  return (
    <View role="dialog" aria-modal aria-label={title.trim()} style={styles.window}>
      <View style={styles.content}>
        <View style={styles.titleRow}>
          <Icon name="warning_yellow_black" style={styles.icon} />
          <Text accessibilityRole="header" style={styles.title}>
            {title.trim()}
          </Text>
        </View>
        <Hr style={styles.rule} />
        <ScrollView style={styles.description} contentContainerStyle={styles.paragraphs}>
          {paragraphs.map((key) => (
            <Text key={key} style={globalStyles.secondaryDescription}>
              {t(key)}
            </Text>
          ))}
        </ScrollView>
        <View style={isWide ? styles.row : styles.column}>
          <Button
            isSecondary
            title={t('COMMON.OK')}
            onPress={close}
            style={buttonStyle}
            testID="confirm_button"
          />
          <Button
            title={t('SETTINGS.MANAGE_DEVICE_BTN')}
            onPress={goToDevices}
            style={buttonStyle}
            testID="manage_devices_button"
          />
        </View>
      </View>
    </View>
  );
}
