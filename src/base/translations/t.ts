import { appI18n } from './appI18n';
import { replaceBrWithNewline } from './replaceBrWithNewline';

const NAMESPACE = 'common';
const FALLBACK = 'en';

const find = (language: string, key: string): string | undefined => {
  const text: unknown = appI18n.getResource(language, NAMESPACE, key);
  return typeof text === 'string' ? text : undefined;
};

/** The text of a key, or the key itself: titles and texts of the back ends go through as they are. */
export const t = (key: string): string =>
  replaceBrWithNewline(find(appI18n.language, key) ?? find(FALLBACK, key) ?? key);

/** For pages that may have to be shown before there are any texts. */
export function translateOr(key: string, fallback: string): string {
  const text = t(key);
  return text === key ? fallback : text;
}
