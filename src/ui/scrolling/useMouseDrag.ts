import { type RefObject, useEffect } from 'react';
import { isWebBased } from '@/kit/runtime/buildValues';

/** Less than this is a click with an unsteady hand. */
const SHORTEST_DRAG = 5;
/** Part of a page that must be dragged to turn it. */
const LEAST_TURN = 0.15;

/** Goes on to the page that a drag has begun to turn to, as it would after a swipe. */
function turnPage(element: HTMLElement, startX: number) {
  const { scrollLeft, clientWidth } = element;
  const moved = (scrollLeft - startX) / clientWidth;
  const page =
    Math.round(startX / clientWidth) + (Math.abs(moved) > LEAST_TURN ? Math.sign(moved) : 0);
  const letSnap = () => element.style.removeProperty('scroll-snap-type');
  if (scrollLeft === page * clientWidth) letSnap();
  else element.addEventListener('scrollend', letSnap, { once: true });
  // Not `scrollTo`, which React Native's own replaces on this element.
  element.scroll({ left: page * clientWidth, behavior: 'smooth' });
}

/**
 * Lets a mouse drag what browsers scroll by finger and wheel only. The press that began the drag
 * does nothing else.
 */
export function useMouseDrag(scroller: RefObject<unknown>, hasPages = false) {
  useEffect(() => {
    const element = scroller.current as HTMLElement | null;
    if (!element || !isWebBased) return;
    let last: { x: number; y: number } | undefined;
    let startX = 0;
    let isDragging = false;

    const begin = (event: PointerEvent) => {
      if (event.pointerType !== 'mouse' || event.button !== 0) return;
      last = { x: event.clientX, y: event.clientY };
      startX = element.scrollLeft;
      isDragging = false;
    };
    const move = ({ clientX: x, clientY: y }: PointerEvent) => {
      if (!last) return;
      if (!isDragging) {
        isDragging = Math.hypot(x - last.x, y - last.y) >= SHORTEST_DRAG;
        if (!isDragging) return;
        // It would pull the page back at every step.
        if (hasPages) element.style.scrollSnapType = 'none';
      }
      element.scrollBy(last.x - x, last.y - y);
      last = { x, y };
    };
    const end = () => {
      if (last && isDragging && hasPages) turnPage(element, startX);
      last = undefined;
    };
    const click = (event: MouseEvent) => {
      if (isDragging) event.stopPropagation();
      isDragging = false;
    };

    element.addEventListener('pointerdown', begin);
    // The mouse may leave the element while it drags.
    window.addEventListener('pointermove', move);
    window.addEventListener('pointerup', end);
    element.addEventListener('click', click, true);
    return () => {
      element.removeEventListener('pointerdown', begin);
      window.removeEventListener('pointermove', move);
      window.removeEventListener('pointerup', end);
      element.removeEventListener('click', click, true);
    };
  }, [scroller, hasPages]);
}
