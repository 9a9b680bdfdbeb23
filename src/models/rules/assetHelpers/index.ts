export {
  addLeadingZero,
  getHoursAndMinutes as formatTime,
  getTimeStringFromSeconds,
  zeroPad as prependZero,
} from '@/base/time/digits';
export {
  DAY_NAMES,
  formatDay,
  formatDayTime,
  formatMonth,
  getDayTranslationShort,
  getDurationMinutesString,
  getDurationString,
} from '@/base/time/words';
export { getErrorMessage } from '../../failures/errorMessage';
export { ITEM_TYPES } from '../../items/kinds';
export { getAssetGenre } from './assetRecord';
export * from './assetSubtitle';
export * from './infoList';
export * from './itemKinds';
export * from './itemTimes';
export * from './posterSizes';
export * from './presentation';
export * from './streamOptions';
export * from './titles';
export * from './tvTitle';
