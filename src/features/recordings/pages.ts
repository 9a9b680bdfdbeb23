/*
 * Registers the recordings feature with the app: its section pages, a modal, menu entries and a
 * player panel. The pages come from one module that is imported on demand, while the modal route
 * and the panel are imported directly.
 */
import { t } from '@/base/translations';
import { type FeaturePages, latePages } from '@/shared/pages';
import { backOrTextHeader, searchHeader } from '@/ui/header';
import { RecordPageRoute } from './RecordPageRoute';
import { recordingPanel } from './recordingPanel';

const recordingsPage = latePages(() => import('./latePages'));

/**
 * A function, so that the title is translated when section() is called and not already on import.
 */
const tabsHeader = () => ({
  ...backOrTextHeader,
  ...searchHeader,
  headerTitle: t('RECORDINGS.RECORDINGS_TITLE').toUpperCase(),
});

export const recordingsPages = {
  section: () => ({
    RecordingsAll: { screen: recordingsPage('TabsNavigator'), navigationOptions: tabsHeader() },
    RecordingsAllIPTV: {
      screen: recordingsPage('TabsNavigatorWithIPTV'),
      navigationOptions: tabsHeader(),
    },
  }),
  modal: { RecordPage: RecordPageRoute },
  menu: { recordings: recordingsPage('Recordings'), downloads: recordingsPage('Downloads') },
  playerPanels: { recording: recordingPanel },
  userAddresses: ['RecordingsAll', 'RecordingsAllIPTV'],
} satisfies FeaturePages;
