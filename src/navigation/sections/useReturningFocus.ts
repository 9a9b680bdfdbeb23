import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { isWebBased } from '@/kit/runtime/buildValues';

/**
 * Browsers forget what had the keyboard's focus on a page that another one covers. It gets it back
 * as the viewer returns, unless something else has it by then.
 */
export function useReturningFocus(): void {
  const last = useRef<HTMLElement>(null);
  useFocusEffect(
    useCallback(() => {
      if (!isWebBased) return;
      if (document.activeElement === document.body) last.current?.focus({ preventScroll: true });
      const remember = ({ target }: FocusEvent) => {
        last.current = target as HTMLElement;
      };
      document.addEventListener('focusin', remember);
      return () => document.removeEventListener('focusin', remember);
    }, []),
  );
}
