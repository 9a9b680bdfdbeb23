import { Dimensions, PixelRatio } from 'react-native';
import type { AppWindow } from './types';

function sizeOf(area: 'window' | 'screen') {
  const { width, height } = Dimensions.get(area);
  return { width, height };
}

/**
 * Apps draw beneath the bars, so the window is mostly as large as the screen, and only its insets
 * tell. Android gives none before the first layout: then there are bars, as on nearly every device.
 */
async function hasSystemBars(): Promise<boolean> {
  if (sizeOf('window').height !== sizeOf('screen').height) return true;
  // Its answer is fixed as it loads, and the pages need one, too: not before it is asked for.
  const { initialWindowMetrics } = await import('react-native-safe-area-context');
  if (!initialWindowMetrics) return true;
  const { top, bottom, left, right } = initialWindowMetrics.insets;
  return top + bottom + left + right > 0;
}

export const appWindow: AppWindow = {
  getSize: () => sizeOf('window'),
  getScreenSize: () => sizeOf('screen'),
  hasSystemBars,
  getPixelRatio: () => PixelRatio.get(),
};
