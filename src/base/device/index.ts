export {
  getDeviceBrightness,
  restoreBrightness,
  saveBrightness,
  setAppBrightness,
} from './brightness';
export { DEVICE_ORIENTATION, Device, type DeviceRecord } from './device';
export {
  getAppBuildNumber,
  getApplicationName,
  getAppVersion,
  getDeviceId,
  getDeviceModel,
  getDeviceName,
  getDeviceSystemVersion,
  getDeviceType,
  getTolvaDeviceType,
} from './identity';
export { initializeState } from './initializeState';
export {
  addNetInfoListener,
  CONNECTION_TYPE,
  getNetInfo,
  isOffline,
  useIsInternetReachable,
  useNetInfo,
  whenOnline,
} from './network';
export {
  addOrientationListener,
  addOrientationLockListener,
  getOrientation,
  lockToLandscape,
  lockToPortrait,
  Orientation,
  removeOrientationListener,
  removeOrientationLockListener,
  unlockAllOrientations,
  useScreenOrientation,
} from './orientation';
export {
  allowScreenOff,
  hideBars,
  keepScreenOn,
  setNavigationBarHidden,
  showBars,
} from './screen';
export {
  getActualHeight,
  getActualWidth,
  getDeviceAspectRatio,
  getDeviceSize,
  getScaledValueByDevice,
} from './size';
