import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FocusEvent, type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { useFixedWindow } from '@/ui';

/** Presses of an arrow that follow each other faster than this are one. */
const BURST = 150;

/** A turn takes no longer than this. */
const TURN = 800;

/** The tiles that are seen whole. */
interface Page {
  first: number;
  count: number;
}

interface RailPagesInput {
  count: number;
  /** From the start of one tile to that of the next. */
  itemSize: number;
  /** Between two tiles. */
  gap: number;
  /** Room beside the first and the last tile. */
  inset: number;
  /** The rail scrolls to this tile whenever the number changes. */
  scrollIndex: number;
}

/** Where a rail stands, and how it moves by as many tiles as fit. */
export function useRailPages({ count, itemSize, gap, inset, scrollIndex }: RailPagesInput) {
  const { width: screenWidth } = useWindowDimensions();
  const { drawn, length, props, scrollToIndex } = useFixedWindow({
    count,
    itemSize,
    horizontal: true,
    onMove: (_, offset) => follow({ offset }),
  });

  const place = useRef({ offset: 0, width: screenWidth });
  const getPage = ({ offset, width }: typeof place.current): Page => ({
    // An offset between two pixels must not count as a tile that is cut.
    first: Math.max(0, Math.ceil((offset - 1) / itemSize)),
    count: Math.max(1, Math.floor((width - 2 * inset + gap) / itemSize)),
  });
  const [page, setPage] = useState(() => getPage({ offset: 0, width: screenWidth }));
  const follow = (change: Partial<typeof place.current>) => {
    Object.assign(place.current, change);
    const next = getPage(place.current);
    setPage((before) =>
      before.first === next.first && before.count === next.count ? before : next,
    );
  };

  /** Where the rail is going. */
  const aim = useRef({ first: 0, at: 0 });
  const show = (index: number) => {
    const first = Math.max(0, Math.min(index, count - 1));
    aim.current = { first, at: Date.now() };
    scrollToIndex(first, true);
  };

  const lastPress = useRef(0);
  const turn = (direction: -1 | 1) => {
    const now = Date.now();
    const isBurst = now - lastPress.current < BURST;
    lastPress.current = now;
    if (!isBurst) show(page.first + direction * page.count);
  };

  const showAsked = useEffectEvent(() => {
    if (scrollIndex >= 0 && scrollIndex < count) show(scrollIndex);
  });
  const askedIndex = useRef(0);
  useEffect(() => {
    if (askedIndex.current === scrollIndex) return;
    askedIndex.current = scrollIndex;
    showAsked();
  }, [scrollIndex]);

  /** Turns to the tile that the keyboard has reached. */
  const followFocus = ({ target }: FocusEvent) => {
    if (!isWebBased) return;
    const tile = target as unknown as HTMLElement;
    if (!tile.matches(':focus-visible')) return;
    const index = Math.round(tile.offsetLeft / itemSize);
    const isTurning = Date.now() - aim.current.at < TURN;
    const first = isTurning ? aim.current.first : page.first;
    if (index < first) show(index - page.count + 1);
    else if (index >= first + page.count) show(index);
    // The browser has stopped the rail to bring the tile into view by itself.
    else if (isTurning) show(first);
  };

  return {
    drawn,
    length: length - gap,
    turn,
    followFocus,
    hasBefore: page.first > 0,
    hasAfter: page.first + page.count < count,
    props: {
      ...props,
      onLayout: (event: LayoutChangeEvent) => {
        props.onLayout?.(event);
        const { width } = event.nativeEvent.layout;
        if (width > 0) follow({ width });
      },
    },
  };
}
