import {
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { whenOnline } from '@/base/device';
import { useLiveChannelsService } from '@/state/contexts';
import { useStore } from '@/state/store';
import { NoDataText } from '@/ui';
import { ListItem, type ListItemProps, ROW_HEIGHT } from './ListItem';
import { LoadingRows } from './LoadingRows';
import { createLiveRows, isPlaying, type LiveRow } from './liveRows';

/** Channels on one page of the live channel service; the web has room for more. */
export const DEFAULT_LIMIT = 20;
export const DEFAULT_WEB_LIMIT = 50;

type RowInputs = Pick<ListItemProps, 'onSelectChannel' | 'onSelectProgram' | 'genreDataHide'>;

interface NowOnTvListProps extends Partial<RowInputs> {
  /** Drawn above the list. */
  children?: ReactNode;
  /** The row of the programme with this id is highlighted, and the list opens at it. */
  highlightedItemId?: number;
  /** Draws and loads nothing; the next showing begins anew, as the first one did. */
  hidden?: boolean;
}

const ignore = () => {};
const getKey = (row: LiveRow) => String(row.getChannelId());
const getItemLayout = (_: unknown, index: number) => ({
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
  index,
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  noData: { top: '10%', justifyContent: 'flex-start' },
});

/** The channels of the service, without those that it holds no longer while it loads anew. */
function useHeldChannels() {
  const channels = useLiveChannelsService((service) => service.channels);
  const [held, setHeld] = useState(channels);
  if (channels.length === 0 || channels === held) return held;
  setHeld(channels);
  return channels;
}

interface RowsProps extends RowInputs {
  rows: LiveRow[];
  highlightedItemId: number | undefined;
}

function Rows({ rows, highlightedItemId, ...inputs }: RowsProps) {
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const list = useRef<FlatList<LiveRow>>(null);
  const selectedIndex = rows.findIndex((row) => isPlaying(row, highlightedItemId));
  const { height } = useWindowDimensions();
  // Rows above the first one are drawn only once the list has scrolled, which a short one never does.
  const [firstIndex] = useState(rows.length * ROW_HEIGHT > height ? Math.max(selectedIndex, 0) : 0);
  const isPlaced = useRef(selectedIndex === firstIndex);

  // The playing channel may come only with the whole list. A viewer who scrolls by then stays.
  useEffect(() => {
    if (isPlaced.current || selectedIndex < 0) return;
    isPlaced.current = true;
    list.current?.scrollToOffset({ offset: selectedIndex * ROW_HEIGHT, animated: false });
  }, [selectedIndex]);

  return (
    <FlatList
      ref={list}
      data={rows}
      keyExtractor={getKey}
      getItemLayout={getItemLayout}
      initialScrollIndex={firstIndex}
      onScroll={() => {
        isPlaced.current = true;
      }}
      renderItem={({ item }) => (
        <ListItem
          channel={item.channel}
          liveItem={item.live}
          nextItem={item.next}
          parentalLockConfig={parentalLockConfig}
          isHighlighted={isPlaying(item, highlightedItemId)}
          {...inputs}
        />
      )}
    />
  );
}

function ShownList({
  children,
  highlightedItemId,
  onSelectChannel = ignore,
  onSelectProgram = ignore,
  genreDataHide = false,
}: NowOnTvListProps) {
  const { categories, parentalLockConfig } = useStore((store) => ({
    categories: store.categories,
    parentalLockConfig: store.parentalLockConfig,
  }));
  const { getChannels, channelsAreLoading, hasFailed } = useLiveChannelsService((service) => ({
    getChannels: service.getChannels,
    channelsAreLoading: service.channelsAreLoading,
    hasFailed: service.channelsFetchErrored,
  }));
  const rows = createLiveRows(useHeldChannels(), categories, parentalLockConfig);

  const loadWholeList = useEffectEvent(
    () => void getChannels({ list: 'live', limit: 0 }, false, false, false, true),
  );
  // Before the first drawing, which would tell that there are no channels.
  useLayoutEffect(() => loadWholeList(), []);
  // A list that was opened without the network comes with it.
  useEffect(() => {
    if (!hasFailed) return;
    let isCurrent = true;
    void whenOnline().then(() => {
      if (isCurrent) loadWholeList();
    });
    return () => {
      isCurrent = false;
    };
  }, [hasFailed]);

  return (
    <View style={styles.page}>
      {children}
      <View style={styles.page}>
        {rows.length > 0 ? (
          <Rows
            rows={rows}
            highlightedItemId={highlightedItemId}
            onSelectChannel={onSelectChannel}
            onSelectProgram={onSelectProgram}
            genreDataHide={genreDataHide}
          />
        ) : channelsAreLoading ? (
          <LoadingRows />
        ) : (
          <NoDataText style={styles.noData} />
        )}
      </View>
    </View>
  );
}

/** What is on now and next, channel by channel. */
export const NowOnTvList = ({ hidden = false, ...props }: NowOnTvListProps) =>
  hidden ? null : <ShownList {...props} />;
