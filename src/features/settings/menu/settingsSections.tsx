/*
 * Builds the settings menu from options that carry both ways of being opened: a route with params
 * for phones, and a function that draws the page beside the menu. The lists are fixed when the
 * module loads, by the kind of device, while getSettingsSections filters them for the viewer on
 * each call. The names used in addresses are derived from the same route and params, so an option
 * has no separate name to keep in step.
 */
import type { ComponentType } from 'react';
import { Device } from '@/base/device';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import type { SectionRouteName } from '@/models/routes';
import { ConsentsDetailed } from '@/shared/account';
import { PageBoundary } from '@/shared/pages';
import type { UserData } from '@/state/manager';
import type { MasterDetailOption } from '@/ui';
import { AccountInfo } from '../accountInfo/AccountInfo';
import { AppInfo } from '../appSettings/AppInfo';
import { ClearCache } from '../appSettings/ClearCache';
import { NetworkSettings } from '../appSettings/NetworkSettings';
import { VideoQualitySettings } from '../appSettings/VideoQualitySettings';
import { DeviceManagement } from '../devices/DeviceManagement';
import { FavoritesSettings } from '../favorites';
import { LanguageSettings } from '../language/LanguageSettings';
import { ParentalPage } from '../parental/ParentalPage';
import { ChangePasswordPages, ChangeUsernamePages } from './credentialPages';

/**
 * PasswordManagement is added by hand because it is not reached under a section route of its own
 * name.
 */
type OptionRoute = SectionRouteName | 'PasswordManagement';

export interface SettingsOption extends MasterDetailOption {
  /** Key of the label. */
  title: string;
  /**
   * Left out rather than false, so an option is open to all unless it was made by forUsers.
   */
  requiresLogin?: true;
  /**
   * With initialRoute the address uses that, otherwise the route: PasswordManagement with
   * changePassword becomes changePassword, while AccountInfo with empty params stays AccountInfo.
   */
  navigationOptions: { route: OptionRoute; params?: { initialRoute?: string } };
}

export interface SettingsSection {
  /** Key of the heading; empty for the options of the app itself. */
  title: string;
  data: readonly SettingsOption[];
}

/**
 * Used both to build the option and to find it in the filter. Were the two to differ, the consents
 * would be shown without regard to the switch.
 */
const CONSENTS = 'SETTINGS.CONSENTS_MENU_ITEM_MOBILES';

/** Phones open the route; where the menu stays beside it, the page itself is drawn. */
const forAll = (
  title: string,
  Page: ComponentType,
  route: OptionRoute,
  params?: { initialRoute?: string },
): SettingsOption => ({
  title,
  navigationOptions: { route, params },
  // The page's element is created only when this is called, so building the menu draws none of the
  // pages. The key keeps the boundary of one option from being reused for another.
  renderDetail: () => (
    <PageBoundary key={title}>
      <Page />
    </PageBoundary>
  ),
});

/**
 * Takes whatever forAll takes, so a new parameter there needs no change here.
 */
const forUsers = (...option: Parameters<typeof forAll>): SettingsOption => ({
  ...forAll(...option),
  requiresLogin: true,
});

/**
 * Shared by the account list in browsers and the app list elsewhere. Browsers leave out the app's
 * section, so the option appears once on each device.
 */
const clearCache = forAll('COMMON.CLEAR_CACHE', ClearCache, 'ClearCache');

/**
 * The network and data saver options are missing in browsers, both from the menu and from
 * namesBesideMenu, which is built from the same lists.
 */
const contentOptions: readonly SettingsOption[] = [
  forUsers('SETTINGS.FAVOURITE_CHANNELS', FavoritesSettings, 'FavoriteSettings'),
  forUsers('SETTINGS.PARENTAL_CONTROL', ParentalPage, 'SettingsParental'),
  ...(Device.isWeb
    ? []
    : [
        forUsers('SETTINGS.NETWORK', NetworkSettings, 'NetworkSettings'),
        forUsers('SETTINGS.DATA_SAVER.MENU_ITEM', VideoQualitySettings, 'VideoQualitySettings'),
      ]),
  forAll('SETTINGS.LANGUAGE', LanguageSettings, 'LanguageSettings'),
];

/**
 * Every option but clearing the cache requires a login, so without one this section is empty
 * outside browsers.
 */
const accountOptions: readonly SettingsOption[] = [
  forUsers('SETTINGS.DEVICES', DeviceManagement, 'DeviceManagement'),
  forUsers('SETTINGS.CHANGE_PASSWORD', ChangePasswordPages, 'PasswordManagement', {
    initialRoute: 'changePassword',
  }),
  forUsers('COMMON.CHANGE_USERNAME', ChangeUsernamePages, 'PasswordManagement', {
    initialRoute: 'changeUsername',
  }),
  forUsers('COMMON.ACCOUNT_INFO_MOBILES', AccountInfo, 'AccountInfo', {}),
  forUsers(CONSENTS, ConsentsDetailed, 'NativeConsents', {}),
  ...(Device.isWeb ? [clearCache] : []),
];

/**
 * Goes into the menu unfiltered, so only options meant for everybody belong here.
 */
const appOptions: readonly SettingsOption[] = [
  forAll('SETTINGS.APP_INFO', AppInfo, 'AppInfo'),
  clearCache,
];

type Viewer = UserData | null | undefined;
type ConsentsSwitch = TolvaConfig['nativeConsentsEnabled'] | undefined;

/**
 * Keeps the order of the options and returns a new array, leaving the shared lists untouched. With
 * a login but the switch undefined, everything except the consents remains; without a login, only
 * options lacking requiresLogin do.
 */
export const filterSectionsByUserRights = (
  options: readonly SettingsOption[],
  userData: Viewer,
  nativeConsentsEnabled: ConsentsSwitch,
): SettingsOption[] =>
  options.filter(
    ({ title, requiresLogin }) =>
      (!requiresLogin || Boolean(userData)) && (title !== CONSENTS || nativeConsentsEnabled),
  );

/** The settings menu of this viewer on this device. */
export const getSettingsSections = (
  userData: Viewer,
  nativeConsentsEnabled: ConsentsSwitch,
): SettingsSection[] => [
  {
    title: 'SETTINGS.CONTENT_SETTINGS',
    data: filterSectionsByUserRights(contentOptions, userData, nativeConsentsEnabled),
  },
  {
    title: 'SETTINGS.ACCOUNT_SETTINGS',
    data: filterSectionsByUserRights(accountOptions, userData, nativeConsentsEnabled),
  },
  ...(Device.isWeb ? [] : [{ title: '', data: appOptions }]),
];

/** What an address calls the option's page. The credential pages share one route. */
export const getNameBesideMenu = ({ navigationOptions: { route, params } }: SettingsOption) =>
  params?.initialRoute ?? route;

/** Pages that tablets and browsers show beside the menu. */
export const namesBesideMenu: readonly string[] = Device.isTabletOrWeb
  ? [...contentOptions, ...accountOptions, ...(Device.isWeb ? [] : appOptions)].map(
      getNameBesideMenu,
    )
  : [];
