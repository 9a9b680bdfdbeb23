import type { Language, Words } from '../../data/types.ts';
import { LOCALES } from '../../server/languages.ts';
import type { Name, Text } from './types.ts';

/** The form of an answer: one language, and addresses under which the client reaches this program. */
export interface Form {
  locale: Language;
  baseUrl: string;
}

export function toTexts(words: Partial<Words>): Text[] {
  return LOCALES.flatMap((locale) => {
    const value = words[locale];
    return value === undefined ? [] : [{ locale, value }];
  });
}

export function toNames(words: Words): Name[] {
  return LOCALES.map((locale) => ({ locale, name: words[locale] }));
}

export function toIso(at: number): string {
  return new Date(at).toISOString();
}
