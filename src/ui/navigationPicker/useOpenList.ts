import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import type { KeyUpEvent, View } from 'react-native';
import { Device } from '@/base/device';
import { isWebBased } from '@/kit/runtime/buildValues';
import { useBackKey } from '../inputs/useBackKey';

type Row = ComponentRef<typeof View>;

/**
 * For a list that lies over its page while it is open: the back key and Escape close it, and who
 * works by keyboard goes on from the row that gets the `ref`, afterwards from where they were.
 */
export function useOpenList(onClose: () => void) {
  const row = useRef<Row>(null);
  useBackKey(onClose);

  // Stays empty on devices without a keyboard.
  const opener = useRef<HTMLElement>(null);
  const returnFocus = () => opener.current?.focus({ preventScroll: true });
  const leave = useEffectEvent(() => {
    // Something else may have taken it by now.
    if (document.activeElement === document.body) returnFocus();
  });
  useEffect(() => {
    if (!isWebBased) return;
    opener.current = document.activeElement as HTMLElement;
    row.current?.focus();
    return () => leave();
  }, []);

  function closeOnEscape(event: KeyUpEvent) {
    if (event.nativeEvent.key !== 'Escape') return;
    // A dialog around the list stays.
    event.stopPropagation();
    onClose();
  }
  // The phone in the browser takes this key for its back key.
  return { row, returnFocus, onKeyUp: Device.isWeb ? closeOnEscape : undefined };
}
