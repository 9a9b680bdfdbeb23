/*
 * Describes the settings menu as plain data: which options exist, who may see them, what phones
 * open and which page stands beside the menu. The option lists are built once, when the module
 * loads, with the device already taken into account. What depends on the viewer is filtered on
 * each call of getSettingsSections. A page is only named here, and whoever draws it looks the name
 * up in detailPages.
 */
import { Device } from '@/base/device';
import type { TolvaConfig } from '@/models/records/tolvaConfig';
import type { SectionRouteName } from '@/models/routes';
import type { UserData } from '@/state/manager';
// Only its names: the pages themselves are loaded later.
import type { detailPages } from './detailPages';

/**
 * An option whose name has no entry in detailPages fails to compile.
 */
type DetailName = keyof typeof detailPages;

export interface SettingsOption {
  /** Key of the label. */
  title: string;
  /** Of the page where the menu stays beside it; what addresses call it. */
  name: DetailName;
  requiresLogin?: true;
  /** What phones open. */
  navigationOptions: {
    route: SectionRouteName | 'PasswordManagement';
    /**
     * Tells the credential pages apart, since their route is the same: changePassword and
     * changeUsername both open PasswordManagement.
     */
    params?: { initialRoute: DetailName };
  };
}

export interface SettingsSection {
  /** Key of the heading; empty for the options of the app itself. */
  title: string;
  data: readonly SettingsOption[];
}

const CONSENTS = 'SETTINGS.CONSENTS_MENU_ITEM_MOBILES';

/**
 * The name serves as the route too, so it must be valid as both. AppInfo, for example, is the
 * route on phones and the page's name beside the menu.
 */
const forAll = (title: string, name: DetailName & SectionRouteName): SettingsOption => ({
  title,
  name,
  navigationOptions: { route: name },
});

const forUsers = (...option: Parameters<typeof forAll>): SettingsOption => ({
  ...forAll(...option),
  requiresLogin: true,
});

/** These share one route. */
const forCredentials = (title: string, name: DetailName): SettingsOption => ({
  title,
  name,
  requiresLogin: true,
  navigationOptions: { route: 'PasswordManagement', params: { initialRoute: name } },
});

/**
 * One option for two places: browsers have it in the account section, other devices in the app's
 * own. No device shows it twice.
 */
const clearCache = forAll('COMMON.CLEAR_CACHE', 'ClearCache');

/**
 * The order is that of the menu. The first option left after filtering is the one the large page's
 * bare address stands for: favourites with a login, the language without.
 */
const contentOptions: readonly SettingsOption[] = [
  forUsers('SETTINGS.FAVOURITE_CHANNELS', 'FavoriteSettings'),
  forUsers('SETTINGS.PARENTAL_CONTROL', 'SettingsParental'),
  ...(Device.isWeb
    ? []
    : [
        forUsers('SETTINGS.NETWORK', 'NetworkSettings'),
        forUsers('SETTINGS.DATA_SAVER.MENU_ITEM', 'VideoQualitySettings'),
      ]),
  forAll('SETTINGS.LANGUAGE', 'LanguageSettings'),
];

const accountOptions: readonly SettingsOption[] = [
  forUsers('SETTINGS.DEVICES', 'DeviceManagement'),
  forCredentials('SETTINGS.CHANGE_PASSWORD', 'changePassword'),
  forCredentials('COMMON.CHANGE_USERNAME', 'changeUsername'),
  forUsers('COMMON.ACCOUNT_INFO_MOBILES', 'AccountInfo'),
  forUsers(CONSENTS, 'NativeConsents'),
  ...(Device.isWeb ? [clearCache] : []),
];

/**
 * Not filtered by getSettingsSections, so an option that requires a login would be shown here to
 * everybody.
 */
const appOptions: readonly SettingsOption[] = [forAll('SETTINGS.APP_INFO', 'AppInfo'), clearCache];

type Viewer = UserData | null | undefined;
type ConsentsSwitch = TolvaConfig['nativeConsentsEnabled'] | undefined;

/**
 * Consents must pass both tests: a signed-in viewer doesn't get them while the switch is off or
 * not yet known, and the switch alone doesn't show them to a viewer without a login.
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

/** Pages that tablets and browsers show beside the menu. */
export const namesBesideMenu: readonly string[] = Device.isTabletOrWeb
  ? [...contentOptions, ...accountOptions, ...(Device.isWeb ? [] : appOptions)].map(
      ({ name }) => name,
    )
  : [];
