import { t } from '@/base/translations';
import type { FeaturePages } from '@/shared/pages';
import { backOrTextHeader, searchHeader } from '@/ui/header';
import { Downloads } from './downloads/Downloads';
import { Recordings } from './landing/Recordings';
import { TabsNavigator, TabsNavigatorWithIPTV } from './RecordingsTabs';
import { RecordPageRoute } from './RecordPageRoute';
import { recordingPanel } from './recordingPanel';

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
  modal: { RecordPage: RecordPageRoute },
  menu: { recordings: Recordings, downloads: Downloads },
  playerPanels: { recording: recordingPanel },
  userAddresses: ['RecordingsAll', 'RecordingsAllIPTV'],
} satisfies FeaturePages;
