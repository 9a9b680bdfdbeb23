import { getYearMonthDay, zeroPad } from '@/base/time/digits';
import {
  extractTimes,
  getNextPrimeHour,
  selectNextTimeRange,
  type TagTime,
} from '@/models/cms/primeTime';

const YESTERDAY_PRIME_HOUR = 20;

/** The form of times in addresses: local time, no zone. */
function formatTagTime(now: Date, dayOffset: number, { hour, minute }: Omit<TagTime, 'dayOffset'>) {
  const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() + dayOffset);
  const date = getYearMonthDay(day);
  return `${date}T${zeroPad(hour)}:${zeroPad(minute)}:00.000`;
}

const replaceYesterdayPrimetime = (url: string, now: Date) =>
  url.replaceAll(
    'YESTERDAY_PRIMETIME',
    formatTagTime(now, -1, { hour: YESTERDAY_PRIME_HOUR, minute: 0 }),
  );

function replacePrimetime(url: string, now: Date): string {
  const hour = getNextPrimeHour(now.getHours());
  // Hour 0 is the coming midnight.
  return url.replaceAll('PRIMETIME', formatTagTime(now, hour === 0 ? 1 : 0, { hour, minute: 0 }));
}

const replaceDynamicYesterday = (url: string, now: Date) =>
  url.replace(/<yesterday_time@[^<>]*>/g, (tag) => {
    const [time] = extractTimes(tag);
    return time ? formatTagTime(now, -1, time) : tag;
  });

const replaceDynamicStart = (url: string, now: Date) =>
  url.replace(/<today_time@[^<>]*>/g, (tag) => {
    const time = selectNextTimeRange(extractTimes(tag), now.getHours());
    return time ? formatTagTime(now, time.dayOffset, time) : tag;
  });

/** Puts times in the place of an address's time tags; a tag without a usable time stays. */
export function replaceTags(url: string, now: Date = new Date()): string {
  // "YESTERDAY_PRIMETIME" first: it contains the other tag.
  const steps = [
    replaceYesterdayPrimetime,
    replacePrimetime,
    replaceDynamicYesterday,
    replaceDynamicStart,
  ];
  return steps.reduce((expanded, step) => step(expanded, now), url);
}

/** Leaves an address alone that names a language already or is no plain address with one query. */
export function addLanguageParam(url: string, language: string): string {
  const candidate = `${url}${url.includes('?') ? '&' : '?'}lang=${language}`;
  const isPlain = candidate.split('?').length === 2 && candidate.split('lang=').length === 2;
  return isPlain ? candidate : url;
}

export const isAbsoluteUrl = (url: string) => /^https?:\/\/[^/]+\//i.test(url);
