import { I18nManager, StyleSheet } from 'react-native';
import { isFactorTv } from '@/kit/runtime/flags';
import { getSizeForDevice } from '../../overlayState/sizes';
import { TV_PLAYPAUSE_BUTTON_ICON_SIZE, TV_PLAYPAUSE_BUTTON_MARGIN_RIGHT } from '../tvSizes';

const SIZE = getSizeForDevice(56, TV_PLAYPAUSE_BUTTON_ICON_SIZE);
const SIDE_MARGIN = getSizeForDevice(0, TV_PLAYPAUSE_BUTTON_MARGIN_RIGHT);

export const playPauseStyles = StyleSheet.create({
  container: {
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 160,
    width: isFactorTv ? 1.5 * SIZE : 'auto',
    height: isFactorTv ? 1.5 * SIZE : 'auto',
    marginRight: I18nManager.isRTL ? 0 : SIDE_MARGIN,
  },
  icon: { width: SIZE, height: SIZE, alignSelf: 'center' },
});
