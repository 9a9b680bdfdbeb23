import { deviceInfo } from '@/platform/deviceInfo';
import { orientation } from '@/platform/orientation';
import { appWindow } from '@/platform/window';
import { DEVICE_ORIENTATION, Device } from './device';
import { isPhone } from './isPhone';
import { isLandscape } from './orientation';

/** Runs once at the very start: constants, theme and screens read the record as they load. */
export async function initializeState(): Promise<void> {
  Object.assign(Device, appWindow.getSize());
  if (Device.isWeb) {
    Device.orientation = DEVICE_ORIENTATION.LANDSCAPE;
    return;
  }

  Device.orientation = isLandscape(await orientation.getOrientation())
    ? DEVICE_ORIENTATION.LANDSCAPE
    : DEVICE_ORIENTATION.PORTRAIT;
  Device.isIos = deviceInfo.os === 'ios';
  Device.isAndroid = !Device.isIos;

  Device.isPhone = await isPhone();
  Device.isTablet = !Device.isPhone;
  Device.isTabletOrWeb = Device.isTablet;
  Device.platformString = Device.isPhone ? 'phone' : 'tablet';

  // Before the locks: should they fail, the middleware must still be told which device this is.
  await deviceInfo.load();

  if (Device.isPhone) await orientation.lockToPortrait();
  else await orientation.lockToLandscape();
}
