import { getHoursAndMinutes } from '@/base/time/digits';
import { formatDayTime } from '@/base/time/words';
import type { RecordingModel, RecordingSeriesModel } from '@/models/items';
import type { TitleFormat } from '@/models/items/types';
import { getShownTitle } from '@/models/rules/assetHelpers';
import type { ParentalLockConfig } from '@/models/rules/parentalControlRules';

/** The first line of a row. */
export const getRowTitle = (
  item: RecordingModel | RecordingSeriesModel,
  parentalLock: ParentalLockConfig,
  format: TitleFormat,
): string =>
  getShownTitle(item, parentalLock, format, 'RECORDINGS.LOCKED') ||
  // Some records tell nothing of their programme but its title.
  (item.modelType === 'recording' && item.data.title) ||
  '';

/** The second line of a row: "Mo, 05.03. | 09:05 - 10:00 | Sport 2", or what kind of series it is. */
export function getSubtitle(item: RecordingModel | RecordingSeriesModel): string {
  if (item.modelType === 'recordingSeries') {
    const metaData = item.getMetaData();
    return [metaData.getGenreString(), metaData.getParentalRatingString()]
      .filter(Boolean)
      .join(' | ');
  }
  const start = item.getStartTime();
  if (!start) return item.getChannelName() ?? '';
  const time = `${getHoursAndMinutes(start)} - ${getHoursAndMinutes(item.getEndTime())}`;
  return [formatDayTime(start), time, item.getChannelName()].filter(Boolean).join(' | ');
}
