import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { backKey } from '@/platform/backKey';
import { NavigationBarBackButton, popApp } from '@/ui/header';
import { toggleDatePicker, useGuideDatePicker } from './useGuideDatePicker';

/** Leaves the guide; on a phone with the day picker open, closes that first. */
export function EpgBackHandler() {
  const { isOpen } = useGuideDatePicker('epg-nav-back-button-component');
  const isFocused = useIsFocused();
  const isPickerFirst = isOpen && !Device.isTablet;

  // The key asks the latest first: this one is there before those of what lies open in the guide.
  useLayoutEffect(() => {
    // The guide stays open in its section while the viewer is elsewhere.
    if (!isFocused) return;
    return backKey.addHandler(() => {
      if (isPickerFirst) toggleDatePicker();
      else popApp();
      return true;
    });
  }, [isFocused, isPickerFirst]);

  return (
    <NavigationBarBackButton
      label={t('COMMON.BACK')}
      onPress={isPickerFirst ? toggleDatePicker : popApp}
    />
  );
}
