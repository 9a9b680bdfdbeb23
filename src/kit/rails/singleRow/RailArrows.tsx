/*
 * Puts a button over either end of a sideways scrolling element while there is more to see on that
 * side. An effect watches the element's scrolling and size and turns them into two flags, which
 * decide the arrows that are drawn. A press measures the tiles as they stand at that moment and
 * scrolls; the scroll events that follow bring the flags up to date. The element belongs to the
 * list that passes `scroller` and must be in place when the arrows mount, as the effect runs again
 * only for another ref object.
 */
import { type RefObject, useEffect, useState } from 'react';
import { type DimensionValue, Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { LinearGradient } from '@/platform/gradient';
import { hasLessMotion } from '@/platform/motion';
import { ZindarsIcon } from '../../primitives/Icon';
import { readTheme } from '../../theme/readTheme';
import { useTheme } from '../../theme/ThemeContext';
import { getSingleRowTestID, SINGLE_ROW_TEST_IDS } from './testIds';

type Direction = -1 | 1;

interface RailArrowsProps {
  /** The element that scrolls. */
  scroller: RefObject<HTMLElement | null>;
  /** That of the pictures beside them; without it they are as high as the tiles. */
  height?: DimensionValue;
}

const SHADE = ['rgba(0,0,0,0.85)', 'rgba(0,0,0,0)'] as const;
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
const ICON_SIZE = 32;
/** An offset between two pixels is no room to scroll. */
const ROUNDING = 1;

const styles = StyleSheet.create({
  arrow: { position: 'absolute', top: 4, width: 56, opacity: 0.8 },
  hovered: { opacity: 1 },
  left: { left: 0 },
  right: { right: 0 },
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

/**
 * An element 400 wide with 1000 of content that stands at 599.5 has nothing after it: 999.5 is not
 * below 999. Without the allowance an arrow would stay at the end of the rail.
 */
const getRest = ({ scrollLeft, scrollWidth, clientWidth }: HTMLElement) => ({
  hasBefore: scrollLeft > ROUNDING,
  hasAfter: scrollLeft + clientWidth < scrollWidth - ROUNDING,
});

/** Moves by as many tiles as are seen whole, so that the one cut off stands first or last. */
function turn(scroller: HTMLElement, direction: Direction) {
  const { left, right, width } = scroller.getBoundingClientRect();
  const content = scroller.firstElementChild;
  if (!content) return;
  const rim = Number.parseFloat(getComputedStyle(content).paddingLeft) || 0;
  const tiles = [...content.children].map((cell) => ({
    // Cells may begin with room for a ring.
    left: (cell.firstElementChild ?? cell).getBoundingClientRect().left,
    right: cell.getBoundingClientRect().right,
  }));
  // To the right, in a view from 0 to 1000 with a rim of 20 and tiles 300 wide at 20, 320, 620 and
  // 920, the last ends at 1220 and is cut off: 920 - 0 - 20 scrolls by 900 and puts it at 20. To
  // the left, the nearest tile that begins before the view is brought with its right edge to the
  // view's, which gives a negative distance. Where no tile is cut off, the rail moves by its whole
  // width.
  const cut =
    direction > 0
      ? tiles.find((tile) => tile.right > right)
      : tiles.findLast((tile) => tile.left < left);
  const distance = cut
    ? direction > 0
      ? cut.left - left - rim
      : cut.right - right
    : direction * width;
  scroller.scrollBy({ left: distance, behavior: hasLessMotion() ? 'instant' : 'smooth' });
}

/** What lies beyond the edges of a rail, which only some mice can scroll sideways. */
export function RailArrows({ scroller, height = '100%' }: RailArrowsProps) {
  const [{ hasBefore, hasAfter }, setRest] = useState({ hasBefore: false, hasAfter: false });
  useEffect(() => {
    const element = scroller.current;
    if (!element) return;
    // Kept beside the state, so that a scroll event that changes neither flag ends without a
    // render.
    let rest = { hasBefore: false, hasAfter: false };
    const look = () => {
      const next = getRest(element);
      if (next.hasBefore === rest.hasBefore && next.hasAfter === rest.hasAfter) return;
      rest = next;
      setRest(next);
    };
    // A ResizeObserver reports once as soon as it starts to observe, which gives the first flags
    // without a scroll. The content is observed too, as it can grow while the element keeps its
    // size.
    const sizes = new ResizeObserver(look);
    sizes.observe(element);
    if (element.firstElementChild) sizes.observe(element.firstElementChild);
    element.addEventListener('scroll', look, { passive: true });
    return () => {
      sizes.disconnect();
      element.removeEventListener('scroll', look);
    };
  }, [scroller]);

  const press = (direction: Direction) => scroller.current && turn(scroller.current, direction);
  return (
    <>
      {hasBefore ? <RailArrow direction={-1} height={height} onPress={() => press(-1)} /> : null}
      {hasAfter ? <RailArrow direction={1} height={height} onPress={() => press(1)} /> : null}
    </>
  );
}

interface RailArrowProps {
  direction: Direction;
  height: DimensionValue;
  onPress: () => void;
}

function RailArrow({ direction, height, onPress }: RailArrowProps) {
  const { color } = readTheme(useTheme().theme);
  const isLeft = direction < 0;
  const { PREV_SLIDE_BUTTON, NEXT_SLIDE_BUTTON } = SINGLE_ROW_TEST_IDS;
  return (
    <Pressable
      // For the mouse only: keys reach the tiles themselves.
      tabIndex={-1}
      aria-hidden
      testID={getSingleRowTestID(isLeft ? PREV_SLIDE_BUTTON : NEXT_SLIDE_BUTTON)}
      onPress={onPress}
      style={(state) => [
        styles.arrow as ViewStyle,
        isLeft ? styles.left : styles.right,
        { height },
        (state as { hovered?: boolean }).hovered && styles.hovered,
      ]}
    >
      <LinearGradient
        colors={SHADE}
        start={isLeft ? LEFT : RIGHT}
        end={isLeft ? RIGHT : LEFT}
        style={styles.shade}
      >
        <ZindarsIcon
          font="materialIcons"
          name={isLeft ? 'chevron-left' : 'chevron-right'}
          size={ICON_SIZE}
          color={color.textPrimary}
        />
      </LinearGradient>
    </Pressable>
  );
}
