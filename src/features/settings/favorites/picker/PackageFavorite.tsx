/*
 * Shows the channels of the category in the route's parameters, with a search box above them.
 * Ticks go to the shared favourites context, not to the route.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { SectionRoutes } from '@/models/routes';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { ChannelSearch } from '../ChannelSearch';
import { FavoritePageWrapper } from '../FavoritePageWrapper';
import { useEditorPage } from '../unsavedEdits';
import { ChannelFavoriteFilterList } from './ChannelFavoriteFilterList';

/** The channels of one category, on phones. */
export function PackageFavorite() {
  // If the route has no parameters, the page offers all channels of the map instead.
  const category = (useRoute().params as SectionRoutes['PackageFavorite'])?.activeCategory;
  const channelMap = useFavoriteSettingsContext((context) => context.channelMap);
  const [query, setQuery] = useState('');
  // Counts this page as part of the editor while it has focus, so coming here from another editor
  // page raises no question.
  useEditorPage();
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
