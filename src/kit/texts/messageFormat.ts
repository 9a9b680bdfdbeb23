import type { i18n, Module } from 'i18next';
import { type Formatters, IntlMessageFormat } from 'intl-messageformat';

type Values = Record<string, unknown>;

/** Texts of the payment service, which have a form of their own. */
const PLAIN_GROUP = 'cleeng.';
const PLAIN_VALUE = /\{\{\s*([^{}\s]+)\s*\}\}/g;
const NEEDS_PARSER = /\{|''/;

const isUsable = (value: unknown): boolean =>
  value !== undefined && value !== null && !Number.isNaN(Number(value));

/** The formats of the platform are slow to make, and all texts share a few of them. */
function remember<Options, Format>(
  make: (locales?: string | string[], options?: Options) => Format,
) {
  const made = new Map<string, Format>();
  return (locales?: string | string[], options?: Options): Format => {
    const key = JSON.stringify([locales, options]);
    const format = made.get(key) ?? make(locales, options);
    made.set(key, format);
    return format;
  };
}

/** Writes nothing in the place of a value that is missing or no number. */
const blankable = <Format extends Intl.NumberFormat | Intl.DateTimeFormat>(format: Format) =>
  ({
    format: (value: number) => (isUsable(value) ? format.format(value) : ''),
  }) as Format;

const formatters = {
  getNumberFormat: remember((locales, options?: Intl.NumberFormatOptions) =>
    blankable(new Intl.NumberFormat(locales, options)),
  ),
  getDateTimeFormat: remember((locales, options?: Intl.DateTimeFormatOptions) =>
    blankable(new Intl.DateTimeFormat(locales, options)),
  ),
  getPluralRules: remember(
    (locales, options?: Intl.PluralRulesOptions) => new Intl.PluralRules(locales, options),
  ),
} as Formatters;

/** The parser refuses a text for a value that was not passed; here each value counts as passed. */
const withEveryValue = (values: Values): Values => new Proxy(values, { has: () => true });

const messages = new Map<string, IntlMessageFormat>();

function formatMessage(text: string, values: Values, language: string): string {
  const key = `${language} ${text}`;
  let message = messages.get(key);
  if (!message) {
    message = new IntlMessageFormat(text, language, undefined, { formatters, ignoreTag: true });
    messages.set(key, message);
  }
  const written = message.format(withEveryValue(values) as Record<string, string>);
  return Array.isArray(written) ? written.join('') : String(written);
}

const fillPlain = (text: string, values: Values): string =>
  text.replace(PLAIN_VALUE, (_, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : '',
  );

/** Fills the values into a text. Never throws: a text with a slip in it is shown as it is written. */
export const messageFormat: Module & {
  type: 'i18nFormat';
  init: (instance: i18n) => void;
  parse: (
    text: unknown,
    values: Values,
    language: string,
    namespace: string,
    key: string,
    details?: { resolved?: { usedLng?: string } },
  ) => string;
} = {
  type: 'i18nFormat',
  init: () => {},
  parse(text, values, language, _namespace, key, details) {
    // A key that names a group of texts.
    if (typeof text !== 'string') return lastSegment(key);
    if (key.startsWith(PLAIN_GROUP)) return fillPlain(text, values);
    if (!NEEDS_PARSER.test(text)) return text;
    try {
      // English that stands in for a missing text keeps the word forms of English.
      return formatMessage(text, values, details?.resolved?.usedLng ?? language);
    } catch (error) {
      console.warn(`The text "${key}" could not be filled in`, error);
      return text;
    }
  },
};

/** What a viewer sees of a key without text. */
export const lastSegment = (key: string): string => key.slice(key.lastIndexOf('.') + 1);
