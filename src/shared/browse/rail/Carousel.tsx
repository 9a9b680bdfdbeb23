import { useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Device } from '@/base/device';
import { SECOND } from '@/base/time/units';
import type { ItemModel } from '@/models/items';
import { isContentHidden } from '@/models/rules/parentalControlRules';
import { logEvent, useStore } from '@/state/store';
import { getTileHeight } from '../tiles/tileInputs';
import { RailHeader } from './RailHeader';
import { getPictureSize } from './railSize';
import { TileRow } from './TileRow';

interface CarouselProps {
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
  /** A change scrolls the rail to this item. */
  scrollIndex?: number;
  /** Room at both sides, through which the tiles pass to the edges of the screen. */
  inset?: number;
  /** Out of sight: the rail keeps its place and its position, and draws no tiles. */
  isFarAway?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const SCROLL_REPORT_INTERVAL = 5 * SECOND;
const MIN_ITEMS_FOR_VIEW_ALL = 10;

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
  scrollIndex = 0,
  inset = 0,
  isFarAway = false,
  testID: givenTestID,
  style,
}: CarouselProps) {
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const testID = givenTestID ?? title.replaceAll(' ', '_');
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

  const entries = shown.map((data, index) => ({ data, index, onItemPress: pressItem }));

  const pictureSize = getPictureSize(
    shown.map((item) => item.modelType),
    forcePortraitViewPackshotDimensions,
  );
  const hasViewAll = onViewAllPress && (displayViewAll || shown.length >= MIN_ITEMS_FOR_VIEW_ALL);
  return (
    <View testID={`carousel_${testID}`} style={style}>
      <RailHeader
        title={title}
        count={showCount ? overwriteCount || shown.length : undefined}
        inset={inset}
        testID={`more_${testID}`}
        onViewAllPress={
          hasViewAll ? () => onViewAllPress(title, showMetadata, playlistUrl, items) : undefined
        }
      />
      {shown.length > 0 ? (
        <TileRow
          entries={entries}
          pictureSize={pictureSize}
          height={getTileHeight(pictureSize, showMetadata)}
          inset={inset}
          scrollIndex={scrollIndex}
          isFarAway={isFarAway}
          onScroll={reportScroll}
          hideImage={hideImages}
          forcePortraitViewDimensions={forcePortraitViewPackshotDimensions}
          forceHideGradient={forceHideGradient}
          showMetadata={showMetadata}
        />
      ) : null}
    </View>
  );
}
