/*
 * Registers the settings pages with the app: their screens and headers, the full-screen modals,
 * the menu page and the names that addresses may use. The screens come through latePages, so their
 * code is imported on demand, while the names beside the menu are needed at once and come from
 * settingsSections.
 */
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { type FeaturePages, latePages } from '@/shared/pages';
import { backHeader, plainHeader } from '@/ui/header';
import {
  favoritesSettingsNavigationOptions,
  packageFavoriteNavigationOptions,
} from './favorites/header';
import { namesBesideMenu } from './menu/settingsSections';

/**
 * The names given to settingsPage are those in latePages, which can differ from the route:
 * FavoriteSettings opens FavoritesSettings.
 */
const settingsPage = latePages(() => import('./latePages'));

/**
 * Looks the title up when called, so it belongs inside section and not in a constant at the top.
 */
const titled = (titleKey: string) => ({ ...plainHeader, headerTitle: t(titleKey) });

/**
 * The two address lists follow the menu: those in userAddresses require a login there, those in
 * addresses do not. An option that changes sides in the menu has to move here as well.
 */
export const settingsPages = {
  // A function, so the titles are translated when the sections are asked for and not when the
  // module loads.
  section: () => ({
    SettingsParental: {
      screen: settingsPage('ParentalPage'),
      navigationOptions: titled('SETTINGS.PARENTAL_CONTROL'),
    },
    DeviceManagement: {
      screen: settingsPage('DeviceManagement'),
      navigationOptions: titled('SETTINGS.DEVICES'),
    },
    NetworkSettings: {
      screen: settingsPage('NetworkSettings'),
      navigationOptions: titled('SETTINGS.NETWORK'),
    },
    LanguageSettings: {
      screen: settingsPage('LanguageSettings'),
      navigationOptions: titled('SETTINGS.LANGUAGE'),
    },
    VideoQualitySettings: {
      screen: settingsPage('VideoQualitySettings'),
      navigationOptions: titled('SETTINGS.DATA_SAVER.MENU_ITEM'),
    },
    FavoriteSettings: {
      screen: settingsPage('FavoritesSettings'),
      navigationOptions: favoritesSettingsNavigationOptions,
    },
    PackageFavorite: {
      screen: settingsPage('PackageFavorite'),
      navigationOptions: packageFavoriteNavigationOptions,
    },
    AppInfo: {
      screen: settingsPage('AppInfo'),
      navigationOptions: { ...backHeader, headerTitle: t('SETTINGS.APP_INFO') },
    },
    ClearCache: {
      screen: settingsPage('ClearCache'),
      navigationOptions: Device.isPhone
        ? { headerShown: false }
        : { ...backHeader, headerTitle: t('COMMON.CLEAR_CACHE') },
    },
    AccountInfo: {
      screen: settingsPage('AccountInfo'),
      navigationOptions: titled('COMMON.ACCOUNT_INFO'),
    },
  }),
  modal: {
    ResetPin: settingsPage('ResetPin', 'fullScreen'),
    CopyFavorites: settingsPage('CopyFavorites', 'fullScreen'),
  },
  menu: { settings: settingsPage('Settings') },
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
