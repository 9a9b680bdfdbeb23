import { APP_CONSTANTS } from '@/base/constants';
import { quoteFilterText } from '@/data/connector/utils/filters';

export interface ShowTimesParams {
  title?: string;
  channelId: number | string;
  /** End of the showing at hand, in ms since 1970. */
  endTime: number;
}

/** The comparisons are part of the keys. */
export function makeShowTimesFilter({
  title,
  channelId,
  endTime,
}: ShowTimesParams): Record<string, string | number> {
  return {
    'channel.id=': channelId,
    'startTime=ge': new Date(endTime).toISOString(),
    'endTime=le': new Date(endTime + APP_CONSTANTS.SHOWTIMES_END_TIME_OFFSET).toISOString(),
    ...(title && { 'program.title=': quoteFilterText(title) }),
  };
}
