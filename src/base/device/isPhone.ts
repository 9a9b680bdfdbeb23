import { deviceInfo } from '@/platform/deviceInfo';
import { appWindow } from '@/platform/window';
import {
  type DeviceFacts,
  getDeviceTypesList,
  lookUpDeviceType,
  requestDeviceTypes,
} from './deviceTypesList';
import { recallType, rememberType } from './rememberedType';
import { isLargeScreen, isPhoneByScreen } from './screenRule';

/** Only the first start waits for the list; later on a new answer counts from the next start. */
async function findType(facts: DeviceFacts): Promise<string> {
  const keep = async (list: unknown) => {
    const type = lookUpDeviceType(list, facts.brand, facts.device) ?? '';
    await rememberType(facts, type);
    return type;
  };
  const known = await recallType(facts);
  if (known === undefined) return keep(await getDeviceTypesList(facts));
  requestDeviceTypes(facts).then(keep, () => {});
  return known;
}

/** The list of known devices decides on Android; the size of the screen decides the rest. */
export async function isPhone(): Promise<boolean> {
  const { os, apiLevel } = deviceInfo;
  const screen = appWindow.getScreenSize();
  const brand = deviceInfo.brand.toLowerCase();
  const device = deviceInfo.boardCode.toLowerCase();

  const type = await findType({
    brand,
    device,
    ...screen,
    biggerSide: Math.max(screen.width, screen.height),
    isTabletFormat: isLargeScreen(screen),
  });
  if (os === 'android' && type) return type === 'phone';

  return isPhoneByScreen({
    isIos: os === 'ios',
    apiLevel,
    screen,
    hasSystemBars: await appWindow.hasSystemBars(),
    pixelRatio: appWindow.getPixelRatio(),
  });
}
