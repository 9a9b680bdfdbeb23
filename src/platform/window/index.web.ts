import { Dimensions, PixelRatio } from 'react-native';
import { standIns } from '../face';
import type { AppWindow } from './types';

function getSize() {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}

// The browser's screen is the monitor, which says nothing about the phone that is played.
export const appWindow: AppWindow = standIns
  ? { ...standIns.window, getSize }
  : {
      getSize,
      getScreenSize: () => ({ width: screen.width, height: screen.height }),
      hasSystemBars: async () => false,
      getPixelRatio: () => PixelRatio.get(),
    };
