import { Device } from '@/base/device';
import { isPlatformAndroid } from '../../runtime/flags';

const MARGINS =
  Device.isTablet && !isPlatformAndroid ? { top: 120, bottom: 160 } : { top: 28, bottom: 56 };

/** Above the first row of a menu and below the last one. */
export const itemMagins = () => MARGINS;
