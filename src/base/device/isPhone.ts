import { deviceInfo } from '@/platform/deviceInfo';
import { appWindow } from '@/platform/window';
import { getDeviceTypesList, lookUpDeviceType } from './deviceTypesList';
import { isLargeScreen, isPhoneByScreen } from './screenRule';

/** The list of known devices decides on Android; the size of the screen decides the rest. */
export async function isPhone(): Promise<boolean> {
  const { os, apiLevel } = deviceInfo;
  const screen = appWindow.getScreenSize();
  const brand = deviceInfo.brand.toLowerCase();
  const device = deviceInfo.boardCode.toLowerCase();

  const types = await getDeviceTypesList({
    brand,
    device,
    ...screen,
    biggerSide: Math.max(screen.width, screen.height),
    isTabletFormat: isLargeScreen(screen),
  });
  const type = os === 'android' ? lookUpDeviceType(types, brand, device) : undefined;
  if (type !== undefined) return type === 'phone';

  return isPhoneByScreen({
    isIos: os === 'ios',
    apiLevel,
    screen,
    windowHeight: appWindow.getSize().height,
    pixelRatio: appWindow.getPixelRatio(),
  });
}
