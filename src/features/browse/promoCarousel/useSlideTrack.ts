import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { hasLessMotion } from '@/platform/motion';
import { useMouseDrag, useScrollTo } from '@/ui';

/**
 * Places of the track. The slides repeat on it, so that the last is followed by the first; sliding on
 * by itself it takes hours to come from the middle to an end.
 */
const PLACES = 2000;

/** The track has got stuck when it is on its way for longer, even on a busy device. */
const TURN = 3000;

const wrap = (place: number, count: number) => ((place % count) + count) % count;

/** The place at which the same slide stands in the middle of the track. */
const findMiddle = (slide: number, count: number) => Math.floor(PLACES / 2 / count) * count + slide;

/** A row of slides without an end. `interval`: from the start of one slide to that of the next. */
export function useSlideTrack(count: number, interval: number) {
  const scroller = useRef<ScrollViewInstance>(null);
  useMouseDrag(scroller, interval);
  const { scrollTo, isWaiting, onReturn } = useScrollTo(scroller);
  const [place, setPlace] = useState(() => (count > 1 ? findMiddle(0, count) : 0));
  // A phone moves the track whenever it is given another place: also under a finger.
  const [start] = useState({ x: place * interval, y: 0 });
  const placed = useRef<number>(undefined);
  /** Where the track is going: the next press goes on from there. */
  const [goal, setGoal] = useState<{ place: number; at: number }>();

  const putInPlace = useEffectEvent((x: number) => {
    if (placed.current === x) return;
    placed.current = x;
    scrollTo({ x });
  });
  // Also after the window has changed its size, or the list its length.
  useLayoutEffect(() => putInPlace(place * interval), [place, interval]);

  // Arrow keys scroll the track under the slide that has the focus.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another slide is shown then
  useEffect(() => {
    const track = scroller.current as unknown as HTMLElement | null;
    if (!isWebBased || !track?.contains(document.activeElement)) return;
    track.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });
  }, [place]);

  const goTo = (next: number) => {
    const isAtEnd = next < 1 || next > PLACES - 2;
    setGoal({ place: isAtEnd ? findMiddle(wrap(next, count), count) : next, at: Date.now() });
  };
  const goBy = (step: number) =>
    goTo((goal && Date.now() - goal.at < TURN ? goal.place : place) + step);

  // Browsers stop only at slides that are drawn, so the goal is drawn before the track sets off.
  const leave = useEffectEvent(({ place: target }: { place: number }) => {
    const isNear = Math.abs(target - place) < PLACES / 4;
    scrollTo({ x: target * interval }, isNear && !hasLessMotion());
  });
  useLayoutEffect(() => {
    if (goal) leave(goal);
  }, [goal]);

  return {
    /** Of the slide that is shown. */
    index: wrap(place, count),
    place,
    /** Those to draw: beside the one shown, and beside the one to come. */
    getPlaces: (reach: number) => {
      const around = (at: number) =>
        Array.from({ length: 2 * reach + 1 }, (_, n) => at - reach + n);
      return [...new Set([...around(place), ...around(goal?.place ?? place)])];
    },
    getSlide: (at: number) => wrap(at, count),
    length: (count > 1 ? PLACES : 1) * interval,
    snapToNext: () => goBy(1),
    snapToPrev: () => goBy(-1),
    /** The nearer way round. */
    goToSlide: (slide: number) => {
      const forward = wrap(slide - place, count);
      goTo(place + (forward > count / 2 ? forward - count : forward));
    },
    props: {
      ref: scroller,
      // A hand on the track takes it elsewhere.
      onPointerDown: () => setGoal(undefined),
      onTouchStart: () => setGoal(undefined),
      contentOffset: start,
      scrollEventThrottle: 16,
      onLayout: onReturn,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (isWaiting()) return;
        const nearest = Math.round(nativeEvent.contentOffset.x / interval);
        placed.current = nearest * interval;
        setPlace(nearest);
        if (nearest === goal?.place) setGoal(undefined);
      },
    },
  };
}
