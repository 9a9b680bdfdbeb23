export { DEFAULT_DEVICE_CONFIG, type DeviceSettings, readDeviceSettings } from './deviceSettings';
export { DeviceStorage, type StorageItem } from './deviceStorage';
export {
  DEVICE_STORAGE_ACTIONS,
  type DeviceSettingsState,
  type DeviceStorageAction,
  deviceStorageReducer,
} from './deviceStorageReducer';
export { STORAGE_KEYS } from './storageKeys';
