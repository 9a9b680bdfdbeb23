import { isOffTrack } from '../trackChoice';
import { toShortCode } from './languageCodes';

const OFF_LABEL = '--';

/** The code by which the language settings know the name of a track's language. */
export function getTrackLabel({ id, language = '' }: { id: string; language?: string }): string {
  if (isOffTrack({ id })) return OFF_LABEL;
  const code = toShortCode(language);
  return code.charAt(0).toUpperCase() + code.slice(1);
}
