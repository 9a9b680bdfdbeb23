/*
 * Draws a row of large slides that has no visible end, with dots, and on the web with arrows and
 * arrow keys. Items that parental control hides are dropped first; the rest go to the slide track,
 * which owns the current place and says which places to draw. Arrows, keys, dots and the timer all
 * move that one track, and its scrolling reports the new place back. Places are positions on the
 * long track, while slides are indexes into the items.
 */
import {
  type KeyDownEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { isWebBased } from '@/kit/runtime/buildValues';
import type { ItemModel } from '@/models/items';
import { isContentHidden } from '@/models/rules/parentalControlRules';
import { usePageWidth } from '@/platform/safeArea/usePageWidth';
import { useStore } from '@/state/store';
import { hoverStyles, Icon, PressArea } from '@/ui';
import { PromoSlide } from './PromoSlide';
import { getPromoSize } from './promoSize';
import { Thumb } from './Thumb';
import { useAutoAdvance } from './useAutoAdvance';
import { useSlideTrack } from './useSlideTrack';

interface PromoCarouselProps {
  items: readonly ItemModel[];
  /**
   * Reached through the slide, which asks for confirmation first where an item is locked or
   * blocked.
   */
  onItemPress?: (item: ItemModel) => void;
  hideImage?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Part of the interval from slide to slide; the track's content leaves it out after the last one.
 */
const GAP = Device.isPhone ? 8 : 12;
/** Slides that are drawn on each side of the one shown: wide windows show much of them. */
const NEIGHBOURS = Device.isWeb ? 2 : 1;
/** Room for the ring around a slide, which the track would cut off. */
const FOCUS_RING = 5;
const OTHER_DOTS = 'rgba(255, 255, 255, 0.3)';

/** The platform's types know no browser styles. */
const inBrowsers = (style: object) => (isWebBased ? style : null) as ViewStyle | null;

/**
 * The track comes to rest on a slide, and a sideways scroll at its end does not pass on to the
 * page.
 */
const SNAPPING = inBrowsers({ scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' });
/**
 * One swipe cannot fly past a slide, as disableIntervalMomentum ensures on phones.
 */
const SNAP_POINT = inBrowsers({ scrollSnapAlign: 'center', scrollSnapStop: 'always' });

/**
 * The track reaches 5 beyond its box above and below, and the slides are set in by the same 5. The
 * ring gets its room while the slides keep the height of the box.
 */
const styles = StyleSheet.create({
  track: { flexGrow: 0, marginVertical: -FOCUS_RING },
  slide: { position: 'absolute', top: FOCUS_RING, bottom: FOCUS_RING },
  neighbour: { opacity: Device.isWeb ? 0.35 : 1 },
  arrow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: Theme.primaryMargin,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dots: {
    position: 'absolute',
    bottom: 12,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 7,
  },
});

const ignore = () => {};

/**
 * Needs at least one item: with none, the remainder that turns a place into an index would be NaN.
 */
function Slides({
  items,
  onItemPress = ignore,
  hideImage = false,
  style,
  testID = 'top_promo',
}: PromoCarouselProps) {
  // The page's width has to come after the spread to replace that of the window; the height stays
  // the window's.
  const window = { ...useWindowDimensions(), width: usePageWidth() };
  const { width, height } = getPromoSize(window);
  // Centres a slide. With a margin of 16 and a page 360 wide, the slide is 328, the side 16 and
  // the interval on a phone 336, so place 2 starts at 16 + 2 * 336 = 688.
  const side = (window.width - width) / 2;
  const interval = width + GAP;
  const track = useSlideTrack(items.length, interval);
  // The touches belong on the outer view and the drags on the track, because a touch may be
  // cancelled once scrolling starts.
  const { touches, drags } = useAutoAdvance(track.snapToNext);

  const hasSeveral = items.length > 1;
  // A single item is drawn once; with neighbours it would appear beside itself.
  const reach = hasSeveral ? NEIGHBOURS : 0;
  const drawArrow = (name: string, edge: ViewStyle, turn: () => void) => (
    <PressArea
      tabIndex={-1}
      aria-hidden
      testID={name}
      onPress={turn}
      style={[styles.arrow, edge]}
      hoverStyle={hoverStyles.row}
    >
      <Icon name={name} />
    </PressArea>
  );
  // Left to the browser, one press in several would be lost.
  const turnByKey = (event: KeyDownEvent) => {
    const { key } = event.nativeEvent;
    // Other keys, and a carousel with one slide, keep what the browser does with them.
    if (!hasSeveral || (key !== 'ArrowLeft' && key !== 'ArrowRight')) return;
    event.preventDefault();
    if (key === 'ArrowRight') track.snapToNext();
    else track.snapToPrev();
  };
  // Slides are keyed by place, since an item can be drawn more than once: two items on the web
  // fill places 998 to 1002 as 0, 1, 0, 1, 0.
  return (
    <View
      testID={testID}
      {...touches}
      onKeyDown={isWebBased ? turnByKey : undefined}
      style={[{ height }, style]}
    >
      <ScrollView
        {...track.props}
        {...drags}
        testID="top_promo_carousel"
        horizontal
        decelerationRate="fast"
        snapToInterval={interval}
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        style={[styles.track, SNAPPING]}
        contentContainerStyle={{
          width: track.length - GAP + 2 * side,
          height: height + 2 * FOCUS_RING,
        }}
      >
        {track.getPlaces(reach).map((place) => (
          <View
            key={place}
            style={[
              styles.slide,
              SNAP_POINT,
              place !== track.place && styles.neighbour,
              { left: side + place * interval, width },
            ]}
          >
            <PromoSlide
              item={items[track.getSlide(place)] as ItemModel}
              hideImage={hideImage}
              isCurrent={place === track.place}
              onPress={onItemPress}
            />
          </View>
        ))}
      </ScrollView>
      {hasSeveral ? (
        <View style={styles.dots}>
          {items.map((_, slide) => (
            <Thumb
              key={String(slide)}
              color={slide === track.index ? '#FFFFFF' : OTHER_DOTS}
              onPress={Device.isWeb ? () => track.goToSlide(slide) : undefined}
            />
          ))}
        </View>
      ) : null}
      {Device.isWeb && hasSeveral ? (
        <>
          {drawArrow('arrow_left', { left: side - Theme.primaryMargin }, track.snapToPrev)}
          {drawArrow('arrow_right', { right: side - Theme.primaryMargin }, track.snapToNext)}
        </>
      ) : null}
    </View>
  );
}

/** The large slides at the top of a page. They go round, on phones and tablets by themselves. */
export function PromoCarousel({ items, ...props }: PromoCarouselProps) {
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  // Counted after filtering, so dots and indexes match what is shown. Adult items that are locked
  // but not hidden stay, and the slide covers them.
  const shown = items.filter((item) => !isContentHidden(item.isAdult(), parentalLockConfig));
  return shown.length > 0 ? <Slides items={shown} {...props} /> : null;
}
