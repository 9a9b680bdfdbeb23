import { Device } from '@/base/device';
import { t } from '@/base/translations';
import { type FeaturePages, MenuPageToCome, modalPageToCome } from '@/shared/pages';
import {
  backHeader,
  backOrTextHeader,
  placeholderHeader,
  type ScreenProps,
  searchHeader,
} from '@/ui/header';
import { ContentPage } from './contentPage/ContentPage';
import { Search } from './search/Search';
import { Showtimes } from './showtimes/Showtimes';
import { ViewAll } from './viewAll/ViewAll';
import { WatchTV } from './watchTv/WatchTV';

const viewAllHeader = ({ route }: ScreenProps) => ({
  ...backOrTextHeader,
  ...searchHeader,
  headerTitle: (route.params as { title?: string })?.title,
});

export const browsePages = {
  section: () => ({
    Search: {
      screen: Search,
      // Without a title of its own it would have that of the section.
      navigationOptions: Device.isWeb ? { headerShown: false } : { ...backHeader, headerTitle: '' },
    },
    Showtimes: {
      screen: Showtimes,
      navigationOptions: {
        ...backHeader,
        ...placeholderHeader,
        headerTitle: t('COMMON.SHOWTIMES').toUpperCase(),
      },
    },
    ViewAll: { screen: ViewAll, navigationOptions: viewAllHeader },
  }),
  modal: { Filter: modalPageToCome('COMMON.FILTER') },
  menu: { page: ContentPage, textPage: MenuPageToCome, epg: WatchTV },
  addresses: ['Search'],
} satisfies FeaturePages;
