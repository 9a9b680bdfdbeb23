/*
 * Tells the viewer that the device limit is reached and offers the way to the device list or out.
 * On a phone it also turns the screen upright when it appears.
 */
import { useEffect } from 'react';
import { Device, getOrientation, lockToPortrait } from '@/base/device';
import { t } from '@/base/translations';
import { Notice } from '@/ui';

interface DeviceLimitDialogProps {
  goToDevices: () => void;
  close: () => void;
  /**
   * Changes the title and the message only; the buttons are the same.
   */
  isFreemium?: boolean;
}

const GROUND = { backgroundColor: 'rgba(0, 0, 0, 0.95)' };

/** A phone held in landscape for the player has no room for the text. */
async function turnToPortrait(): Promise<void> {
  // The prefix matches both landscape directions. A phone already upright is not locked.
  const orientation = await getOrientation();
  if (orientation.startsWith('LANDSCAPE')) await lockToPortrait();
}

/** Too many devices play with this account. */
export function DeviceLimitDialog({
  goToDevices,
  close,
  isFreemium = false,
}: DeviceLimitDialogProps) {
  // The empty list makes this run once, on mount, and not on later renders.
  useEffect(() => {
    if (Device.isPhone) void turnToPortrait();
  }, []);
  // One paragraph for freemium, two otherwise; each key is translated separately.
  const paragraphs = isFreemium
    ? ['SETTINGS.DEVICE_LIMIT_DESCRIPTION___PACKAGE.BENEFIT']
    : ['SETTINGS.DEVICE_EXCEEDED', 'SETTINGS.DEVICE_EXCEEDED_INFO'];
  const title = t(isFreemium ? 'SETTINGS.DEVICE_LIMIT___PACKAGE.BENEFIT' : 'SETTINGS.DEVICE_LIMIT');
  return (
    <Notice
      title={title.trim()}
      message={paragraphs.map((key) => t(key))}
      icon="warning_yellow_black"
      isIconBeside
      style={GROUND}
      buttons={[
        {
          title: t('SETTINGS.MANAGE_DEVICE_BTN'),
          onPress: goToDevices,
          testID: 'manage_devices_button',
        },
        { title: t('COMMON.OK'), onPress: close, isSecondary: true, testID: 'confirm_button' },
      ]}
    />
  );
}
