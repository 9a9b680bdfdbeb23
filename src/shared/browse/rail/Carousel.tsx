import { useRef } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { SECOND } from '@/base/time/units';
import type { ItemModel } from '@/models/items';
import { isContentHidden } from '@/models/rules/parentalControlRules';
import { logEvent, useStore } from '@/state/store';
import { ItemContainer } from '../tiles/ItemContainer';
import { getListId } from './listId';
import { RailHeader } from './RailHeader';

export interface CarouselProps {
  items: readonly ItemModel[];
  title?: string;
  onItemPress?: (item: ItemModel) => void;
  /** Without it there is no way to the whole list. */
  onViewAllPress?: (
    title: string,
    showMetadata: boolean,
    playlistUrl: string,
    items: readonly ItemModel[],
  ) => void;
  /** Offers the whole list of a short rail too. */
  displayViewAll?: boolean;
  showCount?: boolean;
  /** Shown in place of the number of items. */
  overwriteCount?: number | false;
  playlistUrl?: string;
  showMetadata?: boolean;
  hideImages?: boolean;
  forcePortraitViewPackshotDimensions?: boolean;
  forceHideGradient?: boolean;
  /** The rail recommends; the reports tell it. */
  isRecommended?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const SCROLL_REPORT_INTERVAL = 5 * SECOND;
const MIN_ITEMS_FOR_VIEW_ALL = 10;

const styles = StyleSheet.create({
  tile: { marginHorizontal: 5 },
  firstTile: { marginLeft: 0, marginRight: 5 },
});

const ignore = () => {};

/** A titled row of tiles that scrolls sideways. */
export function Carousel({
  items,
  title = '',
  onItemPress = ignore,
  onViewAllPress,
  displayViewAll = false,
  showCount = false,
  overwriteCount = false,
  playlistUrl = '',
  showMetadata = false,
  hideImages = false,
  forcePortraitViewPackshotDimensions = Device.isPhone,
  forceHideGradient = false,
  isRecommended = false,
  testID = title.replaceAll(' ', '_'),
  style,
}: CarouselProps) {
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const lastReport = useRef(0);
  const shown = items.filter((item) => !isContentHidden(item.isAdult(), parentalLockConfig));

  const report = (subtype: 'scroll' | 'select', content2?: string) =>
    logEvent({
      type: 'navigation',
      subtype: isRecommended ? 'recommendation' : subtype,
      content1: title,
      content2,
    });
  const reportScroll = () => {
    const now = Date.now();
    if (now - lastReport.current < SCROLL_REPORT_INTERVAL) return;
    lastReport.current = now;
    report('scroll');
  };
  const pressItem = (item: ItemModel) => {
    report('select', String(item.getId() ?? ''));
    onItemPress(item);
  };

  const hasViewAll = onViewAllPress && (displayViewAll || items.length >= MIN_ITEMS_FOR_VIEW_ALL);
  return (
    <View testID={`carousel_${testID}`} style={style}>
      <RailHeader
        title={title}
        count={showCount ? overwriteCount || items.length : undefined}
        testID={`more_${testID}`}
        onViewAllPress={
          hasViewAll ? () => onViewAllPress(title, showMetadata, playlistUrl, items) : undefined
        }
      />
      <FlatList
        horizontal
        data={shown}
        keyExtractor={getListId}
        showsHorizontalScrollIndicator={false}
        onScroll={reportScroll}
        renderItem={({ item, index }) => (
          <ItemContainer
            item={{ data: item, index, onItemPress: pressItem }}
            hideImage={hideImages}
            forcePortraitViewDimensions={forcePortraitViewPackshotDimensions}
            forceHideGradient={forceHideGradient}
            showMetadata={showMetadata}
            style={index === 0 ? styles.firstTile : styles.tile}
          />
        )}
      />
    </View>
  );
}
