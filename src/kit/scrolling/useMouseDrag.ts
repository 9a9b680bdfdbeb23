import { type RefObject, useEffect } from 'react';
import { hasLessMotion } from '@/platform/motion';
import { isWebBased } from '../runtime/buildValues';

/** Less than this is a click with an unsteady hand. */
const SHORTEST_DRAG = 5;
/** Part of a page that must be dragged to turn it. */
const LEAST_TURN = 0.15;

/** Goes on to the page that a drag has begun to turn to, as it would after a swipe. */
function turnPage(element: HTMLElement, startX: number, pageWidth: number) {
  const { scrollLeft } = element;
  const moved = (scrollLeft - startX) / pageWidth;
  const page =
    Math.round(startX / pageWidth) + (Math.abs(moved) > LEAST_TURN ? Math.sign(moved) : 0);
  const letSnap = () => element.style.removeProperty('scroll-snap-type');
  if (scrollLeft === page * pageWidth) letSnap();
  else element.addEventListener('scrollend', letSnap, { once: true });
  // Not `scrollTo`, which React Native's own replaces on this element.
  element.scroll({ left: page * pageWidth, behavior: hasLessMotion() ? 'instant' : 'smooth' });
}

/**
 * Lets a mouse drag what browsers scroll by finger and wheel only. The press that began the drag
 * does nothing else. What turns by pages names their width.
 */
export function useMouseDrag(scroller: RefObject<unknown>, pageWidth = 0) {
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
    const move = ({ clientX: x, clientY: y, target }: PointerEvent) => {
      if (!last) return;
      if (!isDragging) {
        isDragging = Math.hypot(x - last.x, y - last.y) >= SHORTEST_DRAG;
        if (!isDragging) return;
        // Browsers tell so when a finger begins to scroll: what it came down on is not pressed.
        target?.dispatchEvent(new PointerEvent('pointercancel', { bubbles: true }));
        // It would pull the page back at every step.
        if (pageWidth) element.style.scrollSnapType = 'none';
      }
      element.scrollBy(last.x - x, last.y - y);
      last = { x, y };
    };
    const end = () => {
      if (last && isDragging && pageWidth) turnPage(element, startX, pageWidth);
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
  }, [scroller, pageWidth]);
}
