import { isFactorTv } from '../../runtime/flags';
import { useStore } from './mobileStore';
import { useTvStore } from './tvStore';

/** The variant that belongs to the device. Most readers take the one of phones everywhere. */
export const useDeviceStore = isFactorTv ? useTvStore : useStore;
