import { t } from '@/base/translations';
import { type FeaturePages, MenuPageToCome, modalPageToCome } from '@/shared/pages';
import { backOrTextHeader, searchHeader } from '@/ui/header';
import { TabsNavigator, TabsNavigatorWithIPTV } from './RecordingsTabs';

const tabsHeader = () => ({
  ...backOrTextHeader,
  ...searchHeader,
  headerTitle: t('RECORDINGS.RECORDINGS_TITLE').toUpperCase(),
});

export const recordingsPages = {
  section: () => ({
    RecordingsAll: { screen: TabsNavigator, navigationOptions: tabsHeader() },
    RecordingsAllIPTV: { screen: TabsNavigatorWithIPTV, navigationOptions: tabsHeader() },
  }),
  modal: { RecordPage: modalPageToCome('COMMON.RECORD') },
  menu: { recordings: MenuPageToCome, downloads: MenuPageToCome },
  userAddresses: ['RecordingsAll', 'RecordingsAllIPTV'],
} satisfies FeaturePages;
