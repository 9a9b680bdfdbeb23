import { Device } from '@/base/device';
import { t } from '@/base/translations';
import type { FeaturePages } from '@/shared/pages';
import { backHeader, plainHeader } from '@/ui/header';
import { AccountInfo } from './accountInfo/AccountInfo';
import { AppInfo } from './appSettings/AppInfo';
import { ClearCache } from './appSettings/ClearCache';
import { NetworkSettings } from './appSettings/NetworkSettings';
import { VideoQualitySettings } from './appSettings/VideoQualitySettings';
import { DeviceManagement } from './devices/DeviceManagement';
import {
  CopyFavorites,
  FavoritesSettings,
  favoritesSettingsNavigationOptions,
  PackageFavorite,
  packageFavoriteNavigationOptions,
} from './favorites';
import { LanguageSettings } from './language/LanguageSettings';
import { Settings } from './menu';
import { namesBesideMenu } from './menu/settingsSections';
import { ParentalPage } from './parental/ParentalPage';
import { ResetPin } from './resetPin/ResetPin';

const titled = (titleKey: string) => ({ ...plainHeader, headerTitle: t(titleKey) });

export const settingsPages = {
  section: () => ({
    SettingsParental: {
      screen: ParentalPage,
      navigationOptions: titled('SETTINGS.PARENTAL_CONTROL'),
    },
    DeviceManagement: { screen: DeviceManagement, navigationOptions: titled('SETTINGS.DEVICES') },
    NetworkSettings: { screen: NetworkSettings, navigationOptions: titled('SETTINGS.NETWORK') },
    LanguageSettings: { screen: LanguageSettings, navigationOptions: titled('SETTINGS.LANGUAGE') },
    VideoQualitySettings: {
      screen: VideoQualitySettings,
      navigationOptions: titled('SETTINGS.DATA_SAVER.MENU_ITEM'),
    },
    FavoriteSettings: {
      screen: FavoritesSettings,
      navigationOptions: favoritesSettingsNavigationOptions,
    },
    PackageFavorite: {
      screen: PackageFavorite,
      navigationOptions: packageFavoriteNavigationOptions,
    },
    AppInfo: {
      screen: AppInfo,
      navigationOptions: { ...backHeader, headerTitle: t('SETTINGS.APP_INFO') },
    },
    ClearCache: {
      screen: ClearCache,
      navigationOptions: Device.isPhone
        ? { headerShown: false }
        : { ...backHeader, headerTitle: t('COMMON.CLEAR_CACHE') },
    },
    AccountInfo: { screen: AccountInfo, navigationOptions: titled('COMMON.ACCOUNT_INFO') },
  }),
  modal: {
    ResetPin,
    CopyFavorites,
  },
  menu: { settings: Settings },
  besideMenu: { settings: namesBesideMenu },
  addresses: ['LanguageSettings', 'AppInfo', 'ClearCache'],
  userAddresses: [
    'SettingsParental',
    'DeviceManagement',
    'NetworkSettings',
    'VideoQualitySettings',
    'FavoriteSettings',
    'AccountInfo',
  ],
} satisfies FeaturePages;
