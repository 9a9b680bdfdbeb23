import { hash } from '../random.ts';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

function letters(name: string, alphabet: string, length: number): string {
  const codes = Array.from(name, (letter) => letter.charCodeAt(0));
  return Array.from(
    { length },
    (_, place) => alphabet[hash(place, ...codes) % alphabet.length],
  ).join('');
}

/** Ids that look like those of the CMS and stay the same for the same name. */
export const documentId = (name: string) => letters(name, ALPHABET, 20);
export const rowId = (name: string) => letters(name, '0123456789abcdef', 13);
