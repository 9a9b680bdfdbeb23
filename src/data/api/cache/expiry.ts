import { HOUR } from '@/base/time/units';
import type { ChannelsResult } from '@/models/records/television';

/** How long an answer of the channel caches is used. */
export const CHANNELS_VALIDITY = HOUR;

/** An entry that does not exist has no expiry time and counts as expired. */
export const hasItemExpired = (expiresIn: number | undefined) =>
  expiresIn === undefined || expiresIn <= Date.now();

/** The channel lists also say what is on air, so the first programme that ends makes them stale. */
export function haveChannelsExpired(
  expiresIn: number | undefined,
  answer: ChannelsResult | undefined,
): boolean {
  if (hasItemExpired(expiresIn)) return true;
  const now = Date.now();
  return (
    answer?.items?.some(({ live }) => live !== undefined && live !== null && live.end <= now) ??
    true
  );
}
