import { useLayoutEffect, useRef } from 'react';

/**
 * The value of the drawing before this one. With `isRemembered` it is the latest value that was
 * worth remembering.
 */
export function usePrevious<Value>(
  value: Value,
  isRemembered?: (remembered: Value | undefined, value: Value) => boolean,
): Value | undefined {
  // What an earlier drawing left behind is read while drawing, which the compiler rightly mistrusts.
  'use no memo';
  const remembered = useRef<Value>(undefined);
  useLayoutEffect(() => {
    if (!isRemembered || isRemembered(remembered.current, value)) remembered.current = value;
  });
  return remembered.current;
}
