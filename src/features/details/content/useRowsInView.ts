import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { getItemsInWindow, useScrollPlace } from '@/ui';
import { ROW_HEIGHT } from './PlayListItem';

/** Rows are drawn anew after so many have passed, and reach as far beyond the view. */
const STEP = 8;

/** Which rows of a long list the viewer sees, where the list is a part of a page that scrolls. */
export function useRowsInView(count: number) {
  const { height } = useWindowDimensions();
  /** Of what stands above the rows. */
  const [headHeight, setHeadHeight] = useState(height);
  const [step, setStep] = useState(0);
  const { onScroll, onReturn } = useScrollPlace(({ y }) =>
    setStep(Math.round(y / (STEP * ROW_HEIGHT))),
  );
  const offset = step * STEP * ROW_HEIGHT - headHeight;
  return {
    drawn: getItemsInWindow(offset, height, ROW_HEIGHT, count, STEP),
    onScroll,
    onHeadLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // A covered page has no size in browsers.
      if (layout.height > 0) setHeadHeight(layout.height);
      onReturn();
    },
  };
}
