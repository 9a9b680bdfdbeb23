import { sectionPageToCome } from '@/shared/pages';

export const DeviceManagement = sectionPageToCome('SETTINGS.DEVICES');
export const NetworkSettings = sectionPageToCome('SETTINGS.NETWORK');
export const LanguageSettings = sectionPageToCome('SETTINGS.LANGUAGE');
export const VideoQualitySettings = sectionPageToCome('SETTINGS.DATA_SAVER.MENU_ITEM');
export const AppInfo = sectionPageToCome('SETTINGS.APP_INFO');
export const ClearCache = sectionPageToCome('COMMON.CLEAR_CACHE');
export const AccountInfo = sectionPageToCome('COMMON.ACCOUNT_INFO');
