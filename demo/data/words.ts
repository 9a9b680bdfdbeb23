/*
 * Converts text tuples, ordered English, Slovak, Czech, to records by language or to a single
 * text, and matches titles for searches.
 */
import type { Three } from './material/types.ts';
import type { Language, Words } from './types.ts';

export function words([en, sk, cs]: Three): Words {
  return { sk, cs, en };
}

const COLUMN: Readonly<Record<Language, 0 | 1 | 2>> = { en: 0, sk: 1, cs: 2 };

export function textIn(language: Language, texts: Three): string {
  return texts[COLUMN[language]];
}

/** The same text in every language. */
export function sameWords(text: string): Words {
  return { sk: text, cs: text, en: text };
}

/** For searches: case and accents do not count. */
export function plain(text: string): string {
  // NFD splits accents from their letters so that they can be removed: "Žena" becomes "zena".
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

/**
 * `plainText` must already have gone through `plain`; only the titles are reduced here.
 */
export function containsText(
  title: Partial<Words>,
  originalTitle: string | undefined,
  plainText: string,
): boolean {
  return [title.sk, title.cs, title.en, originalTitle].some(
    (text) => text !== undefined && plain(text).includes(plainText),
  );
}
