import { Device } from '../device';
import { t } from '../translations';
import { getPlainDate, type Time } from './dates';
import { getHoursAndMinutes } from './digits';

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
