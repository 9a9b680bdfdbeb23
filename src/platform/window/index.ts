import { Dimensions, PixelRatio } from 'react-native';
import type { AppWindow } from './types';

function sizeOf(area: 'window' | 'screen') {
  const { width, height } = Dimensions.get(area);
  return { width, height };
}

export const appWindow: AppWindow = {
  getSize: () => sizeOf('window'),
  getScreenSize: () => sizeOf('screen'),
  getPixelRatio: () => PixelRatio.get(),
};
