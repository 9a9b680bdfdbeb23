import type { Three } from '../material/types.ts';

/** Key (without its prefix) to the text in English, Slovak and Czech. */
export type TextTable = Readonly<Record<string, Three>>;
