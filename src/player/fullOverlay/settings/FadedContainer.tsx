/*
 * Wraps one scrolling child and fades an edge of it while there is more content beyond that edge.
 * The child's scroll events go through `follow`, which works out whether either edge is near,
 * tells the parent, sets the two fade states and then hands the event on. Both states begin as
 * false, so nothing fades before the first scroll event.
 */
import { cloneElement, type ReactElement, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';
import { FadedEdges } from '@/platform/fadedEdges';

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

interface FadedContainerProps {
  allowStartFade?: boolean;
  allowEndFade?: boolean;
  /** This near an edge counts as there. */
  scrollThreshold?: number;
  isRtl?: boolean;
  fadeSize?: number;
  fadeColors?: readonly [string, string];
  /** The least time between scroll events, in milliseconds. */
  scrollEventThrottle?: number;
  onScroll?: ScrollHandler;
  isCloseToStart?: (isClose: boolean) => void;
  isCloseToEnd?: (isClose: boolean) => void;
  /** Scrolls. */
  children: ReactElement<{
    onScroll?: ScrollHandler;
    scrollEventThrottle?: number;
    isRtl?: boolean;
  }>;
}

const FADE_COLORS = ['rgba(255, 0, 0, 1)', 'rgba(255, 0, 0, 0)'] as const;

/** Once scrolled, its child fades out towards each edge beyond which there is more. */
export function FadedContainer({
  allowStartFade = true,
  allowEndFade = true,
  scrollThreshold = 5,
  isRtl = false,
  fadeSize = 10,
  fadeColors = FADE_COLORS,
  scrollEventThrottle = 6,
  onScroll,
  isCloseToStart,
  isCloseToEnd,
  children,
}: FadedContainerProps) {
  const [hasStartFade, setStartFade] = useState(false);
  const [hasEndFade, setEndFade] = useState(false);

  const follow: ScrollHandler = (event) => {
    const { layoutMeasurement, contentOffset, contentSize } = event.nativeEvent;
    // With a view 300 high, content 1000 high and a threshold of 5, the end counts as reached from
    // an offset of 695.
    const isAtEnd =
      layoutMeasurement.height + contentOffset.y >= contentSize.height - scrollThreshold;
    const isAtStart = contentOffset.y < scrollThreshold;
    isCloseToEnd?.(isAtEnd);
    isCloseToStart?.(isAtStart);
    // Android mirrors the list, but not its mask.
    const isMirrored = isRtl && Platform.OS === 'android';
    // On a mirrored list the two fades swap edges. A fade that is not allowed is never set, so it
    // stays false.
    if (allowStartFade) setStartFade(isMirrored ? !isAtEnd : !isAtStart);
    if (allowEndFade) setEndFade(isMirrored ? !isAtStart : !isAtEnd);
    onScroll?.(event);
  };

  // Cloning replaces the child's own `onScroll`, so a handler has to be given to this container to
  // be called.
  return (
    <FadedEdges
      size={fadeSize}
      colors={fadeColors}
      hasStartFade={hasStartFade}
      hasEndFade={hasEndFade}
    >
      {cloneElement(children, { onScroll: follow, isRtl, scrollEventThrottle })}
    </FadedEdges>
  );
}
