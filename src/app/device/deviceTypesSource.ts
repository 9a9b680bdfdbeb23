/*
 * Wraps the build's address for device types in an object.
 */
import { BUILD_SETTINGS } from '@/app/constants/buildSettings';

export const DEVICE_TYPES_SOURCE = { url: BUILD_SETTINGS.deviceTypesUrl };
