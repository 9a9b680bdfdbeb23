export {
  EpgListModeContext,
  EpgListModeContextProvider,
  useEpgListMode,
  withEpgListMode,
} from './epgListMode';
export {
  FavoriteChannelsContext,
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
export type { FavoriteSettingsValue } from './favoriteSettingsStore';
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
export { type RecordableItem, type RecordingCalls, useRecordingCalls } from './recordingCalls';
export {
  RecordingsContext,
  RecordingsContextProvider,
  type RecordingsContextValue,
  useRecordings,
  withRecordings,
} from './recordings';
