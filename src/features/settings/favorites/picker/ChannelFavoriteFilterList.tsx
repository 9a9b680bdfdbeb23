/*
 * Lists those of the given channels whose names begin with the query, under one box that ticks or
 * clears them together. The same filtered rows go to the box and to the list, so "all" means the
 * channels that match at the moment. Both read the ticks from the favourites context and change
 * them through its setOrderedFavoriteList.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { Checkbox } from '@/ui';
import { ChannelFavoriteList } from './ChannelFavoriteList';
import {
  areAllFavorites,
  deselectAll,
  type FavoriteChannelRow,
  listChannelRows,
  selectAll,
} from './favoriteChannels';

interface ChannelFavoriteFilterListProps {
  channelIds: readonly number[];
  /** What the names begin with. */
  query: string;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    height: 44,
    // The box stands over the marks of the rows.
    paddingRight: 21,
  },
  label: { fontFamily: Theme.boldFont, fontSize: 19, color: Theme.primaryTextColor },
});

const LABEL_WIDTH = 120;
/**
 * The label has no press handler, so the box's touch area is stretched to the left, where the
 * label stands.
 */
const slop = { left: LABEL_WIDTH, right: 12, top: 12, bottom: 12 };

function SelectAll({ rows }: { rows: readonly FavoriteChannelRow[] }) {
  // An empty list would pass areAllFavorites, so without the length check the box would be ticked
  // when no channel matches.
  const isChecked = useFavoriteSettingsContext(
    ({ favoriteIds }) => rows.length > 0 && areAllFavorites(rows, favoriteIds),
  );
  // Takes a function from the old list to the new one. Here selectAll keeps the order and appends
  // what is missing, while deselectAll removes these rows and leaves other favourites alone.
  const change = useFavoriteSettingsContext((context) => context.setOrderedFavoriteList);
  const label = t('RECORDINGS.SELECT_ALL');
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Checkbox
        testID="select_all"
        accessibilityLabel={label}
        checked={isChecked}
        hitSlop={slop}
        onPress={(isWanted) =>
          change((list) => (isWanted ? selectAll(list, rows) : deselectAll(list, rows)))
        }
      />
    </View>
  );
}

/** Channels to tick, one by one or all at once. */
export function ChannelFavoriteFilterList({ channelIds, query }: ChannelFavoriteFilterListProps) {
  const channelMap = useFavoriteSettingsContext((context) => context.channelMap);
  // Case doesn't matter, but the place does: "bb" finds "BBC One" and not "CBBC". An empty query
  // lets each name through.
  const start = query.toLowerCase();
  const rows = listChannelRows(channelIds, channelMap).filter(({ name }) =>
    name.toLowerCase().startsWith(start),
  );
  return (
    <>
      <SelectAll rows={rows} />
      <ChannelFavoriteList data={rows} />
    </>
  );
}
