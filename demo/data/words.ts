import type { Three } from './material/types.ts';
import type { Words } from './types.ts';

export function words([en, sk, cs]: Three): Words {
  return { sk, cs, en };
}

/** The same text in every language. */
export function sameWords(text: string): Words {
  return { sk: text, cs: text, en: text };
}

/** For searches: case and accents do not count. */
export function plain(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}

export function containsText(
  title: Partial<Words>,
  originalTitle: string | undefined,
  plainText: string,
): boolean {
  return [title.sk, title.cs, title.en, originalTitle].some(
    (text) => text !== undefined && plain(text).includes(plainText),
  );
}
