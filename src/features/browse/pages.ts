import { Device } from '@/base/device';
import { t } from '@/base/translations';
import type { FeaturePages } from '@/shared/pages';
import {
  backHeader,
  backOrTextHeader,
  placeholderHeader,
  type ScreenProps,
  searchHeader,
} from '@/ui/header';
import { ContentPage } from './contentPage/ContentPage';
import { Filter } from './otherPages/Filter';
import { RecordingsDetails } from './otherPages/RecordingsDetails';
import { RentalsBrowse, TextPage } from './otherPages/textPages';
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
    RecordingsDetails: { screen: RecordingsDetails, navigationOptions: backHeader },
    RentalsBrowse: { screen: RentalsBrowse, navigationOptions: backHeader },
  }),
  modal: { Filter },
  menu: { page: ContentPage, textPage: TextPage, epg: WatchTV },
  addresses: ['Search'],
} satisfies FeaturePages;
