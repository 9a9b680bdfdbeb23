import i18next from 'i18next';

/** A text of the kit's own translations; English stands in where the app has not loaded them. */
export function kitText(key: string, english: string): string {
  return i18next.t(key, { ns: 'vebo', defaultValue: english }) || english;
}
