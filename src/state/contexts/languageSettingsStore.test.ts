/*
 * Checks how the language store gets from names and codes to the tracks of a stream, with a small
 * object in place of the API. It offers just the three calls that the store makes.
 */
import type { Api } from '@/data/api';
import { createLanguageSettingsStore } from './languageSettingsStore';

const AUDIO = [
  { name: 'Slovak', playerValues: ['sk', 'slk'] },
  { name: 'English', playerValues: ['en', 'eng'] },
];
const SUBTITLES = [{ name: 'Czech', playerValues: ['cs'] }];
const AUDIO_TRACKS = [{ language: 'slk' }, { language: 'eng' }];
const TEXT_TRACKS = [{ language: 'cs' }];

const makeStore = (preferredAudioLanguage: string) =>
  createLanguageSettingsStore(
    () =>
      ({
        fetchLanguage: async () => ({ applicationLanguage: 'EN', preferredAudioLanguage }),
        fetchAudioLanguages: async () => AUDIO,
        fetchSubtitleLanguages: async () => SUBTITLES,
      }) as unknown as Api,
  );

// "English" has the player values `en` and `eng`, which match the second audio track. "Klingon" is
// in no entry, so nothing matches. Subtitles are undefined both times because loading doesn't set
// them.
test.each([
  ['English', 'eng'],
  ['Klingon', undefined],
])('preferred audio %s gives the track %s', async (preferred, language) => {
  const store = makeStore(preferred);
  await store.load();
  const { audioTrack, subtitleTrack } = store
    .getState()
    .getPreferredLanguageSettings({ audioTracks: AUDIO_TRACKS, textTracks: TEXT_TRACKS });
  expect([audioTrack?.language, subtitleTrack]).toEqual([language, undefined]);
});

test('subtitles follow the track chosen last, until they are switched off or another viewer comes', async () => {
  const store = makeStore('English');
  const { setSubtitleLang, getPreferredLanguageSettings } = store.getState();
  const find = () => getPreferredLanguageSettings({ textTracks: TEXT_TRACKS }).subtitleTrack;
  // The entry and the track both say `cs`, so this works only if `cze` is turned into the standard
  // code first.
  await setSubtitleLang({ language: 'cze' });
  expect(find()).toBe(TEXT_TRACKS[0]);
  await setSubtitleLang(null);
  expect(find()).toBeUndefined();
  await setSubtitleLang({ language: 'cze' });
  await store.load();
  expect(find()).toBeUndefined();
});

test('tracks carry the names of their languages once those are known', async () => {
  const store = makeStore('English');
  const label = (language: string) => store.getState().getAudioTrackLabel({ language });
  expect(label('slk')).toBe('SLK');
  await store.load();
  // `SLK` is found because codes are compared in lower case; `fr` is in no entry and comes back in
  // capitals.
  expect(['SLK', 'fr'].map(label)).toEqual(['Slovak', 'FR']);
});
