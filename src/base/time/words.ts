import { Device } from '../device';
import { t } from '../translations';
import { getDayAndMonth, getHoursAndMinutes, getPlainDate, type Time } from './digits';
import { MINUTES_PER_HOUR, SECONDS_PER_MINUTE } from './units';

// Times and lengths with words in them: names of days and months, the locale's dates, "1 h 30 min".

const SHORT_DAY_LENGTH = 2;
const SHORT_MONTH_LENGTH = 3;

const WEEKDAY_KEYS = [
  'DATE.SUNDAY',
  'DATE.MONDAY',
  'DATE.TUESDAY',
  'DATE.WEDNESDAY',
  'DATE.THURSDAY',
  'DATE.FRIDAY',
  'DATE.SATURDAY',
] as const;

const MONTH_KEYS = [
  'MONTH.JANUARY',
  'MONTH.FEBRUARY',
  'MONTH.MARCH',
  'MONTH.APRIL',
  'MONTH.MAY',
  'MONTH.JUNE',
  'MONTH.JULY',
  'MONTH.AUGUST',
  'MONTH.SEPTEMBER',
  'MONTH.OCTOBER',
  'MONTH.NOVEMBER',
  'MONTH.DECEMBER',
] as const;

const PLATFORM_LOCALES = new Map([
  ['sk', 'sk-SK'],
  ['cs', 'cs-CZ'],
  ['cz', 'cs-CZ'],
]);

const DEFAULT_DATE_OPTIONS: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: 'short',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
};

/** Weekday number, 0 for Sunday, to text key. */
export const DAY_NAMES: Readonly<Record<number, string>> = Object.freeze({ ...WEEKDAY_KEYS });

function translateName(key: string | undefined, length?: number): string {
  if (!key) return '';
  const name = t(key);
  return typeof length === 'number' ? name.slice(0, length) : name;
}

/** `weekday` counts from 0, Sunday; `length` cuts the name. */
export const formatDay = (weekday: number, length?: number): string =>
  translateName(WEEKDAY_KEYS[weekday], length);

/** `month` counts from 0, January; `length` cuts the name. */
export const formatMonth = (month: number, length?: number): string =>
  translateName(MONTH_KEYS[month], length);

export const getDayTranslationShort = (weekday: number): string =>
  formatDay(weekday, SHORT_DAY_LENGTH);

/** "Mo." */
export const formatShortDay = (time: Time): string =>
  `${getDayTranslationShort(new Date(time).getDay())}.`;

/** "5. Mar" */
export function formatDayOfMonth(time: Time): string {
  const date = new Date(time);
  return `${date.getDate()}. ${formatMonth(date.getMonth(), SHORT_MONTH_LENGTH)}`;
}

/** "Today" at the beginning of a text; the middleware writes it small. */
export function getTodayAsFirstWord(): string {
  const today = t('COMMON.TODAY');
  return today.charAt(0).toUpperCase() + today.slice(1);
}

/** "Mo, 05.03." */
export const formatDayTime = (time: Time): string =>
  `${getDayTranslationShort(new Date(time).getDay())}, ${getDayAndMonth(time)}`;

// Making a formatter costs far more than using one, and lists format a date for every row.
const formatters = new Map<string, Intl.DateTimeFormat>();

function getFormatter(locale: string, options: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
  const key = `${locale} ${JSON.stringify(options)}`;
  let formatter = formatters.get(key);
  if (!formatter) {
    formatter = new Intl.DateTimeFormat(locale === 'default' ? undefined : locale, options);
    formatters.set(key, formatter);
  }
  return formatter;
}

/**
 * Android devices differ in their locale data, so there the text is always day, month, year and
 * time in digits, whatever the locale and the options.
 */
export function toLocaleDateString(
  time: Time,
  locale = 'default',
  options: Intl.DateTimeFormatOptions = DEFAULT_DATE_OPTIONS,
): string {
  const date = new Date(time);
  if (Number.isNaN(date.getTime())) return '';
  if (Device.isAndroid) return `${getPlainDate(date)}, ${getHoursAndMinutes(date)}`;
  return getFormatter(PLATFORM_LOCALES.get(locale) ?? locale, options).format(date);
}

/** "1 h 30 min", in the long form with the words for "remaining" around it. */
export function getDurationString(seconds?: number, short = false): string | undefined {
  if (!seconds) return undefined;
  const allMinutes = Math.round(seconds / SECONDS_PER_MINUTE);
  const hours = Math.floor(allMinutes / MINUTES_PER_HOUR);
  const minutes = allMinutes % MINUTES_PER_HOUR;
  const text = hours
    ? `${hours} ${t('COMMON.H')} ${minutes} ${t('COMMON.MIN')}`
    : `${minutes || 1} ${t('COMMON.MIN')}`;
  return short ? text : `${t('COMMON.REMAINING_LEFT')} ${text} ${t('COMMON.REMAINING_RIGHT')}`;
}

export const getDurationMinutesString = (seconds?: number, unitKey = 'COMMON.MIN'): string =>
  seconds ? `${Math.round(seconds / SECONDS_PER_MINUTE)} ${t(unitKey)}` : '';
