import i18next from 'i18next';
import { common } from './english/common';
import { error } from './english/error';

const ENGLISH = { common, error };

type PathIn<Texts> = {
  [Name in keyof Texts & string]: Texts[Name] extends string
    ? Name
    : `${Name}.${PathIn<Texts[Name]>}`;
}[keyof Texts & string];

function findEnglish(key: string): string {
  let found: unknown = ENGLISH;
  for (const name of key.split('.')) found = (found as Record<string, unknown>)[name];
  return found as string;
}

/**
 * A text without values for the components that an app may draw without having started the kit's
 * translations: English stands in then. It knows two groups only, so that a build doesn't carry all.
 */
export function kitText(key: PathIn<typeof ENGLISH>): string {
  const english = findEnglish(key);
  return i18next.isInitialized
    ? i18next.t(key, { ns: 'vebo', defaultValue: english }) || english
    : english;
}
