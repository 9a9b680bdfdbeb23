/*
 * Decides which audio and subtitle tracks of a stream suit the viewer, and names tracks for
 * display. `load` clears the old choices, fetches preferences and language lists, and turns the
 * preferred audio name into an entry with its player codes; tracks are later matched against those
 * codes. Subtitles get their entry when the viewer picks a track. The ids of the tracks selected
 * in the player are kept beside this as plain state.
 */
import { createStore, type StoreApi } from 'zustand';
import type { Api } from '@/data/api';
import type { LanguageListEntry, LanguagePreferences } from '@/models/records/home';
import { getStandardLanguageCode } from '@/models/rules/recordingHelpers';

type TrackId = number | string;

export interface PlayerTrack {
  language: string;
}

export interface LanguageSettingsValue {
  /** The tracks that the viewer prefers among those of a stream. */
  readonly getPreferredLanguageSettings: <Track extends PlayerTrack>(tracks: {
    textTracks?: readonly Track[];
    audioTracks?: readonly Track[];
  }) => { subtitleTrack: Track | undefined; audioTrack: Track | undefined };
  readonly setPreferredLangSettings: (
    preferences: LanguagePreferences | undefined,
    audioLanguages?: readonly LanguageListEntry[],
    subtitleLanguages?: readonly LanguageListEntry[],
  ) => void;
  /** No track: no subtitles. */
  readonly setSubtitleLang: (track?: PlayerTrack | null) => Promise<void>;
  /** Tracks chosen in the player; the next stream that offers them starts with them. */
  readonly selectedPlayerAudioId: TrackId | undefined;
  readonly setSelectedPlayerAudioId: (id: TrackId | undefined) => void;
  readonly selectedPlayerTextId: TrackId | undefined;
  readonly setSelectedPlayerTextId: (id: TrackId | undefined) => void;
  readonly getAudioTrackLabel: (track: PlayerTrack) => string;
  readonly getTextTrackLabel: (track: PlayerTrack) => string;
}

type LanguageSettingsStore = StoreApi<LanguageSettingsValue> & {
  /**
   * For another viewer: forgets the choices of the one before, then reads what the middleware holds
   * for this one, but for preferences that are known already.
   */
  load(known?: LanguagePreferences): Promise<void>;
};

type Entries = readonly LanguageListEntry[];

/**
 * Stands for no preference: with no player values it matches no track, so the look-ups need no
 * special case.
 */
const NO_ENTRY: LanguageListEntry = { name: '', playerValues: [] };

const findByName = (entries: Entries, name?: string) =>
  entries.find((entry) => entry.name === name) ?? NO_ENTRY;

/**
 * With several matching tracks the first in the stream's order wins, whatever the order of the
 * player values.
 */
const findTrack = <Track extends PlayerTrack>(
  tracks: readonly Track[] | undefined,
  { playerValues }: LanguageListEntry,
) => tracks?.find(({ language }) => playerValues.includes(language));

/**
 * Until `load` has filled the entries nothing is found, and the label is the code in capitals.
 */
function getLabel(entries: Entries, { language }: PlayerTrack): string {
  const code = language.toLowerCase();
  const entry = entries.find(({ playerValues }) => playerValues.includes(code));
  return entry?.name ?? language.toUpperCase();
}

export function createLanguageSettingsStore(getApi: () => Api): LanguageSettingsStore {
  // These four lie outside the store's state, so a change to them notifies no subscriber; the
  // functions below read them afresh at each call.
  let preferredAudio = NO_ENTRY;
  let preferredSubtitles = NO_ENTRY;
  let audioEntries: Entries = [];
  let subtitleEntries: Entries = [];

  const store = createStore<LanguageSettingsValue>()((set) => ({
    selectedPlayerAudioId: undefined,
    selectedPlayerTextId: undefined,
    setSelectedPlayerAudioId: (selectedPlayerAudioId) => set({ selectedPlayerAudioId }),
    setSelectedPlayerTextId: (selectedPlayerTextId) => set({ selectedPlayerTextId }),

    getPreferredLanguageSettings: ({ textTracks, audioTracks }) => ({
      subtitleTrack: findTrack(textTracks, preferredSubtitles),
      audioTrack: findTrack(audioTracks, preferredAudio),
    }),
    // The audio preference is replaced by each call, and a name that isn't in the list clears it.
    // Without subtitle languages the subtitle preference stays as it was.
    setPreferredLangSettings(preferences, audioLanguages = [], subtitleLanguages = []) {
      preferredAudio = findByName(audioLanguages, preferences?.preferredAudioLanguage);
      if (subtitleLanguages.length === 0) return;
      preferredSubtitles = findByName(subtitleLanguages, preferences?.preferredSubtitlesLanguage);
    },
    async setSubtitleLang(track) {
      if (!track) {
        preferredSubtitles = NO_ENTRY;
        return;
      }
      const entries = (await getApi().fetchSubtitleLanguages()) ?? [];
      // Without a list the code can't be looked up, so the earlier preference stays. With a list
      // that lacks the code, the preference is cleared instead.
      if (entries.length === 0) return;
      const code = getStandardLanguageCode(track.language);
      preferredSubtitles =
        entries.find(({ playerValues }) => playerValues.includes(code)) ?? NO_ENTRY;
    },
    getAudioTrackLabel: (track) => getLabel(audioEntries, track),
    getTextTrackLabel: (track) => getLabel(subtitleEntries, track),
  }));

  // Numbers the loads, so that only the latest may write its answer. If a second load starts while
  // the first waits, `viewers` is 2, the first still holds 1 and returns without a change.
  let viewers = 0;
  async function load(known?: LanguagePreferences): Promise<void> {
    viewers += 1;
    const viewer = viewers;
    // Done before the first wait, so that the choices of the viewer before don't apply while the
    // requests run, nor after one of them has failed.
    preferredAudio = NO_ENTRY;
    preferredSubtitles = NO_ENTRY;
    store.setState({ selectedPlayerAudioId: undefined, selectedPlayerTextId: undefined });
    const api = getApi();
    // Known preferences pass through `Promise.all` as they are and save one request. A single
    // failure rejects the whole load, and the language lists used for labels stay as they were.
    const [preferences, audioLanguages = [], subtitleLanguages = []] = await Promise.all([
      known ?? api.fetchLanguage(),
      api.fetchAudioLanguages(),
      api.fetchSubtitleLanguages(),
    ]);
    if (viewer !== viewers) return;
    audioEntries = audioLanguages;
    subtitleEntries = subtitleLanguages;
    // Subtitles stay off until the viewer chooses some.
    store.getState().setPreferredLangSettings(preferences, audioLanguages);
  }

  // Adds `load` to the store object itself and not to its state, so it is out of reach for
  // components that select from the context.
  return Object.assign(store, { load });
}
