export { AuthFetch } from './authFetch';
export { MenusFetch, type PlaylistParams } from './cms/menusFetch';
export { addLanguageParam, replaceTags } from './cms/playlistUrl';
export { BLogsFetch } from './events/behavioralLogs';
export { EventsFetch } from './events/eventsFetch';
export { FaqFetch } from './faqFetch';
export { HomeFetch } from './homeFetch';
export { NotificationsFetch } from './notificationsFetch';
export {
  makeSearchQuery,
  SearchFetch,
  type SearchParams,
  type SearchResult,
  type SearchScope,
} from './searchFetch';
export { TVFetch } from './tv/tvFetch';
export type { ContinueWatchingList, EpgItem, EpgResult, FetchedRecordings } from './tv/types';
export { VODFetch } from './vodFetch';
export { WizardFetch } from './wizardFetch';
export { WizardModel, type WizardSlide } from './wizardModel';
