import { ConsentsDetailed } from '@/shared/account';
import { AccountInfo } from '../accountInfo/AccountInfo';
import { AppInfo } from '../appSettings/AppInfo';
import { ClearCache } from '../appSettings/ClearCache';
import { NetworkSettings } from '../appSettings/NetworkSettings';
import { VideoQualitySettings } from '../appSettings/VideoQualitySettings';
import { DeviceManagement } from '../devices/DeviceManagement';
import { FavoritesSettings } from '../favorites/FavoritesSettings';
import { LanguageSettings } from '../language/LanguageSettings';
import { ParentalPage } from '../parental/ParentalPage';
import { ChangePasswordPages, ChangeUsernamePages } from './credentialPages';

/** What tablets and browsers draw beside the menu, by the name that addresses use. */
export const detailPages = {
  AccountInfo,
  AppInfo,
  ClearCache,
  DeviceManagement,
  FavoriteSettings: FavoritesSettings,
  LanguageSettings,
  NativeConsents: ConsentsDetailed,
  NetworkSettings,
  SettingsParental: ParentalPage,
  VideoQualitySettings,
  changePassword: ChangePasswordPages,
  changeUsername: ChangeUsernamePages,
};
