import { Device } from '@/app/device'
import { t } from '@/app/translations'

const WEEKDAY_KEYS = [
  'DATE.SUNDAY',
  'DATE.MONDAY',
  'DATE.TUESDAY',
  'DATE.WEDNESDAY',
  'DATE.THURSDAY',
  'DATE.FRIDAY',
  'DATE.SATURDAY',
]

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
]

const PLATFORM_LOCALES: Partial<Record<string, string>> = Object.assign(Object.create(null), {
  sk: 'sk-SK',
  cs: 'cs-CZ',
  cz: 'cs-CZ',
})

const DEFAULT_DATE_OPTIONS: Intl.DateTimeFormatOptions = {
  year: 'numeric',
  month: 'short',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
}

export type Time = number | string | Date

export const twoDigits = (value: number): string => String(value).padStart(2, '0')

function translateName(keys: string[], index: number, length?: number): string {
  const key = keys[index]
  if (!key) return ''
  const name = t(key)
  return typeof length === 'number' ? name.slice(0, length) : name
}

/** `weekday` counts from 0, Sunday. */
export const formatDay = (weekday: number, length?: number): string =>
  translateName(WEEKDAY_KEYS, weekday, length)

/** `month` counts from 0, January. */
export const formatMonth = (month: number, length?: number): string =>
  translateName(MONTH_KEYS, month, length)

export function getHoursAndMinutes(time: Time): string {
  const date = new Date(time)
  return `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`
}

export function getDayAndMonth(time: Time): string {
  const date = new Date(time)
  return `${twoDigits(date.getDate())}.${twoDigits(date.getMonth() + 1)}.`
}

export const getDayDotMonthDotYear = (time: Time): string =>
  `${getDayAndMonth(time)}${new Date(time).getFullYear()}`

// Making a formatter costs far more than using one, and lists format a date for every row.
const formatters = new Map<string, Intl.DateTimeFormat>()

function getFormatter(locale: string, options: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
  const key = `${locale} ${JSON.stringify(options)}`
  let formatter = formatters.get(key)
  if (!formatter) {
    formatter = new Intl.DateTimeFormat(locale === 'default' ? undefined : locale, options)
    formatters.set(key, formatter)
  }
  return formatter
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
  const date = new Date(time)
  if (Number.isNaN(date.getTime())) return ''
  if (Device.isAndroid) {
    const day = `${date.getDate()}. ${date.getMonth() + 1}. ${date.getFullYear()}`
    return `${day}, ${getHoursAndMinutes(date)}`
  }
  return getFormatter(PLATFORM_LOCALES[locale] ?? locale, options).format(date)
}
