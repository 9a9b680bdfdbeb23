/*
 * Draws channels with a mark to press, and mounts only the slice that useFixedWindow names. The
 * inner column has the length of the whole list, and its top padding stands in for the rows above
 * the slice, so mounted rows sit where they would in a full list. A press toggles the channel in
 * the favourites context, from which the row reads its mark again.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ICONS } from '@/base/constants/icons';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { NoDataText, Picture, PressArea, useFixedWindow } from '@/ui';
import { ChannelName } from '../ChannelName';
import { channelRowStyles, ROW_HEIGHT, favoriteSettingsStyles as styles } from '../styles';
import { type FavoriteChannelRow, toggleFavorite } from './favoriteChannels';

const MARK = { width: 30, height: 30 };

const rowStyles = StyleSheet.create({
  mark: { alignSelf: 'stretch', width: 64, alignItems: 'center', justifyContent: 'center' },
});

/** Looks up its mark by itself, so that a press draws this row and no other. */
function ChannelFavoriteListItem({ channelId, name, logoUrl }: FavoriteChannelRow) {
  // A channel that has several rows changes its mark in all that are mounted, as they ask the same
  // set.
  const isFavorite = useFavoriteSettingsContext((context) => context.favoriteIds.has(channelId));
  const change = useFavoriteSettingsContext((context) => context.setOrderedFavoriteList);
  return (
    <View style={channelRowStyles.row}>
      <ChannelName name={name} logoUrl={logoUrl} />
      <PressArea
        role="checkbox"
        aria-checked={isFavorite}
        accessibilityLabel={name}
        testID={`favorite_${channelId}`}
        onPress={() => change((list) => toggleFavorite(list, channelId))}
        style={rowStyles.mark}
      >
        <Picture source={isFavorite ? ICONS.favorite_on : ICONS.favorite_off} box={MARK} />
      </PressArea>
    </View>
  );
}

/** Channels to tick. Only those in view are drawn. */
export function ChannelFavoriteList({ data }: { data: readonly FavoriteChannelRow[] }) {
  // The item size has to equal the height in channelRowStyles.row; otherwise the slice and the
  // padding would drift away from the scroll position.
  const window = useFixedWindow({ count: data.length, itemSize: ROW_HEIGHT });
  // With first at 10, the padding is 10 * 60 = 600 and the first mounted row is data[10]; the row
  // at last is left out. Keys use first + index, so a row keeps its key while the window moves.
  const { first, last } = window.drawn;
  return (
    <View style={styles.page}>
      {data.length === 0 ? <NoDataText /> : null}
      <ScrollView {...window.props}>
        <View style={[styles.column, { height: window.length, paddingTop: first * ROW_HEIGHT }]}>
          {data.slice(first, last).map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a channel stands once for each category
            <ChannelFavoriteListItem key={`${first + index}-${row.channelId}`} {...row} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}
