import { getOrigin, isSafeAddress } from '@/base/addresses';
import { BUILD_SETTINGS } from '@/base/constants/buildSettings';
import { HOUR, MINUTE, SECOND } from '@/base/time/units';
import { ErrorCodes } from '../core/constants';
import { EngineError } from '../core/playerErrors';
import type { PlayerSource } from '../core/types';

/** One ad as the tracking document of a session describes it. */
export interface TrackingAd {
  adId: string;
  adTitle?: string;
  startTimeInSeconds: number;
  durationInSeconds: number;
  /** An ISO 8601 duration. */
  skipOffset?: string;
  trackingEvents?: { eventType: string; beaconUrls: string[] }[];
  adVerifications?: { trackingEvents: { event: string; uri: string }[] }[];
}

export interface TrackingDocument {
  avails: { ads: TrackingAd[] }[];
}

const SESSION_TYPE = 'awsmediatailor';
const SESSION_PATH = '/v1/session/';
/** Of stream addresses, each for one format. */
const STREAM_PATHS = ['/v1/master/', '/v1/dash/'];
/** The stream waits for the answers, so they must not take for ever. */
const ANSWER_LIMIT = 10 * SECOND;

const DURATION = /^PT(?:(\d+)H)?(?:(\d+)M)?(?:([\d.]+)S)?$/;

const asksForSession = ({ ssai }: PlayerSource): boolean => ssai?.type === SESSION_TYPE;

/** Where to open the session of a stream; nothing when it has none. */
export function extractSessionUrl(source: PlayerSource): string | undefined {
  if (!asksForSession(source)) return undefined;
  const { url, ssai } = source;
  if (ssai?.sessionUrl) return ssai.sessionUrl;
  if (!url?.includes('mediatailor')) return undefined;
  const host = BUILD_SETTINGS.adSessionHost;
  const path = STREAM_PATHS.find((one) => url.includes(host + one));
  return path && url.replace(host + path, host + SESSION_PATH);
}

const refuse = (reason: string) => new EngineError(ErrorCodes.PLAYER_SOURCE_UNAVAILABLE, reason);

/** The answers of a session may name addresses relative to its own. */
export function combineUrl(sessionUrl: string, url: string): string {
  if (isSafeAddress(url)) return url;
  const origin = getOrigin(sessionUrl);
  if (!origin || !isSafeAddress(sessionUrl)) throw refuse('The ad session has no safe address');
  if (url.startsWith('/')) return origin + url;
  const path = sessionUrl.slice(origin.length).replace(/[?#].*$/s, '');
  return `${origin}${path.slice(0, path.lastIndexOf('/'))}/${url}`;
}

export function xmlTimeToMilliseconds(text: string): number | undefined {
  const [isDuration, hours = 0, minutes = 0, seconds = 0] = DURATION.exec(text) ?? [];
  if (isDuration === undefined) return undefined;
  const time = Number(hours) * HOUR + Number(minutes) * MINUTE + Number(seconds) * SECOND;
  return Number.isNaN(time) ? undefined : time;
}

/** The HTTP status tells nothing here: the answer counts. */
export async function askAdService(url: string, init: RequestInit = {}): Promise<unknown> {
  if (!isSafeAddress(url)) throw refuse('The ad session has no safe address');
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), ANSWER_LIMIT);
  const options: RequestInit = { credentials: 'omit', cache: 'no-store', signal: request.signal };
  let answer: string;
  try {
    answer = await (await fetch(url, { ...options, ...init })).text();
  } catch {
    throw new EngineError(ErrorCodes.NETWORK_FAILURE, 'No answer from the ad session', true);
  } finally {
    clearTimeout(timer);
  }
  try {
    return JSON.parse(answer);
  } catch {
    throw refuse('The ad session sent a broken answer');
  }
}

/** Tells a third party that something was seen. Nobody waits for it or hears of its failure. */
export async function sendBeacon(url: string): Promise<void> {
  if (!isSafeAddress(url)) return;
  const options: RequestInit = { mode: 'no-cors', credentials: 'omit', cache: 'no-store' };
  await fetch(url, options).catch(() => {});
}
