import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useRef } from 'react';
import { isWebBased } from '@/kit/runtime/buildValues';

/**
 * Browsers forget what had the keyboard's focus on a page that something covers. It gets it back as
 * the page is seen again, unless something else has it by then. Lasts until the returned function runs.
 */
export function keepFocus(last: RefObject<HTMLElement | null>): (() => void) | undefined {
  if (!isWebBased) return undefined;
  if (document.activeElement === document.body) last.current?.focus({ preventScroll: true });
  const remember = ({ target }: FocusEvent) => {
    last.current = target as HTMLElement;
  };
  document.addEventListener('focusin', remember);
  return () => document.removeEventListener('focusin', remember);
}

export function useReturningFocus(): void {
  const last = useRef<HTMLElement>(null);
  useFocusEffect(useCallback(() => keepFocus(last), []));
}
