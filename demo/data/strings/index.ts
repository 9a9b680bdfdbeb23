import type { Language } from '../types.ts';
import { textIn } from '../words.ts';
import { common } from './common.ts';
import { partner } from './partner.ts';
import { recordings } from './recordings.ts';
import { settings } from './settings.ts';
import { smallGroups } from './smallGroups.ts';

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
      value: textIn(language, columns).replace('{base}', baseUrl),
    })),
  );
}
