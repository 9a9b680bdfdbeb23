import { deviceInfo } from '@/platform/deviceInfo';

export const DEVICE_ORIENTATION = {
  PORTRAIT: 'PORTRAIT',
  LANDSCAPE: 'LANDSCAPE',
} as const;

interface DeviceRecord {
  isAndroid: boolean;
  isIos: boolean;
  isPhone: boolean;
  /** Also true on television boxes and laptops that run phone apps. */
  isTablet: boolean;
  isTabletOrWeb: boolean;
  /** Has the web layout. A browser that plays a phone hasn't; `isWebBased` tells what draws. */
  isWeb: boolean;
  platformString: 'mobile' | 'phone' | 'tablet' | 'web';
  orientation?: keyof typeof DEVICE_ORIENTATION;
  /** Size of the window when the app started; `getDeviceSize` gives the present one. */
  width?: number;
  height?: number;
}

const isWeb = deviceInfo.os === 'web';

/** What the app runs on. `initializeState` fills it before any screen is loaded. */
export const Device: DeviceRecord = {
  isAndroid: false,
  isIos: false,
  isPhone: false,
  isTablet: false,
  isTabletOrWeb: isWeb,
  isWeb,
  platformString: isWeb ? 'web' : 'mobile',
};
