import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { SectionRoutes } from '@/models/routes';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { type HeaderOptions, plainHeader, type ScreenProps } from '@/ui/header';
import { ChannelSearch } from '../ChannelSearch';
import { FavoritePageWrapper } from '../FavoritePageWrapper';
import { ChannelFavoriteFilterList } from './ChannelFavoriteFilterList';

const getCategory = (route: object) =>
  (route as { params?: SectionRoutes['PackageFavorite'] }).params?.activeCategory;

/** The channels of one category, on phones. */
export function PackageFavorite() {
  const category = getCategory(useRoute());
  const channelMap = useFavoriteSettingsContext((context) => context.channelMap);
  const [query, setQuery] = useState('');
  return (
    <FavoritePageWrapper>
      <ChannelSearch value={query} onChange={setQuery} />
      <ChannelFavoriteFilterList
        channelIds={category?.channelIds ?? [...channelMap.keys()]}
        query={query}
      />
    </FavoritePageWrapper>
  );
}

export const packageFavoriteNavigationOptions: HeaderOptions = ({ route }: ScreenProps) => ({
  ...plainHeader,
  headerTitle: getCategory(route)?.title ?? 'Package',
});
