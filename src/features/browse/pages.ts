/*
 * Registers the browsing pages with the app: screens of a section with their headers, the modal
 * filter, the pages behind menu entries and the pages with an address. Most are loaded late by
 * name, while the content page and the TV page are imported at once.
 */
import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { type FeaturePages, latePages } from '@/shared/pages';
import {
  backHeader,
  backOrTextHeader,
  placeholderHeader,
  type ScreenProps,
  searchHeader,
} from '@/ui/header';
import { ContentPage } from './contentPage/ContentPage';
import { WatchTV } from './watchTv/WatchTV';

/** All but the pages that the app may begin with. */
const browsePage = latePages(() => import('./latePages'));

/**
 * Later entries win: the search header goes over the back header, and the title comes from the
 * route, undefined when the route brings none.
 */
const viewAllHeader = ({ route }: ScreenProps) => ({
  ...backOrTextHeader,
  ...searchHeader,
  isHeaderWide: true,
  headerTitle: (route.params as { title?: string })?.title,
});

/**
 * The section is a function, so its titles are translated when it is called and not when the
 * module loads.
 */
export const browsePages = {
  section: () => ({
    Search: {
      screen: browsePage('Search'),
      // Without a title of its own it would have that of the section.
      navigationOptions: Device.isWeb ? { headerShown: false } : { ...backHeader, headerTitle: '' },
    },
    Showtimes: {
      screen: browsePage('Showtimes'),
      navigationOptions: {
        ...backHeader,
        ...placeholderHeader,
        headerTitle: t('COMMON.SHOWTIMES').toUpperCase(),
      },
    },
    ViewAll: { screen: browsePage('ViewAll'), navigationOptions: viewAllHeader },
    RecordingsDetails: { screen: browsePage('RecordingsDetails'), navigationOptions: backHeader },
    RentalsBrowse: { screen: browsePage('RentalsBrowse'), navigationOptions: backHeader },
  }),
  modal: { Filter: browsePage('Filter', 'fullScreen') },
  menu: { page: ContentPage, textPage: browsePage('TextPage'), epg: WatchTV },
  addresses: ['Search'],
} satisfies FeaturePages;
