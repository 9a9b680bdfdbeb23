import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { useLessMotion } from '@/base/device';
import { isWebBased } from '@/kit/runtime/buildValues';
import { useMouseDrag } from '@/ui';

/**
 * Places of the track. The slides repeat on it, so that the last is followed by the first; sliding on
 * by itself it takes hours to come from the middle to an end.
 */
const PLACES = 2000;

const wrap = (place: number, count: number) => ((place % count) + count) % count;

/** The place at which the same slide stands in the middle of the track. */
const findMiddle = (slide: number, count: number) => Math.floor(PLACES / 2 / count) * count + slide;

/** A row of slides without an end. `interval`: from the start of one slide to that of the next. */
export function useSlideTrack(count: number, interval: number) {
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseDrag(scroller, interval);
  const hasLessMotion = useLessMotion();
  const [place, setPlace] = useState(() => (count > 1 ? findMiddle(0, count) : 0));
  const placed = useRef<number>(undefined);

  // Also after the window has changed its size, or the list its length.
  useLayoutEffect(() => {
    if (placed.current === place * interval) return;
    placed.current = place * interval;
    scroller.current?.scrollTo({ x: place * interval, animated: false });
  }, [place, interval]);

  // Arrow keys scroll the track under the slide that has the focus.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another slide is shown then
  useEffect(() => {
    const track = scroller.current as unknown as HTMLElement | null;
    if (!isWebBased || !track?.contains(document.activeElement)) return;
    track.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });
  }, [place]);

  const goTo = (next: number) => {
    const isAtEnd = next < 1 || next > PLACES - 2;
    const target = isAtEnd ? findMiddle(wrap(next, count), count) : next;
    scroller.current?.scrollTo({ x: target * interval, animated: !hasLessMotion && !isAtEnd });
  };

  return {
    /** Of the slide that is shown. */
    index: wrap(place, count),
    place,
    getSlide: (at: number) => wrap(at, count),
    length: (count > 1 ? PLACES : 1) * interval,
    hasLessMotion,
    snapToNext: () => goTo(place + 1),
    snapToPrev: () => goTo(place - 1),
    /** The nearer way round. */
    goToSlide: (slide: number) => {
      const forward = wrap(slide - place, count);
      goTo(place + (forward > count / 2 ? forward - count : forward));
    },
    props: {
      ref: scroller,
      contentOffset: { x: place * interval, y: 0 },
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        const nearest = Math.round(nativeEvent.contentOffset.x / interval);
        placed.current = nearest * interval;
        setPlace(nearest);
      },
    },
  };
}
