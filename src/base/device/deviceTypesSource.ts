import { BUILD_SETTINGS } from '../constants/buildSettings';

export const DEVICE_TYPES_SOURCE = { url: BUILD_SETTINGS.deviceTypesUrl };
