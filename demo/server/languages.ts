/*
 * Translates between the language codes of requests and the locales used for lookups. Reading goes
 * through CODES, which takes both CS and CZ for Czech, in either case: "cs" becomes "CZ", and
 * toLocale turns that into "cs".
 */
import type { Language } from '../data/types.ts';
import { badRequest } from './answer.ts';

/** Language codes of the middleware; records and the CMS use the locales "sk", "cs", "en". */
export type LanguageCode = 'SK' | 'CZ' | 'EN';

export const LOCALES = ['sk', 'cs', 'en'] as const;

const CODE_LOCALES: Readonly<Record<LanguageCode, Language>> = { SK: 'sk', CZ: 'cs', EN: 'en' };
const CODES = new Map<string, LanguageCode>([
  ['SK', 'SK'],
  ['CZ', 'CZ'],
  ['CS', 'CZ'],
  ['EN', 'EN'],
]);

export function findLanguageCode(text: string): LanguageCode | undefined {
  return CODES.get(text.toUpperCase());
}

export function readLanguageCode(text: string): LanguageCode {
  const code = findLanguageCode(text);
  if (!code) throw badRequest('The language must be SK, CZ or EN');
  return code;
}

export function toLocale(code: LanguageCode): Language {
  return CODE_LOCALES[code];
}
