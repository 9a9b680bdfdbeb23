import { useEffect, useRef } from 'react';

/** The value of the drawing before this one, changed or not. */
export function usePrevious<Value>(value: Value): Value | undefined {
  // What an earlier drawing left behind is read while drawing, which the compiler rightly mistrusts.
  'use no memo';
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
