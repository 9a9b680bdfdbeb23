import type { Size } from '../window/types';
import { DEVICE_SIZES } from './deviceSizes';

// Phones with a long side of less than this many times the short one are not made any more.
const SHORTEST_SHAPE = { phone: 1.5, tablet: 1.2 };

/**
 * The part of a browser window that a device takes up: its own size, cut a little where the
 * window is low. A window too small for that is the device, as in tests and on real phones.
 */
export function frameSize(device: 'phone' | 'tablet', isLandscape: boolean, browser: Size): Size {
  const { width, height } = DEVICE_SIZES[device];
  const long = Math.max(width, height);
  const short = Math.min(width, height);
  const [browserLong, browserShort] = isLandscape
    ? [browser.width, browser.height]
    : [browser.height, browser.width];
  const fits = browserShort >= short && browserLong >= short * SHORTEST_SHAPE[device];
  if (!fits) return browser;
  const side = Math.min(long, browserLong);
  return isLandscape ? { width: side, height: short } : { width: short, height: side };
}
