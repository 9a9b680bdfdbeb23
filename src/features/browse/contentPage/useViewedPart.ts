import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { useReturnToTop } from '@/shared/pages';
import { useScrollPlace } from '@/ui';
import type { ViewedPart } from './railPlaces';

/** The page is drawn anew after this much scrolling only. */
const STEP = 160;

const round = (value: number) => Math.round(value / STEP) * STEP;

/** Which part of the rails the viewer sees, roughly. `headHeight`: of what stands above the rails at first. */
export function useViewedPart(headHeight: number) {
  const { height } = useWindowDimensions();
  const [offset, setOffset] = useState(0);
  const [head, setHead] = useState(headHeight);
  const { onScroll, onReturn } = useScrollPlace(({ y }) => setOffset(round(y)));
  const { scroller, onReturn: returnToTop } = useReturnToTop();
  const top = offset - head;
  const view: ViewedPart = { top, bottom: top + height };
  return {
    view,
    scroller,
    onScroll,
    onHeadLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // A covered page has no size in browsers.
      if (layout.height > 0) setHead(layout.height);
      returnToTop();
      onReturn();
    },
  };
}
