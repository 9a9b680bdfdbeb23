/*
 * Shows the categories with their counts while the search box is empty, and matching channels from
 * the whole channel map once something is typed. A press on a category opens the PackageFavorite
 * page and hands the category over as a route parameter. Counts and ticks come from the same
 * favourites context, so what is ticked on that page shows up in the counts here.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { useFavoriteSettingsContext } from '@/state/contexts';
import {
  ActivityIndicator,
  Hr,
  hoverStyles,
  Icon,
  PressArea,
  SectionListHeader,
  sectionListStyles,
} from '@/ui';
import { ChannelSearch } from '../ChannelSearch';
import { FavoritePageWrapper } from '../FavoritePageWrapper';
import { ChannelFavoriteFilterList } from './ChannelFavoriteFilterList';
import { countFavorites, type FavoriteCategory } from './favoriteChannels';
import { useCategories } from './useCategories';

const styles = StyleSheet.create({
  count: {
    marginLeft: 'auto',
    marginRight: 12,
    fontFamily: Theme.regularFont,
    fontSize: 20,
    color: Theme.labelTextColor,
  },
});

interface FavoriteListItemProps {
  category: FavoriteCategory;
  onPress: () => void;
  testID: string;
}

/** A category with the number of its favourites. */
function FavoriteListItem({ category, onPress, testID }: FavoriteListItemProps) {
  // Counts ids and not distinct channels: ids 1, 2, 2 with channel 2 as a favourite give 2. That
  // matters for the category of all channels, which can name a channel more than once.
  const favorites = useFavoriteSettingsContext((context) =>
    countFavorites(category.channelIds, context.favoriteIds),
  );
  return (
    <View testID={testID}>
      <PressArea
        onPress={onPress}
        style={sectionListStyles.innerItemContainer}
        hoverStyle={hoverStyles.row}
      >
        <Text style={sectionListStyles.itemName}>{category.title}</Text>
        {favorites > 0 ? <Text style={styles.count}>{favorites}</Text> : null}
        <Icon name="arrow_right" style={sectionListStyles.openIcon} />
      </PressArea>
      <Hr />
    </View>
  );
}

/**
 * The look-up belongs to this list and not to the page, so a search needs no categories and
 * doesn't wait for them.
 */
function CategoryList() {
  const navigation = useNavigation();
  const channelMap = useFavoriteSettingsContext((context) => context.channelMap);
  const { isLoaded, categories } = useCategories();
  // A failed look-up counts as loaded too; the header then stands alone, with no categories under
  // it.
  if (!isLoaded) return <ActivityIndicator />;
  // With "handled", a tap on a category while the keyboard is up opens it at once, where by
  // default the first tap would only close the keyboard.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={sectionListStyles.container}
    >
      <SectionListHeader title={t('COMMON.PACKAGE').toUpperCase()} />
      {categories
        .filter(({ channelIds }) => channelIds.some((id) => channelMap.has(id)))
        .map((category, index) => (
          <FavoriteListItem
            key={category.value}
            category={category}
            testID={`package_${index}`}
            onPress={() => navigation.navigate('PackageFavorite', { activeCategory: category })}
          />
        ))}
    </ScrollView>
  );
}

/** The categories, each with a page of its own, or the channels that are searched for. */
export function ManageFavoritesPhone() {
  // Its keys are what a search goes through, so each channel turns up once, and those of no
  // category can be found as well.
  const channelMap = useFavoriteSettingsContext((context) => context.channelMap);
  const [query, setQuery] = useState('');
  return (
    <FavoritePageWrapper>
      <ChannelSearch value={query} onChange={setQuery} />
      {query ? (
        <ChannelFavoriteFilterList channelIds={[...channelMap.keys()]} query={query} />
      ) : (
        <CategoryList />
      )}
    </FavoritePageWrapper>
  );
}
