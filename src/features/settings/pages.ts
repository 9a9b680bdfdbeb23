import { Device } from '@/base/device';
import { t } from '@/base/translations';
import {
  type FeaturePages,
  MenuPageToCome,
  modalPageToCome,
  sectionPageToCome,
} from '@/shared/pages';
import { backHeader, plainHeader } from '@/ui/header';

const titled = (titleKey: string) => ({ ...plainHeader, headerTitle: t(titleKey) });

const Parental = sectionPageToCome('SETTINGS.PARENTAL_CONTROL');
const DeviceManagement = sectionPageToCome('SETTINGS.DEVICES');
const NetworkSettings = sectionPageToCome('SETTINGS.NETWORK');
const LanguageSettings = sectionPageToCome('SETTINGS.LANGUAGE');
const VideoQualitySettings = sectionPageToCome('SETTINGS.DATA_SAVER.MENU_ITEM');
const FavoritesSettings = sectionPageToCome('SETTINGS.FAVOURITE_CHANNELS');
const AppInfo = sectionPageToCome('SETTINGS.APP_INFO');
const ClearCache = sectionPageToCome('COMMON.CLEAR_CACHE');
const AccountInfo = sectionPageToCome('COMMON.ACCOUNT_INFO');

export const settingsPages = {
  section: () => ({
    SettingsParental: {
      screen: Parental,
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
      navigationOptions: { headerTitle: t('SETTINGS.FAVOURITE_CHANNELS') },
    },
    PackageFavorite: { screen: FavoritesSettings, navigationOptions: plainHeader },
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
    ResetPin: modalPageToCome('COMMON.RESET_FORGOTTEN_PIN'),
    CopyFavorites: modalPageToCome('SETTINGS.FAVOURITE_CHANNELS'),
  },
  menu: { settings: MenuPageToCome },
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
