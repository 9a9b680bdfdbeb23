import { quoteFilterText } from '@/data/connector/utils/filters';

const DAY = 24 * 60 * 60 * 1000;
/** How far ahead other showings are looked for. */
export const SHOWTIMES_END_TIME_OFFSET = 7 * DAY;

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
    'endTime=le': new Date(endTime + SHOWTIMES_END_TIME_OFFSET).toISOString(),
    ...(title && { 'program.title=': quoteFilterText(title) }),
  };
}
