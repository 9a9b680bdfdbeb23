export { RecordPage } from './RecordPage';
export { getPageByStatus, pageConfig, type RecordingPage, recordingPages } from './recordingPages';
export {
  getRealId,
  getRecPlatformsFromUserData,
  type RecordingPlatformFlags,
} from './recordingPlatforms';
