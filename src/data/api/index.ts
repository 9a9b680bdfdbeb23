export * from './api';
export { CMS_FALLBACK_DATA } from './builtInCms/builtInCms';
export { APICache } from './cache/apiCache';
export type { RecordingsResult } from './recordedIds';
