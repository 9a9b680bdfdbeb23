import { isPlatformAndroid, isPlatformIos } from '../runtime/flags';

/** Everything small that components and the player share, for applications built on the kit. */
export {
  isPlatformAndroid,
  isPlatformAndroidtv,
  isPlatformFiretv,
  isPlatformIos,
  isPlatformTvos,
  isPlatformWeb,
} from '../runtime/flags';
export { getBrowserName } from './browserName';
export { rgbaToHex, withAlpha } from './colors';
export { createTestIDGetter } from './createTestIDGetter';
export { getCurrentDevice, getDeviceId, getPlatformName } from './currentDevice';
export { stripHtmlTags } from './stripHtmlTags';
export { dateTimeText, getDurationString, timeDateText } from './timeTexts';
export {
  decodeBase64Token,
  decodedCleengToken,
  decodedToken,
  extractCleengDataFromCorvaneToken,
} from './tokens';
export { useOnActiveState } from './useOnActiveState';
export { usePrevious } from './usePrevious';
export { useThrottleFn } from './useThrottleFn';
export { useUpdateEffect } from './useUpdateEffect';

/** Phones and tablets; television platforms don't count. */
export const isPlatformNative = isPlatformAndroid || isPlatformIos;
