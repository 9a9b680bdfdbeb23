import type { Language } from '../types.ts';
import { common } from './common.ts';
import { partner } from './partner.ts';
import { recordings } from './recordings.ts';
import { settings } from './settings.ts';
import { smallGroups } from './smallGroups.ts';

const COLUMN = { en: 0, sk: 1, cs: 2 } as const;
const GROUPS = {
  COMMON: common,
  SETTINGS: settings,
  RECORDINGS: recordings,
  PARTNER: partner,
  ...smallGroups,
};

/** All texts of the app's interface in one language, as `/home/getStrings` sends them. */
export function strings(baseUrl: string, language: Language): { id: string; value: string }[] {
  return Object.entries(GROUPS).flatMap(([prefix, texts]) =>
    Object.entries(texts).map(([key, columns]) => ({
      id: prefix === '' ? key : `${prefix}.${key}`,
      value: columns[COLUMN[language]].replace('{base}', baseUrl),
    })),
  );
}
