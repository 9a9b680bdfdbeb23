import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { fontStyles } from '@/base/theme';
import { t } from '@/base/translations';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import { Background, ModalHeader } from '@/ui';

// Pages that are not built yet. Each says its title and does nothing else; whoever builds one takes
// it from here and names the real one in `pageRegistry.ts`.

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { textAlign: 'center' },
});

const Title = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={[fontStyles.title, styles.title]}>
      {text}
    </Text>
  </View>
);

interface TitleProps {
  titleKey: string;
}

const SectionPage = ({ titleKey }: TitleProps) => (
  <Background>
    <Title text={t(titleKey)} />
  </Background>
);

/** Named by the menu. */
function MenuPage() {
  const { pageOptions } = (useRoute().params ?? {}) as Partial<MenuPageParams>;
  return (
    <Background>
      <Title text={pageOptions?.label?.trim() || pageOptions?.slug || ''} />
    </Background>
  );
}

function ModalPage({ titleKey }: TitleProps) {
  const navigation = useNavigation();
  const close = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.reset({ index: 0, routes: [{ name: 'Main' }] });
  };
  return (
    <Background>
      <ModalHeader onPress={close} />
      <Title text={t(titleKey)} />
    </Background>
  );
}

const sectionPage = (titleKey: string) => () => <SectionPage titleKey={titleKey} />;
const modalPage = (titleKey: string) => () => <ModalPage titleKey={titleKey} />;

export const TvGuide = sectionPage('TV.GUIDE');

export const Page = MenuPage;
export const TextPage = MenuPage;
export const WatchTV = MenuPage;
export const ViewAll = sectionPage('COMMON.ALL');
export const Search = sectionPage('SEARCH.INIT');
export const Showtimes = sectionPage('COMMON.SHOWTIMES');
export const Filter = modalPage('COMMON.FILTER');
export const RentalsBrowse = sectionPage('My Rentals Browse');

export const Recordings = MenuPage;
export const Downloads = MenuPage;
export const AllRecordings = sectionPage('RECORDINGS.RECORDINGS_TITLE');
export const RecordingsDetails = sectionPage('RECORDINGS.RECORDINGS_TITLE');
export const RecordPage = modalPage('COMMON.RECORD');

const DetailsHeaderTitle = () => <Text style={fontStyles.title}>{t('COMMON.DETAILS')}</Text>;
export const Details = Object.assign(sectionPage('COMMON.DETAILS'), { DetailsHeaderTitle });
export const Player = sectionPage('COMMON.PLAY');
export const QuickOnboardingInfoScene = modalPage('COMMON.START_FREE_TRIAL_MOBILES');
export const SuspendErrorScene = modalPage('COMMON.SUSPENDED_ACCOUNT_TITLE');
export const PackageInfoScene = modalPage('PARTNER.VOYO.PACKAGE2_TITLE_MOBILES');
export const VoyoUpsell = modalPage('PARTNER.VOYO.ORDER.PACKAGE2_TITLE_MOBILES');
export const PreConsentScene = modalPage('PARTNER.CANALPLUS.CONSENTS.MENU_ITEM_MOBILES');
export const VoyoPromoScene = modalPage('PARTNER.VOYO.PACKAGE1_TRIAL_TITLE_MOBILES');
export const CanalPlusAboutService = sectionPage('PARTNER.CANALPLUS.INFO_ABOUT_SERVICE_MOBILES');
export const CanalplusConsentDialog = sectionPage('PARTNER.CANALPLUS.CONSENTS.MENU_ITEM_MOBILES');

export const Settings = MenuPage;
export const Parental = sectionPage('SETTINGS.PARENTAL_CONTROL');
export const DeviceManagement = sectionPage('SETTINGS.DEVICES');
export const NetworkSettings = sectionPage('SETTINGS.NETWORK');
export const LanguageSettings = sectionPage('SETTINGS.LANGUAGE');
export const VideoQualitySettings = sectionPage('SETTINGS.DATA_SAVER.MENU_ITEM');
export const AppInfo = sectionPage('SETTINGS.APP_INFO');
export const ClearCache = sectionPage('COMMON.CLEAR_CACHE');
export const AccountInfo = sectionPage('COMMON.ACCOUNT_INFO');
export const ResetPin = modalPage('COMMON.RESET_FORGOTTEN_PIN');
export const FavoritesSettings = sectionPage('SETTINGS.FAVOURITE_CHANNELS');
export const PackageFavorite = sectionPage('SETTINGS.FAVOURITE_CHANNELS');
export const CopyFavorites = modalPage('SETTINGS.FAVOURITE_CHANNELS');
export const ChannelOrder = sectionPage('SETTINGS.CHANNEL_ORDER');
export const ManageFavorites = sectionPage('SETTINGS.MANAGE_FAVORITES_SELECT');

/** Gets the page's `navigation` and `route`, and the style of its title. */
export const favoritesSettingsNavigationOptions = (_header: object) => ({
  headerTitle: t('SETTINGS.FAVOURITE_CHANNELS'),
});
