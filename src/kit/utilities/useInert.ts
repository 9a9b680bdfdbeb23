import { type RefObject, useEffect } from 'react';
import { isWebBased } from '../runtime/buildValues';

/**
 * Browsers give the focus to what can't be seen, and clicks to its buttons. Phones keep both away
 * by the properties of the view.
 */
export function useInert(view: RefObject<object | null>, isInert: boolean): void {
  useEffect(() => {
    if (isWebBased && view.current) Object.assign(view.current, { inert: isInert });
  }, [view, isInert]);
}
