import type { Id } from '@/models/records/catalogue';

/** Text inside double quotes in the middleware's filter and search language. */
export const quoteFilterText = (text: string) => `"${text.replace(/["\\]/g, '\\$&')}"`;

/** The comparison is part of key or value: `{ serieId: '=5' }` reads "serieId==5". */
export function makeElasticFilter(
  conditions: Record<string, string | number | boolean>,
  separator = ' and ',
): string {
  return Object.entries(conditions)
    .map(([key, value]) => `${key}=${value}`)
    .join(separator);
}

export interface EpgFilter {
  channelIds?: readonly Id[];
  /** Moments in ms since 1970. */
  from?: number;
  to?: number;
}

/** Selects every programme that touches the window. */
export function makeEpgFilter({ channelIds, from, to }: EpgFilter): string {
  const conditions: string[] = [];
  if (channelIds) conditions.push(`channel.id=in=(${channelIds.join(',')})`);
  if (from) conditions.push(`endTime=ge=${new Date(from).toISOString()}`);
  if (to) conditions.push(`startTime=le=${new Date(to).toISOString()}`);
  return conditions.join(';');
}
