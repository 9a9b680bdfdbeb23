/*
 * Works out the text shown for an audio or subtitle track. A language code found in the track is
 * turned into a name through i18next; failing that, a track that stands alone is called the
 * default. Audio then gets its channel layout added, while other tracks fall back to their label,
 * code or id.
 */
import { isValid } from '@cospired/i18n-iso-languages';
import i18next from 'i18next';
import { TrackKind, TrackType } from '../../core/constants';
import type { PlayerTrack } from '../../core/types';
import { LANGUAGE_NAMES, loadLanguageNames } from './languageNames';

const LAYOUTS: Record<number, string> = { 6: ' (Dolby 5.1)', 8: ' (Dolby 7.1)' };
/**
 * 'en-US' becomes 'en', but 'en-us' does not match and stays whole.
 */
const WITH_REGION = /[a-z]{2}-[A-Z]{2}/;

export const getAudioLabel = (channels: number | undefined): string => LAYOUTS[channels ?? 0] ?? '';

/**
 * Either the kind or the id is enough, in upper or lower case.
 */
const isOff = ({ kind, id }: PlayerTrack) =>
  [kind, id].some((text) => text?.toLowerCase() === TrackKind.Empty);

const getCode = ({ language = '' }: PlayerTrack): string =>
  WITH_REGION.test(language) ? (language.split('-')[0] ?? '') : language;

const nameLanguage = (code: string) => i18next.t(`languages.${code}`, { ns: LANGUAGE_NAMES });

/** One sound, or the same in several layouts. */
function isOneSound(tracks: readonly PlayerTrack[]): boolean {
  const channels = tracks.map((track) => track.channels);
  // Channels 2 and 6 are layouts of one sound; 2 and 2 are not, nor is a list where one count is
  // unknown or 0.
  const areLayouts = channels.every(Boolean) && new Set(channels).size === tracks.length;
  return tracks.length === 1 || (tracks.length > 1 && areLayouts);
}

/** Whether a track without a language is the one that anybody would expect. */
function isDefault({ type }: PlayerTrack, tracks: readonly PlayerTrack[]): boolean {
  if (type === TrackType.Text) return tracks.filter((one) => !isOff(one)).length === 1;
  return type === TrackType.Audio && isOneSound(tracks);
}

function getBaseName(track: PlayerTrack, tracks: readonly PlayerTrack[]): string {
  // The order is the priority: a label that is itself a code, such as 'cs', counts only if the
  // language is no valid one.
  const codes = [track.type === TrackType.Video ? '' : getCode(track), track.label, track.id];
  const code = codes.find((one) => one && isValid(one));
  if (code) return nameLanguage(code);
  return isDefault(track, tracks) ? i18next.t('player.defaultAudioTrack', { ns: 'vebo' }) : '';
}

/** Names a track of sound or subtitles among the others of its list. */
export function getTrackLabel(
  track: PlayerTrack | null | undefined,
  tracks: readonly PlayerTrack[],
): string {
  if (!track) return '';
  // Not awaited, so a label made before the table arrives has to be asked for again to show the
  // name.
  void loadLanguageNames();
  if (track.type === TrackType.Text && isOff(track))
    return i18next.t('common.none', { ns: 'vebo' });
  const name = getBaseName(track, tracks);
  // Audio ends here even with an empty name, so its label and id are never shown as they are.
  if (track.type === TrackType.Audio) return name + getAudioLabel(track.channels);
  return name || track.label || getCode(track) || track.id;
}
