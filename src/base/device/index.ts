export {
  getDeviceBrightness,
  restoreBrightness,
  saveBrightness,
  setAppBrightness,
} from './brightness';
export { DEVICE_ORIENTATION, Device } from './device';
export {
  getAppBuildNumber,
  getAppVersion,
  getDeviceId,
  getDeviceName,
  getDeviceSystemVersion,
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
  getOrientation,
  lockToLandscape,
  lockToPortrait,
  Orientation,
  removeOrientationListener,
  unlockAllOrientations,
  useScreenOrientation,
} from './orientation';
export {
  allowScreenOff,
  hideBars,
  keepScreenOn,
  showBars,
} from './screen';
export {
  getActualHeight,
  getActualWidth,
  getDeviceAspectRatio,
  getDeviceSize,
  getScaledValueByDevice,
} from './size';
