import { StyleSheet, View } from 'react-native';
import { Device } from '@/base/device';
import { appI18n, t } from '@/base/translations';
import { DatePickerToggler } from '@/features/guide/headerControls/DatePickerToggler';
import { EpgBackHandler } from '@/features/guide/headerControls/EpgBackHandler';
import { FilterToggler } from '@/features/guide/headerControls/FilterToggler';
import { Icon } from '@/ui';
import {
  headerIconStyles,
  IconBack,
  iconBackWithText,
  iconPlaceholder,
  iconSearch,
  navigationStyles,
} from '@/ui/header';
import type { RouteConfig } from '../menu/types';
import * as pages from '../pageRegistry';
import type { SectionRouteName } from '../routes';
import { TabsNavigator, TabsNavigatorWithIPTV } from './RecordingsTabs';
import type { HeaderOptions, ScreenProps } from './types';

export type RouteTable = Record<SectionRouteName, RouteConfig>;

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });

const back = { headerLeft: () => <IconBack /> };
const backOrText = Device.isTabletOrWeb ? { headerLeft: iconBackWithText } : back;
// The web layout has its search in the menu bar.
const search = { headerRight: () => (Device.isWeb ? null : iconSearch) };
const placeholder = { headerRight: () => iconPlaceholder };
const normalWeight = { headerTitleStyle: navigationStyles.headerTitleStyleNormalWeight };
const plain = { ...back, ...placeholder, ...normalWeight };

const guideHeader = ({ route }: ScreenProps) =>
  Device.isWeb
    ? { headerShown: false }
    : {
        headerLeft: () => <EpgBackHandler />,
        headerTitle: () => <DatePickerToggler />,
        headerRight: () => (
          <View style={styles.row}>
            {Device.isPhone ? (
              <FilterToggler
                active={Boolean((route.params as { filterActive?: boolean })?.filterActive)}
              />
            ) : null}
            {iconSearch}
          </View>
        ),
      };

/** A consent that was opened from its pop-up brings the pop-up back when the viewer leaves it. */
const consentHeader =
  (titleKey: string, leave: (navigation: ScreenProps['navigation']) => void): HeaderOptions =>
  ({ navigation, route }) => {
    const { setShowConsentsAgain } = (route.params ?? {}) as {
      setShowConsentsAgain?: (isShown: boolean) => void;
    };
    const leaveToPopup = () => {
      setShowConsentsAgain?.(true);
      leave(navigation);
    };
    return {
      ...plain,
      headerTitle: t(titleKey),
      headerLeft: () =>
        setShowConsentsAgain ? (
          <Icon
            name="arrow_left"
            testID="back_button"
            onPress={leaveToPopup}
            style={headerIconStyles.back}
          />
        ) : (
          <IconBack />
        ),
    };
  };

const createTable = (): RouteTable => ({
  Search: {
    screen: pages.Search,
    navigationOptions: Device.isWeb ? { headerShown: false } : back,
  },
  Player: { screen: pages.Player, navigationOptions: { headerShown: false } },
  Showtimes: {
    screen: pages.Showtimes,
    navigationOptions: {
      ...back,
      ...placeholder,
      headerTitle: t('COMMON.SHOWTIMES').toUpperCase(),
    },
  },
  TvGuide: { screen: pages.TvGuide, navigationOptions: guideHeader },
  ViewAll: {
    screen: pages.ViewAll,
    navigationOptions: ({ route }) => ({
      ...backOrText,
      ...search,
      headerTitle: (route.params as { title?: string })?.title,
    }),
  },
  Details: {
    screen: pages.Details,
    navigationOptions: {
      ...backOrText,
      ...search,
      headerTitle: () => <pages.Details.DetailsHeaderTitle />,
    },
  },
  Register: {
    screen: pages.Register,
    navigationOptions: { ...back, ...placeholder, headerTitle: t('COMMON.START_WITH_TAVELO') },
  },
  SettingsParental: {
    screen: pages.Parental,
    navigationOptions: { ...plain, headerTitle: t('SETTINGS.PARENTAL_CONTROL') },
  },
  DeviceManagement: {
    screen: pages.DeviceManagement,
    navigationOptions: { ...plain, headerTitle: t('SETTINGS.DEVICES') },
  },
  NetworkSettings: {
    screen: pages.NetworkSettings,
    navigationOptions: { ...plain, headerTitle: t('SETTINGS.NETWORK') },
  },
  LanguageSettings: {
    screen: pages.LanguageSettings,
    navigationOptions: { ...plain, headerTitle: t('SETTINGS.LANGUAGE') },
  },
  VideoQualitySettings: {
    screen: pages.VideoQualitySettings,
    navigationOptions: { ...plain, headerTitle: t('SETTINGS.DATA_SAVER.MENU_ITEM') },
  },
  FavoriteSettings: {
    screen: pages.FavoritesSettings,
    navigationOptions: (screen) =>
      pages.favoritesSettingsNavigationOptions({ ...screen, ...normalWeight }),
  },
  PackageFavorite: { screen: pages.PackageFavorite, navigationOptions: plain },
  RecordingsAll: {
    screen: TabsNavigator,
    navigationOptions: {
      ...backOrText,
      ...search,
      headerTitle: t('RECORDINGS.RECORDINGS_TITLE').toUpperCase(),
    },
  },
  RecordingsAllIPTV: {
    screen: TabsNavigatorWithIPTV,
    navigationOptions: {
      ...backOrText,
      ...search,
      headerTitle: t('RECORDINGS.RECORDINGS_TITLE').toUpperCase(),
    },
  },
  AppInfo: {
    screen: pages.AppInfo,
    navigationOptions: { ...back, headerTitle: t('SETTINGS.APP_INFO') },
  },
  ClearCache: {
    screen: pages.ClearCache,
    navigationOptions: Device.isPhone
      ? { headerShown: false }
      : { ...back, headerTitle: t('COMMON.CLEAR_CACHE') },
  },
  AccountInfo: {
    screen: pages.AccountInfo,
    navigationOptions: { ...plain, headerTitle: t('COMMON.ACCOUNT_INFO') },
  },
  NativeConsents: {
    screen: pages.ConsentsDetailed,
    navigationOptions: consentHeader('SETTINGS.CONSENTS_MENU_ITEM_MOBILES', (navigation) =>
      navigation.navigate('home'),
    ),
  },
  CanalplusAboutService: { screen: pages.CanalPlusAboutService, navigationOptions: plain },
  CanalplusConsent: {
    screen: pages.CanalplusConsentDialog,
    navigationOptions: consentHeader('PARTNER.CANALPLUS.CONSENTS.MENU_ITEM_MOBILES', (navigation) =>
      navigation.goBack(),
    ),
  },
});

let built: { language: string; table: RouteTable } | undefined;

/** The pages that every section can open. The titles are translated once for each language. */
export function GetAppRouteConfigMap(): RouteTable {
  const { language } = appI18n;
  if (built?.language !== language) built = { language, table: createTable() };
  return built.table;
}
