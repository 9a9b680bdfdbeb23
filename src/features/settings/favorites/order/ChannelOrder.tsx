/*
 * Lists the edited device's channels and lets the viewer move one by dragging it or by typing a
 * position. Both ways end in the same move, which changes the order held in the favourites
 * context; saving is left to the bar of the page wrapper. The search only narrows what is shown,
 * and positions still refer to the whole list.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { useFavoriteSettingsContext } from '@/state/contexts';
import { DraggableList, NoDataText } from '@/ui';
import { ChannelSearch } from '../ChannelSearch';
import { FavoritePageWrapper } from '../FavoritePageWrapper';
import { ROW_HEIGHT, favoriteSettingsStyles as styles } from '../styles';
import { ChannelOrderDialog } from './ChannelOrderDialog';
import { ChannelOrderListItem } from './ChannelOrderListItem';
import { type ChannelOrderRow, listOrderRows, moveChannel } from './channelRows';

/** The channels of the edited device in their order. */
export function ChannelOrder({ onHold }: { onHold?: (isHeld: boolean) => void }) {
  const { order, channelMap, change } = useFavoriteSettingsContext((context) => ({
    order: context.orderedFavoriteList,
    channelMap: context.channelMap,
    change: context.setOrderedFavoriteList,
  }));
  const [search, setSearch] = useState('');
  // The row whose number was pressed, as it was at that moment; the dialog is open while it is
  // set.
  const [target, setTarget] = useState<ChannelOrderRow>();
  // A browser's back button changes the page below the dialog.
  useFocusEffect(useCallback(() => () => setTarget(undefined), []));

  const query = search.toLowerCase();
  const rows = listOrderRows(order, channelMap);
  // Matches the start of a name regardless of case: "bb" finds "BBC" but "bc" does not.
  const shown = query ? rows.filter(({ name }) => name.toLowerCase().startsWith(query)) : rows;

  // Takes all rows, not the shown ones, so a position typed during a search counts within the full
  // order. The list comes from the updater and is therefore the current one.
  const move = (channelId: number, to: number) =>
    change((list) => moveChannel(list, rows, channelId, to));

  return (
    <FavoritePageWrapper>
      <ChannelSearch value={search} onChange={setSearch} />
      <View style={styles.page}>
        {shown.length === 0 ? <NoDataText /> : null}
        <DraggableList
          testID="channel_order"
          rows={shown}
          getKey={({ channelId }) => channelId}
          rowHeight={ROW_HEIGHT}
          contentStyle={styles.column}
          onHold={onHold}
          onMove={(from, to) => {
            // The list reports places among the shown rows, so the channel is looked up there.
            // Dragging is off during a search, when "to" would not be an index of the full order.
            const row = shown[from];
            if (row) move(row.channelId, to);
          }}
          renderRow={(item, { slot, drag }) => (
            <ChannelOrderListItem
              // While another row is on its way, each shows the position that it would get.
              item={query ? item : { ...item, index: slot }}
              drag={query ? undefined : drag}
              onNumberPress={() => setTarget(item)}
            />
          )}
        />
      </View>
      {target ? (
        <ChannelOrderDialog
          itemTitle={target.name}
          currentPosition={target.index + 1}
          onCancel={() => setTarget(undefined)}
          onConfirm={(position) => {
            // The dialog counts from 1 and the rows from 0: typing 3 moves the channel to index 2.
            move(target.channelId, position - 1);
            setTarget(undefined);
          }}
        />
      ) : null}
    </FavoritePageWrapper>
  );
}
