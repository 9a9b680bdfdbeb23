import type { Api } from '@/data/api';
import type { LanguageListEntry, LanguagePreferences } from '@/models/records/home';
import type { AppErrorHandler } from '@/state/contexts/appErrorHandler';
import { handleLanguageMismatch } from './handleLanguageMismatch';

const NO_SUBTITLES = '--';

export interface Languages {
  /** Codes that the app can be shown in; none where the viewer's preferences don't fit them. */
  options: readonly string[];
  /** As the next save sends them. */
  preferences: LanguagePreferences;
  audioLanguages: LanguageListEntry[];
}

export async function loadLanguages(
  api: Api,
  isSignedIn: boolean,
  setError: AppErrorHandler['setError'],
): Promise<Languages> {
  const [settings, config, audioLanguages = [], subtitleLanguages = []] = await Promise.all([
    api.fetchLanguage(),
    api.fetchTolvaConfig(),
    api.fetchAudioLanguages(),
    api.fetchSubtitleLanguages(),
  ]);
  // The player remembers subtitles by itself; here they are always saved as switched off.
  const noSubtitles = subtitleLanguages.find(({ playerValues }) =>
    playerValues.includes(NO_SUBTITLES),
  );
  const languages = {
    options: (config.stringModifications ?? []).map(({ language }) => language),
    preferences: {
      applicationLanguage: settings?.applicationLanguage ?? '',
      preferredAudioLanguage: settings?.preferredAudioLanguage,
      preferredSubtitlesLanguage: noSubtitles?.name ?? settings?.preferredSubtitlesLanguage,
    },
    audioLanguages,
  };
  const app = { current: settings?.applicationLanguage, options: languages.options };
  const audio = {
    current: settings?.preferredAudioLanguage,
    options: audioLanguages.map(({ name }) => name),
  };
  try {
    handleLanguageMismatch(isSignedIn ? { app, audio } : { app }, setError);
  } catch (error) {
    console.warn(error);
    return { ...languages, options: [] };
  }
  return languages;
}
