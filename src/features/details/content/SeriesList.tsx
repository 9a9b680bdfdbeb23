import { type GestureResponderEvent, StyleSheet, Text, View } from 'react-native';
import { Theme } from '@/base/theme';
import { getPlainDateAndTime } from '@/base/time/digits';
import { t } from '@/base/translations';
import type { ItemModel } from '@/models/items';
import { TITLE_FORMATS } from '@/models/items/titles';
import { getAssetTitle } from '@/models/rules/assetHelpers';
import { usePushPage } from '@/shared/pages';
import type { PlayRequest } from '@/shared/player';
import { Hr, type IndexRange } from '@/ui';
import { type DetailModel, getRowItemToPlay } from '../item/detailModel';
import { PlayListItem, ROW_HEIGHT } from './PlayListItem';
import { usePinGate } from './usePinGate';

interface SeriesListProps {
  list: NonNullable<DetailModel['list']>;
  /** The item whose list this is. */
  parentItem: ItemModel;
  now: number;
  /** The rows in view; the others only keep their place. */
  drawn: IndexRange;
  onPlayPress: (request: Pick<PlayRequest, 'item'>) => void;
  /** Brings the list up to date after a change in one of its rows. */
  updateSeriesDetail: () => void;
}

/** The longest pause between the presses of a double one. */
const DOUBLE_PRESS = 400;

/** When the press was made that last led to the page of a row, here or in the list that led here. */
let lastOpened = Number.NEGATIVE_INFINITY;

const LIST_HEADER_HEIGHT = 56;

const styles = StyleSheet.create({
  list: { marginBottom: 20 },
  header: { height: LIST_HEADER_HEIGHT, justifyContent: 'flex-end', gap: 8 },
  title: {
    fontFamily: Theme.regularFont,
    fontSize: Theme.fontSizes.episodes,
    color: Theme.secondaryTextColor,
  },
  row: { position: 'absolute', left: 0, right: 0 },
});

interface RowProps {
  item: ItemModel;
  index: number;
  itemToPlay: ItemModel | undefined;
  onOpen: (item: ItemModel, event: GestureResponderEvent) => void;
  onPlay: (item: ItemModel, itemToPlay: ItemModel) => void;
}

/** Drawn anew only when it changes, while others come and go. */
const Row = ({ item, index, itemToPlay, onOpen, onPlay }: RowProps) => (
  <View role="listitem" style={[styles.row, { top: index * ROW_HEIGHT }]}>
    <PlayListItem
      title={getAssetTitle(item, TITLE_FORMATS.NUMBERING_EPISODE)}
      releaseDate={'getStartTime' in item ? getPlainDateAndTime(item.getStartTime()) : undefined}
      onPress={(event) => onOpen(item, event)}
      onPlayPress={itemToPlay && (() => onPlay(item, itemToPlay))}
    />
  </View>
);

/** Seasons, episodes or showings. Each row leads to its own details. */
export function SeriesList({
  list: { titleKey, items },
  parentItem,
  now,
  drawn,
  onPlayPress,
  updateSeriesDetail,
}: SeriesListProps) {
  const pushPage = usePushPage();
  const passGate = usePinGate();
  // `timeStamp`: a busy device takes a press up later than it was made.
  const open = (item: ItemModel, { timeStamp: pressed }: GestureResponderEvent) => {
    // The second press of a double one on a season: its first episode lies there by now.
    if (pressed - lastOpened < DOUBLE_PRESS) return;
    passGate(item, () => {
      lastOpened = pressed;
      pushPage('Details', { item, parentItem, updateSeriesDetail });
    });
  };

  const play = (item: ItemModel, itemToPlay: ItemModel) =>
    passGate(item, () => onPlayPress({ item: itemToPlay }));
  const rows = items
    .slice(drawn.first, drawn.last)
    .map((item, offset) => ({ item, index: drawn.first + offset }));

  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {t(titleKey).toUpperCase()}
        </Text>
        <Hr />
      </View>
      <View role="list" style={{ height: items.length * ROW_HEIGHT }}>
        {rows.map(({ item, index }) => (
          <Row
            key={index}
            item={item}
            index={index}
            itemToPlay={getRowItemToPlay(item, now)}
            onOpen={open}
            onPlay={play}
          />
        ))}
      </View>
    </View>
  );
}
