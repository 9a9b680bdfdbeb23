export { EpgListModeContextProvider, useEpgListMode, withEpgListMode } from './epgListMode';
export {
  FavoriteChannelsProvider,
  useFavoriteChannelsContext,
  withFavoriteChannelsContext,
} from './favoriteChannels';
export {
  FavoriteSettingsContext,
  FavoriteSettingsProvider,
  useFavoriteSettingsContext,
  withFavoriteSettingsContext,
} from './favoriteSettings';
export {
  LanguageSettingsContext,
  LanguageSettingsContextProvider,
  useLanguageSettingsContext,
  withLanguageSettings,
} from './languageSettings';
export type { LanguageSettingsValue, PlayerTrack } from './languageSettingsStore';
export {
  ChannelsServiceContext,
  ChannelsServiceContextProvider,
  useLiveChannelsService,
  withLiveChannelsService,
} from './liveChannels';
export type { ChannelsServiceValue } from './liveChannelsStore';
export { type RecordingCalls, useRecordingCalls } from './recordingCalls';
export {
  RecordingsContext,
  RecordingsContextProvider,
  type RecordingsContextValue,
  useRecordings,
  withRecordings,
} from './recordings';
