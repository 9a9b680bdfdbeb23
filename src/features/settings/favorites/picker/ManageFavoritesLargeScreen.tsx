/*
 * Shows one category at a time, with a drop-down and a search box above the list. The chosen
 * category and the search text live in the page, and the rows are worked out from them and the
 * channel map on each render. Those rows feed both the list and the wrapper's buttons for
 * selecting all, so the buttons act on what the search leaves. Ticks live in the favourites
 * context, which also supplies the counts in the drop-down.
 */
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { ActivityIndicator, Background, Button, LIST_COLORS, NoDataText, Picker } from '@/ui';
import { ChannelSearch } from '../ChannelSearch';
import { FavoritePageWrapper } from '../FavoritePageWrapper';
import { favoriteSettingsStyles } from '../styles';
import { ChannelFavoriteList } from './ChannelFavoriteList';
import {
  areAllFavorites,
  countFavorites,
  deselectAll,
  type FavoriteCategory,
  listChannelRows,
  selectAll,
} from './favoriteChannels';
import { useCategories } from './useCategories';

/**
 * One width for the picker, its button and the column that holds it, so that the open menu fits
 * the button.
 */
const DROP_DOWN_WIDTH = 14 * Theme.BU;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: Theme.BU },
  search: { flex: 1 },
  dropDown: { width: DROP_DOWN_WIDTH },
  openDropDown: {
    borderWidth: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: LIST_COLORS.ground,
  },
  openText: { color: LIST_COLORS.text },
  menu: {
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: LIST_COLORS.ground,
  },
  // The menu's height cuts one in half, which shows that there are more.
  entry: { height: 46, justifyContent: 'center', paddingHorizontal: Theme.BU },
  entryText: { fontFamily: Theme.regularFont, fontSize: 20, color: LIST_COLORS.text },
});

/**
 * With three ticked, "Sports" becomes "Sports (3)"; with none it stays "Sports". Ids are counted,
 * not distinct channels: in the category of all channels, a favourite that belongs to two
 * categories counts twice.
 */
const getCategoryName = (
  { title, channelIds }: FavoriteCategory,
  favorites: ReadonlySet<number>,
) => {
  const count = countFavorites(channelIds, favorites);
  return count > 0 ? `${title} (${count})` : title;
};

interface CategoryPickerProps {
  categories: readonly FavoriteCategory[];
  /**
   * Has to be one of the objects in categories, because the menu leaves it out by comparing
   * references.
   */
  active: FavoriteCategory;
  onChange: (value: string) => void;
}

function CategoryPicker({ categories, active, onChange }: CategoryPickerProps) {
  // Follows the menu through onOpen and onClose. Besides the look of the button, it decides
  // whether the entries are built at all, so a closed menu costs no counting for them.
  const [isOpen, setOpen] = useState(false);
  // The numbers may come a frame after the mark that was pressed: their text has to be measured.
  const favorites = useDeferredValue(useFavoriteSettingsContext((context) => context.favoriteIds));
  return (
    <Picker
      mode="dropdown"
      portal={!Device.isWeb}
      buttonWidth={DROP_DOWN_WIDTH}
      selectedValue={active.value}
      onValueChange={(value) => onChange(String(value))}
      menuContainerStyle={styles.menu}
      onOpen={() => setOpen(true)}
      onClose={() => setOpen(false)}
    >
      <Picker.Button>
        <Button
          isSecondary
          isDropdown
          isToggled={isOpen}
          ellipsizeMode="middle"
          title={getCategoryName(active, favorites)}
          testID="category_picker"
          style={{
            button: [styles.dropDown, isOpen && styles.openDropDown],
            text: isOpen && styles.openText,
          }}
        />
      </Picker.Button>
      {isOpen
        ? categories
            .filter((category) => category !== active)
            .map((category) => (
              <Picker.Item key={category.value} value={category.value}>
                <View style={styles.entry}>
                  <Text numberOfLines={1} ellipsizeMode="middle" style={styles.entryText}>
                    {getCategoryName(category, favorites)}
                  </Text>
                </View>
              </Picker.Item>
            ))
        : null}
    </Picker>
  );
}

/** The channels of a category, which is chosen beside the search box. */
export function ManageFavoritesLargeScreen() {
  const { channelMap, change } = useFavoriteSettingsContext((context) => ({
    channelMap: context.channelMap,
    change: context.setOrderedFavoriteList,
  }));
  const { isLoaded, categories } = useCategories();
  // A change of focus changes the picker's key, which mounts it anew with its menu closed. The
  // choice is kept out here and survives that.
  const isFocused = useIsFocused();
  const [search, setSearch] = useState('');
  // Holds a category's value rather than the object, since useCategories can build new objects
  // when it runs again. Undefined until something is chosen.
  const [chosen, setChosen] = useState<string>();

  // A category without a single channel in channelMap would open an empty list, so it is not
  // offered.
  const offered = categories.filter(({ channelIds }) =>
    channelIds.some((id) => channelMap.has(id)),
  );
  // The first one offered stands in before a choice is made and when the chosen one is no longer
  // offered. If none is offered this is undefined: there is no drop-down, and rows is empty.
  const active = offered.find(({ value }) => value === chosen) ?? offered[0];
  // Matches anywhere in a name, so "one" finds "BBC One". The phone's list looks at the beginning
  // only.
  const query = search.toLowerCase();
  const rows = listChannelRows(active?.channelIds ?? [], channelMap).filter(({ name }) =>
    name.toLowerCase().includes(query),
  );
  // Speaks of the rows that match the search, as do the two callbacks below; other channels of the
  // category are neither looked at nor changed.
  const selectedAll = useFavoriteSettingsContext(({ favoriteIds }) =>
    areAllFavorites(rows, favoriteIds),
  );

  // Only a failed look-up ends like this, as a successful one has at least the category of all
  // channels. The check stands after the hooks, which have to run in the same order on each
  // render.
  if (isLoaded && categories.length === 0) {
    return (
      <Background>
        <NoDataText />
      </Background>
    );
  }
  return (
    <FavoritePageWrapper
      // Without its channels a category only seems to be chosen as a whole.
      selectedAll={isLoaded && selectedAll}
      onSelectAllCallback={() => change((list) => selectAll(list, rows))}
      onDeselectAllCallback={() => change((list) => deselectAll(list, rows))}
    >
      <View style={[favoriteSettingsStyles.column, styles.bar]}>
        <View style={styles.dropDown}>
          {active ? (
            <CategoryPicker
              // A browser's back button changes the page below the open menu.
              key={String(isFocused)}
              categories={offered}
              active={active}
              onChange={setChosen}
            />
          ) : null}
        </View>
        <View style={styles.search}>
          <ChannelSearch value={search} onChange={setSearch} />
        </View>
      </View>
      {isLoaded ? <ChannelFavoriteList data={rows} /> : <ActivityIndicator />}
    </FavoritePageWrapper>
  );
}
