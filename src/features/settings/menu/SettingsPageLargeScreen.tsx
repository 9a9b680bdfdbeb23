/*
 * Keeps three things in step: the option shown beside the menu, the title in the header and the
 * page named in the route's params. The sections are flattened into options that can draw their
 * own page, and MasterDetail reports every change of option to announce. That sets the title, from
 * which a layout effect updates the header, and writes the page's name into the params where
 * needed.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { PageBoundary } from '@/shared/pages';
import { useSettingsNavigation } from '@/state/contexts/settingsNavigation';
import { Background, MasterDetail, type MasterDetailOption, SharedBackgroundContext } from '@/ui';
import { iconMenu, navigationStyles, type ScreenProps } from '@/ui/header';
import { detailPages } from './detailPages';
import { SettingsMenu } from './SettingsMenu';
import {
  settingsMasterDetailStyles as styles,
  widthOfMasterDetailMenu,
} from './settingsMasterDetailStyles';
import { useSettingsSections } from './useSettingsSections';

type SettingsRoute = RouteProp<{ settings: Partial<MenuPageParams> | undefined }>;

const setNavigationOptions = (
  navigation: ScreenProps['navigation'],
  title: string,
  windowWidth: number,
) => {
  // Browsers hide the header altogether, so the title and the menu icon matter only on tablets.
  if (Device.isWeb) {
    navigation.setOptions({ headerShown: false });
    return;
  }
  // An empty title, as before the first option is announced, is passed on without being looked up.
  // In a window 1024 wide the title gets 1024 - 250 = 774.
  navigation.setOptions({
    headerTitle: title && t(title).toUpperCase(),
    headerTitleStyle: [
      navigationStyles.headerTitleStyleNormalWeight,
      styles.headerTitle,
      // All that the menu leaves, so that it stands above the middle of the page beside it.
      { width: windowWidth - widthOfMasterDetailMenu },
    ] as never,
    // As wide as the menu and with the same line at its right, so that the line runs on into the
    // header.
    headerLeft: () => <View style={styles.headerLeft}>{iconMenu}</View>,
    headerRight: undefined,
  });
};

/** Tablets and browsers: the menu, and beside it the page of the chosen option. */
export function SettingsPageLargeScreen() {
  const navigation = useNavigation<ScreenProps['navigation']>();
  const route = useRoute<SettingsRoute>();
  const { defaultOptionRoute, setDefaultOptionRoute } = useSettingsNavigation();
  const options: MasterDetailOption[] = useSettingsSections()
    .flatMap(({ data }) => data)
    // Nothing opens the routes here: they only tell which option an address or another page means.
    .map(({ title, name }) => {
      // The title as key makes React mount a new boundary for another option, instead of carrying
      // over the state of the last one.
      const Page = detailPages[name];
      const renderDetail = () => (
        <PageBoundary key={title}>
          <Page />
        </PageBoundary>
      );
      return { title, navigationOptions: { route: name }, renderDetail };
    });

  const [activeTitle, setActiveTitle] = useState('');

  const { width } = useWindowDimensions();

  // A layout effect, so that the header changes before the new page is painted. The width is a
  // dependency because turning the device changes the room for the title.
  useLayoutEffect(
    () => setNavigationOptions(navigation, activeTitle, width),
    [navigation, activeTitle, width],
  );

  // For a signed-in viewer the favourites come first, and showing them leaves bare params alone.
  // Choosing the language writes LanguageSettings. Going back to the favourites then writes
  // FavoriteSettings, because a name is already there and would otherwise go on pointing to the
  // language.
  const announce = (option?: MasterDetailOption) => {
    setActiveTitle(option?.title ?? '');
    // The section's address stands for its first page until the viewer chooses one.
    if (route.params?.pageBesideMenu || option?.title !== options[0]?.title) {
      navigation.setParams({ pageBesideMenu: option?.navigationOptions?.route });
    }
    // This request from another page wins over the params below, so it is dropped once an option
    // has been announced. Otherwise it would go on hiding what the params say.
    setDefaultOptionRoute(null);
  };
  return (
    <Background>
      <View style={styles.page}>
        <SharedBackgroundContext value={true}>
          <MasterDetail
            forceLandscapeMode
            navigation={navigation}
            options={options}
            defaultOptionRoute={defaultOptionRoute || route.params?.pageBesideMenu}
            renderWrapper={SettingsMenu}
            onChange={announce}
          />
        </SharedBackgroundContext>
      </View>
    </Background>
  );
}
